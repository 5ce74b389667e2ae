import { TitleFocus } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useEffect } from 'react';
import { VSeparator } from '~/app/components/layout';
import { Body2, H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { AccountBody } from '../components/AccountBody';
import { ForgotPasswordProvider } from './ForgotPasswordProvider';
import { NewPasswordForm } from './NewPasswordForm';
import { NewPasswordHints } from './NewPasswordHints';
import { setNewPassword } from './recoveryCode';
import { recoveryEvents } from './recoveryEvents';

/** Sets a new password with a code that was found right. */
export function NewPasswordPage({ route }: PageProps<'NewPasswordPage'>) {
  const [isSending, submit] = useSubmission();
  const { forgotPassword } = Localized.strings;
  const { title, subtitle } = forgotPassword.newPasswordPage;

  useEffect(() => recoveryEvents.newPasswordAsked(), []);

  const send = async (newPassword: string) => {
    const { cpf } = Container.get(ForgotPasswordProvider);
    const verdict = await setNewPassword(cpf, route.params?.code ?? '', newPassword);
    if (!Navigation.isOpen(route.key)) return;
    if (verdict === 'accepted') {
      Navigation.endFlow(
        route.key,
        ['ForgotPasswordSelectorPage', 'NewPasswordPage'],
        'RecoverPasswordSuccessPage',
      );
    } else if (verdict === 'refused') {
      const message = forgotPassword.askAnew;
      showError(message, { due: 'ask-for-code' });
    }
  };
  return (
    <AccountBody>
      <TitleFocus>
        <H1>{title}</H1>
      </TitleFocus>
      <Body2>{subtitle}</Body2>
      <VSeparator height={24} />
      <NewPasswordForm sendNewPassword={password => void submit(() => send(password))} loading={isSending} />
      <VSeparator height={24} />
      <NewPasswordHints />
    </AccountBody>
  );
}
