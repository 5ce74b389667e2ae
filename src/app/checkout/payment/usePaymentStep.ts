import { type RefObject, useState } from 'react';
import { BenviraProvider } from '~/app/benefits';
import type { FormHandle } from '~/app/components/form';
import { useContainer } from '~/app/core/StateContainer';
import { hasRest, PaymentOptionsId, useExceedingPayment, usePayrollLimit } from '~/app/payment/shared';

interface FormState {
  payment?: string;
  secondaryPayment?: string;
  isComplete: boolean;
}

const restKinds: Record<string, 'creditCard' | 'billet'> = {
  [PaymentOptionsId.CreditCard]: 'creditCard',
  [PaymentOptionsId.Boleto]: 'billet',
};

/** Follows the form: whether the order can go out, and what payroll debit leaves to be paid. */
export function usePaymentStep(form: RefObject<FormHandle | null>) {
  const [{ payment, secondaryPayment, isComplete }, setState] = useState<FormState>({ isComplete: false });
  const isPaidByDebit = payment === PaymentOptionsId.QuorCalmitovBenvira;
  const isValidated = useContainer(BenviraProvider, state => state.benviraDebitValidated);
  const exceeding = useExceedingPayment(isPaidByDebit);
  const limit = usePayrollLimit();

  function handleChangeFormFields() {
    const { data, isComplete: isDone } = form.current?.peek() ?? { data: {}, isComplete: false };
    const next = { payment: data.payment, secondaryPayment: data.secondaryPayment, isComplete: isDone };
    setState(last =>
      last.payment === next.payment &&
      last.secondaryPayment === next.secondaryPayment &&
      last.isComplete === next.isComplete
        ? last
        : next,
    );
  }
  const showSecondaryPayment = isPaidByDebit && hasRest(exceeding);
  const openKind = exceeding?.isExceeding ? ('surplus' as const) : ('freight' as const);
  const kind = secondaryPayment ? restKinds[secondaryPayment] : openKind;
  return {
    handleChangeFormFields,
    showSecondaryPayment,
    disableCheckoutSubmit: !payment || !isComplete || (isPaidByDebit && !isValidated),
    debitFigures: showSecondaryPayment
      ? {
          benviraDebitPaymentTypeExceeding: kind,
          benviraDebitPaymentExceedingValue: exceeding?.valueExceeding,
          benviraDebitPayrollValue: limit,
        }
      : {},
  };
}
