import { Platform } from 'react-native';
import * as phone from '~/platform/localNotifications';
import { Container } from '../container';
import { resetCustomerState } from '../customerState';
import { LocalDataSource } from '../storage';
import { LocalNotifications } from './LocalNotifications';
import type { KeptNotices, Notice, NoticeKind } from './Notice';

jest.mock('react-native/Libraries/Utilities/Platform', () => ({
  __esModule: true,
  default: { OS: 'ios', select: (choices: Record<string, unknown>) => choices.ios ?? choices.default },
}));

const HOUR = 3_600_000;
const dose = (hours: number, kind?: Partial<NoticeKind>): Notice => ({
  id: String(hours),
  time: Date.now() + hours * HOUR,
  kind: { title: 'Hora do medicamento', text: 'Losartana', channel: { id: 'doses', name: 'Doses' }, ...kind },
});
const hours = (length: number) => Array.from({ length }, (_, index) => index + 1);

let notices: LocalNotifications;
beforeEach(async () => {
  notices = Container.get(LocalNotifications);
  await notices.cancelAllNotifications();
});
afterEach(() => jest.restoreAllMocks());

/** The app's next start, on the same phone. */
function restart(): LocalNotifications {
  Container.clear();
  notices = Container.get(LocalNotifications);
  return notices;
}

const scheduledIds = async () => (await phone.getScheduled()).map(({ id }) => id).sort();

test("a feature replaces and cancels its own notices, and nobody else's", async () => {
  await notices.schedule('reminders', [dose(1), dose(2)]);
  await notices.schedule('adherence', [dose(1), dose(3)]);
  await notices.update('adherence', () => [dose(4)]);
  expect(await scheduledIds()).toEqual(['adherence/4', 'reminders/1', 'reminders/2']);
  await notices.cancel('reminders', ({ id }) => id === '1');
  expect(await scheduledIds()).toEqual(['adherence/4', 'reminders/2']);
});

test('a notice that is scheduled again rings once, at its new time, and so does one that came twice', async () => {
  const later = { ...dose(1), time: Date.now() + 5 * HOUR };
  await notices.schedule('reminders', [dose(1)]);
  await notices.schedule('reminders', [later, dose(-1), { ...later, id: 'repeated' }]);
  expect(await phone.getScheduled()).toEqual([expect.objectContaining({ time: later.time })]);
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

test('one that comes once a month keeps its place, and the call to come back stands before the gap', async () => {
  const monthly = { ...dose(700, { text: 'Mensal' }), id: 'monthly' };
  await notices.schedule('adherence', [...hours(80).map(hour => dose(hour)), monthly]);
  const scheduled = await phone.getScheduled();
  expect(scheduled).toHaveLength(64);
  expect(scheduled.find(({ body }) => body === 'Mensal')?.time).toBe(monthly.time);
  const lastDose = scheduled.find(({ id }) => id === 'adherence/62');
  expect(scheduled.find(({ id }) => id.endsWith('/come-back'))?.time).toBe(lastDose?.time);
});

test("an upgrade leaves the phone's own list, whose call to come back stays with the doses", async () => {
  const kind = { outlivesSession: true, userInfo: { customer: '7', reminder: '1' } };
  await notices.schedule('adherence', [...hours(70).map(hour => dose(hour, kind))]);
  await notices.schedule('reminders', [dose(61.5)]);
  await new LocalDataSource().remove('notices-scheduled');
  restart();
  await resetCustomerState(true);
  const [last] = (await phone.getScheduled()).slice(-1);
  expect(last).toMatchObject({ id: 'adherence/come-back', data: { userInfo: { customer: '7' } } });
});

test('an upgrade that empties the store once the list has been read loses nothing of it', async () => {
  await notices.schedule('adherence', [...hours(100).map(hour => dose(hour))]);
  await restart().getScheduled();
  await new LocalDataSource().remove('notices-scheduled');
  await notices.schedule('adherence', []);
  expect(await restart().getScheduled()).toHaveLength(100);
});

test('after a flight notices follow the clock, but not who wanted to be told again in ten minutes', async () => {
  const [planned, putOff] = [dose(2), dose(1, { isWait: true })];
  await notices.schedule('reminders', [planned, putOff]);
  const store = new LocalDataSource();
  const kept = (await store.get<KeptNotices>('notices-scheduled')) as KeptNotices;
  // So the list was written where clocks are an hour ahead.
  for (const notice of kept.notices) notice[4] = (notice[4] ?? 0) + HOUR;
  await store.set('notices-scheduled', kept);
  await restart().schedule('reminders', []);
  const times = (await phone.getScheduled()).map(({ time }) => time).sort();
  expect(times).toEqual([putOff.time, planned.time + HOUR]);
});

test('closed before the phone has been told of a change, the app goes on from it', async () => {
  await notices.schedule('adherence', [dose(1), dose(2)]);
  jest.spyOn(phone, 'reschedule').mockReturnValueOnce(new Promise(() => {}));
  void notices.cancel('adherence', ({ id }) => id === '1');
  await new Promise(setImmediate);
  await restart().schedule('adherence', []);
  expect(await scheduledIds()).toEqual(['adherence/2']);
});

test('an iPhone is told to forget everything only when nothing is to come', async () => {
  const reschedule = jest.spyOn(phone, 'reschedule');
  await notices.schedule('adherence', [dose(1)]);
  await notices.update('adherence', () => [dose(2)]);
  await notices.cancel('adherence');
  expect(reschedule.mock.calls.map(([gone]) => gone)).toEqual([[], ['adherence/1'], 'all']);
});

test('what is due while the phone is late still rings, but nothing that was taken away', async () => {
  const removed = { ...dose(1, { text: 'Removido' }), id: 'removed' };
  await notices.schedule('adherence', [dose(1), removed, dose(3)]);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1.01 * HOUR);
  await notices.update('adherence', held => held.filter(({ kind }) => kind.text !== 'Removido'));
  expect(await scheduledIds()).toEqual(['adherence/1', 'adherence/3']);

  const show = jest.spyOn(phone, 'show');
  await notices.update('adherence', held => held.slice(-1).map(next => ({ ...next, id: '1' })));
  expect(show.mock.calls).toEqual([[expect.objectContaining({ id: 'adherence/1/late' })]]);
  expect(await scheduledIds()).toEqual(['adherence/1']);
});

test('what was missed hours ago is no news, and a dose of the day before yesterday is no more to be taken', async () => {
  await notices.schedule('adherence', [dose(1), dose(3)]);
  const [missed] = await phone.getScheduled();
  const shown = [dose(0, { isDose: true, text: 'Losartana de ontem' }), dose(0)].map(({ time, kind }) => {
    const { title, text: body, ...data } = kind;
    return { id: `adherence/${body}`, title, body, time, data: { feature: 'adherence', ...data } };
  });
  jest.spyOn(phone, 'getShown').mockResolvedValue(shown);
  const [show, dismiss] = [jest.spyOn(phone, 'show'), jest.spyOn(phone, 'dismiss')];
  await notices.schedule('adherence', []);
  expect(dismiss).not.toHaveBeenCalled();
  jest.spyOn(phone, 'getScheduled').mockResolvedValue(missed ? [missed] : []);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * HOUR);
  await notices.schedule('adherence', [{ ...dose(5), id: '1' }]);
  expect(show).not.toHaveBeenCalled();
  expect(dismiss.mock.calls).toEqual([['adherence/Losartana de ontem']]);
});

