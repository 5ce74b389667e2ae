import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, type Notice, type ScreenProps, useRefInject, useSubmission } from '@zq-bc/ports';
import type { PaymentCard } from '@zq-bc-account/business-impl/contracts';
import { useEffect, useState } from 'react';
import { Benefit } from '../components/Benefit';
import { PaymentMethodScreen } from './PaymentMethodScreen';

interface Confirmation {
  creditCard: PaymentCard;
  /** The card takes the place of the one that has paid the membership. */
  isChangeProcess?: boolean;
}

const REFUSED = 'O cartão não foi aceito. Confira os dados ou escolha outro.';

function Confirm({ creditCard, isChangeProcess }: Confirmation) {
  const controller = useRefInject('OnboardingPrimeController');
  const change = useRefInject('ChangePaymentMethodController');
  const [isSending, submit] = useSubmission();
  const [notice, setNotice] = useState<Notice>();
  useEffect(() => controller.analyticsLogEventScreenCheckoutView(), [controller]);

  const { gatewayId, idString } = creditCard;
  const subscribe = async () => {
    controller.analyticsLogEventSubscribePrime();
    const answer = await controller.createUserPrimeOptin(gatewayId ?? '', idString);
    if (answer?.payment.internalStatus !== 'PAID') throw new Error(REFUSED);
    controller.goToSuccessfulRegistration();
  };
  const replaceCard = async () => {
    const answer = await controller.changePaymentCard(gatewayId ?? '');
    if (answer?.status !== 'SUCCESS') throw new Error(REFUSED);
    change.goToSuccessfulChangePaymentMethod();
  };
  const confirm = () => {
    setNotice(undefined);
    const run = isChangeProcess ? replaceCard : subscribe;
    void submit(() => run().catch(({ message }: Error) => setNotice({ message: message || REFUSED })));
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

/** The last step to a membership, or to another card for it. Without a card it is chosen first. */
export function SignatureConfirmationScreen({ route: { params } }: ScreenProps<Partial<Confirmation>>) {
  const { creditCard, isChangeProcess } = params ?? {};
  return creditCard ? (
    <Confirm creditCard={creditCard} isChangeProcess={isChangeProcess} />
  ) : (
    <PaymentMethodScreen />
  );
}
