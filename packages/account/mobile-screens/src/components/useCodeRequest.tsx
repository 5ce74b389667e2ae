import { useRefInject, useSubmission } from '@zq-bc/ports';
import { useRef } from 'react';
import type { ReCaptchaHandle } from '../../contracts';

export const CONFIRMATION = 'account-confirmation';

interface CodeRequestOptions {
  isForgotPasswordFlow: boolean;
  isEnabledRecaptchaFlag: boolean;
  cpf: string;
  channel: string;
  /** The request goes out now, which may be some time after it was asked for. */
  onSend: () => void;
}

/**
 * Has a code sent that recovers a password or confirms an account. The flow's controller tells how it went. Whoever
 * recovers a password shows to be no robot each time, in the `challenge` that the screen has to draw.
 */
export function useCodeRequest(options: CodeRequestOptions) {
  const { isForgotPasswordFlow, cpf, channel } = options;
  const confirmation = useRefInject('AccountConfirmationController');
  const recovery = useRefInject('ForgotPasswordController');
  const phone = useRefInject('AccountDevice');
  const Challenge = useRefInject('ReCaptchaChallenge');
  const { passwordSiteKey, domain } = useRefInject('RecaptchaController').getKeys();
  const handle = useRef<ReCaptchaHandle>(null);
  const [isSending, submit] = useSubmission();

  const send = (rcToken?: string) => {
    options.onSend();
    void submit(async () => {
      const device = await phone.getId();
      if (isForgotPasswordFlow) {
        const request = { cpf, fieldValidation: 'cpf', identify: cpf, channelCodeRecovery: channel, device };
        await recovery.recoveryPassword(request, rcToken);
      } else {
        const identity = { validationField: 'cpf', validationValue: cpf };
        await confirmation.sendConfirmationCode({ service: CONFIRMATION, channel, device, ...identity });
      }
    });
  };
  const requestCode = () => {
    if (isForgotPasswordFlow && options.isEnabledRecaptchaFlag) handle.current?.open();
    else send();
  };
  const challenge = (
    <Challenge ref={handle} siteKey={passwordSiteKey} domain={domain} onReceiveToken={send} />
  );
  return { requestCode, isSending, challenge };
}
