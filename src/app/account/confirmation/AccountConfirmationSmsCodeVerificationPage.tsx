import { TitleFocus } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useState } from 'react';
import { VSeparator } from '~/app/components/layout';
import { Body2, H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { formatCpf } from '~/app/core/format';
import type { RequestFailure } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { AuthProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { AccountBody } from '../components/AccountBody';
import { SmsCodeVerification } from '../components/SmsCodeVerification';
import type { LoginParams } from '../login/loginParams';
import { signUpEvents } from '../sign-up/signUpEvents';
import { checkCode, confirmWithToken, requestCode } from './confirmWithCode';

export interface ConfirmationCodeParams {
  cpf: string;
  telephone?: string;
  maskedData?: boolean;
  channel: string;
  /** What the interrupted login was opened with, and the page that led here from it. */
  login?: LoginParams;
  selector?: string;
}

/** Leads back to the login, which the customer can use now. The page that waits for it stays beneath. */
function showConfirmation({
  key,
  params,
}: PageProps<'AccountConfirmationSmsCodeVerificationPage'>['route']): void {
  if (!params || !Navigation.isOpen(key)) return;
  const { cpf, login, selector = '' } = params;
  if (login?.onSuccess) {
    Navigation.close(selector);
    Navigation.close(key);
  } else Navigation.popToRoot();
  const props = { ...login, initialData: { cpf: formatCpf(cpf) } };
  Container.get(AuthProvider).navigateToLogin({ props });
  Navigation.push('ConfirmRegisterAlert', { visible: true });
}

/** Takes the code that confirms an account. */
export function AccountConfirmationSmsCodeVerificationPage({
  route,
}: PageProps<'AccountConfirmationSmsCodeVerificationPage'>) {
  const { cpf, telephone, maskedData, channel } = route.params ?? { cpf: '', channel: 'sms' };
  const [isWrong, setWrong] = useState(false);
  const [isLoading, submit] = useSubmission();
  const [isSent, setSent] = useState<boolean>();
  const texts = Localized.strings.accountConfirmation.smsVerificationPage;
  const sentTo = channel === 'sms' ? `${texts.subtitle} ${telephone}` : texts.email.subtitle;

  const receiveCode = async () => {
    setSent(undefined);
    setSent(await requestCode(cpf, channel));
  };
  const start = useEffectEvent(() => {
    signUpEvents.codeAsked();
    void receiveCode();
    const back = () => {
      signUpEvents.codeGivenUp(maskedData);
      Navigation.pop();
    };
    Navigation.mergeOptions({ topBar: { onTapTrailedEvent: back } });
  });
  useEffect(() => start(), []);

  const validate = (code: string) =>
    submit(async () => {
      setWrong(false);
      try {
        const token = await checkCode(code);
        if (token && (await confirmWithToken(token))) showConfirmation(route);
      } catch (failure) {
        // No answer is no "no"; the customer has heard of it.
        setWrong((failure as RequestFailure).isRefusal);
      }
    });
  return (
    <AccountBody>
      <TitleFocus>
        <H1>{texts.title}</H1>
      </TitleFocus>
      <Body2>{isSent ? sentTo : texts[isSent === undefined ? 'sending' : 'notSent']}</Body2>
      <VSeparator height={24} />
      <SmsCodeVerification
        validateCode={validate}
        receiveCode={() => void receiveCode()}
        hasSentNone={isSent === false}
        incorrectCode={isWrong}
        loading={isLoading}
        handleFirebaseResendCodeTag={() => signUpEvents.codeResent(maskedData)}
      />
    </AccountBody>
  );
}
