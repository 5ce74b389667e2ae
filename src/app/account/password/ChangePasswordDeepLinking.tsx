import { useSubmission } from '@zq-bc/ports';
import { VSeparator } from '~/app/components/layout';
import { Placeholder } from '~/app/components/placeholder';
import { Shimmer } from '~/app/components/shimmer';
import { Body2, H1 } from '~/app/components/typography';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { mutate, type QueryData } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useQuestion } from '~/app/core/question';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { AccountBody } from '../pieces/AccountBody';
import { NewPasswordForm } from '../recovery/NewPasswordForm';
import { setNewPassword } from '../recovery/setNewPassword';

export interface LinkParams {
  userId: string | number;
  /** Lets its holder set a new password. */
  token: string;
}

type Customer = NonNullable<QueryData<'get-user-by-id'>['getUserById']>;

async function logIn(page: string, { cpf }: Customer, password: string): Promise<void> {
  const answer = await mutate('login', { username: cpf, password });
  if (!answer || !Navigation.isOpen(page)) return;
  const { user, token, retoken, zoltToken, expirationTime } = answer.login;
  await Container.get(UserProvider).login(user, { token, retoken, zoltToken, expirationTime });
  Container.get(AnalyticsService).sendEvent('redefinir_senha_alterada', {
    screenName: '/senha_alterada',
    eventCategory: 'redefinir_senha',
    eventAction: 'clicou',
    eventLabel: 'continuar_sucesso_redefinir_senha',
  });
  Navigation.mergeOptions(TAB_BAR, { bottomTabs: { currentTabIndex: 0 } });
  Navigation.dismissAllModals();
  FlashMessageService.show({
    type: FlashMessageType.Success,
    message: Localized.strings.forgotPassword.successMessage,
    icon: 'icon.atomic.check',
  });
}

function NewPassword({ customer, token, page }: { customer: Customer; token: string; page: string }) {
  const [isSending, submit] = useSubmission();
  const send = async (password: string) => {
    if (await setNewPassword(customer.cpf, token, password)) await logIn(page, customer, password);
    else
      FlashMessageService.show({
        type: FlashMessageType.Error,
        message: 'Token inválido ou expirado',
      });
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

/** Opened by a link that lets a customer set a new password, and logs them in with it. */
export function ChangePasswordDeepLinking({ route }: PageProps<LinkParams>) {
  const { userId, token } = route.params ?? { userId: '', token: '' };
  const { data, loading, retry } = useQuestion('get-user-by-id', { userId: Number(userId) });
  const customer = data?.getUserById;
  return (
    <AccountBody>
      {customer && <NewPassword customer={customer} token={token} page={route.key} />}
      {loading && <Shimmer.Form itemCount={2} showSubmit />}
      {!customer && !loading && <Placeholder type={Placeholder.Type.Generic} onTap={() => void retry()} />}
    </AccountBody>
  );
}
