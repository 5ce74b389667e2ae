import { digitsOf, hasSpecialCharacters, replaceSpecial } from '@zq-bc/ports';
import { ThemeFlavor } from '../theme/ThemeFlavor';

export { digitsOf as toOnlyNumbers, hasSpecialCharacters, replaceSpecial };

export const removeAccents = (text: string): string => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

const capitalized = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** Every word with a capital: "Rua Das Flores". */
export const capitalizeText = (text?: string | null): string =>
  (text ?? '').split(' ').map(capitalized).join(' ');

const particles = new Set(['a', 'e', 'o', 'é', 'de', 'da', 'do', 'em', 'na', 'no']);

/** A name: "Maria da Silva", "Whey Protein 900 g". */
export const capitalizeFirstLetters = (text?: string | null): string | undefined =>
  text
    ? text
        .split(' ')
        .map(word => (particles.has(word) ? word : capitalized(word)))
        .join(' ')
        .replace(/\d (Mcg|Mg|Kg|G|Ml|Cm)\b/g, amount => amount.toLowerCase())
    : undefined;

/** Keeps an amount and its unit on one line: "500 mg", "R$ 10,00". */
export const keepUnits = (text?: string | null): string =>
  (text ?? '').replace(/(\d) (?=(?:mcg|mg|kg|g|ml|l|UI|cm|m)\b)|(R\$) (?=\d)/gi, '$1$2\u00a0');

/** "Ação Rápida" to "acao_rapida" */
export const formatEventLabelName = (text?: string | null): string =>
  removeAccents((text ?? '').trim().replaceAll(' ', '_')).toLowerCase();

/** "Olá, mundo!" to "Ola_mundo" */
export const removeSpecialCaracters = (text?: string | null): string =>
  removeAccents(text ?? '')
    .replace(/[^A-Za-z0-9\s]/g, '')
    .replace(/[^\w-]+/g, '_');

export function brandName(flavor?: string | null): string | undefined {
  if (flavor === ThemeFlavor.CALMIQUOR) return 'Calmi Quor';
  if (flavor === ThemeFlavor.CALMITOV) return 'Calmitov';
  return undefined;
}
