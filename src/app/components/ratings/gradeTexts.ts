import { Localized } from '~/app/core/texts';

/** An average as the customer reads it: "4,3". */
export const parseRatingValue = (value: number) => value.toFixed(1).replace('.', ',');

/** The word for a rating, or for a row of the histogram from 0 (one star) to 4 (five). */
export function getRatingsGrade(rating: number): string {
  const { grades } = Localized.strings.ratings;
  return grades[Math.min(Math.max(Math.floor(rating), 0), grades.length - 1)] ?? '';
}
