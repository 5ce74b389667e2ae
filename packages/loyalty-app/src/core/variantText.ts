export interface ChosenOption {
  optionName: string;
  optionValue?: string | null;
}

type Options = ChosenOption[] | null;

const toText = (options: Options = [], isWanted: (name: string) => boolean): string =>
  (options ?? [])
    .filter(({ optionName, optionValue }) => optionValue && isWanted(optionName))
    .map(({ optionName, optionValue }) => `${optionName}: ${optionValue}`)
    .join(', ');

/** What was chosen of a reward, but for its partner, who is named apart. */
export const setVariantValuesText = (options?: Options): string =>
  toText(options, name => name !== 'Navegue por parceiros');

/** How much credit a phone gets. */
export const phoneCreditText = (options?: Options): string =>
  toText(options, name => name === 'Bônus Celular');

/** All that tells a reward from others of its kind, with the phone that it goes to */
export const rewardDetails = (options?: Options, phone?: string | null): string =>
  [setVariantValuesText(options), phone && `Telefone: ${phone}`].filter(Boolean).join(', ');
