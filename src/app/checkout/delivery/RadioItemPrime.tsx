import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { CartPrimeTagLabel, PrimeFree } from '~/app/components/freight-tags';
import { RadioItem, type RadioItemProps } from '~/app/components/radio-item';
import { PrimeProvider, sellerIsZQ } from '~/app/core/address';
import { CartProvider, type ShippingOption } from '~/app/core/cart';
import { Container } from '~/app/core/container';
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

interface RadioItemPrimeProps extends RadioItemProps {
  sellerId: string;
  /** Missing until one is chosen. */
  quote?: ShippingOption;
}

/** Whether the club pays a delivery; before a quote is chosen, whether it pays the usual one. */
export function useIsPaidByClub(sellerId: string, quote?: ShippingOption): boolean {
  const club = Container.get(PrimeProvider);
  const isPrime = useContainer(club, state => state.isPrime);
  const isWorthEnough = useContainer(CartProvider, state => club.hasMinimumValue(state.simpleProductList));
  const isFree = quote ? quote.price.value === 0 : isWorthEnough;
  return isPrime && sellerIsZQ(sellerId) && isFree;
}

/** A delivery with its price, or with the club's mark where the club pays it. */
export function RadioItemPrime({ sellerId, quote, showFreeShipping, ...item }: RadioItemPrimeProps) {
  const isPrime = useContainer(PrimeProvider, state => state.isPrime);
  const isPaid = useIsPaidByClub(sellerId, quote);
  return (
    <RadioItem
      {...item}
      showFreeShipping={showFreeShipping && !isPrime}
      end={isPaid ? <CheckoutPrimeInfo /> : undefined}
    />
  );
}
