import { BenviraProvider } from '~/app/benefits';
import { FastDeliveryProvider, getClientType } from '~/app/cart/shared';
import { type CartItem, CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { type QueryVariables, query } from '~/app/core/graphql';
import { useQuery } from '~/app/core/query';
import { PlaceProvider, PriceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { findItems, followQuotes } from './deliveryChoice';

type Question = QueryVariables<'list-shipping'>;

const fresh = { fetchPolicy: 'no-cache' } as const;

const toQuestion = (
  products: CartItem[],
  zipCode: string,
  clientType: string,
  branchIdBranchStockIdWhenUserOpenApp: Question['branchIdBranchStockIdWhenUserOpenApp'],
): Question => ({
  products,
  zipCode,
  clientType: getClientType(clientType),
  validateWeight: Container.get(FastDeliveryProvider).isValidateWeightEnabled() || undefined,
  branchIdBranchStockIdWhenUserOpenApp,
});

export interface Quoted {
  products?: CartItem[];
  zipCode?: string;
  clientType?: string;
}

/** What it costs to bring a seller's part of the cart to the place that counts, unless something else is asked. */
export function useShippingQuotes(sellerId: string, asked: Quoted = {}) {
  const items = useContainer(CartProvider, state => state.simpleProductList);
  const place = useContainer(PlaceProvider, state => state.zipCode);
  const region = useContainer(PriceProvider, state => state.branchIdBranchStockIdWhenUserOpenApp);
  const benvira = Container.get(BenviraProvider);
  const customerType = useContainer(benvira, () => benvira.generateClientType());
  const { products = findItems(items, sellerId), zipCode = place, clientType = customerType } = asked;
  const question = zipCode && products.length > 0 ? toQuestion(products, zipCode, clientType, region) : null;
  const { data, ...answer } = useQuery('list-shipping', question, fresh);
  return { ...answer, quotes: data?.listShipping };
}

/** Asks anew for each quote that was chosen, as the cart is now. Gives whether all have been answered. */
export async function renewQuotes(): Promise<boolean> {
  const { shippings, simpleProductList } = Container.get(CartProvider).state;
  const { zipCode } = Container.get(PlaceProvider).state;
  const region = Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp;
  const clientType = Container.get(BenviraProvider).generateClientType();
  const answers = await Promise.all(
    shippings.map(async ({ sellerId }) => {
      const question = toQuestion(findItems(simpleProductList, sellerId), zipCode, clientType, region);
      const answer = await query('list-shipping', question, { ...fresh, isQuiet: true });
      if (!answer.error) followQuotes(sellerId, answer.data.listShipping);
      return !answer.error;
    }),
  );
  return answers.every(Boolean);
}
