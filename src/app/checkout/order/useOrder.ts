import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FormHandle, FormSubmitResult } from '~/app/components/form';
import { Container } from '~/app/core/container';
import { cleanFormatPhone } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { UserProvider } from '~/app/core/session';
import type { OrderFragment } from '~/app/data/graphql/operations.generated';
import { type CardRefusal, showError } from '~/app/payment/shared';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { seeCart } from '../gate/checkSeenCart';
import type { Objection } from '../gate/OrderCheck';
import { findObjection } from '../gate/orderGate';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { readPackagePrescriptions } from '../prescriptions/checkoutPrescriptions';
import { type CheckoutFields, createOrder } from './createOrder';
import { finishOrder } from './finishOrder';
import type { OrderStatus } from './ModalCreateOrderStatusIndicator';
import { orderEvents } from './orderEvents';

/** What is wrong with the card, by the words of the bank. */
function findCardRefusal(message: string): CardRefusal | undefined {
  if (/revise os dados do cartão de crédito/i.test(message)) return { part: 'card', message };
  if (/cvv/i.test(message)) return { part: 'code', message };
  return /cartão/i.test(message) ? { message } : undefined;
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

  async function submit(result: FormSubmitResult) {
    if (isBusy.current) return;
    isBusy.current = true;
    orderEvents.confirmed();
    const purchase = { form: result, seen: seeCart() };
    await Promise.all([readPackagePrescriptions(), Container.get(SubscriptionCartProvider).settle()]);
    const missing = findObjection(purchase);
    if (missing) {
      isBusy.current = false;
      tell(missing);
      return;
    }
    setStatus('loading');
    setCardRefusal(undefined);
    const fields = result.data as CheckoutFields;
    keepPhone(fields.phone_number);
    const outcome = await createOrder(purchase);
    if ('order' in outcome) {
      placed.current = outcome.order;
      setStatus('success');
      // Who has gone back meanwhile sees no sign of it here, but has bought all the same.
      if (!isOpen.current) finish();
      return;
    }
    // What was typed stays, but no security code is kept for another try.
    form.current?.setState({ card: { code: '' } });
    const { objection, failure } = outcome;
    // The next try is for what the new cart shows.
    const isRefused = Boolean(failure?.graphQLErrors?.length);
    if (isRefused) await Container.get(CheckoutPageProvider).reloadCart();
    isBusy.current = false;
    setStatus(undefined);
    const reason = isRefused ? findObjection(purchase) : objection;
    if (reason) tell(reason);
    else if (failure) handleError(failure);
  }
  function tell({ message, field }: Objection) {
    // The end of a session takes the cart along; it has been told, and the login has come.
    if (!Container.get(UserProvider).isLogged()) return;
    if (message) showError(message);
    if (field) form.current?.showField(field);
  }
  function handleError({ message }: { message: string }) {
    if (!Container.get(UserProvider).isLogged()) return;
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
