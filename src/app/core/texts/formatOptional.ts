/** Builds the label of a field that some forms mark as optional. */
export const formatOptional =
  (label: string) =>
  (isOptional = false): string =>
    isOptional ? `${label} (opcional)` : label;
