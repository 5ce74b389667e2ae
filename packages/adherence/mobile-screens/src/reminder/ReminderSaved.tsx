/*
 * Ends a save with one of two messages: that no dose is left, or that the reminder is set. In the
 * second case the notification permission decides whether the text promises a notice or asks the
 * customer to turn notifications on, with a button for it.
 */
import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, Message, useLoaded, useRefInject } from '@zq-bc/ports';
import { noDoseLeft } from '@zq-bc-adherence/business-impl/rules';
import { useEvents } from '../components/useEvents';

interface ReminderSavedProps {
  title: string;
  /** False when no dose is to come any more. */
  rings?: boolean;
  onClose: () => void;
}

/** Says that a reminder is saved, and what it still needs to be heard. */
export function ReminderSaved({ title, rings = true, onClose }: ReminderSavedProps) {
  const permission = useRefInject('NotificationPermission');
  // Undefined while there is no answer. That is why the code below compares with false and
  // undefined: until then neither the button nor the sentence about notices is shown.
  const { data: isAllowed, retry } = useLoaded(() => permission.isEnabled());
  const send = useEvents('RegisterReminder');
  const allow = () => {
    send('NotificationActivate');
    permission.enableNotification();
    retry();
  };
  // Comes before the permission is looked at: with no dose to come, turning notifications on would
  // bring the customer nothing.
  if (!rings) {
    return (
      <Frame footer={<Button fullWidth label="Fechar" onPress={onClose} />}>
        <Message isAlert symbol="zqicon-notification" sign="zqicon-warning" title={title} text={noDoseLeft} />
      </Frame>
    );
  }
  return (
    <Frame
      footer={
        <>
          {isAllowed === false && <Button fullWidth label="Ativar notificações" onPress={allow} />}
          <Button
            fullWidth
            styleType={isAllowed === false ? 'ghost' : 'primary'}
            label="Fechar"
            onPress={onClose}
          />
        </>
      }
    >
      <Message isAlert symbol="zqicon-notification" sign="zqicon-checkmark" title={title}>
        {isAllowed !== undefined && (
          <BrandText style={{ textAlign: 'center' }}>
            {isAllowed ? 'Avisamos você ' : 'Ative as notificações para que a gente avise você '}
            <BrandText isStrong>na hora de cada dose</BrandText>.
          </BrandText>
        )}
      </Message>
    </Frame>
  );
}
