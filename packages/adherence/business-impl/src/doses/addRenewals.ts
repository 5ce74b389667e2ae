/** From so many doses on, phones may not hold them all. */
const LONG_LIST = 35;

/**
 * Puts two notices among those of a long list of doses, which call the customer back before the last one has rung:
 * after the 18th, at its time, and after the 34th, at its time.
 */
export function addRenewals<Notice>(
  doses: readonly Notice[],
  first: (dose: Notice) => Notice,
  last: (dose: Notice) => Notice,
): Notice[] {
  const [middle, final] = [doses[17], doses[33]];
  if (doses.length < LONG_LIST || !middle || !final) return [...doses];
  return [...doses.slice(0, 18), first(middle), ...doses.slice(18, 34), last(final), ...doses.slice(34)];
}
