import * as phone from '~/platform/localNotifications';
import { Container } from '../container';
import { resetCustomerState } from '../customerState';
import { LocalNotifications, type Notice } from './LocalNotifications';

jest.mock('react-native/Libraries/Utilities/Platform', () => ({
  __esModule: true,
  default: { OS: 'ios', select: (choices: Record<string, unknown>) => choices.ios ?? choices.default },
}));

const HOUR = 3_600_000;
const dose = (hours: number, change?: Partial<Notice>): Notice => ({
  id: String(hours),
  title: 'Hora do medicamento',
  text: 'Losartana',
  time: Date.now() + hours * HOUR,
  channel: { id: 'doses', name: 'Doses' },
  ...change,
});
const hours = (length: number) => Array.from({ length }, (_, index) => index + 1);

let notices: LocalNotifications;
beforeEach(async () => {
  notices = Container.get(LocalNotifications);
  await notices.cancelAllNotifications();
});

const scheduledIds = async () => (await phone.getScheduled()).map(({ id }) => id).sort();

test("a feature replaces and cancels its own notices, and nobody else's", async () => {
  await notices.schedule('reminders', [dose(1), dose(2)]);
  await notices.schedule('adherence', [dose(1), dose(3)]);
  await notices.replace('adherence', [dose(4)]);
  expect(await scheduledIds()).toEqual(['adherence/4', 'reminders/1', 'reminders/2']);
  await notices.cancel('reminders', ({ id }) => id === '1');
  expect(await scheduledIds()).toEqual(['adherence/4', 'reminders/2']);
});

test('a notice that is scheduled again rings once, at its new time', async () => {
  const later = dose(1, { time: Date.now() + 5 * HOUR });
  await notices.schedule('reminders', [dose(1)]);
  await notices.schedule('reminders', [later, dose(-1)]);
  expect(await phone.getScheduled()).toEqual([expect.objectContaining({ time: later.time })]);
});

test('one that the phone refuses keeps no other from ringing', async () => {
  const schedule = jest.spyOn(phone, 'schedule').mockRejectedValueOnce(new Error('refused'));
  await notices.schedule('reminders', [dose(1), dose(2)]);
  schedule.mockRestore();
  expect(await scheduledIds()).toEqual(['reminders/2']);
});

test('the phone gets the nearest of all features, and the others as places come free', async () => {
  await notices.schedule(
    'adherence',
    hours(60).map(hour => dose(hour)),
  );
  await notices.schedule(
    'reminders',
    hours(10).map(hour => dose(hour)),
  );
  const scheduled = await phone.getScheduled();
  expect(scheduled).toHaveLength(64);
  expect(scheduled.filter(({ id }) => id.startsWith('reminders/'))).toHaveLength(10);
  const last = Math.max(...scheduled.map(({ time }) => time));
  expect(scheduled.find(({ id }) => id.endsWith('/come-back'))?.time).toBe(last);
  expect(await notices.getScheduled('adherence')).toHaveLength(60);

  await notices.cancel('reminders');
  expect(await scheduledIds()).toHaveLength(60);
  expect(await scheduledIds()).not.toContain('adherence/come-back');
});

test('the notices go with the customer', async () => {
  await notices.schedule('adherence', [dose(1)]);
  await resetCustomerState();
  expect(await phone.getScheduled()).toEqual([]);
  expect(await notices.getScheduled()).toEqual([]);
});
