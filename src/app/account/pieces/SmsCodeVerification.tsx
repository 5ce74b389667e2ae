import { InputToken } from '@zq-bc/design-system';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { VSeparator } from '~/app/components/layout';
import { SmallLoading } from '~/app/components/loading';
import { Localized } from '~/app/core/texts';
import { ResendButton } from './ResendButton';
import { useCountdown } from './useCountdown';

const LENGTH = 6;
const WAIT = 30;
const digits = Array.from({ length: LENGTH }, (_, index) => ({
  accessibilityLabel: `Dígito ${index + 1} de ${LENGTH}`,
}));

interface SmsCodeVerificationProps {
  /** Called with each complete code. */
  validateCode: (code: string) => void;
  /** Asks for a new code. */
  receiveCode: () => void;
  incorrectCode: boolean;
  handleFirebaseResendCodeTag: () => void;
  loading: boolean;
}

/** Takes a code of six digits, and offers another one after a while. */
export function SmsCodeVerification({
  validateCode,
  incorrectCode,
  loading,
  ...props
}: SmsCodeVerificationProps) {
  const [secondsLeft, restart] = useCountdown(WAIT);
  const [isChecked, setChecked] = useState(false);
  const hasError = incorrectCode && isChecked && !loading;

  const change = (code: string) => {
    const isComplete = code.length === LENGTH;
    setChecked(isComplete);
    if (!isComplete) return;
    Keyboard.dismiss();
    validateCode(code);
  };
  const resend = () => {
    props.receiveCode();
    restart();
    props.handleFirebaseResendCodeTag();
  };
  return (
    <>
      <InputToken
        autoFocus
        inputsProps={digits}
        disableInputs={loading}
        error={hasError}
        helperText={hasError ? Localized.strings.forgotPassword.SmsVerificationPage.error : undefined}
        onChangeText={change}
      />
      <VSeparator />
      <SmallLoading isVisible={loading} />
      <ResendButton text="Reenviar código" secondsLeft={secondsLeft} disabled={loading} onTap={resend} />
    </>
  );
}
