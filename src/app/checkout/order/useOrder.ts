import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { CartProvider } from '~/app/cart';
import type { FormHandle, FormSubmitResult } from '~/app/components/form';
import { Container } from '~/app/core/container';
import { cleanFormatPhone } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import type { OrderFragment } from '~/app/data/graphql/operations.generated';
import { type CardRefusal, showError } from '~/app/payment/shared';
import { seeCart } from '../gate/checkSeenCart';
import type { Objection } from '../gate/OrderCheck';
import { findObjection } from '../gate/orderGate';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { readPackagePrescriptions } from '../prescriptions/checkoutPrescriptions';
import { type CheckoutFields, createOrder, findLostOrder, type Outcome } from './createOrder';
import { finishOrder } from './finishOrder';
import { LostOrder } from './LostOrder';
import type { OrderStatus } from './ModalCreateOrderStatusIndicator';
import { orderEvents } from './orderEvents';

/** What of the card is to be typed again, by the words of the bank. */
function findCardRefusal(message: string): CardRefusal | undefined {
  if (/revise os dados do cartão de crédito/i.test(message)) return { part: 'card', message };
  return /cvv/i.test(message) ? { part: 'code', message } : undefined;
}

/** Couriers call the number that the customer has just confirmed. An order doesn't wait for it. */
function keepPhone(phone = ''): void {
  const session = Container.get(UserProvider);
  const known = session.state.user?.phoneMobile ?? '';
  if (cleanFormatPhone(phone) === cleanFormatPhone(known)) return;
  session.updatePhoneMobile(phone, () => {}).catch(captureException);
}

/** Sends the order, one at a time, and tells how it stands. */
export function useOrder(form: RefObject<FormHandle | null>) {
  const [status, setStatus] = useState<OrderStatus>();
  const [cardRefusal, setCardRefusal] = useState<CardRefusal>();
  const isBusy = useRef(false);
  const isOpen = useRef(true);
  const placed = useRef<OrderFragment>(undefined);
  const leave = useEffectEvent(() => {
    isOpen.current = false;
    finish();
  });
  useEffect(() => () => leave(), []);

  // An order whose answer never came, or came after the page was reloaded, took the cart with it.
  const isCartOver = useContainer(CartProvider, state => state.cart?.products.length === 0);
  const isInDoubt = useContainer(LostOrder, state => state.before !== undefined);
  const showLostOrder = useEffectEvent(async () => {
    const order = await findLostOrder();
    if (order && isOpen.current && !isBusy.current) finishOrder(order);
  });
  useEffect(() => {
    if (isCartOver && isInDoubt && !status) void showLostOrder();
  }, [isCartOver, isInDoubt, status]);

  async function submit(result: FormSubmitResult) {
    if (isBusy.current) return;
    isBusy.current = true;
    orderEvents.confirmed();
    await readPackagePrescriptions();
    const purchase = { form: result, seen: seeCart() };
    const missing = findObjection(purchase);
    if (missing) {
      isBusy.current = false;
      tell(missing);
      return;
    }
    setStatus('loading');
    const fields = result.data as CheckoutFields;
    keepPhone(fields.phone_number);
    const { reloadCart } = Container.get(CheckoutPageProvider);
    // Another window or phone may have changed the cart. That of an order in doubt may be over.
    if (Container.get(LostOrder).state.before === undefined) await reloadCart();
    const outcome: Outcome = findObjection(purchase) ? {} : await createOrder(fields);
    if ('order' in outcome) {
      placed.current = outcome.order;
      setStatus('success');
      // Who has gone back meanwhile sees no sign of it here, but has bought all the same.
      if (!isOpen.current) finish();
      return;
    }
    // What was typed stays, but no security code is kept for another try.
    form.current?.setState({ card: { code: '' } });
    const reload = reloadCart();
    const { failure } = outcome;
    // The next try is for what the new cart shows.
    if (failure?.graphQLErrors.length) await reload;
    isBusy.current = false;
    setStatus(undefined);
    const objection = findObjection(purchase);
    if (objection) tell(objection);
    else if (failure) handleError(failure);
  }
  function tell({ message, field }: Objection) {
    if (message) showError(message);
    if (field) form.current?.showField(field);
  }
  function handleError({ message }: { message: string }) {
    const refusal = findCardRefusal(message);
    showError(message);
    orderEvents.failed(message);
    if (refusal?.part === 'card') orderEvents.cardRefused();
    setCardRefusal(refusal);
  }
  function finish() {
    const order = placed.current;
    if (!order) return;
    placed.current = undefined;
    orderEvents.placed(order).catch(captureException);
    finishOrder(order);
  }
  return { status, submit, finish, cardRefusal, retypeCard: () => setCardRefusal(undefined) };
}
