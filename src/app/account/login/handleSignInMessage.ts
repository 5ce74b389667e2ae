import { showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { confirmAccount } from './confirmAccount';
import { loginEvents } from './loginEvents';
import type { LoginRoute } from './loginParams';
import { readSwitch } from './readSwitch';

interface SignInMessage {
  error?: string;
  event?: string;
}

function parse(text: string): SignInMessage {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

function handleError(error: string, route: LoginRoute): void {
  if (error === 'ACCOUNT_UNCONFIRMED') {
    const isByCode = readSwitch(route, 'enable_sms_account_confirmation', false);
    void confirmAccount(route, route.params?.initialData?.cpf ?? '', isByCode);
  }
  if (error === 'INVALID_USERNAME_PASSWORD') {
    const message = Localized.strings.login.invalidCredentials;
    showError(message);
  }
}

/** Does what the identity service's sign-in page asks of the app. */
export function handleSignInMessage(text: string, route: LoginRoute): void {
  const { error, event } = parse(text);
  if (error) handleError(error, route);
  else if (event === 'CREATE_ACCOUNT')
    Navigation.navigate('SignUpPage', { onSuccess: route.params?.onSuccess });
  else if (event === 'FORGOT_PASSWORD') {
    loginEvents.passwordForgotten();
    Navigation.navigate('ForgotPasswordSelectorPage', {});
  }
}
