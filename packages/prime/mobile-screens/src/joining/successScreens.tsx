/*
 * Shows the two happy ends of the card flow, one for a new membership and one for a changed card.
 * Both lead on to the member area, each through its own controller. Only the welcome for a new
 * member logs its view and its button.
 */
import { Button } from '@zq-bc/design-system';
import { Frame, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';
import { Benefit } from '../components/Benefit';

/** Welcomes a new member. */
export function PaymentConfirmationScreen() {
  const controller = useRefInject('PaymentConfirmationController');
  useEffect(() => controller.analyticsLogEventScreenView(), [controller]);
  // Logs first, then navigates, so the tap is recorded while this screen is still the current one.
  const leave = () => {
    controller.analyticsLogEventSelectContent();
    controller.goToMyPrime();
  };
  return (
    <Frame title={`Boas-vindas ao ${controller.getProductName()}!`}>
      <Benefit
        icon="zqicon-truck-delivery-checkmark"
        title="Seu frete grátis já está valendo"
        description="Em compras a partir de R$ 50 vendidas e entregues por nossas lojas."
      />
      <Button fullWidth label="Ver minha assinatura" onPress={leave} />
    </Frame>
  );
}

/**
 * Ends the card change; it reads no route params and takes its way out from the same controller
 * that SignatureConfirmationScreen uses to get here.
 */
export function CardChangedScreen() {
  const controller = useRefInject('ChangePaymentMethodController');
  return (
    <Frame title="Cartão trocado">
      <Benefit icon="zqicon-credit-card-checkmark" title="A próxima mensalidade já vai para o novo cartão." />
      <Button fullWidth label="Ver minha assinatura" onPress={() => controller.goToMyPrime()} />
    </Frame>
  );
}
