import { openAddress, supportPhone } from '@zq-bc/ports';
import { Localized } from '~/app/core/texts';

/** The programme's support line, and the brand's mailbox. */
export const Contact = {
  phone: supportPhone.content,
  get email() {
    return Localized.strings.contact.email;
  },
};

export const callSupport = () => openAddress(`tel:${Contact.phone}`);
export const writeToSupport = () => openAddress(`mailto:${Contact.email}`);
