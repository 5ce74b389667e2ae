import { tidy } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { formatPhone } from '~/app/core/format';
import { type MutationData, mutate, query, type RequestFailure } from '~/app/core/graphql';
import { FlashMessageDuration, showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { OpenedWith } from '~/app/core/page';
import { isOn } from '~/app/core/remote-config';
import { AuthProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { LoginParams } from '../login/loginParams';
import { isPassword } from '../password/isPassword';
import type { SignUpData } from './SignUpForm';
import { signUpEvents } from './signUpEvents';

/** For the login that follows. */
export type SignUpParams = Pick<LoginParams, 'initialData' | 'onSuccess'>;

type SignUpRoute = OpenedWith<SignUpParams>['route'];
type NewUser = MutationData<'create-user'>['createUser']['user'];

/** Lets the login come to rest before the alert lies on it. */
const ALERT_DELAY = 850;

/** Opens an account and leads into its confirmation. When it is refused, the page stays with what was typed. */
export async function createAccount(route: SignUpRoute, { birthdate, ...data }: SignUpData): Promise<void> {
  signUpEvents.submitted();
  const { cpf, password, phoneMobile, subscriber } = data;
  const texts = { name: tidy(data.name), email: tidy(data.email), birthdate: toIsoDay(birthdate) };
  const user = { ...texts, cpf, password, phoneMobile, subscriber };
  const logIn = () => Container.get(AuthProvider).navigateToLogin({ props: loginProps(route) });
  const answer = await mutate(
    'create-user',
    { user },
    {
      onError: error => showRefusal(error, logIn),
      whenLost: async (_ask, failure) =>
        (await isPassword(cpf, password, failure)) ? { createUser: { user } } : undefined,
    },
  );
  if (!answer) return;

  signUpEvents.succeeded();
  const created = answer.createUser.user;
  if (isOn('enable_sms_account_confirmation')) {
    await openChannelSelector(route, created);
    return;
  }
  if (!Navigation.close(route.key)) return;
  logIn();
  const login = Navigation.ref?.getCurrentRoute()?.key ?? '';
  const alert = { visible: true, email: created.email, cpf: created.cpf };
  setTimeout(() => {
    if (Navigation.isOpen(login)) Navigation.push('ConfirmRegisterAlert', alert);
  }, ALERT_DELAY);
}

/** "1990-03-05" for "05/03/1990" */
const toIsoDay = (text: string) => text.split('/').reverse().join('-');

const loginProps = ({ params }: SignUpRoute) => ({
  initialData: params?.initialData,
  onSuccess: params?.onSuccess,
});

function showRefusal({ message }: RequestFailure, onLinkTap: () => void): void {
  showError(message, {
    messageDuration: FlashMessageDuration.VeryLong,
    link: Localized.strings.signUp.logIn,
    onLinkTap,
  });
}

async function openChannelSelector(route: SignUpRoute, { cpf, email, phoneMobile }: NewUser): Promise<void> {
  const answer = await query('account-auth-get-available-channels', { email, cpf });
  const known = answer.error ? undefined : answer.data.accountAuthGetAvailableChannels;
  if (!Navigation.close(route.key)) return;
  Navigation.navigate('AccountAvailableChannelsSelectorPage', {
    cpf,
    email: email || known?.email,
    telephone: formatPhone(phoneMobile) || known?.telephone,
    maskedData: false,
    error: !known,
    login: loginProps(route),
  });
}
