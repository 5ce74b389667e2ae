import { useEffect, useState } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VBox, VSeparator } from '~/app/components/layout';
import { H2 } from '~/app/components/typography';
import { query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { AccountBody } from '../components/AccountBody';
import type { LoginParams } from '../login/loginParams';
import { signUpEvents } from '../sign-up/signUpEvents';
import { type Channel, ChannelSelector } from './ChannelSelector';

export interface SelectorParams {
  cpf: string;
  email?: string | null;
  telephone?: string | null;
  /** The contacts are shown as the back end masks them. */
  maskedData?: boolean;
  /** The contacts could not be fetched. */
  error?: boolean;
  /** Opened from a login. */
  firstAccess?: boolean;
  /** What the login was opened with that this interrupts; it goes on afterwards. */
  login?: LoginParams;
}

function AccountAvailableChannelsError({ requestAgain }: { requestAgain: () => void }) {
  const { title, retryButton } = Localized.strings.accountConfirmation.errorComponent;
  return (
    <VBox hAlign="center">
      <VSeparator height={56} />
      <AssetImage value="image.custom.accountConfirmationError" size="xlarge" />
      <VSeparator />
      <H2 center>{title}</H2>
      <VSeparator />
      <Button.AccountConfirmationOutline expanded onlyText text={retryButton} onTap={requestAgain} />
    </VBox>
  );
}

/** Where customers choose how to confirm their account. */
export function AccountAvailableChannelsSelectorPage({
  route,
}: PageProps<'AccountAvailableChannelsSelectorPage'>) {
  const { cpf, firstAccess, maskedData = false, login, ...params } = route.params ?? { cpf: '' };
  const [contacts, setContacts] = useState({
    email: params.email ?? undefined,
    telephone: params.telephone ?? undefined,
  });
  const [hasError, setError] = useState(params.error ?? false);
  const [isMasked, setMasked] = useState(maskedData);

  useEffect(() => signUpEvents.channelsShown(), []);

  const fetchContacts = async () => {
    const answer = await query('account-auth-get-available-channels', {
      email: params.email ?? '',
      cpf,
    });
    if (answer.error) return;
    const { email, telephone } = answer.data.accountAuthGetAvailableChannels;
    setContacts({ email: email ?? '', telephone: telephone ?? '' });
    setMasked(true);
    setError(false);
  };
  const proceed = (channel: Channel) => {
    signUpEvents.channelChosen(isMasked);
    const { telephone } = contacts;
    Navigation.navigate('AccountConfirmationSmsCodeVerificationPage', {
      cpf,
      telephone,
      maskedData,
      channel,
      login,
      selector: route.key,
    });
  };
  return (
    <AccountBody>
      {hasError ? (
        <AccountAvailableChannelsError requestAgain={() => void fetchContacts()} />
      ) : (
        <ChannelSelector {...contacts} firstAccess={firstAccess} onContinue={proceed} />
      )}
    </AccountBody>
  );
}
