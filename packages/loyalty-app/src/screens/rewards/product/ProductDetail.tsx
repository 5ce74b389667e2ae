/*
 * Loads one reward and keeps its own copy of it, because the provider has a single record that a
 * reward's page opened on top will replace. The copy is taken once this page's request is done and
 * the ids match, and is put back when the member returns.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorApi } from '../../../kit/ErrorApi';
import { LoadingSticks } from '../../../kit/LoadingSticks';
import { useGeolocation } from '../../../providers/GeolocationProvider';
import { useProductDetail } from '../../../providers/ProductDetailProvider';
import { useProductOptions } from '../../../providers/ProductOptionsProvider';
import type { ScreenProps } from '../../../routes/family';
import { Page } from '../../../routes/Page';
import { useOnScreenReturn } from '../../../routes/useOnScreenReturn';
import { Reward, type RewardProps } from './Reward';

interface RewardParams {
  id: string;
  /** The variant to begin with */
  skuRepositoryId?: string;
}

/** The page of one reward */
export function ProductDetail(props: ScreenProps<RewardParams>) {
  // The key mounts the page anew for another id, so a held copy never carries over from one reward
  // to the next.
  return <ProductPage key={props.route.params.id} {...props} />;
}

function ProductPage({ route }: ScreenProps<RewardParams>) {
  const { id, skuRepositoryId } = route.params;
  const { productDetail, productDetailFormated, loading, ...details } = useProductDetail();
  const { getCommerceContent } = useProductOptions();
  const { getGeolocation } = useGeolocation();
  const isCurrent = productDetail.id === id;
  const [wasAsked, setWasAsked] = useState(false);
  // Another reward's page may lie over this one, and all of them share one record.
  const [held, setHeld] = useState<RewardProps>();
  // Setting state during render is allowed here because the identity check ends it: the next
  // render finds the same record held. A reload that brings a new object replaces the copy.
  if (wasAsked && !loading && isCurrent && held?.product !== productDetail)
    setHeld({ product: productDetail, partners: productDetailFormated });

  const load = () => void details.getProductDetail(id, skuRepositoryId);
  // wasAsked keeps the first render on the sticks instead of the error, and keeps a record left
  // from before from being held too early.
  const begin = useEffectEvent(() => {
    load();
    setWasAsked(true);
    void getCommerceContent();
    getGeolocation();
  });
  useEffect(() => begin(), []);
  // Say B was opened over A: the record now has B's id, so A's copy is restored first and then
  // loaded afresh. If the record is still A's, nothing is done.
  useOnScreenReturn(() => {
    if (isCurrent) return;
    if (held) {
      details.setProductDetail(held.product);
      details.setProductDetailFormatted(held.partners);
    }
    load();
  });

  // Once held, the reward stays on screen even while a reload runs or fails; the error is only for
  // a page that never got one.
  if (held) return <Reward {...held} />;
  return (
    <Page title="Detalhes do prêmio">
      {loading || !wasAsked ? (
        <LoadingSticks />
      ) : (
        <ErrorApi
          hasButton
          subtitle="Não foi possível carregar este prêmio."
          buttonTitle="Tentar novamente"
          buttonAction={load}
        />
      )}
    </Page>
  );
}
