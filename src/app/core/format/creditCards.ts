const images = {
  AE: 'icon.custom.amex',
  DI: 'icon.custom.diners',
  EL: 'icon.custom.elo',
  HI: 'icon.custom.hipercard',
  MC: 'icon.custom.mastercard',
  VI: 'icon.custom.visa',
};

/** Card brands by the code that the back end sends. */
export const CreditCardFlag = {
  Amex: 'AE',
  Diners: 'DI',
  Elo: 'EL',
  Hipercard: 'HI',
  Mastercard: 'MC',
  Visa: 'VI',
  image: (code?: string | null): string | undefined => images[code as keyof typeof images],
} as const;

export const cleanCreditCard = <T extends string | null | undefined>(text: T) =>
  text?.replace(/\s/g, '') as T;
