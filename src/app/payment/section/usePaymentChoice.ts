import { useEffect, useRef, useState } from 'react';
import { BenviraProvider } from '~/app/benefits';
import type { FieldStore } from '~/app/components/form';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { PaymentOptionsId } from '../PaymentOptionsId';
import { paymentEvents } from './paymentEvents';

interface ChoiceOptions {
  isSecondary: boolean;
  hasDebit: boolean;
  /** Called with every way of payment that counts from now on. */
  onChoice: (id: string) => void;
}

/**
 * The way of payment that the form holds. A payroll debit that stands is cancelled before another takes its
 * place; until then nothing is chosen.
 */
export function usePaymentChoice({ isSecondary, hasDebit, onChoice }: ChoiceOptions) {
  const field = useRef<FieldStore>(null);
  const [chosen, setChosen] = useState<string>();
  const isBesideDebit = isSecondary || hasDebit;
  useEffect(() => {
    if (isBesideDebit) paymentEvents.shownBesideDebit(isSecondary);
  }, [isBesideDebit, isSecondary]);

  function openCancelSheet(id: string): void {
    field.current?.setValue(undefined);
    Navigation.showOverlay('BenviraCancelDebitBottomSheet', {
      cartToken: Container.get(UserProvider).getTokenData()?.cartToken ?? '',
      onDismiss: () => field.current?.setValue(PaymentOptionsId.QuorCalmitovBenvira),
      onCancelDebit: () => {
        field.current?.setValue(id);
        Container.get(CartProvider).resetBenviraDebit();
      },
    });
  }
  function handleChangePaymentOption(id?: string): void {
    setChosen(id);
    if (!id) return;
    const isOther = id !== PaymentOptionsId.QuorCalmitovBenvira;
    if (!isSecondary && isOther && Container.get(BenviraProvider).hasDebit()) {
      openCancelSheet(id);
      return;
    }
    if (!isSecondary) paymentEvents.chosen(id);
    if (hasDebit) paymentEvents.chosenBesideDebit(id, isSecondary);
    onChoice(id);
  }
  return { field, chosen, handleChangePaymentOption };
}
