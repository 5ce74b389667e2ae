import { useTask } from '@zq-bc/ports';
import { Root } from '~/app/components/layout';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { checkOpener } from './checkOpener';
import { closeLoginIfOpen } from './closeLogin';
import { LoginForm } from './LoginForm';
import { type Credentials, logInWithPassword } from './logInWithPassword';
import { loginEvents } from './loginEvents';
import type { LoginRoute } from './loginParams';
import { readSwitch } from './readSwitch';

/** Lets the press be seen before the page changes. */
const PRESS_TIME = 500;

function Login({ route }: { route: LoginRoute }) {
  const { initialData, onSuccess } = route.params ?? {};
  const [isLoading, start] = useTask();

  const logIn = (credentials: Credentials) => start(() => logInWithPassword(route, credentials));
  const signUp = () => {
    loginEvents.signUpChosen();
    Navigation.navigate('SignUpPage', { onSuccess });
  };
  const recoverPassword = () => {
    loginEvents.passwordForgotten();
    setTimeout(() => {
      if (Navigation.isOpen(route.key)) Navigation.navigate('ForgotPasswordSelectorPage');
    }, PRESS_TIME);
  };
  return (
    <Root>
      <LoginForm
        loading={isLoading}
        enableRecaptcha={readSwitch(route, 'enable_login_recaptcha', true)}
        initialData={initialData}
        onSubmit={logIn}
        onSignup={signUp}
        onForgotPassword={recoverPassword}
        onClose={() => setTimeout(closeLoginIfOpen, PRESS_TIME, route.key)}
      />
    </Root>
  );
}

/** Logs a customer in with CPF or e-mail and password. */
export class LoginPage extends AppPageComponent<PageProps<'LoginPage'>> {
  override componentDidMount(): void {
    Navigation.events().bindComponent(this);
    checkOpener(this.props.route);
  }

  override componentDidAppear(): void {
    loginEvents.opened(this.props.route.params?.items);
  }

  override render() {
    return <Login route={this.props.route} />;
  }
}
