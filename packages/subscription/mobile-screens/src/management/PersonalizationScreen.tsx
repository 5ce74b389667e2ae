import { Button, TextField } from '@zq-bc/design-system';
import { BrandText, knownAfter, type ScreenProps, useNotice, useRefInject } from '@zq-bc/ports';
import { Helper, isUnderWay, type SubscriptionDetails } from '@zq-bc-subscription/business-impl/contracts';
import { useState } from 'react';
import { Box } from '../components/InformativeBox';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { useChange } from '../components/useChange';
import { WithSubscription } from './WithSubscription';

function NameForm({ subscription }: { subscription: SubscriptionDetails }) {
  const { id, name } = subscription;
  const controller = useRefInject('ISubscriptionPersonalizationController');
  const navigation = useRefInject('ISubscriptionNavigationController');
  const [notice, setNotice] = useNotice();
  const [isSaving, change] = useChange(setNotice, id);
  const [text, setText] = useState(() => {
    controller.setName(name);
    return name;
  });
  /** What may hold: the name as it was opened, and what was sent since without an answer. */
  const [known, setKnown] = useState<readonly string[]>([name]);

  const isLocked = isUnderWay(subscription.tracking);
  const typed = text.trim();
  const problem = controller.nameAlreadyExists(typed)
    ? 'Este nome já está em uso'
    : Helper.hasSpecialCharacters(typed) && 'Use apenas letras e números';
  const isTakenBack = known.length > 1 && name !== '' && typed === name;
  const save = () =>
    change(
      () =>
        controller.save(id, typed).catch(failure => {
          setKnown(knownAfter(known, typed, failure));
          throw failure;
        }),
      screen => navigation.navigateToSubscriptionDetails(id, 'Você alterou o nome da sua Assinatura', screen),
      'Não foi possível editar o nome da assinatura. Tente novamente',
    );
  return (
    <SubscriptionFrame
      title="Personalizar assinatura"
      notice={notice}
      footer={
        <Button
          fullWidth
          label="Salvar alteração"
          loading={isSaving}
          disabled={isLocked || Boolean(problem) || !(isTakenBack || controller.validateName(typed))}
          onPress={save}
        />
      }
    >
      {isLocked && (
        <Box symbol="zqicon-warning" isWarning>
          <BrandText>Aguarde a entrega do seu pedido para mudar o nome</BrandText>
        </Box>
      )}
      <TextField
        fullWidth
        label="Sua assinatura será chamada por"
        value={text}
        maxLength={100}
        disabled={isLocked || isSaving}
        error={Boolean(problem)}
        errorMessage={problem || undefined}
        onChangeText={setText}
      />
    </SubscriptionFrame>
  );
}

/** Gives a subscription another name. */
export const PersonalizationScreen = ({ route }: ScreenProps<'subscription/personalization'>) => (
  <WithSubscription id={route.params.id}>
    {subscription => <NameForm subscription={subscription} />}
  </WithSubscription>
);
