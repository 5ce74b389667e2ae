/** A number that ties the ad requests of one page view together. */
export const generateNewCorrelator = (range = 100_000): string => String(Math.floor(Math.random() * range));
