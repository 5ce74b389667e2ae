import { useEffect } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Body2, Title } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { AccountBody } from '../pieces/AccountBody';
import { recoveryEvents } from './recoveryEvents';
import { returnToLogin } from './returnToLogin';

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
      <Title center>{title}</Title>
      <Body2 center>{subtitle}</Body2>
      <VSeparator height={24} />
      <Button.NewPassword expanded text={goToLoginButton} onTap={goToLogin} />
    </AccountBody>
  );
}
