import {
  type EnvironmentConfig,
  formatCpf,
  formatDiscountLabel,
  hasSpecialCharacters,
  isCpf,
  replaceSpecial,
} from '@zq-bc/ports';

const money = (reais: string, cents: string) =>
  `${reais} ${reais === '1' ? 'real' : 'reais'} e ${cents} ${cents === '1' ? 'centavo' : 'centavos'}`;

/** Words, checks and prices of subscriptions. */
export const Helper = {
  formatSingularPlural: (count: number, word: string) => `${count} ${word}${count > 1 ? 's' : ''}`,

  selectColor: (condition: boolean, first: string, second: string) => (condition ? first : second),

  ifProp: <Value>(condition: boolean, value: Value) => (condition ? value : ''),

  getDefinedOrDefault: <Value>(fallback: Value, value?: Value | null) => value ?? fallback,

  deepClone: <Value>(value: Value): Value => JSON.parse(JSON.stringify(value)),

  replaceSpecial: (template: string, values: readonly unknown[]) => replaceSpecial(template, ...values),

  isQuorContext: (environment?: EnvironmentConfig) =>
    environment?.getFlagName().toUpperCase() === 'CALMIQUOR',

  hasSpecialCharacters,

  /** A laboratory's price shows when it is no dearer than the ordinary one. */
  isShowPbmPrice: (price: number, laboratoryPrice: number | null | undefined, isOn: boolean) =>
    isOn && Boolean(laboratoryPrice) && price >= Number(laboratoryPrice),

  formatDiscountLabel,

  /** Says the old price and the new one, each given in whole reais and cents. */
  priceAccessibilityLabel: (oldReais: string, oldCents: string, newReais: string, newCents: string) =>
    `De ${money(oldReais, oldCents)} por ${money(newReais, newCents)}`,

  formatCpf,

  isCPF: isCpf,

  quantityResultAccessibilityLabel: (count: number) =>
    `Você encontrou ${count} ${count === 1 ? 'resultado' : 'resultados'}`,
};
