import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { PriceProvider } from '~/app/core/region';
import { singleFlight } from '~/app/core/singleFlight';
import { PurchaseProvider } from '../order/PurchaseProvider';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { checkSeenCart, haveSamePrices, seeCart } from './checkSeenCart';
import type { Objection, SeenCart } from './OrderCheck';
import { isDebitOutdated } from './orderGate';

const reloadCart = () => Container.get(CheckoutPageProvider).reloadCart();
const readAddresses = () => Container.get(CheckoutPageProvider).readAddresses();

/** When a price has changed, the active benefit may have done so on another phone. */
async function followBenefit(seen: SeenCart): Promise<boolean> {
  if (haveSamePrices(seen.products, seeCart().products)) return true;
  return !(await Container.get(BenviraProvider).checkActiveCard()) || reloadCart();
}

/**
 * Brings the cart and the addresses up to date. A region that is just being looked up may have other prices, or the same. An
 * order names its address by an id, so it must be known what that stands for by now.
 */
export async function renewCart(seen: SeenCart): Promise<boolean> {
  await Container.get(PriceProvider).whenAnswered();
  const [isRead, addresses] = await Promise.all([reloadCart(), readAddresses()]);
  const isPlaced = addresses !== undefined || !(seen.addresses.delivery || seen.addresses.subscription);
  return isRead && isPlaced && followBenefit(seen);
}

async function followSeenCart(): Promise<void> {
  const cart = Container.get(CartProvider);
  const purchase = Container.get(PurchaseProvider);
  const { cart: before } = cart.state;
  const seen = seeCart();
  let isTheirs = cart.state.isCartStale;
  // Also what they change while the newest record is on its way.
  const stop = cart.subscribe(() => {
    if (cart.state.cart === before) isTheirs ||= cart.state.isCartStale;
  });
  const isRenewed = await reloadCart().finally(stop);
  if (!isRenewed || !before || isTheirs) return;

  const tellChange = () => {
    const { objection, stage } = purchase.state;
    // An outdated debit says that the sum has changed, and what to do about it.
    if (cart.state.isCartStale || stage !== 'open' || isDebitOutdated(objection)) return;
    // They may have chosen another delivery by now.
    const { benefitCard } = seen;
    const change = checkSeenCart({ seen: { ...seeCart({ ...cart.state, cart: before }), benefitCard } });
    if (change) purchase.object(change);
  };
  // The new total stands there already.
  tellChange();
  const { cart: told } = cart.state;
  const { objection } = purchase.state;
  if (!(await followBenefit(seen)) || cart.state.cart === told) return;
  if (purchase.state.objection === objection) tellChange();
}

/** Judged as the answer comes: later on, another address may be the customer's own choice. */
async function followSeenAddresses(): Promise<Objection | undefined> {
  const addresses = await readAddresses();
  return addresses && checkSeenCart({ seen: { ...seeCart(), addresses } });
}

/** Tells customers who come back to the checkout what has changed meanwhile, once, but nothing that they have changed. */
export const renewSeenCart = singleFlight(async (): Promise<void> => {
  const purchase = Container.get(PurchaseProvider);
  const { objection: before } = purchase.state;
  await followSeenCart();
  // Last, so that no new address stands there before all is told: the next tap agrees to it.
  const change = await followSeenAddresses();
  const { objection, stage } = purchase.state;
  if (!change || stage !== 'open') return;
  // An outdated debit is told again before the order.
  const ofCart = objection === before || isDebitOutdated(objection) ? undefined : objection?.message;
  purchase.object({ message: [change.message, ofCart].filter(Boolean).join('\n') });
});
