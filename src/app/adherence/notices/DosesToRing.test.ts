import type { Dose } from '@zq-bc-adherence/business-impl/contracts';
import { AppState } from 'react-native';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService } from '~/app/core/messages';
import { LocalNotifications } from '~/app/core/push';
import type { KeptNotices } from '~/app/core/push/Notice';
import { afterLogin, tellExpiredSession, UserProvider } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import * as phone from '~/platform/localNotifications';
import { backend, startApp } from '~/testing';
import { AdherenceProvider } from '../state/AdherenceProvider';
import { DoseNotices } from './DoseNotices';
import { ofHost, ofPackage, toNotices } from './toNotices';

jest.mock('~/app/core/session/afterLogin', () => ({ afterLogin: jest.fn() }));

const benedita = { username: 'benedita@exemplo.com', password: 'benedita1' };
const caetano = { username: 'caetano@exemplo.com', password: 'caetano123' };
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const doses = () => Container.get(AdherenceProvider).doses;
const scheduled = async (name = '') =>
  (await phone.getScheduled())
    .filter(({ body, time }) => body.includes(name) && time > Date.now())
    .sort((one, other) => one.time - other.time);
const rings = async (name: string) => (await scheduled(name)).length;
const loseAll = () => {
  for (const operation of ['ListNotifications', 'member-medication'])
    backend.misbehave({ operation, kind: 'lost', times: 1 });
};
const lists = () => backend.operations.filter(({ name }) => name === 'ListNotifications').length;
const settle = () => new Promise(resolve => setTimeout(resolve, 30));

/** The customer leaves the app, and comes back to it by then. */
async function comeBack(after = 0): Promise<void> {
  jest.setSystemTime(Date.now() + after);
  const { calls } = jest.mocked(AppState.addEventListener).mock;
  for (const [, listener] of calls) listener('active');
  await settle();
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers({
    now: new Date(2025, 2, 10, 7, 0),
    doNotFake: ['setTimeout', 'clearTimeout', 'nextTick', 'setImmediate', 'queueMicrotask'],
  });
  backend.reset();
  // In Manaus clocks are an hour behind the back end's.
  backend.state.settings.minutesAhead = 60;
  // Earlier tests' apps go on listening.
  jest.spyOn(AppState, 'addEventListener').mockClear();
  await startApp({ customer: benedita });
  await doses().renew();
});
afterEach(() => jest.useRealTimers());

test('the phone rings on however long the app has been away', async () => {
  const first = await rings('');
  expect(first).toBeGreaterThan(50);
  await comeBack(10 * DAY);
  expect(await rings('')).toBe(first);

  // Without an answer, too.
  loseAll();
  await comeBack(10 * DAY);
  expect(await rings('')).toBe(first);
});

test('one wrong or missing answer silences nothing', async () => {
  const before = await scheduled();
  const error = { message: 'Nada aqui', exception: { type: 'ServiceException', status: 404 } };
  backend.misbehave({ operation: 'member-medication', kind: 'error', error, times: 1 });
  await doses().renew();
  expect(await scheduled()).toEqual(before);

  backend.state.treatments = [];
  backend.misbehave({ operation: 'ListNotifications', kind: 'lost', times: 1 });
  await doses().renew();
  expect(await scheduled()).toEqual(before);
  await doses().renew();
  expect(await scheduled()).toEqual([]);
});

const at = (time: number) => new Date(time).toString().slice(8, 21);
/** Benedita takes the first of her medicines, each as the schedule says. */
async function take(count: number, schedule: object): Promise<void> {
  const [{ schedule: known } = {}] = backend.state.treatments;
  backend.state.treatments = backend.state.treatments.slice(0, count).map((treatment, place) => ({
    ...treatment,
    name: `Remédio ${place}`,
    schedule: { ...(known as NonNullable<typeof known>), id: 9000 + place, ...schedule },
  }));
  await doses().renew();
}
const threeTimes = { times: ['08:00', '14:00', '20:00'].map((time, id) => ({ id, time, dose: 1 })) };

