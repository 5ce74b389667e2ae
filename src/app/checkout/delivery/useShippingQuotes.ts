import { BenviraProvider } from '~/app/benefits';
import { FastDeliveryProvider, getClientType } from '~/app/cart/shared';
import { type CartItem, CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { useQuery } from '~/app/core/query';
import { PlaceProvider, PriceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';

/** What it costs to bring a seller's part of the cart to the place that counts. */
export function useShippingQuotes(sellerId: string) {
  const items = useContainer(CartProvider, state => state.simpleProductList);
  const zipCode = useContainer(PlaceProvider, state => state.zipCode);
  const region = useContainer(PriceProvider, state => state.branchIdBranchStockIdWhenUserOpenApp);
  const benvira = Container.get(BenviraProvider);
  const clientType = useContainer(benvira, () => benvira.generateClientType());
  const products: CartItem[] = items.filter(item => String(item.sellerId) === sellerId);
  const question = {
    products,
    zipCode,
    clientType: getClientType(clientType),
    validateWeight: Container.get(FastDeliveryProvider).isValidateWeightEnabled() || undefined,
    branchIdBranchStockIdWhenUserOpenApp: region,
  };
  const { data, ...answer } = useQuery('list-shipping', zipCode && products.length > 0 ? question : null, {
    fetchPolicy: 'no-cache',
  });
  return { ...answer, quotes: data?.listShipping };
}
