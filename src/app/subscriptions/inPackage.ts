import { packageService } from '@zq-bc/ports';
import type { SubscriptionCallback } from '@zq-bc-subscription/business-impl/contracts';
import { Container } from '~/app/core/container';
import { SubscriptionFlags } from './SubscriptionFlags';
import type { SubscriptionFlowParams } from './SubscriptionFlowParams';
import { finishSubscription, hasBenefit, renderToastError } from './subscribe';

/** The package's way into the subscription cart, while its screens take the place of the host's. */
const findPackageCart = () =>
  Container.get(SubscriptionFlags).state.enableMicroSubscription
    ? packageService('ISubscriptionCart')
    : undefined;

/** Has the package ask when the product comes again. Without the package nothing happens, and the host asks. */
export function subscribeInPackage(params: SubscriptionFlowParams): boolean {
  const cart = findPackageCart();
  if (!cart) return false;
  const { product, from } = params;
  const { name, brand, categoria, subCategoria, availability, seller, pbm, qty } = product;
  const isBenvira = hasBenefit(product);
  const benefit = isBenvira ? 'benvira' : pbm ? 'pbm' : 'default';
  const analytics = {
    name,
    brand,
    category: categoria,
    subCategory: subCategoria,
    hasStock: availability?.hasStock,
    sellerId: seller?.id,
    sellerName: seller?.name,
  };
  const start = from === 'PDP' ? cart.addItemFromPdp : cart.addItemFromCart;
  const isActive = isBenvira || Boolean(pbm?.isApplied);
  const finish: SubscriptionCallback = ({ ok }) => {
    if (ok) void finishSubscription({ params, origin: 'ORIGIN_PDP', onError: renderToastError });
  };
  const { sku, pbmExternalSignUpUrl } = product;
  void start.call(cart, String(sku), benefit, isActive, qty, analytics, finish, pbmExternalSignUpUrl);
  return true;
}

/** Has the package ask anew when a product of the cart comes again. */
export function editInPackage({ product, successMessage }: SubscriptionFlowParams): boolean {
  const cart = findPackageCart();
  cart?.editItem(String(product.sku), ({ ok }) => (ok ? successMessage() : renderToastError()));
  return cart !== undefined;
}
