import { tidy } from '@zq-bc/ports';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { formatPhone } from '~/app/core/format';
import { type MutationData, mutate, query, type RequestFailure } from '~/app/core/graphql';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { isOn } from '~/app/core/remote-config';
import { AuthProvider } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import * as attribution from '~/platform/attribution';
import type { LoginParams } from '../login/loginParams';
import { isPassword } from '../password/isPassword';
import type { SignUpData } from './SignUpForm';

/** For the login that follows. */
export type SignUpParams = Pick<LoginParams, 'initialData' | 'onSuccess'>;

type SignUpRoute = PageProps<SignUpParams>['route'];
type NewUser = MutationData<'create-user'>['createUser']['user'];

/** Lets the login come to rest before the alert lies on it. */
const ALERT_DELAY = 850;
const screenName = '/cadastro';

/** Opens an account and leads into its confirmation. When it is refused, the page stays with what was typed. */
export async function createAccount(route: SignUpRoute, { birthdate, ...data }: SignUpData): Promise<void> {
  const analytics = Container.get(AnalyticsService);
  analytics.sendEvent(
    'cadastro_finalizar',
    { screenName, eventCategory: 'cadastro', eventAction: 'clicou', eventLabel: 'finalizar_cadastro' },
    PriorityLevelEvent.LEVEL_3,
  );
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

  analytics.sendEvent(ANALYTICS_STRINGS.LOGIN.SIGN_UP.SUCCESS);
  analytics.sendEvent('ativar_cadastro_email', {
    eventCategory: 'confirmacao_cadastro',
    eventAction: 'outros',
    eventLabel: 'confirmar_cadastro_email',
  });
  void reportToAttribution();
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
  FlashMessageService.show({
    type: FlashMessageType.Error,
    message,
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

async function reportToAttribution(): Promise<void> {
  const af_id = await Container.get(LocalDataSource).get<string>('appsFlyerUID');
  await attribution.logEvent('af_complete_registration', { screenName, af_id });
}
