import { TitleFocus } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Body2, Title } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AuthProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { AccountBody } from '../components/AccountBody';
import { recoveryEvents } from './recoveryEvents';

const logins = ['LoginPage', 'PreLoginPage', 'AzureAdB2cLoginPage'];

/** Closes the recovery's last page. A recovery that began with a link has no login beneath it. */
function returnToLogin(): void {
  Navigation.pop();
  const shown = Navigation.ref?.getCurrentRoute()?.name ?? '';
  if (!logins.includes(shown)) Container.get(AuthProvider).navigateToLogin();
}

/** Says that the new password is set, and leads back to the login. */
export function RecoverPasswordSuccessPage() {
  const { title, subtitle, goToLoginButton } = Localized.strings.forgotPassword.successPage;
  useEffect(() => recoveryEvents.succeeded(), []);

  const goToLogin = () => {
    recoveryEvents.wentToLogin();
    returnToLogin();
  };
  return (
    <AccountBody>
      <AssetImage value="image.custom.successPasswordLock" size="xlarge" style={{ alignSelf: 'center' }} />
      <TitleFocus>
        <Title center>{title}</Title>
      </TitleFocus>
      <Body2 center>{subtitle}</Body2>
      <VSeparator height={24} />
      <Button.NewPassword expanded text={goToLoginButton} onTap={goToLogin} />
    </AccountBody>
  );
}
