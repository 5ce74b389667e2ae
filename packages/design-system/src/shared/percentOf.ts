/** How much of the way from `min` to `max` is done, from 0 to 100. */
export function percentOf(value: number, max = 100, min = 0): number {
  // Multiplied first, so that whole percents stay whole.
  const percent = (100 * (value - min)) / (max - min);
  return Number.isNaN(percent) ? 0 : Math.min(Math.max(percent, 0), 100);
}