test("the next doses ring although the back end's clock is past them", async () => {
  await comeBack(10 * 60_000);
  const hours = (await scheduled()).slice(0, 4).map(({ time }) => at(time).slice(-5));
  expect(hours).toEqual(['07:30', '08:00', '08:00', '12:30']);
});

test('many doses ring as long as the phone has room, and then the customer is called back', async () => {
  await take(7, threeTimes);
  const notices = await scheduled();
  const ofDoses = notices.filter(({ body }) => body.includes('Remédio'));
  // Sixty-four notices: three days, with one call to come back after the 18th dose and one after the 34th.
  expect([notices.length, ofDoses.length]).toEqual([64, 61]);
  expect(at(ofDoses.at(-1)?.time ?? 0)).toBe('12 2025 20:00');
  expect(notices.filter(({ id }) => id.endsWith('/come-back')).map(({ time }) => at(time))).toEqual([
    '12 2025 20:00',
  ]);
});

test('one that is taken once a month rings among all others, and alone', async () => {
  await take(7, threeTimes);
  const [monthly] = backend.state.treatments;
  const today = { startDate: '2025-03-09', type: 'ALTERNATED', daysInterval: 30 };
  Object.assign(monthly?.schedule ?? {}, today);
  await doses().renew();
  expect((await scheduled('Remédio 0')).map(({ time }) => at(time))).toEqual(['08 2025 08:00']);
  backend.state.treatments = backend.state.treatments.slice(0, 1);
  await doses().renew();
  expect((await scheduled('Remédio')).map(({ time }) => at(time)).slice(0, 2)).toEqual([
    '08 2025 08:00',
    '08 2025 14:00',
  ]);
});

test('when one question fails the other counts, and an empty list says nothing', async () => {
  await take(1, { times: [{ id: 1, time: '21:00', dose: 1 }] });
  backend.misbehave({ operation: 'member-medication', kind: 'lost', times: 1 });
  for (const { schedule } of backend.state.treatments)
    Object.assign(schedule ?? {}, { times: [{ id: 1, time: '22:00', dose: 1 }] });
  await doses().renew();
  // It says nothing of what comes before its first dose, or after its last.
  const hours = (await scheduled()).map(({ time }) => at(time).slice(-5));
  expect(hours.slice(0, 4)).toEqual(['21:00', '22:00', '22:00', '22:00']);
  expect(hours.at(-1)).toBe('21:00');

  const exception = { type: 'ServiceException', status: 404 };
  const error = { message: 'Nada aqui', exception };
  backend.misbehave({ operation: 'ListNotifications', kind: 'error', error });
  await comeBack();
  expect((await scheduled()).every(({ time }) => at(time).endsWith('22:00'))).toBe(true);
  expect(await rings('')).toBe(64);
});

test('a reminder whose first day has a time rings on the right days, also beyond the list', async () => {
  await take(1, {});
  backend.misbehave({ operation: 'ListNotifications', kind: 'lost', times: 1 });
  await take(1, { startDate: '2025-03-10T03:00:00.000Z', type: 'ALTERNATED', daysInterval: 3 });
  const days = (await scheduled()).map(({ time }) => at(time).slice(0, 2));
  expect([...new Set(days)].slice(0, 4)).toEqual(['10', '13', '16', '19']);
});

