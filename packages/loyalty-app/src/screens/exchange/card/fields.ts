import { clock } from '@zq-bc/ports';
/** A field of the card's forms. One that nobody has touched has no record. */
export interface FieldState {
  value: string;
  status: 'default' | 'error';
  message: string | null;
}

export const fieldOf = (value: string, message: string | null = null): FieldState => ({
  value,
  status: message ? 'error' : 'default',
  message,
});

/** What a text field shows of it */
export const shown = ({ value, status, message }: FieldState = fieldOf('')) => ({
  value,
  status,
  message: message ?? undefined,
});

/** Where the card's bills go */
export interface BillingAddress {
  zipCode: FieldState;
  address: FieldState;
  numberAddress: FieldState;
  complement?: FieldState;
  district: FieldState;
  city: FieldState;
  state: FieldState;
  country: 'BR';
}

export type AddressField = Exclude<keyof BillingAddress, 'country'>;
export type TypedAddress = Partial<Record<AddressField, FieldState>>;

/** The address in one line; a long one ends in dots. */
export function summaryOf({ address, numberAddress, district, city, zipCode }: BillingAddress): string {
  const text = `${address.value}, ${numberAddress.value} - ${district.value}, ${city.value} - ${zipCode.value}`;
  return text.length < 43 ? text : `${text.slice(0, 40)}...`;
}

/** "MM/YY": good until the end of its month. */
export function isValidateDate(text: string, now = clock.now()): boolean {
  const [month = 0, year = 0] = text.split('/').map(Number);
  // As dates are written everywhere: 69 is 1969.
  const fullYear = year < 69 ? 2000 + year : 1900 + year;
  const isMonth = month >= 1 && month <= 12;
  return isMonth && fullYear * 12 + month - 1 >= now.getFullYear() * 12 + now.getMonth();
}
