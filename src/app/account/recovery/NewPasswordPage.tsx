import { useEffect, useState } from 'react';
import { VSeparator } from '~/app/components/layout';
import { Body2, H1 } from '~/app/components/typography';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { getDeviceId } from '~/platform/device';
import { AccountBody } from '../pieces/AccountBody';
import { NewPasswordForm } from './NewPasswordForm';
import { NewPasswordHints } from './NewPasswordHints';
import { sendRecoveryView } from './sendRecoveryEvent';

/** Sets a new password with a code that was found right. */
export function NewPasswordPage({ route }: PageProps<{ code: string }>) {
  const [isSending, setSending] = useState(false);
  const { title, subtitle } = Localized.strings.forgotPassword.newPasswordPage;

  useEffect(() => sendRecoveryView('/definir_nova_senha', 'ScreenView'), []);

  const send = async (newPassword: string) => {
    setSending(true);
    const device = await getDeviceId();
    const change = { code: route.params?.code ?? '', device, newPassword };
    const answer = await mutate('recover-password-validate-new-password', change);
    setSending(false);
    const isSet = answer?.validateNewPasswordRecoverPassword.success;
    if (isSet && Navigation.isOpen(route.key)) Navigation.push('RecoverPasswordSuccessPage');
  };
  return (
    <AccountBody>
      <H1>{title}</H1>
      <Body2>{subtitle}</Body2>
      <VSeparator height={24} />
      <NewPasswordForm sendNewPassword={password => void send(password)} loading={isSending} />
      <VSeparator height={24} />
      <NewPasswordHints />
    </AccountBody>
  );
}