test.each([
  ['has rung already rings no more', 2, 7, ['10 2025 14:00', '10 2025 20:00', '11 2025 08:00']],
  [
    'the clock has skipped comes at its old moment',
    -2,
    9,
    ['10 2025 10:00', '10 2025 14:00', '10 2025 20:00'],
  ],
])('after a flight doses ring by the new clock, but what %s', async (_, hoursAhead, hour, next) => {
  await take(1, threeTimes);
  const store = new LocalDataSource();
  const { kinds, notices } = (await store.get<KeptNotices>('notices-scheduled')) as KeptNotices;
  // So the list was written where clocks are so many hours ahead.
  const there = notices.map(([feature, id, time, ...rest]) => [
    feature,
    id,
    time - hoursAhead * HOUR,
    ...rest,
  ]);
  await store.set('notices-scheduled', { kinds, notices: there });
  jest.setSystemTime(new Date(2025, 2, 10, hour));
  await startApp({ keepStorage: true });
  const nextThree = async () => (await scheduled()).slice(0, 3).map(({ time }) => at(time));
  await Container.get(LocalNotifications).schedule('adherence', []);
  expect(await nextThree()).toEqual(next);
  await doses().renew();
  expect(await nextThree()).toEqual(next);
  // Nor does it change when the customer saves the reminder again on that day.
  const [{ id, name, schedule } = {}] = backend.state.treatments;
  const plan = { type: 'RECURRENT', startDate: '2025-03-01', weekDays: [], times: schedule?.times ?? [] };
  const saved = { medication: String(id), reminder: String(schedule?.id), name: String(name), plan };
  await doses().change(({ medication }) => medication === saved.medication, saved);
  expect(await nextThree()).toEqual(next);
});

test('nobody takes the doses away but their customer, or the next one', async () => {
  const before = await phone.getScheduled();
  await Container.get(LocalNotifications).schedule('reminders', [
    { id: '1', time: Date.now() + DAY, kind: { title: '', text: 'Compra', channel: { id: 'a', name: 'A' } } },
  ]);
  await Container.get(UserProvider).expire();
  expect(await phone.getScheduled()).toEqual(before);
  const show = jest.spyOn(FlashMessageService, 'show');
  await tellExpiredSession();
  // Right after the refusal, which also takes the product's reminder away.
  await tellExpiredSession(true);
  const { messageWithDoses, messageWithBoth } = Localized.strings.errors.expiredSession;
  expect(show.mock.calls).toMatchObject([
    [{ message: messageWithDoses, due: 'log-in' }, true],
    [{ message: messageWithBoth, due: 'log-in' }, true],
  ]);
  await startApp({ keepStorage: true });
  expect(await phone.getScheduled()).toEqual(before);

  // The next customer's login silences them, whatever the back end answers.
  await startApp({ keepStorage: true });
  Container.get(DoseNotices);
  loseAll();
  const answer = await mutate('login', { ...caetano, rcToken: '' });
  if (answer) await Container.get(UserProvider).login(answer.login.user, answer.login, () => true);
  await settle();
  expect(await phone.getScheduled()).toEqual([]);

  await startApp({ customer: benedita });
  await doses().renew();
  await Container.get(UserProvider).logout();
  expect(await phone.getScheduled()).toEqual([]);
});

