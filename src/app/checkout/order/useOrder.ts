import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { BenviraProvider } from '~/app/benefits';
import type { FormHandle, FormSubmitResult } from '~/app/components/form';
import { Container } from '~/app/core/container';
import { cleanFormatPhone } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { FlashMessageDuration } from '~/app/core/messages';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import type { OrderFragment } from '~/app/data/graphql/operations.generated';
import { type CardRefusal, showPaymentError } from '~/app/payment/shared';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { seeCart } from '../gate/checkSeenCart';
import type { Objection } from '../gate/OrderCheck';
import { findObjection, findOpenStep, isDebitOutdated } from '../gate/orderGate';
import { readPackagePrescriptions } from '../prescriptions/checkoutPrescriptions';
import { type CheckoutFields, createOrder, endUnwantedDebit } from './createOrder';
import { finishOrder } from './finishOrder';
import { orderEvents } from './orderEvents';
import { PurchaseProvider } from './PurchaseProvider';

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

/** Sends the order, one at a time. How the purchase stands says `PurchaseProvider`. */
export function useOrder(form: RefObject<FormHandle | null>) {
  const purchase = Container.get(PurchaseProvider);
  const stage = useContainer(purchase, state => state.stage);
  const [cardRefusal, setCardRefusal] = useState<CardRefusal>();
  const isBusy = useRef(false);
  const isOpen = useRef(true);
  const placed = useRef<OrderFragment>(undefined);
  const leave = useEffectEvent(() => {
    isOpen.current = false;
    finish();
  });
  useEffect(() => {
    const stopReading = purchase.read();
    return () => {
      stopReading();
      leave();
    };
  }, [purchase]);

  const isDebitValidated = useContainer(BenviraProvider, state => state.benviraDebitValidated);
  const tellOutdatedDebit = useEffectEvent(() => {
    const step = peekOpenStep();
    if (step && isDebitOutdated(step)) tell(step);
  });
  useEffect(() => {
    if (!isDebitValidated) tellOutdatedDebit();
  }, [isDebitValidated]);

  async function submit(result: FormSubmitResult) {
    if (isBusy.current || purchase.state.stage !== 'open') return;
    isBusy.current = true;
    purchase.setState({ objection: undefined });
    orderEvents.confirmed();
    try {
      const seen = seeCart();
      const subscription = Container.get(SubscriptionCartProvider).settle();
      await Promise.all([readPackagePrescriptions(), subscription, endUnwantedDebit(result)]);
      const missing = findObjection({ form: result, seen });
      if (missing) tell(missing);
      else await send({ form: result, seen });
    } finally {
      isBusy.current = false;
    }
  }
  async function send(wanted: Parameters<typeof createOrder>[0]) {
    setCardRefusal(undefined);
    keepPhone((wanted.form.data as CheckoutFields).phone_number);
    const outcome = await createOrder(wanted);
    if ('order' in outcome) {
      placed.current = outcome.order;
      // Who has gone back meanwhile sees no sign of it here, but has bought all the same.
      if (!isOpen.current) finish();
      return;
    }
    // What was typed stays, but no security code is kept for another try.
    form.current?.clear('card.code');
    const { objection, failure } = outcome;
    if (objection) tell(objection);
    else if (failure) handleError(failure);
  }
  function peekOpenStep() {
    const { data = {} } = form.current?.peek() ?? {};
    return findOpenStep({ form: { data, other: {}, error: {} }, seen: seeCart() });
  }
  function tell(objection: Objection) {
    // The end of a session takes the cart along; it has been told, and the login has come.
    if (!Container.get(UserProvider).isLogged()) return;
    // A debit without a limit takes its option along: then nothing is chosen, and this says why.
    const isEmptied = () => isDebitOutdated(objection) && !form.current?.peek().data.payment;
    const isOpenStep = () => isEmptied() || peekOpenStep()?.message === objection.message;
    purchase.object(objection, isOpenStep() ? isOpenStep : undefined);
    if (objection.field) form.current?.showField(objection.field);
  }
  function handleError({ message }: { message: string }) {
    if (!Container.get(UserProvider).isLogged()) return;
    const refusal = findCardRefusal(message);
    if (refusal?.part === 'card') orderEvents.cardRefused();
    setCardRefusal(refusal);
    if (!refusal) purchase.object({ message });
    else {
      // It stands with the card, until another one is to pay.
      showPaymentError(message, FlashMessageDuration.Long);
      form.current?.showField('card.code');
    }
  }
  function finish() {
    const order = placed.current;
    if (!order) return;
    placed.current = undefined;
    orderEvents.placed(order).catch(captureException);
    finishOrder(order);
  }
  return { stage, submit, finish, cardRefusal, retypeCard: () => setCardRefusal(undefined) };
}
