import { InputToken, Link } from '@zq-bc/design-system';
import {
  BrandText,
  Frame,
  type ScreenProps,
  useCountdown,
  useInFront,
  useRefInject,
  useResults,
  useSubmission,
} from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { CONFIRMATION, useCodeRequest } from '../components/useCodeRequest';

const LENGTH = 6;
const WAIT = 30;

/** Takes the code that was sent. */
export function CodeScreen({ route }: ScreenProps<'account/available/code-screen'>) {
  const { isForgotPasswordFlow = false, isEnabledRecaptchaFlag = true, contact, ...sentTo } = route.params;
  const confirmation = useRefInject('AccountConfirmationController');
  const recovery = useRefInject('ForgotPasswordController');
  const analytics = useRefInject('AnalyticsAccountController');
  const navigator = useRefInject('Navigator');
  const phone = useRefInject('AccountDevice');
  const [secondsLeft, restart] = useCountdown(WAIT);
  const [isLoading, submit] = useSubmission();
  const isInFront = useInFront();
  // What was sent is waited for, not what was asked for.
  const onSuccess = () => restart();
  const [refusal, setRefusal] = useResults(confirmation, { onSuccess });
  const [failure, setFailure] = useResults(recovery, { onSuccess });
  const notice = refusal ?? failure;
  const forget = () => {
    setRefusal(undefined);
    setFailure(undefined);
  };
  const code = { isForgotPasswordFlow, isEnabledRecaptchaFlag, ...sentTo, onSend: forget };
  const { requestCode, isSending, challenge } = useCodeRequest(code);
  /** A code that the back end has said nothing to. */
  const [unanswered, setUnanswered] = useState<string>();

  useEffect(() => {
    if (!isForgotPasswordFlow) void analytics.getEvent('Available', 'AccountConfirmationView')();
  }, [analytics, isForgotPasswordFlow]);

  const check = (code: string) => {
    forget();
    setUnanswered(undefined);
    if (code.length < LENGTH) return;
    void submit(async () => {
      const device = await phone.getId();
      const isAnswered = isForgotPasswordFlow
        ? await recovery.validateCodeRecoverPassword(code, device, isInFront)
        : await confirmation.validateConfirmationCode({ service: CONFIRMATION, device, code }, isInFront);
      if (!isAnswered) setUnanswered(code);
    });
  };
  const resend = () => {
    const retry = isForgotPasswordFlow ? 'RetryForgotPassword' : 'RetryAccountConfirmation';
    void analytics.getEvent('Available', retry)();
    requestCode();
  };

  return (
    <Frame title="Digite o código de 6 números" notice={notice}>
      <BrandText isQuiet>
        {contact ? `Enviamos o código para ${contact}.` : 'Enviamos o código para você.'}
      </BrandText>
      <InputToken
        autoFocus
        disableInputs={isLoading}
        error={Boolean(notice) && !unanswered}
        onChangeText={check}
        primaryButtonProps={
          unanswered ? { label: 'Tentar novamente', onPress: () => check(unanswered) } : undefined
        }
        secondaryButtonProps={{
          label: secondsLeft ? `Reenviar código em ${secondsLeft} segundos` : 'Reenviar código',
          disabled: secondsLeft > 0 || isLoading || isSending,
          onPress: resend,
        }}
      />
      {isForgotPasswordFlow && (
        <Link
          text="Problemas para criar sua senha?"
          onPress={() => navigator.navigate('account/user/recovery-contacts-screen')}
        />
      )}
      {challenge}
    </Frame>
  );
}
