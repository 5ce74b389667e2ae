import { TitleFocus } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { VSeparator } from '~/app/components/layout';
import { Body2, Bold, H1, H3 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { AccountBody } from '../components/AccountBody';
import { SmsCodeVerification } from '../components/SmsCodeVerification';
import { ActionRow } from './ActionRow';
import { ForgotPasswordProvider, type RecoveryChannel } from './ForgotPasswordProvider';
import { recoveryEvents } from './recoveryEvents';

export interface RecoveryCodeParams {
  cpf: string;
  channelCodeRecovery: RecoveryChannel;
  /** Where the code went. */
  contact?: string | null;
}

function goBack(): void {
  recoveryEvents.codeGivenUp();
  Navigation.pop();
}

function Destination({ channelCodeRecovery, contact }: Partial<RecoveryCodeParams>) {
  const isSecret = useContainer(ForgotPasswordProvider, state => state.enableSecurityMode);
  const { subtitle, email, securityMode } = Localized.strings.forgotPassword.SmsVerificationPage;
  if (isSecret) {
    return (
      <Body2>
        <Bold>{securityMode.subtitleHighlighted}</Bold>
        {securityMode.subtitle}
      </Body2>
    );
  }
  return <Body2>{channelCodeRecovery === 'sms' ? subtitle + (contact ?? '') : email.subtitle}</Body2>;
}

/** Takes the code that lets a customer set a new password. */
export function SMSCodeVerificationPage({ route }: PageProps<'SMSCodeVerificationPage'>) {
  const recovery = Container.get(ForgotPasswordProvider);
  const hasCodeError = useContainer(ForgotPasswordProvider, state => state.codeError);
  const isLoading = useContainer(ForgotPasswordProvider, state => state.loadingSendCode);
  const [hasSentNone, setSentNone] = useState(false);
  const { title, notGettingTheCode, tryOtherMethod } = Localized.strings.forgotPassword.SmsVerificationPage;

  useEffect(() => {
    recoveryEvents.codeAsked();
    Navigation.mergeOptions({ topBar: { onTapTrailedEvent: goBack } });
  }, []);
  const receiveCode = async () => {
    setSentNone(false);
    setSentNone(!(await recovery.receiveSmsCode(route.params?.cpf ?? '')));
  };
  return (
    <AccountBody>
      <TitleFocus>
        <H1>{title}</H1>
      </TitleFocus>
      <Destination {...route.params} />
      <VSeparator height={24} />
      <SmsCodeVerification
        validateCode={code => void recovery.sendCode(code, route.key)}
        receiveCode={() => void receiveCode()}
        hasSentNone={hasSentNone}
        incorrectCode={hasCodeError}
        loading={isLoading}
        handleFirebaseResendCodeTag={recoveryEvents.codeResent}
      />
      <VSeparator height={24} />
      <H3>{notGettingTheCode}</H3>
      <ActionRow text={tryOtherMethod} onPress={() => Navigation.pop()} />
    </AccountBody>
  );
}
