import { useEffect, useRef, useState } from 'react';
import { BenviraProvider } from '~/app/benefits';
import type { FieldStore } from '~/app/components/form';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { PaymentOptionsId } from '../PaymentOptionsId';

const analyticsLabels: Record<string, string> = {
  [PaymentOptionsId.Boleto]: 'boleto_bancario',
  [PaymentOptionsId.CreditCard]: 'cartao_de_credito',
  [PaymentOptionsId.Pix]: 'pix',
  [PaymentOptionsId.QuorCalmitovBenvira]: 'debito_em_folha',
};

const { COMMON, CHECKOUT } = ANALYTICS_STRINGS.BENVIRA;
const send = (name: string, params: object, level?: PriorityLevelEvent) =>
  Container.get(AnalyticsService).sendEvent(name, params, level);

function reportChoice(eventLabel: string): void {
  const event = {
    screenName: '/funil_compra/pagamento',
    eventCategory: 'pagamento',
    eventAction: 'selecionou',
  };
  send('funil_compra_selecionar_pagamento', { ...event, eventLabel }, PriorityLevelEvent.LEVEL_2);
}

/** What customers choose who could have their payroll pay. */
function reportBesideDebit(id: string, isSecondary: boolean): void {
  const benefits = Container.get(BenviraProvider);
  if (!isSecondary && id === benefits.state.lastAnalyticsPaymentOptionSent) return;
  const { EVENT_CATEGORY, PAYMENT, PRIMARY_PAYMENT } = CHECKOUT.DEBIT;
  send(COMMON.EVENT_NAME_INTERACTION, {
    screenName: isSecondary ? COMMON.SCREEN_NAME_PAYMENT : COMMON.SCREEN_NAME_DELIVERY,
    eventCategory: isSecondary ? EVENT_CATEGORY : PRIMARY_PAYMENT.EVENT_CATEGORY,
    eventAction: isSecondary ? PAYMENT.EVENT_ACTION.EXCEEDING : PRIMARY_PAYMENT.EVENT_ACTION,
    eventLabel: analyticsLabels[id],
  });
  if (!isSecondary) benefits.analyticsPaymentOptionSent(id);
}

interface ChoiceOptions {
  isSecondary: boolean;
  hasDebit: boolean;
  /** Called with every way of payment that counts from now on. */
  onChoice: (id: string) => void;
}

/**
 * The way of payment that the form holds. A payroll debit that was confirmed is cancelled before another takes its
 * place; until then nothing is chosen.
 */
export function usePaymentChoice({ isSecondary, hasDebit, onChoice }: ChoiceOptions) {
  const field = useRef<FieldStore>(null);
  const [chosen, setChosen] = useState<string>();
  const besidePrimary = hasDebit ? COMMON.SCREEN_NAME_DELIVERY : undefined;
  const screenName = isSecondary ? COMMON.SCREEN_NAME_PAYMENT : besidePrimary;
  useEffect(() => {
    if (screenName) send(COMMON.EVENT_NAME_VIEW, { screenName });
  }, [screenName]);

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
    if (!isSecondary && isOther && Container.get(BenviraProvider).getBenviraDebitValidated()) {
      openCancelSheet(id);
      return;
    }
    if (!isSecondary) reportChoice(id);
    if (hasDebit) reportBesideDebit(id, isSecondary);
    onChoice(id);
  }
  return { field, chosen, handleChangePaymentOption };
}
