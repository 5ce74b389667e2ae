import { digitsOf } from '../formats/texts';

const contactsOf = (domain: string, phone: string) => ({
  phone,
  /** What is dialled. */
  phoneNumber: digitsOf(phone),
  email: `atendimento@${domain}`,
  subscriptionEmail: `assinatura@${domain}`,
  site: `www.${domain}`,
});

/** How customers reach each brand. */
export const brandContacts = {
  Calmiquor: contactsOf('calmiquor.example', '0800 001-2020'),
  Calmitov: contactsOf('calmitov.example', '0800 002-3030'),
};
