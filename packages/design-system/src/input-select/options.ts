export interface SelectOption {
  label: string;
  value: string;
}

/** The options whose label holds the text, whatever its case. */
export function matchingOptions(options: readonly SelectOption[], text: string): SelectOption[] {
  const wanted = text.toLocaleLowerCase();
  return options.filter(({ label }) => label?.toLocaleLowerCase().includes(wanted));
}
