import { getImageUrl } from '../../core/formats';
import { rewardDetails } from '../../core/variantText';
import { ProductItem } from '../../kit/ProductItem';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import type { CartItem } from '../../store/bag';

/** The rewards of an exchange, with what each of them costs */
export function ExchangeItems({ items }: { items: CartItem[] }) {
  const { productsUrl } = useApiConfig().config;
  return items.map(item => (
    <ProductItem
      key={item.commerceItemId}
      imgUrl={getImageUrl(productsUrl, item.primaryThumbImageURL)}
      seller={item.partnerName}
      displayName={item.displayName}
      variantText={rewardDetails(item.variant, item.additionalInfo?.phone)}
      quantity={Number(item.quantity)}
      amount={item.amount}
    />
  ));
}
