import { supportPhone } from '@zq-bc-adherence/business-impl/contracts';
import { Linking } from 'react-native';
import { captureException } from '~/app/core/logging';

/** The programme's support line and mailbox. */
export const Contact = { phone: supportPhone.content, email: 'sorvexa@quor.example' };

const open = (link: string) => () => void Linking.openURL(link).catch(captureException);

export const callSupport = open(`tel:${Contact.phone}`);
export const writeToSupport = open(`mailto:${Contact.email}`);
