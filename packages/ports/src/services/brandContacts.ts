import Constants from 'expo-constants';
import { digitsOf } from '../formats/texts';

const settings: Readonly<Record<string, string | undefined>> = Constants.expoConfig?.extra?.environment ?? {};

function contactsOf(brand: 'CALMIQUOR' | 'CALMITOV') {
  const read = (name: string) => settings[`${brand}_${name}`] ?? '';
  const phone = read('PHONE');
  return {
    phone,
    /** What is dialled. */
    phoneNumber: digitsOf(phone),
    email: read('EMAIL'),
    subscriptionEmail: read('SUBSCRIPTION_EMAIL'),
    site: read('SITE'),
  };
}

/** How customers reach each brand. */
export const brandContacts = { Calmiquor: contactsOf('CALMIQUOR'), Calmitov: contactsOf('CALMITOV') };

const label = settings.ADHERENCE_PHONE ?? '';

/** The treatment programme's own line, on which a pharmacist answers. */
export const supportPhone = { content: digitsOf(label), label };
