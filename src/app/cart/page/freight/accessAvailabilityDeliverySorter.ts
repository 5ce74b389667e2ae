import type { QueryData } from '~/app/core/graphql';
import type { CartProduct } from '../CartProduct';

type Answers = QueryData<'check-products-availability'>['CheckProductsAvailability'];

/** What the customer's region can't get comes first; the cart's order holds among the rest. */
export function accessAvailabilityDeliverySorter(
  products: readonly CartProduct[],
  answers: Readonly<Answers>,
): CartProduct[] {
  const isUnavailable = ({ accessAvailability, skuString }: CartProduct) =>
    accessAvailability && answers.some(({ sku, available }) => sku === skuString && !available);
  return [...products].sort((one, other) => Number(isUnavailable(other)) - Number(isUnavailable(one)));
}
