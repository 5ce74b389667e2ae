/** Leaves out what isn't there: some cards have no company's name. */
export const joinTexts = (...texts: (string | null)[]): string => texts.filter(Boolean).join(' ');
