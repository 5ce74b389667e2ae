import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, type ScreenProps, useRefInject, useResults, useSubmission } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { Removal } from '../components/Removal';
import { titleOf } from './cardNumbers';

/** One saved card. */
export function PaymentCardDetailScreen({
  route: { params: card },
}: ScreenProps<'account/card/payment-card-detail-screen'>) {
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
    <Frame title={titleOf(card)} notice={removalFailure ?? changeFailure}>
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
      <View style={styles.removal}>
        <Removal
          question="Excluir este cartão?"
          isDisabled={isChanging}
          onRemove={() => change('PaymentCardExclusion', () => controller.removeCard(card.idString))}
        />
      </View>
    </Frame>
  );
}

// Its text is in line with those above.
const styles = StyleSheet.create({ removal: { marginLeft: -12 } });
