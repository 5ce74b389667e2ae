import { useSubmission } from '@zq-bc/ports';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { AccountBody } from '../components/AccountBody';
import { createAccount } from './createAccount';
import { SignUpForm } from './SignUpForm';
import { signUpEvents } from './signUpEvents';

const openPrivacyPolicy = () => Navigation.showModal('PrivacyPage');

/** Registers a new customer. */
export function SignUpPage({ route }: PageProps<'SignUpPage'>) {
  const [isLoading, submit] = useSubmission();
  useVisitEffect(signUpEvents.opened);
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
