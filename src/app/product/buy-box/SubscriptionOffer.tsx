import { isSellable } from '~/app/catalogue/shared';
import { useContainer } from '~/app/core/StateContainer';
import { SubscriptionCard, SubscriptionFlags } from '~/app/subscriptions';
import type { ProductDetail } from '../ProductDetail';
import { PriceOptionsProvider } from '../price/PriceOptionsProvider';

/** The product as a recurring purchase. What only some regions get has a switch of its own. */
export function SubscriptionOffer({ product }: { product: ProductDetail }) {
  const flags = useContainer(SubscriptionFlags, state => state);
  const isNew = useContainer(PriceOptionsProvider, state => state.enableNewPriceOption);
  if (!flags.enableSubscriptionPdp || !product.signable) return null;
  if (!isSellable(product) && !flags.adoSubscription) return null;
  return <SubscriptionCard product={product} newPDP={isNew} />;
}
