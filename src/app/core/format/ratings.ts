interface RatingSummary {
  count: number;
  histogram: { one: number; two: number; three: number; four: number; five: number };
}

/** The share of each grade in percent, from five stars down to one. */
export function ratingStars(summary?: RatingSummary | null): { count: number; value: number }[] {
  const { one = 0, two = 0, three = 0, four = 0, five = 0 } = summary?.histogram ?? {};
  const total = summary?.count || 1;
  return [five, four, three, two, one].map((ratings, i) => ({
    count: 5 - i,
    value: Math.round((ratings / total) * 100),
  }));
}
