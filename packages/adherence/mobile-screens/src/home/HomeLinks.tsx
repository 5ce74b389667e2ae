import { ListItem } from '@zq-bc/design-system';
import { Rows, useRefInject } from '@zq-bc/ports';
import { useEvents } from '../components/useEvents';

/** The ways to help, to somebody else's invitation, and out of the programme. */
export function HomeLinks({ canLeave }: { canLeave: boolean }) {
  const controller = useRefInject('HomeAdherenceController');
  const send = useEvents('Home');
  const openSupport = () => {
    send('GoToPharmaceuticalSupportScreen');
    controller.goToPharmaceuticalSupport();
  };
  const enterCode = () => {
    send('GoToOtpScreen');
    controller.goToOtpScreen();
  };
  return (
    <Rows>
      <ListItem
        withActionIcon
        iconName="zqicon-help-circle"
        label="Apoio farmacêutico"
        testID="rot_btn_apoio"
        onPress={openSupport}
      />
      <ListItem
        withActionIcon
        iconName="zqicon-people"
        label="Tenho um código de convite"
        testID="rot_btn_add_cod"
        onPress={enterCode}
      />
      <ListItem
        withActionIcon
        iconName="zqicon-call"
        label="Entrar em contato"
        onPress={() => controller.goToContacts()}
      />
      {canLeave && (
        <ListItem
          withActionIcon
          iconName="zqicon-dismiss-circle-outline"
          label="Descadastrar"
          onPress={() => controller.goToOptOut()}
        />
      )}
    </Rows>
  );
}
