import { Button, Chip, TextField } from '@zq-bc/design-system';
import { BrandText, type ScreenProps, useNotice, useRefInject } from '@zq-bc/ports';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { useChange } from '../components/useChange';

const ratings = ['Péssima', 'Ruim', 'Regular', 'Boa', 'Ótima'];

/** Ends a subscription, and asks why. */
export function CancelScreen({ route }: ScreenProps<'subscription/cancel'>) {
  const controller = useRefInject('ISubscriptionCancelController');
  const navigation = useRefInject('ISubscriptionNavigationController');
  const environment = useRefInject('EnvironmentConfig');
  const phone = useRefInject('AccountDevice');
  const screen = useRefInject('ScreenNavHook');
  const [notice, setNotice] = useNotice();
  const [isCancelling, change] = useChange(setNotice, route.params.id);
  const [rating, setRating] = useState(0);
  const [feedbackReason, setReason] = useState('');
  // Where the customer lives only adds to the feedback.
  screen.useFocusEffect(() => void controller.onPageInit(), []);

  const cancel = () => {
    const describe = async () => ({
      subscriptionId: Number(route.params.id),
      rating,
      category: 'ASSINATURA',
      feedbackReason,
      os: Platform.OS,
      device: await phone.getId(),
      version: environment.getAppVersion(),
      originScreen: 'SubscriptionCancel',
      city: controller.getUserCity(),
      state: controller.getUserState(),
    });
    change(
      async () => controller.cancel(await describe()),
      screen => navigation.navigateToListSubscription('Sua assinatura foi cancelada com sucesso', screen),
      'Não foi possível cancelar sua assinatura. Tente novamente',
    );
  };
  return (
    <SubscriptionFrame
      title="Cancelar assinatura"
      notice={notice}
      footer={
        <>
          <Button
            fullWidth
            label="Cancelar assinatura"
            loading={isCancelling}
            disabled={!rating}
            onPress={cancel}
          />
          <Button
            fullWidth
            styleType="secondary"
            label="Voltar para suas assinaturas"
            disabled={isCancelling}
            onPress={() => navigation.navigateToListSubscription()}
          />
        </>
      }
    >
      <BrandText isHeading>Como você avalia sua assinatura hoje?</BrandText>
      <View style={styles.ratings}>
        {ratings.map((label, index) => (
          <Chip
            key={label}
            label={label}
            selected={rating === index + 1}
            disabled={isCancelling}
            onPress={() => setRating(index + 1)}
          />
        ))}
      </View>
      <TextField
        fullWidth
        label="Qual o motivo do seu cancelamento?"
        value={feedbackReason}
        maxLength={200}
        disabled={isCancelling}
        onChangeText={setReason}
      />
    </SubscriptionFrame>
  );
}

const styles = StyleSheet.create({ ratings: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
