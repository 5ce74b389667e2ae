import { Platform } from 'react-native';
import type { Empty } from './empty';
import { toOnlyNumbers } from './texts';

export interface AddressFields {
  name?: string | null;
  phone?: string | null;
  street?: string | null;
  number?: string | number | null;
  complement?: string | null;
  district?: string | null;
  city?: string | null;
  state?: string | null;
  uf?: string | null;
  zipCode?: string | null;
}

interface PickerOption {
  value: string | null;
  label: string;
}

const states: PickerOption[] = [
  { value: 'AC', label: 'Acre' },
  { value: 'AL', label: 'Alagoas' },
  { value: 'AP', label: 'Amapá' },
  { value: 'AM', label: 'Amazonas' },
  { value: 'BA', label: 'Bahia' },
  { value: 'CE', label: 'Ceara' },
  { value: 'DF', label: 'Distrito Federal' },
  { value: 'ES', label: 'Espírito Santo' },
  { value: 'GO', label: 'Goiás' },
  { value: 'MA', label: 'Maranhão' },
  { value: 'MT', label: 'Mato Grosso' },
  { value: 'MS', label: 'Mato Grosso do Sul' },
  { value: 'MG', label: 'Minas Gerais' },
  { value: 'PA', label: 'Pará' },
  { value: 'PB', label: 'Paraíba' },
  { value: 'PR', label: 'Paraná' },
  { value: 'PE', label: 'Pernambuco' },
  { value: 'PI', label: 'Piauí' },
  { value: 'RJ', label: 'Rio de Janeiro' },
  { value: 'RN', label: 'Rio Grande do Norte' },
  { value: 'RS', label: 'Rio Grande do Sul' },
  { value: 'RO', label: 'Rondônia' },
  { value: 'RR', label: 'Roraima' },
  { value: 'SC', label: 'Santa Catarina' },
  { value: 'SP', label: 'São Paulo' },
  { value: 'SE', label: 'Sergipe' },
  { value: 'TO', label: 'Tocantins' },
];

export const findState = (code?: string | null): PickerOption | null =>
  states.find(state => state.value === code) ?? null;

/** The options of the state picker. */
export const mapStates = (): PickerOption[] => addNullItemIfAndroid(states);

/** Android's picker needs an empty option to show that nothing is chosen. */
export function addNullItemIfAndroid<T extends object>(options: T[]): (T | { value: null; label: '' })[] {
  return Platform.OS === 'android' ? [{ value: null, label: '' }, ...options] : [...options];
}

const join = (text: string, separator: string, next?: string | number | null) =>
  text && next ? text + separator + next : text || String(next || '');

/** Up to three lines, without separators around what is missing. */
export function formatNewAddress(address?: AddressFields | null): string {
  if (!address) return '';
  const { street, number, complement, district, city, state, zipCode } = address;
  const lines = [
    join(join(street ?? '', ', ', number), ' - ', complement),
    join(join(district ?? '', ', ', city), ' - ', state),
    formatZipCode(zipCode),
  ];
  return lines.filter(Boolean).join('\n');
}

export function formatAddress(address?: AddressFields | null): string {
  if (!address) return '';
  const { street, number, complement, district, city, state, zipCode } = address;
  return [
    join(join(street ?? '', ', ', number), ' - ', complement),
    join(formatZipCode(zipCode) ?? '', ' - ', district),
    join(city ?? '', ', ', state),
  ].join('\n');
}

/** True when an address lacks something that a delivery needs, or the back end says so. */
export function handleAddressAdjustment(
  address?: (AddressFields & { hasAdjustment?: boolean | null }) | null,
): boolean {
  if (!address) return false;
  if (address.hasAdjustment) return true;
  const { number, city, district, name, state, phone, street, uf, zipCode } = address;
  return ![number, city, district, name, state, phone, street, uf, zipCode].every(Boolean);
}

/** Digits and punctuation of a city's name become blanks. */
export const formatCityAddress = (text: string): string =>
  text.replace(/[\d!@#$%^&*()_+\-=[\]{};':"\\|,.<>/?]/g, ' ');

export const cleanFormatZip = <T extends string | Empty>(text: T): T => text?.replaceAll('-', '') as T;

/** "01001-000" from eight characters; anything else stays as it is. */
export const formatZipCode = <T extends string | Empty>(text: T): T =>
  (text?.length === 8 ? `${text.slice(0, 5)}-${text.slice(5)}` : text) as T;

export const isSameZipCode = (one: string | Empty, other: string | Empty): boolean =>
  toOnlyNumbers(one) === toOnlyNumbers(other);
