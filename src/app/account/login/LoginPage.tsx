import { useTask } from '@zq-bc/ports';
import { Root } from '~/app/components/layout';
import { dimensionsSellerAnalytics } from '~/app/core/address';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { checkOpener } from './checkOpener';
import { closeLoginIfOpen } from './closeLogin';
import { LoginForm } from './LoginForm';
import { type Credentials, logInWithPassword } from './logInWithPassword';
import type { LoginItem, LoginParams, LoginRoute } from './loginParams';
import { readSwitch } from './readSwitch';

const { LOGIN } = ANALYTICS_STRINGS;
/** Lets the press be seen before the page changes. */
const PRESS_TIME = 500;

function toEventItem({ sku, skuString, seller, ...item }: LoginItem) {
  const [dimension10, dimension16, dimension17] = dimensionsSellerAnalytics(seller?.id, seller?.name);
  return {
    item_id: sku ? String(sku) : skuString,
    item_name: item.name,
    item_category: `${item.categoria}/${item.subCategoria}`,
    item_brand: item.brand,
    quantity: item.qty,
    price: item.price?.value,
    dimension10,
    dimension16,
    dimension17,
  };
}

function Login({ route }: { route: LoginRoute }) {
  const { initialData, onSuccess } = route.params ?? {};
  const [isLoading, start] = useTask();
  const analytics = Container.get(AnalyticsService);

  const logIn = (credentials: Credentials) => start(() => logInWithPassword(route, credentials));
  const signUp = () => {
    analytics.sendEvent(LOGIN.SIGN_UP.OPEN_SCREEN);
    Navigation.navigate('SignUpPage', { onSuccess });
  };
  const recoverPassword = () => {
    analytics.sendEvent(LOGIN.FORGOT_PASSWORD_CLICK);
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
export class LoginPage extends AppPageComponent<PageProps<LoginParams>> {
  override componentDidMount(): void {
    Navigation.events().bindComponent(this);
    checkOpener(this.props.route);
  }

  override componentDidAppear(): void {
    const analytics = Container.get(AnalyticsService);
    const { items } = this.props.route.params ?? {};
    if (items) {
      analytics.sendEvent('checkout_progress', {
        screenName: '/funil_compra/login',
        checkout_step: 2,
        items: items.map(toEventItem),
      });
    }
    analytics.sendEvent('screenView', { screenName: '/login' });
  }

  override render() {
    return <Login route={this.props.route} />;
  }
}
