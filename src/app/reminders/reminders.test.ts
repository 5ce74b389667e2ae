import dayjs from 'dayjs';
import { AppState } from 'react-native';
import { Container } from '~/app/core/container';
import { FlashMessageService } from '~/app/core/messages';
import { LocalNotifications, PushNotificationService, REMINDERS } from '~/app/core/push';
import type { KeptNotices } from '~/app/core/push/Notice';
import { afterLogin, UserProvider } from '~/app/core/session';
import { configureApp } from '~/app/core/startup';
import { LocalDataSource } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import * as phone from '~/platform/localNotifications';
import { backend, startApp } from '~/testing';
import { tellSaved } from './form/tellSaved';
import { handleReminderNotices } from './handleReminderNotices';
import { ReminderNotices } from './ReminderNotices';
import { firstDose, joinClock, nextStart } from './state/formClock';
import type { Reminder, ReminderInput } from './state/Reminder';
import { ReminderProvider } from './state/ReminderProvider';
import { ReminderService } from './state/ReminderService';

jest.mock('~/app/core/session/afterLogin', () => ({ afterLogin: jest.fn() }));

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const MORNING = new Date(2025, 2, 10, 7, 0);

/** Ten tablets of the first product, twenty of the other. */
const input = (change?: Partial<ReminderInput>): ReminderInput => ({
  productId: 101000,
  dosage: 5,
  pharmaceuticalForm: 'comprimidos',
  interval: 8,
  intervalType: { value: 2, label: 'Horas' },
  startDate: joinClock(MORNING, new Date(2025, 2, 10, 8, 30)),
  isRebuyReminder: true,
  isUsageReminder: true,
  isConfirmed: true,
  ...change,
});

const scheduled = () => Container.get(LocalNotifications).getScheduled(REMINDERS);
const clocks = async () => (await scheduled()).map(({ time }) => dayjs(time).format('DD HH:mm'));
const sent = (name: string) => backend.operations.filter(operation => operation.name === name);

let reminders: ReminderProvider;
beforeEach(async () => {
  jest.useFakeTimers({
    now: MORNING,
    doNotFake: ['setTimeout', 'clearTimeout', 'nextTick', 'setImmediate', 'queueMicrotask'],
  });
  // Earlier tests' apps go on listening.
  jest.spyOn(AppState, 'addEventListener').mockClear();
  await startApp({ customer: marina });
  reminders = Container.get(ReminderProvider);
  await reminders.fetch();
});
afterEach(() => jest.useRealTimers());

