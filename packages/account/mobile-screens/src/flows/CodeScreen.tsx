import { InputToken } from '@zq-bc/design-system';
import { type ScreenProps, useRefInject, useSubmission } from '@zq-bc/ports';
import type { CodeParams } from '@zq-bc-account/business-impl/contracts';
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { AccountFrame } from '../components/AccountFrame';
import { useClosing } from '../components/useClosing';
import { CONFIRMATION, useCodeRequest } from '../components/useCodeRequest';
import { useController } from '../components/useController';

const LENGTH = 6;
const WAIT = 30;

/** Takes the code that was sent. */
export function CodeScreen({ route }: ScreenProps<CodeParams>) {
  const { isForgotPasswordFlow = false, cpf, channel, contact } = route.params;
  const confirmation = useRefInject('AccountConfirmationController');
  const recovery = useRefInject('ForgotPasswordController');
  const analytics = useRefInject('AnalyticsAccountController');
  const phone = useRefInject('AccountDevice');
  const theme = useRefInject('Theme');
  const requestCode = useCodeRequest(isForgotPasswordFlow);
  const [secondsLeft, setSecondsLeft] = useState(WAIT);
  const [isLoading, submit] = useSubmission();
  const closing = useClosing();
  const [refusal, setRefusal] = useController(confirmation);
  const [failure, setFailure] = useController(recovery);
  const notice = refusal ?? failure;

  useEffect(() => {
    if (!isForgotPasswordFlow) void analytics.getEvent('Available', 'AccountConfirmationView')();
  }, [analytics, isForgotPasswordFlow]);
  useEffect(() => {
    if (secondsLeft === 0) return;
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  const check = (code: string) => {
    setRefusal(undefined);
    setFailure(undefined);
    if (code.length < LENGTH) return;
    void submit(async () => {
      const device = await phone.getId();
      if (isForgotPasswordFlow) await recovery.validateCodeRecoverPassword(code, device, closing);
      else await confirmation.validateConfirmationCode({ service: CONFIRMATION, device, code }, closing);
    });
  };
  const resend = async () => {
    setSecondsLeft(WAIT);
    const retry = isForgotPasswordFlow ? 'RetryForgotPassword' : 'RetryAccountConfirmation';
    void analytics.getEvent('Available', retry)();
    await requestCode(cpf, channel);
  };
  const text = { color: theme.get('colors.globalContent700'), fontFamily: theme.get('fontFamily.openSans') };

  return (
    <AccountFrame title="Digite o código de 6 números" notice={notice}>
      <Text style={[styles.text, text]}>
        {contact ? `Enviamos o código para ${contact}.` : 'Enviamos o código para você.'}
      </Text>
      <InputToken
        autoFocus
        disableInputs={isLoading}
        error={Boolean(notice)}
        onChangeText={check}
        secondaryButtonProps={{
          label: secondsLeft ? `Reenviar código em ${secondsLeft} segundos` : 'Reenviar código',
          disabled: secondsLeft > 0 || isLoading,
          onPress: () => void resend(),
        }}
      />
    </AccountFrame>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 16, lineHeight: 24 } });
