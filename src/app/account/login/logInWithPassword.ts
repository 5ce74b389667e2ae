import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { mutate, type RequestFailure } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import * as attribution from '~/platform/attribution';
import { confirmAccount } from './confirmAccount';
import { finishLogin } from './finishLogin';
import type { LoginRoute } from './loginParams';
import { readSwitch } from './readSwitch';

export interface Credentials {
  /** An e-mail address or a CPF, as typed. */
  email: string;
  password: string;
  recaptchaToken?: string;
}

const UNCONFIRMED = 403;
const screenName = '/login';

/** Ends when the customer is logged in and the page has closed, or when the customer may try again. */
export async function logInWithPassword(route: LoginRoute, credentials: Credentials): Promise<void> {
  const { password, recaptchaToken: rcToken } = credentials;
  const username = credentials.email.trim();
  const analytics = Container.get(AnalyticsService);
  analytics.sendEvent(
    'login_entrar',
    { screenName, eventCategory: 'login', eventAction: 'clicou', eventLabel: 'entrar' },
    PriorityLevelEvent.LEVEL_1,
  );

  let failure: RequestFailure | undefined;
  const onError = (error: RequestFailure) => {
    failure = error;
  };
  const answer = await mutate('login', { username, password, rcToken }, { onError });
  // A login that was cancelled must not come about later, when somebody else may be in.
  const isOpen = () => Navigation.isOpen(route.key);
  if (answer && !isOpen()) return;
  if (answer) {
    analytics.sendEvent(ANALYTICS_STRINGS.LOGIN.SIGN_IN.SUCCESS);
    void reportToAttribution();
    const { user, token, retoken, zoltToken, expirationTime } = answer.login;
    const tokenData = { token, retoken, zoltToken, expirationTime };
    if (await Container.get(UserProvider).login(user, tokenData, isOpen)) await finishLogin(route, user);
    return;
  }
  analytics.sendEvent(ANALYTICS_STRINGS.LOGIN.SIGN_IN.FAIL, { error: JSON.stringify(failure) });
  if (failure?.graphQLErrors[0]?.extensions?.exception?.status === UNCONFIRMED) {
    const isByCode = readSwitch(route, 'enable_sms_account_confirmation', true);
    await confirmAccount(route, username, isByCode);
  }
}

async function reportToAttribution(): Promise<void> {
  const af_id = await Container.get(LocalDataSource).get<string>('appsFlyerUID');
  await attribution.logEvent('af_login', { screenName, af_id });
}
