import { useSubmission } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useState } from 'react';
import { VSeparator } from '~/app/components/layout';
import { Placeholder } from '~/app/components/placeholder';
import { Shimmer } from '~/app/components/shimmer';
import { Body2, H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { mutate, type QueryData } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useQuery } from '~/app/core/query';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { AccountBody } from '../components/AccountBody';
import { NewPasswordForm } from '../recovery/NewPasswordForm';
import { checkRecoveryCode, setNewPassword, type Verdict } from '../recovery/recoveryCode';
import { recoveryEvents } from '../recovery/recoveryEvents';

export interface LinkParams {
  userId: string | number;
  /** Lets its holder set a new password. */
  token: string;
}

type Customer = NonNullable<QueryData<'get-user-by-id'>['getUserById']>;

async function logIn(page: string, { cpf }: Customer, password: string): Promise<void> {
  const answer = await mutate('login', { username: cpf, password });
  const isOpen = () => Navigation.isOpen(page);
  if (!answer || !isOpen()) return;
  const { user, token, retoken, zoltToken, expirationTime } = answer.login;
  const tokenData = { token, retoken, zoltToken, expirationTime };
  if (!(await Container.get(UserProvider).login(user, tokenData, isOpen))) return;
  recoveryEvents.loggedInByLink();
  Navigation.mergeOptions(TAB_BAR, { bottomTabs: { currentTabIndex: 0 } });
  Navigation.close(page);
  FlashMessageService.show({
    type: FlashMessageType.Success,
    message: Localized.strings.forgotPassword.successMessage,
    icon: 'icon.atomic.check',
  });
}

function NewPassword({ customer, token, page }: { customer: Customer; token: string; page: string }) {
  const [isSending, submit] = useSubmission();
  const send = async (password: string) => {
    const verdict = await setNewPassword(customer.cpf, token, password);
    if (verdict === 'accepted') await logIn(page, customer, password);
    else if (verdict) showError(Localized.strings.changePassword.expiredLink);
  };
  return (
    <>
      <H1>{customer.name}</H1>
      <Body2>{customer.email}</Body2>
      <VSeparator height={24} />
      <NewPasswordForm sendNewPassword={password => void submit(() => send(password))} loading={isSending} />
    </>
  );
}

const Waiting = () => <Shimmer.Form itemCount={2} showSubmit />;

/** Whose password it is, which only the holder of a good token may learn. */
function Holder({ route: { key, params } }: PageProps<'ChangePasswordDeepLinking'>) {
  const { userId, token } = params ?? { userId: '', token: '' };
  const { data, error, loading, retry } = useQuery('get-user-by-id', { userId: Number(userId) });
  const customer = data?.getUserById;
  if (customer) return <NewPassword customer={customer} token={token} page={key} />;
  if (loading) return <Waiting />;
  const title = error?.message;
  return <Placeholder type={Placeholder.Type.Generic} title={title} onTap={() => void retry()} />;
}

function CheckedLink({ route }: PageProps<'ChangePasswordDeepLinking'>) {
  const [verdict, setVerdict] = useState<Verdict>();
  const [isChecking, setChecking] = useState(true);
  const check = async () => {
    setChecking(true);
    setVerdict(await checkRecoveryCode(route.params?.token ?? ''));
    setChecking(false);
  };
  const start = useEffectEvent(check);
  useEffect(() => void start(), []);
  return (
    <AccountBody>
      {isChecking && <Waiting />}
      {!isChecking && !verdict && <Placeholder type={Placeholder.Type.Generic} onTap={() => void check()} />}
      {verdict === 'accepted' && <Holder route={route} />}
      {verdict === 'refused' && (
        <Placeholder
          type={Placeholder.Type.Generic}
          title={Localized.strings.changePassword.expiredLink}
          description={Localized.strings.forgotPassword.askAnew}
          buttonText={Localized.strings.login.forgotPassword}
          onTap={() => Navigation.replace('ForgotPasswordSelectorPage')}
        />
      )}
    </AccountBody>
  );
}

/** Opened by a link that lets a customer set a new password, and logs them in with it. */
export const ChangePasswordDeepLinking = ({ route }: PageProps<'ChangePasswordDeepLinking'>) => (
  <CheckedLink key={route.params?.token} route={route} />
);
