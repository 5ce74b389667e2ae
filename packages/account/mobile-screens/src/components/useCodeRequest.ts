import { useRefInject } from '@zq-bc/ports';

export const CONFIRMATION = 'account-confirmation';

/** Has a code sent that recovers a password or confirms an account. The flow's controller tells how it went. */
export function useCodeRequest(isForgotPasswordFlow: boolean) {
  const confirmation = useRefInject('AccountConfirmationController');
  const recovery = useRefInject('ForgotPasswordController');
  const phone = useRefInject('AccountDevice');

  return async (cpf: string, channel: string, rcToken?: string): Promise<void> => {
    const device = await phone.getId();
    if (isForgotPasswordFlow) {
      const request = { cpf, fieldValidation: 'cpf', identify: cpf, channelCodeRecovery: channel, device };
      await recovery.recoveryPassword(request, rcToken);
    } else {
      const request = {
        service: CONFIRMATION,
        channel,
        device,
        validationField: 'cpf',
        validationValue: cpf,
      };
      await confirmation.sendConfirmationCode(request);
    }
  };
}
