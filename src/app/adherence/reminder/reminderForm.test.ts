import { findNextDay } from '@zq-bc-adherence/business-impl/rules';
import { dayOfDoses, toClock } from '../pickers/dayOfDoses';
import {
  emptyForm,
  formOf,
  isFirstPhaseReady,
  isSecondLevelReady,
  planOf,
  type ReminderForm,
  settle,
  withChip,
} from './reminderForm';

it("works out a day's doses from the first time, with the doses known before", () => {
  expect(dayOfDoses('8:0', 8)).toEqual([
    { time: '08:00', dose: '1' },
    { time: '16:00', dose: '1' },
    { time: '00:00', dose: '1' },
  ]);
  expect(dayOfDoses('7:5', 6, ['1', '2', '', '2']).map(({ time, dose }) => `${time} ${dose}`)).toEqual([
    '07:05 1',
    '13:05 2',
    '19:05 1',
    '01:05 2',
  ]);
  expect(toClock('8:5')).toBe('08:05');
});

const ready: ReminderForm = {
  ...emptyForm(),
  typeOfInterval: 'free-hours',
  inputs: [{ time: '08:00', dose: 0.5 }],
  intervalOfDays: 'RECURRENT',
  duration: 'CONTINUED_USE',
};
const from = { duration: 'START_AND_END_DEFINED', initialDate: '2025-03-10' } as const;

it.each<[string, boolean, Partial<ReminderForm>]>([
  ['a time and a dose', true, {}],
  ['no kind', false, { typeOfInterval: null }],
  ['a dose without its time', false, { inputs: [...ready.inputs, { time: '', dose: 1 }] }],
  ['a time without its dose', false, { inputs: [...ready.inputs, { time: '09:00', dose: '' }] }],
  ['an interval without times', false, { typeOfInterval: 'fix-interval' }],
])('the first step with %s', (_, isReady, change) => {
  expect(isFirstPhaseReady({ ...ready, ...change })).toBe(isReady);
});

it.each<[string, boolean, Partial<ReminderForm>]>([
  ['all days for good', true, {}],
  ['days of the week, but none', false, { intervalOfDays: 'CUSTOM' }],
  ['an interval of days, but none', false, { intervalOfDays: 'ALTERNATED' }],
  ['a start alone', false, from],
  ['an end on the first day', true, { ...from, finalDate: '2025-03-10' }],
  ['an end before the start', false, { ...from, finalDate: '2025-03-09' }],
  [
    'a day to buy again that never comes back',
    false,
    { hasRebuy: true, dateSendReminderRebuy: '2025-03-10' },
  ],
])('the second step with %s', (_, isReady, change) => {
  expect(isSecondLevelReady({ ...ready, ...change })).toBe(isReady);
});

it('lets go of an end when the medicine is taken for good from now on', () => {
  const stored = formOf({
    repurchase_date: '2025-04-01',
    repurchase_frequency_type: 'MONTHLY',
    schedule_info: {
      id: 1,
      schedule_type: 'ALTERNATED',
      is_fixed_time: true,
      start_date: '2025-03-10T03:00:00.000Z',
      end_date: '2025-05-10',
      days_interval: 4,
      schedule_week_days_info: [],
      schedule_times_info: [
        { time: '08:00', dose: 1 },
        { time: '20:00', dose: 2 },
      ],
    },
  });
  expect(stored).toMatchObject({
    intervalValue: '12',
    chipsSelected: '4',
    reminderRebuyRepetition: 'Todo Mês',
  });
  expect(stored.chips).toContain('4');
  expect(settle({ ...stored, duration: 'CONTINUED_USE', hasRebuy: false }, true)).toMatchObject({
    finalDate: '',
    initialDate: '2025-03-10',
    dateSendReminderRebuy: '',
  });
});

it('offers no interval of no days', () => {
  expect(withChip(['2'], '')).toEqual(['2']);
  expect(withChip(['2'], '00')).toEqual(['2']);
  expect(withChip(['2'], '010')).toEqual(['2', '10']);
});

it.each([
  ['a new one whose hour is over today', false, '2025-04-09'],
  ['a changed one by the days from its start on', true, '2025-03-31'],
])('has the next dose of %s', (_, isEdit, day) => {
  jest.useFakeTimers({ now: new Date('2025-03-10T22:13') });
  const form = { ...ready, intervalOfDays: 'ALTERNATED', chipsSelected: '30', initialDate: '2025-03-01' };
  expect(findNextDay(planOf(form, isEdit))).toBe(day);
  jest.useRealTimers();
});