test('a new phone asks for its doses until an answer comes, and then for what it takes to ring', async () => {
  const ask = jest.spyOn(phone, 'requestPermission');
  await Container.get(LocalNotifications).cancelAllNotifications();
  Container.get(DoseNotices);
  const asked = lists();
  const pass = (time: number) => jest.advanceTimersByTimeAsync(time);
  jest.useFakeTimers({ now: Date.now(), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  backend.misbehave({ operation: 'member-medication', kind: 'lost', times: 3 });
  backend.misbehave({ operation: 'ListNotifications', kind: 'lost', times: 3 });
  void jest.mocked(afterLogin).mock.lastCall?.[0]();
  for (const pause of [100, 5_000, 15_000]) await pass(pause);
  expect([lists() - asked, ask.mock.calls.length]).toEqual([3, 0]);
  await pass(60_000);
  await pass(60_000);
  expect([lists() - asked, ask.mock.calls.length]).toEqual([4, 1]);
});

test('an older list that comes late brings nothing back', async () => {
  backend.misbehave({ operation: 'ListNotifications', kind: 'late', delay: 60 });
  const late = doses().renew();
  await settle();
  await Container.get(AdherenceProvider).removeTreatment(5001);
  expect(await rings('Losartelva')).toBe(0);
  await late;
  expect(await rings('Losartelva')).toBe(0);

  backend.misbehave({ operation: 'ListNotifications', kind: 'late', delay: 60 });
  const later = doses().renew();
  await settle();
  await Container.get(AdherenceProvider).optOut();
  await later;
  expect(await rings('')).toBe(0);
});

test('the last dose of a medicine rings although the phone is late and the app has been opened', async () => {
  backend.state.treatments = backend.state.treatments.filter(({ id }) => id === 5001);
  for (const { schedule } of backend.state.treatments)
    Object.assign(schedule ?? {}, { endDate: '2025-03-10' });
  await comeBack(2 * HOUR);
  const [last] = await phone.getScheduled();
  await comeBack(11 * HOUR + 60_000);
  await comeBack();
  expect(await phone.getScheduled()).toContainEqual(last);
  await Container.get(AdherenceProvider).removeTreatment(5001);
  expect(await phone.getScheduled()).toEqual([]);
});

test('an answer counts although the question after it got lost', async () => {
  backend.state.treatments = [];
  backend.misbehave({ operation: 'ListNotifications', kind: 'late', delay: 60 });
  const first = doses().renew();
  await settle();
  loseAll();
  await doses().renew();
  expect(await rings('')).toBeGreaterThan(0);
  await first;
  expect(await rings('')).toBe(0);
});

test('whoever was left without doses by a session that ended is asked to log in, once a day', async () => {
  Container.get(DoseNotices);
  await Container.get(UserProvider).expire();
  const show = jest.spyOn(FlashMessageService, 'show').mockClear();
  await comeBack(365 * DAY);
  await comeBack();
  expect(await phone.getScheduled()).toEqual([]);
  expect(show.mock.calls).toEqual([[expect.objectContaining({ due: 'log-in' }), true]]);
});

test('a removed medicine leaves no notice in the list of the phone', async () => {
  const shown = [
    ...(await scheduled('Losartelva')).slice(0, 1),
    ...(await scheduled('Glicomel')).slice(0, 1),
  ];
  jest.spyOn(phone, 'getShown').mockResolvedValue(shown);
  const dismiss = jest.spyOn(phone, 'dismiss');
  await Container.get(AdherenceProvider).removeTreatment(5001);
  expect(dismiss.mock.calls).toEqual([[shown[0]?.id]]);
});

test('a good answer without doses counts, and each change is followed by a question', async () => {
  const asked = lists();
  backend.state.treatments = [];
  await doses().change(() => false);
  await settle();
  expect(await rings('')).toBe(0);
  expect(lists()).toBe(asked + 1);
});

test('a change whose outcome nobody knows is followed by a question', async () => {
  const programme = Container.get(AdherenceProvider);
  backend.misbehave({ operation: 'remove-treatment', kind: 'cut' });
  backend.misbehave({ operation: 'member-medication', kind: 'lost' });
  expect((await programme.removeTreatment(5001)).homeGoBack).toBe(false);
  await settle();
  expect(await rings('Losartelva')).toBe(0);
  expect(await rings('')).toBeGreaterThan(30);
});

test('a notice is called and named as the programme in charge does it', () => {
  const at = (hour: number) => new Date(2025, 2, 10, hour).getTime();
  const list: Dose[] = Array.from({ length: 35 }, (_, index) => ({
    medication: '7',
    reminder: '41',
    name: 'Losartelva',
    time: at(index),
  }));
  const ofApp = toNotices(list, '1', ofHost());
  expect(ofApp).toHaveLength(37);
  expect(ofApp[0]).toMatchObject({ id: 'notification_0', time: at(0) });
  expect(ofApp[18]).toMatchObject({ id: 'notification_especial_18', time: at(17) });
  expect(ofApp[35]).toMatchObject({ id: 'notification_especial_35', time: at(33) });
  // A dose keeps its name when earlier ones have passed.
  const name = `7/${at(20)}`;
  const [soon, later] = [list, list.slice(5)].map(held => toNotices(held, '1', ofPackage()));
  expect([soon, later].map(held => held?.find(({ id }) => id === name)?.kind.text)).toEqual(
    Array(2).fill('Tome o seu remédio Losartelva'),
  );
});
