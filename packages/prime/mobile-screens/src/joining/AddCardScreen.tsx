import { Button } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { Benefit } from '../components/Benefit';
import { ClubFrame } from '../components/ClubFrame';

/** What happens with a new card, before and after it is saved. */
export function AddCardScreen() {
  const controller = useRefInject('OnboardingPrimeController');
  const account = useRefInject('AccountNavigation');
  return (
    <ClubFrame title="Cadastre seu cartão">
      <Benefit
        icon="zqicon-credit-card-checkmark"
        title="Seus dados ficam protegidos"
        description="O número vai direto para a empresa de pagamentos. O aplicativo não o guarda."
      />
      <Button fullWidth label="Digitar os dados do cartão" onPress={() => controller.goToNewCard()} />
      <Button
        fullWidth
        styleType="secondary"
        label="Já cadastrei, continuar"
        onPress={() => account.navigateToAccount()}
      />
    </ClubFrame>
  );
}
