import { TitleFocus } from '@zq-bc/design-system';
import { useCountdown, useTask } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Body2, Bold, ModalTitle } from '~/app/components/typography';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { openMailInbox } from '~/platform/mailInbox';
import { ResendButton } from '../components/ResendButton';
import { signUpEvents } from '../sign-up/signUpEvents';

export interface AlertParams {
  visible?: boolean;
  /** Where the e-mail went, as far as it is known. */
  email?: string | null;
  /** Whose account waits for its confirmation; nobody's once it is confirmed. */
  cpf?: string;
  /** The address is shown as the back end masks it. */
  maskedData?: boolean;
}

const WAIT = 30;

function EmailSent({ email, cpf = '', maskedData }: AlertParams) {
  const [secondsLeft, restart] = useCountdown(WAIT);
  const [isSending, start] = useTask();
  const { title, description, buttonToOpenEmail } = Localized.strings.login.alert;
  const openEmail = () => {
    signUpEvents.inboxOpened(maskedData);
    void openMailInbox();
  };
  const resend = async () => {
    signUpEvents.emailResent(maskedData);
    const answer = await mutate('account-auth-deliver-email-confirmation', { cpf });
    if (answer?.accountAuthDeliverEmailConfirmation.success) restart();
  };
  return (
    <>
      <AssetImage value="image.custom.openEmail" size="xlarge" style={{ alignSelf: 'center' }} />
      <ModalTitle>{title[0]}</ModalTitle>
      <Body2 center>
        {description[0]}
        <Bold>{email || 'seu e-mail'}</Bold>
        {description[1]}
      </Body2>
      <VSeparator />
      <Button.AccountConfirmation expanded text={buttonToOpenEmail} onTap={openEmail} />
      <ResendButton
        text={Localized.strings.login.alert.resendEmail}
        secondsLeft={secondsLeft}
        disabled={isSending}
        onTap={() => void start(resend)}
      />
    </>
  );
}

function Confirmed({ onClose }: { onClose: () => void }) {
  const { title, description, loginAccountButton } = Localized.strings.login.alert;
  const close = () => {
    signUpEvents.confirmed();
    onClose();
  };
  return (
    <>
      <AssetImage
        value="image.custom.registrationConfirmationSuccess"
        size="xlarge"
        style={{ alignSelf: 'center' }}
      />
      <TitleFocus>
        <ModalTitle>{title[1]}</ModalTitle>
      </TitleFocus>
      <Body2 center>{description[2]}</Body2>
      <VSeparator />
      <Button.AccountConfirmation expanded text={loginAccountButton} onTap={close} />
    </>
  );
}

/** Says that an account waits for its confirmation by e-mail, or that it is confirmed. */
export function ConfirmRegisterAlert({ route }: PageProps<'ConfirmRegisterAlert'>) {
  const { visible = false, ...params } = route.params ?? {};
  const [isVisible, setVisible] = useState(visible);
  const isWaiting = Boolean(params.cpf || params.email);
  const close = () => setVisible(false);
  useEffect(() => {
    if (!isVisible) Navigation.close(route.key);
  }, [isVisible, route.key]);
  return (
    <ModalComponent isVisible={isVisible} hideCloseButton={!isWaiting} onClose={close}>
      {isWaiting ? <EmailSent {...params} /> : <Confirmed onClose={close} />}
    </ModalComponent>
  );
}
