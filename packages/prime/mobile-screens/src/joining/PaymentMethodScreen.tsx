/*
 * Offers two ways to pay the membership: a card already saved, reached through the account, or a
 * new one. Only the second choice is logged as a selection before it moves on.
 */
import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';

/** How the membership is paid. */
export function PaymentMethodScreen() {
  const controller = useRefInject('OnboardingPrimeController');
  const account = useRefInject('AccountNavigation');
  const events = useRefInject('PaymentMethodController');
  // React takes what the arrow returns as a cleanup, so the log call must return nothing.
  useEffect(() => events.analyticsLogEventScreenView(), [events]);

  const add = () => {
    events.analyticsLogEventSelectContent();
    controller.goToAddCardOptin();
  };
  return (
    <Frame title="Como você quer pagar?">
      <BrandText>A mensalidade é cobrada em um cartão de crédito.</BrandText>
      <Button fullWidth label="Escolher um cartão salvo" onPress={() => account.navigateToAccount()} />
      <Button fullWidth styleType="secondary" label="Cadastrar um cartão" onPress={add} />
    </Frame>
  );
}
