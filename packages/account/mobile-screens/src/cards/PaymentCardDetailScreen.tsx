import { Button } from '@zq-bc/design-system';
import { BrandText, type ScreenProps, useRefInject, useSubmission } from '@zq-bc/ports';
import type { PaymentCard } from '@zq-bc-account/business-impl/contracts';
import { AccountFrame } from '../components/AccountFrame';
import { Removal } from '../components/Removal';
import { useResults } from '../components/useController';
import { titleOf } from './cardNumbers';
import { PaymentCardsScreen } from './PaymentCardsScreen';

function CardDetail({ card }: { card: PaymentCard }) {
  const controller = useRefInject('PaymentCardDetailController');
  const analytics = useRefInject('AnalyticsAccountController');
  const [isChanging, submit] = useSubmission();
  const [removalFailure, setRemovalFailure] = useResults<void>(observer =>
    controller.subscribeRemove(observer),
  );
  const [changeFailure, setChangeFailure] = useResults<void>(observer =>
    controller.subscribeSetAsDefault(observer),
  );

  const change = (event: string, run: () => Promise<void>) => {
    void analytics.getEvent('Card', event)();
    setRemovalFailure(undefined);
    setChangeFailure(undefined);
    void submit(run);
  };
  return (
    <AccountFrame title={titleOf(card)} notice={removalFailure ?? changeFailure}>
      <BrandText>{card.ownerName}</BrandText>
      {card.isInActiveSubscription && (
        <BrandText isQuiet>
          Paga suas assinaturas: {card.subscriptions.map(({ name }) => name).join(', ')}
        </BrandText>
      )}
      {card.isDefault ? (
        <BrandText isStrong>Este é seu cartão principal</BrandText>
      ) : (
        <Button
          fullWidth
          styleType="secondary"
          label="Tornar principal"
          disabled={isChanging}
          onPress={() => change('PaymentCardIsDefault', () => controller.setCardAsDefault(card.idString))}
        />
      )}
      <Removal
        question="Excluir este cartão?"
        isDisabled={isChanging}
        onRemove={() => change('PaymentCardExclusion', () => controller.removeCard(card.idString))}
      />
    </AccountFrame>
  );
}

/** One saved card. Whom a link leads here chooses it first. */
export function PaymentCardDetailScreen({ route: { params } }: ScreenProps<Partial<PaymentCard>>) {
  return params?.idString && params.subscriptions ? (
    <CardDetail card={params as PaymentCard} />
  ) : (
    <PaymentCardsScreen />
  );
}