test('Android is told of all notices once in each run, the nearest first, and of a lost one that is due', async () => {
  await notices.schedule('adherence', [dose(3), dose(1), dose(2)]);
  Platform.OS = 'android';
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1.01 * HOUR);
  const [show, reschedule] = [jest.spyOn(phone, 'show'), jest.spyOn(phone, 'reschedule')];
  await restart().schedule('adherence', []);
  await notices.schedule('adherence', []);
  await notices.getScheduled();
  Platform.OS = 'ios';
  expect(show.mock.calls).toEqual([[expect.objectContaining({ id: 'adherence/1/late' })]]);
  const told = reschedule.mock.calls.map(([gone, coming]) => [gone, coming.map(({ id }) => id)]);
  expect(told).toEqual([
    [['adherence/1'], []],
    [[], ['adherence/2', 'adherence/3']],
  ]);
});

test("a customer's change doesn't wait until Android has been told of all again", async () => {
  await notices.schedule(
    'adherence',
    hours(60).map(hour => dose(hour)),
  );
  Platform.OS = 'android';
  const reschedule = jest.spyOn(phone, 'reschedule');
  await restart().schedule('adherence', []);
  await notices.cancel('adherence', ({ id }) => id === '60');
  await notices.getScheduled();
  await notices.cancelAllNotifications();
  Platform.OS = 'ios';
  const told = reschedule.mock.calls.map(([gone, coming]) => [gone, coming.length]);
  expect(told).toEqual([
    [[], 50],
    [['adherence/60'], 0],
    [[], 9],
    ['all', 0],
  ]);
});

test('a full memory keeps no notice from ringing, and brings back none that was taken away', async () => {
  await notices.schedule('adherence', [dose(1), dose(2)]);
  const isFull = jest.spyOn(LocalDataSource.prototype, 'set').mockRejectedValue(new Error('full'));
  await notices.schedule('adherence', [dose(3)]);
  await notices.cancel('adherence', ({ id }) => id === '1');
  expect(await scheduledIds()).toEqual(['adherence/2', 'adherence/3']);
  isFull.mockRestore();
  await restart().schedule('reminders', [dose(5)]);
  expect(await scheduledIds()).toEqual(['adherence/2', 'adherence/3', 'reminders/5']);
});

test('a phone that cannot tell what it shows still cancels', async () => {
  await notices.schedule('adherence', [dose(1)]);
  jest.spyOn(phone, 'getShown').mockRejectedValue(new Error('refused'));
  await expect(notices.cancel('adherence')).resolves.toBeUndefined();
  expect(await scheduledIds()).toEqual([]);
});

test('the list is written only when it has changed, each kind once, and read again from the phone when it is lost', async () => {
  const kind = dose(0).kind;
  const write = jest.spyOn(LocalDataSource.prototype, 'set');
  await notices.schedule(
    'reminders',
    hours(50).map(hour => ({ ...dose(hour), kind })),
  );
  await notices.update('reminders', held => held);
  expect(write).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(write.mock.calls[0]).split(kind.text)).toHaveLength(2);

  await new LocalDataSource().remove('notices-scheduled');
  await restart().cancel('reminders', ({ id }) => Number(id) > 2);
  expect(await notices.getScheduled()).toMatchObject([
    { feature: 'reminders', id: '1', kind },
    { id: '2', kind },
  ]);
});

test('the notices go with the customer, except for what outlives a session that has ended by itself', async () => {
  await notices.schedule('adherence', [dose(1, { outlivesSession: true })]);
  await notices.schedule('reminders', [dose(1)]);
  await resetCustomerState(true);
  expect(await scheduledIds()).toEqual(['adherence/1']);
  await resetCustomerState();
  expect(await phone.getScheduled()).toEqual([]);
  expect(await notices.getScheduled()).toEqual([]);
});
