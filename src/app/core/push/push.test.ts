import * as localNotifications from '~/platform/localNotifications';
import { Container } from '../container';
import { Navigation } from '../navigation';
import { Localized } from '../texts';
import { getRoute, handleOpened, PushNotificationService } from '.';
import { openAdherence } from './openAdherence';

const events: string[] = [];
jest.mock('~/platform/analytics', () => ({ logEvent: (name: string) => events.push(name) }));

jest.mock('./openAdherence', () => ({ openAdherence: jest.fn() }));

const { reminderCategoryId, reminderRebuyCategoryId } = Localized.strings.reminder.notification;
const tomorrow = new Date(Date.now() + 86_400_000);
const later = new Date(Date.now() + 2 * 86_400_000);

const scheduledIds = async () => (await localNotifications.getScheduled()).map(({ id }) => id);
const reminder = (reminderId: number, channelId = reminderCategoryId) => ({
  id: reminderId,
  title: 'Hora do remédio',
  message: `Tome ${reminderId} comprimido de ${channelId}`,
  userInfo: { reminderId },
  channelId,
});

let push: PushNotificationService;
beforeEach(async () => {
  events.length = 0;
  push = Container.get(PushNotificationService);
});

test('each notice of a reminder has an id of its own, and goes with its reminder', async () => {
  const dates = [undefined, null, tomorrow, later];
  await push.schedule(reminder(12), dates);
  await push.schedule(reminder(1), dates);
  await push.schedule(reminder(1, reminderRebuyCategoryId), dates);
  expect(await scheduledIds()).toHaveLength(6);
  await push.cancel(1);
  expect(await scheduledIds()).toEqual(['reminders/12/reminder-usage/2', 'reminders/12/reminder-usage/3']);
});

describe('opened notifications', () => {
  test('a flagged one is counted twice, any other once', async () => {
    await push.handleNotificationOpened({ data: { flag: 'zolt', analytics: 'natal' } });
    await push.handleNotificationOpened({ data: { flag: 'other', analytics: 'natal' } });
    expect(events).toEqual(['notificacao_aberta_natal', 'notificacao_aberta', 'notificacao_aberta']);
  });

  test('the first handler that knows one keeps it from the others', async () => {
    const open = jest.spyOn(Navigation, 'push').mockImplementation();
    const snooze = jest.fn(() => true);
    handleOpened('reminderSnoozeNotificationHandler', snooze);

    await push.handleNotificationOpened({ data: { url: 'home/product', sku: '123', flag: 'zolt' } });
    expect(open.mock.calls).toEqual([[{ name: 'ProductDetailPage', params: { sku: '123' } }]]);
    expect(snooze).not.toHaveBeenCalled();

    await push.handleNotificationOpened({ data: { flag: 'adherence' } });
    expect(snooze).toHaveBeenCalledTimes(1);
    expect(open).toHaveBeenCalledTimes(1);
  });

  test.each([{ url: 'home-adherence' }, { flag: 'adherence' }, { mainComponent: 'adherence/dose' }])(
    "%j leads to the adherence programme, the package's or the app's own",
    async data => {
      jest.mocked(openAdherence).mockClear();
      handleOpened('reminderSnoozeNotificationHandler', () => false);
      await push.handleNotificationOpened({ data });
      expect(openAdherence).toHaveBeenCalledTimes(1);
    },
  );
});

test('a button that failed can be pressed again', async () => {
  const dismiss = jest.spyOn(localNotifications, 'dismiss');
  const work = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(true);
  handleOpened('reminderStopNotificationHandler', work);
  const press = { notification: { id: 'a', title: '', body: '' }, action: 'Já comprei', foreground: false };
  await expect(push.onBackgroundPress(press)).rejects.toThrow('offline');
  expect(dismiss).not.toHaveBeenCalled();
  await push.onBackgroundPress(press);
  expect(dismiss).toHaveBeenCalledWith('a');
});

test.each([
  ['home/zolt/one-click/error', { statusOneClick: 62, pushOneClick: true }],
  ['home/zolt/one-click/register', { statusOneClick: null, pushOneClick: true }],
  ['home/product', undefined],
  ['nowhere', undefined],
])('%s tells the one-tap sign-up %p', (url, change) => {
  const setState = jest.fn();
  getRoute(url, { setState });
  expect(setState.mock.calls).toEqual(change ? [[change]] : []);
});
