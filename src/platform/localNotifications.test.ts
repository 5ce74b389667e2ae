import * as Notifications from 'expo-notifications';
import * as phone from './localNotifications';

const scheduled: Notifications.NotificationRequest[] = [];
jest.mock('expo-notifications', () => ({
  SchedulableTriggerInputTypes: { DATE: 'date' },
  setNotificationHandler: jest.fn(),
  setNotificationCategoryAsync: jest.fn(async () => {}),
  scheduleNotificationAsync: jest.fn(async request => {
    if (request.identifier === 'refused') throw new Error('refused');
    scheduled.push(request);
  }),
  getAllScheduledNotificationsAsync: jest.fn(async () => scheduled),
}));
beforeEach(() => {
  jest.clearAllMocks();
  scheduled.length = 0;
});

const notice = { id: 'a', title: 'Hora', body: 'Tome', time: 5, channelId: 'doses', data: { feature: 'b' } };

test('a notice comes back letter by letter, or the phone would be told of all of them at each start', async () => {
  await phone.reschedule([], [notice]);
  expect(JSON.stringify(await phone.getScheduled())).toBe(JSON.stringify([notice]));
});

test("an iPhone's message of the back end carries what stands with its trigger", () => {
  const payload = { flag: 'adherence', aps: {} };
  const content = { title: 'Olá', body: 'Veja', data: null } as unknown as Notifications.NotificationContent;
  const request = { identifier: 'a', content, trigger: { type: 'push' as const, payload } };
  const response = { actionIdentifier: 'Ver', notification: { date: 0, request } };
  expect(phone.pressFrom(response).notification).toEqual({
    id: 'a',
    title: 'Olá',
    body: 'Veja',
    data: payload,
  });
});

test('a dose comes at once on an iPhone, and a pressed button opens the app there', async () => {
  await phone.reschedule(
    [],
    [{ ...notice, isUrgent: true, actions: [{ label: 'Mais tarde' }, { label: 'Já tomei', isEnd: true }] }],
  );
  expect(scheduled[0]?.content).toMatchObject({ interruptionLevel: 'timeSensitive' });
  const buttons = jest.mocked(Notifications.setNotificationCategoryAsync).mock.calls[0]?.[1];
  expect(buttons?.map(({ options }) => options?.opensAppToForeground)).toEqual([true, false]);
});

test('one that the phone refuses keeps no other from ringing, and the same buttons are named once', async () => {
  const withButtons = { ...notice, actions: [{ label: 'Já tomei' }] };
  const ids = ['1', 'refused', '2'];
  const failures = await phone.reschedule(
    [],
    ids.map(id => ({ ...withButtons, id })),
  );
  expect(failures).toEqual([new Error('refused')]);
  expect(scheduled.map(({ identifier }) => identifier)).toEqual(['1', '2']);
  expect(Notifications.setNotificationCategoryAsync).toHaveBeenCalledTimes(1);
});
