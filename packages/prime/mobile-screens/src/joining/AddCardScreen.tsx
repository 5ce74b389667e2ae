import { Button } from '@zq-bc/design-system';
import { Frame, useRefInject } from '@zq-bc/ports';
import { Benefit } from '../components/Benefit';

/** What happens with a new card, before and after it is saved. */
export function AddCardScreen() {
  const controller = useRefInject('OnboardingPrimeController');
  const account = useRefInject('AccountNavigation');
  /** Whoever has saved the card finds it among those to choose from. */
  const type = () => {
    account.navigateToAccount();
    controller.goToNewCard();
  };
  return (
    <Frame title="Cadastre seu cartão">
      <Benefit
        icon="zqicon-credit-card-checkmark"
        title="Seus dados ficam protegidos"
        description="O número vai direto para a empresa de pagamentos. O aplicativo não o guarda."
      />
      <Button fullWidth label="Digitar os dados do cartão" onPress={type} />
      <Button
        fullWidth
        styleType="secondary"
        label="Já cadastrei, continuar"
        onPress={() => account.navigateToAccount()}
      />
    </Frame>
  );
}
