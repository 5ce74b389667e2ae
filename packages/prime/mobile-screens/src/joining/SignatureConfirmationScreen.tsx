/*
 * Asks for a last confirmation, then either starts a membership or puts another card on an
 * existing one. The isChangeProcess route param picks the request as well as the title and button
 * label. Both requests throw a CustomerError unless the answer carries the one status that counts
 * as success, and confirm turns whatever is thrown into the notice on the frame. Navigation
 * follows only a successful answer.
 */
import { Button } from '@zq-bc/design-system';
import {
  BrandText,
  CustomerError,
  Frame,
  messageFor,
  type ScreenProps,
  useNotice,
  useRefInject,
  useSubmission,
} from '@zq-bc/ports';
import { cardRefused } from '@zq-bc-prime/business-impl/contracts';
import { useEffect } from 'react';
import { Benefit } from '../components/Benefit';

type SignatureProps = ScreenProps<'prime/signatureconfirmation-optin'>;

/** The last step to a membership, or to another card for it. */
export function SignatureConfirmationScreen({ route }: SignatureProps) {
  const { creditCard, isChangeProcess } = route.params;
  const controller = useRefInject('OnboardingPrimeController');
  // Used only to move on after a card change; the request itself goes through the onboarding
  // controller.
  const change = useRefInject('ChangePaymentMethodController');
  const [isSending, submit] = useSubmission();
  const [notice, setNotice] = useNotice();
  useEffect(() => controller.analyticsLogEventScreenCheckoutView(), [controller]);

  const { gatewayId, idString } = creditCard;
  const subscribe = async () => {
    controller.analyticsLogEventSubscribePrime();
    const answer = await controller.createUserPrimeOptin(gatewayId ?? '', idString);
    // A missing answer counts as a refusal too: undefined is not 'PAID', so the success screen
    // stays out of reach.
    if (answer?.payment.internalStatus !== 'PAID') throw new CustomerError(cardRefused);
    controller.goToSuccessfulRegistration(route.key);
  };
  const replaceCard = async () => {
    const answer = await controller.changePaymentCard(gatewayId ?? '');
    // The card change has its own success word: 'SUCCESS' here, 'PAID' for a new membership.
    if (answer?.status !== 'SUCCESS') throw new CustomerError(cardRefused);
    change.goToSuccessfulChangePaymentMethod(route.key);
  };
  const confirm = () => {
    // Clears the message of the attempt before, so an old refusal is not shown while the new one
    // runs.
    setNotice(undefined);
    const run = isChangeProcess ? replaceCard : subscribe;
    // The catch sits inside the submitted function, so a refusal ends as a notice and not as a
    // rejected promise.
    void submit(() => run().catch(error => setNotice({ message: messageFor(error, cardRefused) })));
  };
  return (
    <Frame title={isChangeProcess ? 'Trocar o cartão' : 'Confirme sua assinatura'} notice={notice}>
      <BrandText isStrong>{controller.getProductName()}</BrandText>
      <BrandText>{controller.getModality()}</BrandText>
      <Benefit
        icon="zqicon-credit-card"
        title={`Cartão final ${creditCard.lastNumbers}`}
        description={creditCard.ownerName}
      />
      <Button
        fullWidth
        label={isChangeProcess ? 'Usar este cartão' : 'Assinar agora'}
        loading={isSending}
        onPress={confirm}
      />
      <Button
        fullWidth
        styleType="secondary"
        label="Ler o regulamento"
        disabled={isSending}
        onPress={() => controller.goToRegulationIn()}
      />
    </Frame>
  );
}
