const DAY = 86_400_000;

/** A day as the back end writes it, ISO 8601. */
export const formatDay = (date?: string | null) =>
  date ? date.slice(0, 10).split('-').reverse().join('/') : undefined;

/** From when somebody who has left can join again: the day after the one that was paid last. */
export function tellReturn(endPlan?: string | null): string {
  if (!endPlan) return 'Quando quiser voltar, é só assinar de novo.';
  const next = new Date(Date.parse(`${endPlan.slice(0, 10)}T00:00Z`) + DAY);
  return `Se quiser voltar, você pode assinar de novo a partir de ${formatDay(next.toISOString())}.`;
}