describe('the phone', () => {
  test("rings by the customer's clock, and a reminder's notices go with it", async () => {
    await reminders.create(input());
    expect(sent('CreateReminder')[0]?.variables).toMatchObject({
      reminder: { productId: 101000, productIdString: '101000', startDate: '2025-03-10T08:30:00.000Z' },
    });
    // Two doses, and then the package is empty.
    expect(await clocks()).toEqual(['10 08:30', '10 16:30', '11 00:30']);

    await reminders.create(input({ productId: 101010, isRebuyReminder: false, dosage: 10 }));
    const [first, second] = reminders.state.reminderList as [Reminder, Reminder];
    await reminders.update(second.reminderId, input({ productId: 101010, dosage: 20 }));
    expect(await scheduled()).toHaveLength(5);
    const [due] = await phone.getScheduled();
    jest.spyOn(phone, 'getShown').mockResolvedValue([due] as phone.LocalNotification[]);
    const dismiss = jest.spyOn(phone, 'dismiss');
    await reminders.remove(first.reminderId);
    expect(await clocks()).toEqual(['10 08:30', '10 16:30']);
    // Its button would have it ring again.
    expect(dismiss).toHaveBeenCalledWith(due?.id);
  });

  test('keeps what it has while the list is out of reach, and nothing after the log-out', async () => {
    await reminders.create(input());
    backend.misbehave({ operation: 'list-reminder', kind: 'lost', times: 1 });
    await expect(reminders.fetch()).rejects.toThrow();
    expect(await scheduled()).toHaveLength(3);

    await Container.get(UserProvider).logout();
    expect(reminders.state.reminderList).toEqual([]);
    expect(await scheduled()).toEqual([]);
  });

  test('says that it falls silent when the session ends by itself', async () => {
    await reminders.create(input());
    Container.get(UserProvider).setState({ expirationTimestamp: Date.now() - 1 });
    backend.misbehave({ operation: 'relogin', kind: 'expired-token' });
    const show = jest.spyOn(FlashMessageService, 'show');
    await reminders.fetch().catch(() => {});
    const { messageWithReminders: message } = Localized.strings.errors.expiredSession;
    expect(show).toHaveBeenCalledWith(expect.objectContaining({ message }), true);
    expect(await scheduled()).toEqual([]);
    // With the app closed nobody has read it, so a later start asks again.
    expect(await Container.get(LocalNotifications).needLogin()).toBe(true);
  });

  test('says nothing of a change that the end of the session has kept from being made', async () => {
    await reminders.create(input());
    Container.get(UserProvider).setState({ expirationTimestamp: Date.now() - 1 });
    backend.misbehave({ operation: 'relogin', kind: 'expired-token' });
    const [{ reminderId }] = reminders.state.reminderList as [Reminder];
    expect(await reminders.remove(reminderId)).toBe(false);
    expect(backend.state.reminders).toContainEqual(expect.objectContaining({ reminderId }));
  });

  test('does what the buttons of its notices say', async () => {
    handleReminderNotices();
    await reminders.create(input());
    const [notice] = await scheduled();
    const push = Container.get(PushNotificationService);
    const { snoozeText, updateRebuyText } = Localized.strings.reminder.notification;
    const opened = { data: {}, feature: REMINDERS, userInfo: notice?.kind.userInfo };
    const press = (action: string) => push.handleNotificationOpened({ ...opened, action });

    await press(snoozeText);
    await reminders.fetch();
    expect(await clocks()).toEqual(['10 07:10', '10 08:30', '10 16:30', '11 00:30']);

    // With the app closed nobody is logged in yet when the button's work begins.
    jest.setSystemTime(new Date(2025, 2, 10, 9, 0));
    Container.clear();
    await configureApp();
    await Container.get(PushNotificationService).handleNotificationOpened({
      ...opened,
      action: updateRebuyText,
    });
    const { reminderList } = Container.get(ReminderProvider).state;
    expect(reminderList).toMatchObject([{ startDate: '2025-03-10T16:30:00.000Z' }]);
  });

  test('goes on ringing for the others when one is made before the list has come', async () => {
    await reminders.create(input({ isRebuyReminder: false }));
    Container.clear();
    await configureApp();
    await Container.get(UserProvider).restored;
    backend.misbehave({ operation: 'list-reminder', kind: 'lost' });
    const provider = Container.get(ReminderProvider);
    await expect(provider.whenLoaded()).rejects.toThrow();
    await provider.create(input({ productId: 101010, isRebuyReminder: false, dosage: 20 }));
    expect(await clocks()).toEqual(['10 08:30', '10 08:30', '10 16:30']);
  });

  test('goes on ringing for the others when one is changed or removed before the list has come', async () => {
    await reminders.create(input({ isRebuyReminder: false }));
    await reminders.create(input({ productId: 101010, isRebuyReminder: false, dosage: 20 }));
    const [, second] = reminders.state.reminderList as [Reminder, Reminder];
    const startAnew = async () => {
      Container.clear();
      await configureApp();
      await Container.get(UserProvider).restored;
      backend.misbehave({ operation: 'list-reminder', kind: 'lost' });
      const provider = Container.get(ReminderProvider);
      await expect(provider.whenLoaded()).rejects.toThrow();
      return provider;
    };
    await (await startAnew()).update(
      second.reminderId,
      input({ productId: 101010, isRebuyReminder: false, dosage: 20 }),
    );
    expect(await clocks()).toEqual(['10 08:30', '10 08:30', '10 16:30']);
    await (await startAnew()).remove(second.reminderId);
    expect(await clocks()).toEqual(['10 08:30', '10 16:30']);
  });

  test('begins a new package by the doses that another phone has set meanwhile', async () => {
    await reminders.create(input());
    const [{ reminderId }] = reminders.state.reminderList as [Reminder];
    for (const reminder of backend.state.reminders) Object.assign(reminder, { dosage: 4 });
    await reminders.restart(reminderId);
    expect(sent('UpdateReminder').at(-1)?.variables).toMatchObject({ reminder: { dosage: 4 } });
  });
});

