import { useEffect } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Body2, Bold, H3, Title } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { openMailInbox } from '~/platform/mailInbox';
import { AccountBody } from '../components/AccountBody';
import { ActionRow } from './ActionRow';
import { ForgotPasswordProvider } from './ForgotPasswordProvider';
import { recoveryEvents } from './recoveryEvents';

function openEmail(): void {
  recoveryEvents.inboxOpened();
  void openMailInbox();
}

/** Says that the way to a new password has gone out by e-mail. */
export function RecoverPasswordByEmailPage({ route }: PageProps<'RecoverPasswordByEmailPage'>) {
  const { enableSecurityMode } = Container.get(ForgotPasswordProvider).state;
  const { securityMode, subtitle, ...texts } = Localized.strings.forgotPassword.passwordRecoveryByEmail;
  useEffect(() => recoveryEvents.emailSentShown(), []);

  return (
    <AccountBody>
      <AssetImage value="image.custom.passwordRecoverEmail" size="xlarge" style={{ alignSelf: 'center' }} />
      <Title center>{enableSecurityMode ? securityMode.title : texts.title}</Title>
      {enableSecurityMode ? (
        <Body2 center>
          <Bold>{securityMode.subtitleHighlighted}</Bold>
          {securityMode.subtitle}
        </Body2>
      ) : (
        <Body2 center>{`${subtitle[0]} ${route.params?.contact || 'seu e-mail'}.\n${subtitle[1]}`}</Body2>
      )}
      <VSeparator height={24} />
      <Button.NewPassword expanded text={texts.openEmailButton} onTap={openEmail} />
      <VSeparator height={24} />
      <H3>{enableSecurityMode ? securityMode.notReceivingTheEmail : texts.noAccessToEmail}</H3>
      <ActionRow text={texts.tryOtherMethod} onPress={() => Navigation.pop()} />
    </AccountBody>
  );
}
