import { useSubmission } from '@zq-bc/ports';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { AccountBody } from '../pieces/AccountBody';
import { createAccount, type SignUpParams } from './createAccount';
import { SignUpForm } from './SignUpForm';

const openPrivacyPolicy = () => Navigation.showModal('PrivacyPage');

function SignUp({ route }: PageProps<SignUpParams>) {
  const [isLoading, submit] = useSubmission();
  return (
    <AccountBody>
      <SignUpForm
        initialData={route.params?.initialData}
        loading={isLoading}
        onSubmit={data => void submit(() => createAccount(route, data))}
        onTerms={openPrivacyPolicy}
      />
    </AccountBody>
  );
}

/** Registers a new customer. */
export class SignUpPage extends AppPageComponent<PageProps<SignUpParams>> {
  override componentDidMount(): void {
    Navigation.events().bindComponent(this);
  }

  override componentDidAppear(): void {
    const analytics = Container.get(AnalyticsService);
    analytics.sendEvent(ANALYTICS_STRINGS.LOGIN.SIGN_UP.OPEN_SCREEN);
    analytics.sendEvent('screenView', { screenName: '/cadastro' }, PriorityLevelEvent.LEVEL_3);
  }

  override render() {
    return <SignUp {...this.props} />;
  }
}
