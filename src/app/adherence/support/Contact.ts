import { supportPhone } from '@zq-bc/ports';
import { Linking } from 'react-native';
import { captureException } from '~/app/core/logging';
import { Localized } from '~/app/core/texts';

/** The programme's support line, and the brand's mailbox. */
export const Contact = {
  phone: supportPhone.content,
  get email() {
    return Localized.strings.contact.email;
  },
};

const open = (link: string) => void Linking.openURL(link).catch(captureException);

export const callSupport = () => open(`tel:${Contact.phone}`);
export const writeToSupport = () => open(`mailto:${Contact.email}`);
