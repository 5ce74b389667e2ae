import { type EnvironmentConfig, isCpf } from '@zq-bc/ports';

const money = (reais: string, cents: string) =>
  `${reais} ${reais === '1' ? 'real' : 'reais'} e ${cents} ${cents === '1' ? 'centavo' : 'centavos'}`;

/** Words, checks and prices of subscriptions. */
export const Helper = {
  formatSingularPlural: (count: number, word: string) => `${count} ${word}${count > 1 ? 's' : ''}`,

  /** Fills the places marked "{*}" in their order. */
  replaceSpecial: (template: string, values: readonly unknown[]) =>
    template
      .split('{*}')
      .map((text, index) => (index === 0 ? text : `${values[index - 1] ?? ''}${text}`))
      .join(''),

  isQuorContext: (environment?: EnvironmentConfig) =>
    environment?.getFlagName().toUpperCase() === 'CALMIQUOR',

  hasSpecialCharacters: (text: string) => /[^A-Za-z0-9\s\u00C0-\u017F]/.test(text),

  /** A laboratory's price shows when it is no dearer than the ordinary one. */
  isShowPbmPrice: (price: number, laboratoryPrice: number | null | undefined, isOn: boolean) =>
    isOn && Boolean(laboratoryPrice) && price >= Number(laboratoryPrice),

  formatDiscountLabel: (percentage?: number | null) => `-${(percentage ?? 0).toFixed(0)}%`,

  /** Says the old price and the new one, each given in whole reais and cents. */
  priceAccessibilityLabel: (oldReais: string, oldCents: string, newReais: string, newCents: string) =>
    `De ${money(oldReais, oldCents)} por ${money(newReais, newCents)}`,

  formatCpf(text?: string | null): string {
    const digits = (text ?? '').replace(/\D/g, '').slice(0, 11);
    return digits.replace(/^(\d{3})(\d{3})(\d{3})(\d{2})$/, '$1.$2.$3-$4');
  },

  isCPF: (text?: string | null) => isCpf(text ?? ''),

  quantityResultAccessibilityLabel: (count: number) =>
    `Você encontrou ${count} ${count === 1 ? 'resultado' : 'resultados'}`,
};
