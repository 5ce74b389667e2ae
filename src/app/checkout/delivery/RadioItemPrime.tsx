import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { CartPrimeTagLabel, PrimeFree } from '~/app/components/freight-tags';
import { RadioItem, type RadioItemProps } from '~/app/components/radio-item';
import { PrimeProvider, sellerIsZQ } from '~/app/core/address';
import type { ShippingOption } from '~/app/core/cart';
import { useContainer } from '~/app/core/StateContainer';

const CheckoutPrimeInfo = () => (
  <View style={{ alignItems: 'flex-end' }}>
    <View style={{ flexDirection: 'row', columnGap: 4 }}>
      <AssetImage value="icon.custom.prime.diamond" size="xsmall" />
      <CartPrimeTagLabel />
    </View>
    <PrimeFree />
  </View>
);

/** A delivery with its price, or with the club's mark where the club pays it. */
export function RadioItemPrime({ quote, ...item }: RadioItemProps & { quote?: ShippingOption }) {
  const isPrime = useContainer(PrimeProvider, state => state.isPrime);
  const isPaid = isPrime && quote && sellerIsZQ(quote.sellerId) && quote.price.value === 0;
  return <RadioItem {...item} end={isPaid ? <CheckoutPrimeInfo /> : undefined} />;
}
