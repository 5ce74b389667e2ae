/*
 * Warns that cancelling is final, then opens the code screen. Both functions handed over come from
 * one useCancellation call, so they concern the same incident.
 */
import type { ScreenProps } from '../../routes/family';
import { CancelNotice } from './CancelNotice';
import type { Incident } from './incident';
import { pictures } from './pictures';
import { useCancellation } from './useCancellation';

/** Says that there is no way back, and has a code sent. */
export function CancelConfirmationPage({ route, navigation }: ScreenProps<{ incident: Incident }>) {
  const { sendSms, openIncident } = useCancellation(route.params.incident);
  return (
    <CancelNotice
      picture={pictures.NoWayBack}
      title="Importante!"
      text="Após a confirmação, o cancelamento da conta será irreversível. Para um novo cadastro, será necessário entrar em contato com nossa Central de Ajuda."
      onContinue={() => {
        // Navigation comes first and the sending isn't awaited, so the code screen doesn't wait
        // for the message.
        navigation.navigate('CancelAccountMfa', { sendSms, openIncident });
        void sendSms();
      }}
    />
  );
}
