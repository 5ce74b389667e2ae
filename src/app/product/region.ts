import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { isSellable } from '~/app/catalogue/shared';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import type { ProductDetail } from './ProductDetail';

const region = () => Container.get(AccessAvailabilityProvider);

/** The customer's region gets the product, though it isn't in the regular stock. */
export const isAccessAvailabilityProduct = (product: ProductDetail): boolean =>
  region().state.accessAvailabilityEnabled && region().isProductAvailable(product);

/** Nobody knows yet whether the customer's region gets the product, and there is a postal code to ask for. */
export function isRegionUnknown(product: ProductDetail): boolean {
  const { zipcode, productsAvailabilityList } = region().state;
  const isKnown = productsAvailabilityList.some(({ sku }) => sku === product.skuString);
  return region().isProductEligible(product) && zipcode !== '' && !isKnown;
}

/**
 * Whether the customer can have the product. The others mean that it depends on the region, which "unanswered" could not
 * be asked for.
 */
export type Standing = 'available' | 'unavailable' | 'needsZipCode' | 'asking' | 'unanswered';

function getStanding(product: ProductDetail): Standing {
  const { isReady, loadingProductList } = region().state;
  if (isSellable(product) || isAccessAvailabilityProduct(product)) return 'available';
  if (!isReady) return 'asking';
  if (isRegionUnknown(product)) return loadingProductList ? 'asking' : 'unanswered';
  return region().isProductEligibleAndHasNoZipCode(product) ? 'needsZipCode' : 'unavailable';
}

export const useStanding = (product: ProductDetail): Standing =>
  useContainer(AccessAvailabilityProvider, () => getStanding(product));