test('who asks for the list while it is asked for again gets it too', async () => {
  await reminders.create(input());
  reminders.reset();
  const first = reminders.fetch();
  void reminders.fetch();
  await first;
  expect(reminders.state.reminderList).toHaveLength(1);

  backend.misbehave({ operation: 'list-reminder', kind: 'error', times: 2 });
  const failed = reminders.fetch();
  reminders.fetch().catch(() => {});
  await expect(failed).rejects.toThrow();
});

test('a reminder whose answer got lost is not made twice', async () => {
  backend.misbehave({ operation: 'create-reminder', kind: 'cut', times: 1 });
  await reminders.create(input());
  expect(reminders.state.reminderList).toHaveLength(1);

  backend.misbehave({ operation: 'create-reminder', kind: 'lost', times: 1 });
  await expect(reminders.create(input())).rejects.toThrow();
  expect(reminders.state).toMatchObject({ create: { loading: false, error: {} }, reminderList: [{}] });
});

test('a new reminder that the list has brought first stands there once', async () => {
  backend.misbehave({ operation: 'create-reminder', kind: 'late', delay: 60 });
  const created = reminders.create(input());
  await new Promise(resolve => setTimeout(resolve, 20));
  await reminders.fetch();
  expect(reminders.state.reminderList).toHaveLength(1);
  await created;
  expect(reminders.state.reminderList).toHaveLength(1);
});

test('a saved reminder says when nothing is left that it could tell of', async () => {
  const { usedUp } = Localized.strings.reminder;
  const show = jest.spyOn(FlashMessageService, 'show');
  const past = joinClock(new Date(2025, 1, 1), MORNING);
  const save = async (change: Partial<ReminderInput>) => {
    tellSaved(await reminders.create(input(change)), 'Salvo');
    return show.mock.lastCall?.[0].message;
  };
  expect(await save({})).toBe('Salvo');
  expect(await save({ startDate: past })).toBe(usedUp.doses);
  expect(await save({ startDate: past, isUsageReminder: false })).toBe(usedUp.rebuyDays);
  expect(await save({ startDate: past, isUsageReminder: false, isRebuyReminder: false })).toBe('Salvo');
});

test('a change whose outcome nobody knows rings as the back end has it', async () => {
  await reminders.create(input({ isRebuyReminder: false }));
  const [{ reminderId }] = reminders.state.reminderList as [Reminder];
  backend.misbehave({ operation: 'update-reminder', kind: 'cut', times: 2 });
  const startDate = joinClock(MORNING, new Date(2025, 2, 10, 11, 0));
  const changed = reminders.update(reminderId, input({ isRebuyReminder: false, startDate }));
  await expect(changed).rejects.toThrow();
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(await clocks()).toEqual(['10 11:00', '10 19:00']);
});

test('the last dose of a package rings although the phone is late and the app has been opened', async () => {
  await reminders.create(input({ isRebuyReminder: false }));
  const [, last] = await phone.getScheduled();
  jest.setSystemTime(new Date(2025, 2, 10, 16, 31));
  await reminders.fetch();
  await reminders.fetch();
  expect(await phone.getScheduled()).toContainEqual(last);
});

