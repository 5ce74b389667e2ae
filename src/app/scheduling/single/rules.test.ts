import { readServiceLink } from './service/readServiceLink';
import { bookableDays } from './store/bookableDays';
import { splitPhone } from './terms/splitPhone';

test.each([
  ['vacine_12', { type: 'vacine', serviceId: '12' }],
  ['covid_test_12', { type: 'covid_test', serviceId: '12' }],
  ['rapid_test', { type: 'rapid_test', serviceId: undefined }],
])('the link %s', (link, expected) => expect(readServiceLink(link)).toEqual(expected));

test.each([
  ['(11) 98765-4321', { ddd: '11', number: '98765-4321' }],
  ['(11) 3333-4444', { ddd: '11', number: '3333-4444' }],
])('the telephone %s', (phone, expected) => expect(splitPhone(phone)).toEqual(expected));

it('books today until the end of the latest minute', () => {
  const window = { maxDaysToSchedule: 3, latestHour: { hour: 17, minute: 0 } };
  const days = (time: string) => bookableDays(window, new Date(`2024-12-30T${time}`));
  expect(days('17:00:30')).toEqual(['2024-12-30', '2024-12-31', '2025-01-01']);
  expect(days('17:01:00')).toEqual(['2024-12-31', '2025-01-01']);
});
