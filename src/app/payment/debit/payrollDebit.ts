import { useEffect, useState } from 'react';
import { BenviraProvider, type ExceedingPaymentInfo } from '~/app/benefits';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';

/** How much the customer's payroll can pay; 0 when it pays nothing. */
export function usePayrollLimit(): number {
  const benefits = Container.get(BenviraProvider);
  return useContainer(benefits, ({ customerData }) =>
    benefits.hasActiveCard() && customerData?.useDebit ? customerData.creditLimit : 0,
  );
}

/** What payroll debit leaves to be paid, worked out anew with every change of the cart and its deliveries. */
export function useExceedingPayment(isPaidByDebit: boolean): ExceedingPaymentInfo | undefined {
  const cart = useContainer(CartProvider, state => state.cart);
  const shippings = useContainer(CartProvider, state => state.shippings);
  const debit = useContainer(CartProvider, state => state.benviraDebit);
  const limit = usePayrollLimit();
  const [info, setInfo] = useState<ExceedingPaymentInfo>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the answer depends on all of them
  useEffect(() => {
    if (isPaidByDebit && cart) setInfo(Container.get(BenviraProvider).getExceedingPaymentType(cart));
  }, [isPaidByDebit, cart, shippings, debit, limit]);
  return isPaidByDebit ? info : undefined;
}

/** Whether something remains that needs another way of payment. */
export const hasRest = (info?: ExceedingPaymentInfo): boolean =>
  Boolean(info && (info.isExceeding || info.valueExceeding > 0));
