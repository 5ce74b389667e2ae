/** How much of the way from `min` to `max` is done, from 0 to 100. */
export function percentOf(value: number, max = 100, min = 0): number {
  const percent = ((value - min) / (max - min)) * 100;
  return Number.isNaN(percent) ? 0 : Math.min(Math.max(percent, 0), 100);
}
