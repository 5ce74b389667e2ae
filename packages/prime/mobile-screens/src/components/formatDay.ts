/** A day as the back end writes it, ISO 8601. */
export const formatDay = (date?: string | null) =>
  date ? date.slice(0, 10).split('-').reverse().join('/') : undefined;
