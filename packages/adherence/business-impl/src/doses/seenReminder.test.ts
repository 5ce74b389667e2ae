import { type ReminderRecord, seeReminder } from '../../rules';

const opened: ReminderRecord = {
  type: 'RECURRENT',
  start_date: '2025-03-01',
  end_date: null,
  days_interval: null,
  is_fixed_time: false,
  schedule_times_info: [
    { time: '08:00', dose: 1.5 },
    { time: '20:00', dose: 1 },
  ],
  schedule_week_days_info: [],
  repurchase_date: '2025-04-01',
  repurchase_frequency_type: 'MONTHLY',
};
const [morning, evening] = opened.schedule_times_info;

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 10, 23, 50) }));
afterEach(() => jest.useRealTimers());

it.each<[string, boolean, Partial<ReminderRecord>]>([
  [
    'its hours in another order and spelling',
    true,
    {
      schedule_times_info: [
        { time: '20:00:00', dose: '1.0' },
        { time: '08:00:00', dose: '1.50' },
      ],
    },
  ],
  ['gaps', true, { end_date: undefined, schedule_week_days_info: undefined }],
  ['what belongs to other days', true, { days_interval: 2, schedule_week_days_info: ['monday'] }],
  ['ten times the dose', false, { schedule_times_info: [{ time: '08:00', dose: 15 }, evening] as never }],
  ['a dose less', false, { schedule_times_info: [morning] as never }],
  ['an end', false, { end_date: '2025-05-10' }],
  ['another day to buy again', false, { repurchase_date: '2025-04-02' }],
  ['no day to buy again', false, { repurchase_date: null, repurchase_frequency_type: null }],
])('a reminder with %s is as it was opened: %s', (_, isSame, change) => {
  expect(seeReminder(opened).hasSeen({ ...opened, ...change })).toBe(isSame);
});

it('has not changed by being saved, wholly or by half, nor by midnight', () => {
  // No form shows such a start, so it is saved as today's.
  const early = { ...opened, start_date: '2025-04-01' };
  const seen = seeReminder(early);
  const sent = { ...opened, start_date: '2025-03-10', schedule_times_info: [], repurchase_date: null };
  const half = { ...early, repurchase_date: null };
  expect([early, half, sent].map(record => seen.hasSeen(record))).toEqual([true, false, false]);
  seen.send(sent);
  jest.setSystemTime(new Date(2025, 2, 11, 0, 10));
  expect([early, half, sent].map(record => seen.hasSeen(record))).toEqual([true, true, true]);
  // Who has saved it doesn't expect what was there before.
  seen.begin(sent);
  expect([early, half, sent].map(record => seen.hasSeen(record))).toEqual([false, false, true]);
});
