import { openAddress } from '@zq-bc/ports';
import { VSeparator } from '~/app/components/layout';
import { Body2, H1 } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { AccountBody } from '../components/AccountBody';
import { ActionRow } from './ActionRow';
import { recoveryEvents } from './recoveryEvents';

/** How to reach customer service when a password can't be recovered alone. */
export function ContactsPage() {
  const { contacts, ...texts } = Localized.strings.forgotPassword.passwordRecoverySelectorPage;
  const call = () => {
    recoveryEvents.serviceCalled();
    openAddress(`tel:${contacts.telephone.replace(/\D/g, '')}`);
  };
  const write = () => {
    recoveryEvents.serviceWritten();
    openAddress(`mailto:${contacts.email}`);
  };
  return (
    <AccountBody>
      <H1>{texts.problemsCreatingYourPassword}</H1>
      <Body2>{texts.problemsCreatingYourPasswordDescription}</Body2>
      <VSeparator />
      <ActionRow
        text={contacts.telephone}
        action={contacts.call}
        onPress={call}
        {...addTestId(Localized.strings.automationTestId.forgotPassword.buttonCall)}
      />
      <ActionRow text={contacts.email} onPress={write} />
    </AccountBody>
  );
}
