/** "10/03/2025" from "2025-03-10", also where a record has a time behind it */
export const dayText = (day: string): string =>
  day.slice(0, 'YYYY-MM-DD'.length).split('-').reverse().join('/');
