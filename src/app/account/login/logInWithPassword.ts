import { isUnconfirmed } from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { mutate, type RequestFailure } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { confirmAccount } from './confirmAccount';
import { finishLogin } from './finishLogin';
import { loginEvents } from './loginEvents';
import type { LoginRoute } from './loginParams';
import { readSwitch } from './readSwitch';

export interface Credentials {
  /** An e-mail address or a CPF, as typed. */
  email: string;
  password: string;
  recaptchaToken?: string;
}

/** Ends when the customer is logged in and the page has closed, or when the customer may try again. */
export async function logInWithPassword(route: LoginRoute, credentials: Credentials): Promise<void> {
  const { password, recaptchaToken: rcToken } = credentials;
  const username = credentials.email.trim();
  loginEvents.submitted();

  let failure: RequestFailure | undefined;
  const onError = (error: RequestFailure) => {
    failure = error;
  };
  const answer = await mutate('login', { username, password, rcToken }, { onError });
  // A login that was cancelled must not come about later, when somebody else may be in.
  const isOpen = () => Navigation.isOpen(route.key);
  if (answer && !isOpen()) return;
  if (answer) {
    loginEvents.succeeded();
    const { user, token, retoken, zoltToken, expirationTime } = answer.login;
    const tokenData = { token, retoken, zoltToken, expirationTime };
    if (await Container.get(UserProvider).login(user, tokenData, isOpen)) await finishLogin(route, user);
    return;
  }
  loginEvents.failed(failure);
  if (isUnconfirmed(failure)) {
    const isByCode = readSwitch(route, 'enable_sms_account_confirmation', true);
    await confirmAccount(route, username, isByCode);
  }
}
