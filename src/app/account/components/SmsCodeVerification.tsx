import { InputToken } from '@zq-bc/design-system';
import { useCountdown } from '@zq-bc/ports';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { SmallLoading } from '~/app/components/loading';
import { Localized } from '~/app/core/texts';
import { ResendButton } from './ResendButton';

const LENGTH = 6;
const WAIT = 30;
const digits = () =>
  Array.from({ length: LENGTH }, (_, index) => ({
    accessibilityLabel: Localized.strings.accountConfirmation.smsVerificationPage.digit(index + 1, LENGTH),
  }));

interface SmsCodeVerificationProps {
  /** Called with each complete code. */
  validateCode: (code: string) => void;
  /** Asks for a new code. */
  receiveCode: () => void;
  /** None was sent the last time, so nobody has to wait for another one. */
  hasSentNone?: boolean;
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
  const [checked, setChecked] = useState<string>();
  const hasError = incorrectCode && Boolean(checked) && !loading;

  const change = (code: string) => {
    const isComplete = code.length === LENGTH;
    setChecked(isComplete ? code : undefined);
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
        inputsProps={digits()}
        disableInputs={loading}
        error={hasError}
        helperText={hasError ? Localized.strings.forgotPassword.SmsVerificationPage.error : undefined}
        onChangeText={change}
      />
      <VSeparator />
      <SmallLoading isVisible={loading} />
      {checked && !loading && !incorrectCode && (
        <Button.Primary
          expanded
          text={Localized.strings.general.continue}
          onTap={() => validateCode(checked)}
        />
      )}
      <ResendButton
        text={Localized.strings.accountConfirmation.smsVerificationPage.resend}
        secondsLeft={props.hasSentNone ? 0 : secondsLeft}
        disabled={loading}
        onTap={resend}
      />
    </>
  );
}
