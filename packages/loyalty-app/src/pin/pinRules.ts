export const PIN_LENGTH = 4;

export interface PersonalData {
  /** YYYY-MM-DD */
  birthday?: string;
  /** Digits */
  cpf?: string;
  /** Digits, with the country's */
  phone?: string;
}

const hasEqualDigits = (pin: string) => /^(\d)\1+$/.test(pin);

const hasSequentialDigits = (pin: string) => '0123456789'.includes(pin);

/** The day as it is written: as a moment it would be the day before in Brazil. */
function hasDateOfBirthSequence(pin: string, birthday = ''): boolean {
  const [, YYYY = '', MM = '', DD = ''] = /^(\d{4})-(\d\d)-(\d\d)/.exec(birthday) ?? [];
  const date = new Date(Date.UTC(Number(YYYY), Number(MM) - 1, Number(DD)));
  if (!YYYY || date.getUTCMonth() + 1 !== Number(MM) || date.getUTCDate() !== Number(DD)) return false;
  const YY = YYYY.slice(2);
  return [DD + MM, MM + DD, MM + YY, YYYY, `${Number(DD)}${Number(MM)}${YY}`].includes(pin);
}

function hasEqualSequenceToPhoneNumber(pin: string, phone = ''): boolean {
  const number = phone.slice(-8);
  return number.length === 8 && [number.slice(0, 4), number.slice(4)].includes(pin);
}

const hasCPFSequences = (pin: string, cpf = '') => cpf.includes(pin);

/** What keeps a PIN of four digits from being a good one. What isn't known of the member rules nothing out. */
export const validatePIN = (pin: string, { birthday, cpf, phone }: PersonalData) => ({
  hasNumericError: hasEqualDigits(pin) || hasSequentialDigits(pin),
  hasUserPersonalError:
    hasDateOfBirthSequence(pin, birthday) ||
    hasEqualSequenceToPhoneNumber(pin, phone) ||
    hasCPFSequences(pin, cpf),
});

interface Passwords {
  previousPassword: string;
  confirmPassword: string;
}

export const validatePassword = ({ previousPassword, confirmPassword }: Passwords): boolean =>
  confirmPassword.length === PIN_LENGTH && confirmPassword === previousPassword;
