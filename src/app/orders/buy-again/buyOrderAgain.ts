import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { ProductProvider } from '~/app/catalogue/shared';
import { Container } from '~/app/core/container';
import type { Order } from '../state/Order';
import { buyAgain, type RepeatedProduct } from './buyAgain';
import { buyAgainEvents } from './buyAgainEvents';

/** The order's products, each with whether only its region can get it today; nothing when nobody can be asked. */
async function setAccessAvailabilityData({
  products,
  shipping,
}: Order): Promise<RepeatedProduct[] | undefined> {
  const skus = products.map(({ sku }) => sku).filter(Boolean);
  const records = await Container.get(ProductProvider).getProductsBySku(skus);
  if (!records) return undefined;
  const availability = Container.get(AccessAvailabilityProvider);
  const repeated = products.map(product => {
    const record = records.find(({ sku }) => product.sku && sku === product.sku);
    return { ...product, accessAvailability: availability.isProductEligible(record) };
  });
  const zipCode = shipping?.address?.zipCode;
  const isRegional = repeated.some(({ accessAvailability }) => accessAvailability);
  // The customer may have left the place that the order went to.
  if (isRegional && zipCode && !availability.state.zipcode) await availability.setZipcode(zipCode);
  return repeated;
}

const logEvents = ({ products }: Order): Promise<void> => buyAgainEvents.repeated(products);

/** Buys a whole order once more. */
export async function buyOrderAgain(order: Order): Promise<void> {
  void logEvents(order);
  const products = await setAccessAvailabilityData(order);
  // The customer has been told of the failure.
  if (products) await buyAgain(products);
}
