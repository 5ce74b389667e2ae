export type RatingFill = 'Full' | 'Half' | 'Empty';

/** The fill of each star in a row; `ofFraction` decides for the star in which the average ends, by tenths. */
export function starFills(
  average: number,
  stars: number,
  ofFraction: (fraction: number) => RatingFill,
): RatingFill[] {
  const whole = Math.floor(average);
  const fraction = Number((average - whole).toFixed(1));
  return Array.from({ length: stars }, (_, place) => {
    if (place < whole) return 'Full';
    return place === whole ? ofFraction(fraction) : 'Empty';
  });
}
