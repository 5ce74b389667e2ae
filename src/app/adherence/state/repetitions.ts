/** How often a reminder to buy again comes back: what the customer reads, and what the back end calls it. */
const codes: Record<string, string> = {
  'Toda semana': 'WEEKLY',
  'A cada quinze dias': 'BIWEEKLY',
  'Todo Mês': 'MONTHLY',
  'A cada seis meses': 'SEMIANNUAL',
  Anualmente: 'YEARLY',
};

export const ReminderRebuyOptions = Object.keys(codes).map(label => ({ label, value: label }));

/** Nothing for an empty label, nor for one that isn't among the options. */
export const codeOfRepetition = (label: string): string | null => codes[label] ?? null;

export const labelOfRepetition = (code?: string | null): string =>
  Object.keys(codes).find(label => codes[label] === code) ?? '';