test('a dose that has rung before a flight put the clock back rings no more', async () => {
  await reminders.create(input());
  const store = new LocalDataSource();
  const { kinds, notices } = (await store.get<KeptNotices>('notices-scheduled')) as KeptNotices;
  // So the list was written where clocks are three hours ahead.
  const there = notices.map(([feature, id, time, ...rest]) => [feature, id, time - 3 * 3_600_000, ...rest]);
  await store.set('notices-scheduled', { kinds, notices: there });
  await startApp({ keepStorage: true });
  await Container.get(ReminderProvider).fetch();
  expect(await clocks()).toEqual(['10 16:30', '11 00:30']);
});

test('a new phone asks whether it may ring, also when the list got lost after the login', async () => {
  await reminders.create(input());
  await startApp({ customer: marina });
  const ask = jest.spyOn(phone, 'requestPermission').mockResolvedValue(true);
  backend.misbehave({ operation: 'list-reminder', kind: 'lost', times: 1 });
  Container.get(ReminderNotices);
  await jest.mocked(afterLogin).mock.lastCall?.[0]();
  await expect(Container.get(ReminderProvider).whenLoaded()).rejects.toThrow();
  expect(ask).not.toHaveBeenCalled();
  await Container.get(ReminderProvider).fetch();
  expect(ask).toHaveBeenCalledTimes(1);
});

test('what was taken away on another phone falls silent at the next return', async () => {
  await reminders.create(input());
  backend.state.reminders = [];
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(await scheduled()).toEqual([]);
});

test('a reminder that the phone has sent twice rings once', async () => {
  backend.misbehave({ operation: 'create-reminder', kind: 'twice' });
  await reminders.create(input());
  await reminders.fetch();
  expect(reminders.state.reminderList).toHaveLength(2);
  expect(await phone.getScheduled()).toHaveLength(3);
});

test('a new reminder begins in an hour, also when that is tomorrow', () => {
  jest.setSystemTime(new Date(2025, 2, 10, 23, 30));
  const start = firstDose();
  expect(joinClock(start, start)).toBe('2025-03-11T00:30:00.000Z');
  const suggested = firstDose({ startDate: '2025-03-12T08:30:00.000Z' });
  expect(joinClock(suggested, suggested)).toBe('2025-03-12T09:30:00.000Z');
  const kept = firstDose({ startDate: '2025-03-10T08:30:00.000Z' }, true);
  expect(joinClock(kept, kept)).toBe('2025-03-10T08:30:00.000Z');
});

test('a new package begins with the next dose, or at the usual hour', () => {
  const startDate = '2025-02-01T06:00:00.000Z';
  const usageDates = ['2025-03-10T06:00:00', '2025-03-10T18:00:00'];
  expect(nextStart({ startDate, usageDates })).toBe('2025-03-10T18:00:00.000Z');
  expect(nextStart({ startDate, usageDates: [] })).toBe('2025-03-11T06:00:00.000Z');
});

describe('progress', () => {
  const service = new ReminderService();
  const march = (day: number) => `2025-03-${String(day).padStart(2, '0')}T00:00:00.000Z`;
  const reminder = {
    startDate: march(1),
    endDate: march(31),
    rebuyDates: [march(21)],
    isConfirmed: true,
    isUsageReminder: true,
  } as Reminder;
  const running = { isProductEnding: false, isProductEnded: false };

  test.each([
    [11, { total: 30, remaining: 20, current: 10, rebuyAlert: 20 }, running],
    [21, { remaining: 10, current: 20 }, { ...running, isProductEnding: true }],
    [31, { remaining: 0, current: 30 }, { ...running, isProductEnded: true }],
  ])('on 11, 21 and 31 March: %i', (day, progress, status) => {
    jest.setSystemTime(new Date(march(day)));
    expect(service.getReminderProgress(reminder)).toMatchObject(progress);
    expect(service.getReminderStatus(reminder)).toMatchObject({ isActive: true, ...status });
  });

  test('counts nothing where a date is missing', () => {
    expect(service.getReminderProgress({ startDate: march(1) }).total).toBe(0);
    expect(service.getWhenReminderStart(null)).toBe(0);
    expect(service.getReminderStatus(undefined)).toMatchObject({ isActive: false, ...running });
  });
});
