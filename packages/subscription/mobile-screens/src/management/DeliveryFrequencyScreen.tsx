import { Button } from '@zq-bc/design-system';
import { BrandText, changesOf, knownAfter, type ScreenProps, useNotice, useRefInject } from '@zq-bc/ports';
import { isUnderWay, type SubscriptionDetails } from '@zq-bc-subscription/business-impl/contracts';
import { useState } from 'react';
import { Box } from '../components/InformativeBox';
import { type Rhythm, RhythmFields } from '../components/rhythm';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { useChange } from '../components/useChange';
import { WithSubscription } from './WithSubscription';

function RhythmForm({ subscription }: { subscription: SubscriptionDetails }) {
  const { id, period, frequency } = subscription;
  const controller = useRefInject('ISubscriptionDetailsController');
  const navigation = useRefInject('ISubscriptionNavigationController');
  const [notice, setNotice] = useNotice();
  const [isSaving, change] = useChange(setNotice, id);
  const [rhythm, setRhythm] = useState<Rhythm>({
    period: period ?? undefined,
    frequency: frequency ?? undefined,
  });
  /** What may hold: the rhythm as it was opened, and what was sent since without an answer. */
  const [known, setKnown] = useState<readonly Rhythm[]>([rhythm]);
  const isLocked = isUnderWay(subscription.tracking);
  const changes = changesOf(rhythm, ...known);
  const save = () =>
    change(
      () =>
        controller.changeRhythm(id, changes).catch(failure => {
          setKnown(knownAfter(known, rhythm, failure));
          throw failure;
        }),
      screen =>
        navigation.navigateToSubscriptionDetails(
          id,
          'Você alterou a frequência de entrega da sua assinatura',
          screen,
        ),
      'Não foi possível alterar a frequência de entrega da sua assinatura',
    );
  return (
    <SubscriptionFrame
      title="Editar frequência de entrega"
      notice={notice}
      footer={
        <Button
          fullWidth
          label="Salvar alterações"
          loading={isSaving}
          disabled={isLocked || Object.keys(changes).length === 0}
          onPress={save}
        />
      }
    >
      {isLocked && (
        <Box symbol="zqicon-warning" isWarning>
          <BrandText>Aguarde a entrega do seu pedido para editar a sua frequência</BrandText>
        </Box>
      )}
      <RhythmFields rhythm={rhythm} isDisabled={isLocked || isSaving} onChange={setRhythm} />
    </SubscriptionFrame>
  );
}

/** Changes when a subscription's orders come. */
export const DeliveryFrequencyScreen = ({ route }: ScreenProps<'subscription/delivery-frequency'>) => (
  <WithSubscription id={route.params.id}>
    {subscription => <RhythmForm subscription={subscription} />}
  </WithSubscription>
);
