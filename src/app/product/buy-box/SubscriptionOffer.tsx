import { isSellable } from '~/app/catalogue/shared';
import { useContainer } from '~/app/core/StateContainer';
import { SubscriptionFlags } from '~/app/subscriptions';
import { SubscriptionCard } from '~/app/subscriptions/shared';
import type { ProductDetail } from '../ProductDetail';
import { PriceOptionsProvider } from '../price/PriceOptionsProvider';

/** Whether the product can come again and again. What only some regions get has a switch of its own. */
export const useIsSubscribable = (product: ProductDetail): boolean =>
  useContainer(
    SubscriptionFlags,
    ({ enableSubscriptionPdp, adoSubscription }) =>
      enableSubscriptionPdp && Boolean(product.signable) && (isSellable(product) || adoSubscription),
  );

/** The product as a recurring purchase. */
export function SubscriptionOffer({ product }: { product: ProductDetail }) {
  const isNew = useContainer(PriceOptionsProvider, state => state.enableNewPriceOption);
  if (!useIsSubscribable(product)) return null;
  return <SubscriptionCard product={product} newPDP={isNew} />;
}
