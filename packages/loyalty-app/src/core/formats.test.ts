/*
 * Checks the long and the short date format against the same inputs.
 */
import { formatDate, fortmatedDateDDMMAA } from './formats';

// The second row needs a time zone more than an hour and a half behind UTC.
test.each([
  ['a day alone', '1990-03-05', '05/03/1990', '05/03/90'],
  ['a moment, in the time of whoever reads it', '2026-03-05T01:30:00.000Z', '04/03/2026', '04/03/26'],
  ['no date', 'ontem', '', ''],
  ['nothing', null, '', ''],
])('dates show %s', (_, moment, long, short) => {
  expect(formatDate(moment)).toBe(long);
  expect(fortmatedDateDDMMAA(moment)).toBe(short);
});
