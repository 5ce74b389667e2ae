import { memo, useState } from 'react';
import type { AdCallbacks } from '~/app/components/native-ad';
import { useElapsed } from '../useElapsed';
import { ProductItemVatroNativeAd, type SponsoredCardProps } from './ProductItemVatroNativeAd';
import type { SponsoredProductAd } from './useAdvertisedProduct';

/** What an ad is chosen by. */
export enum CustomTargetingType {
  CATEGORY = 'CATEGORY',
  TERM = 'TERM',
  SKU = 'SKU',
}

interface SearchSponsoredProductProps
  extends SponsoredCardProps,
    Pick<AdCallbacks<SponsoredProductAd>, 'onAdLoaded' | 'onAdCustomClick'> {
  /** Path of the ad unit. */
  slot: string;
  /** Id of the ad's template. */
  type?: string | null;
  categoryId?: string | number | null;
  sku?: string;
  customTargetingType?: CustomTargetingType;
  /** Shared with the other ads of the page. */
  correlatorGroup?: string;
  onAddFailedToLoad?: (error: unknown) => void;
}

function getTargeting({
  customTargetingType = CustomTargetingType.TERM,
  ...props
}: SearchSponsoredProductProps): Record<string, string> {
  switch (customTargetingType) {
    case CustomTargetingType.CATEGORY:
      return { calmiquor_categoria: String(props.categoryId) };
    case CustomTargetingType.SKU:
      return { calmiquor_app_sku: props.sku ?? '' };
    case CustomTargetingType.TERM:
      return { calmiquor_native: props.term ?? '' };
  }
}

/** Ads are asked for once a term stands still, not for each of its letters. */
export const TERM_PAUSE = 500;

function AdPlace(props: SearchSponsoredProductProps) {
  const { slot, type, categoryId, sku, customTargetingType, correlatorGroup, ...rest } = props;
  const { onAdLoaded, onAdCustomClick, onAddFailedToLoad, ...card } = rest;
  const isSettled = useElapsed(TERM_PAUSE);
  const [hasFailed, setFailed] = useState(false);
  if (!isSettled || hasFailed || !(card.term || categoryId)) return null;
  return (
    <ProductItemVatroNativeAd
      card={card}
      request={{
        slot,
        templateId: type ?? '',
        targeting: getTargeting(props),
        correlator: correlatorGroup,
      }}
      onAdLoaded={onAdLoaded}
      onAdCustomClick={onAdCustomClick}
      onAdFailedToLoad={error => {
        setFailed(true);
        onAddFailedToLoad?.(error);
      }}
    />
  );
}

/** An advertised product among the products of a list. A place without an ad disappears until the next term. */
export const SearchSponsoredProduct = memo((props: SearchSponsoredProductProps) => (
  <AdPlace key={props.term} {...props} />
));
