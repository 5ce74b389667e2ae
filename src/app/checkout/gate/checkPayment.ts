import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';
import { canPayByCard, hasRest, PaymentOptionsId } from '~/app/payment/shared';
import type { OrderCheck } from './OrderCheck';

/** A way of payment is chosen that suits the cart, and pays all of it. */
export const checkPayment: OrderCheck = ({ form }) => {
  const { required, cardNotForBoth, debitOpen, debitOutdated, debitStands } =
    Localized.strings.checkout.payment;
  const { payment, secondaryPayment } = form.data;
  if (!payment) return { message: required, field: 'payment' };
  const hasCard = [payment, secondaryPayment].includes(PaymentOptionsId.CreditCard);
  if (hasCard && !canPayByCard()) return { message: cardNotForBoth, field: 'payment' };
  const benefits = Container.get(BenviraProvider);
  if (payment !== PaymentOptionsId.QuorCalmitovBenvira)
    return benefits.hasDebit() ? { message: debitStands, field: 'payment' } : undefined;
  if (!benefits.getBenviraDebitValidated()) {
    const change = benefits.findDebitChange();
    return { message: change ? debitOutdated[change] : debitOpen, field: 'payment' };
  }
  const { cart } = Container.get(CartProvider).state;
  const isRestOpen = cart && !secondaryPayment && hasRest(benefits.getExceedingPaymentType(cart));
  return isRestOpen ? { message: required, field: 'secondaryPayment' } : undefined;
};
