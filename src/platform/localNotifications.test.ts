import type * as Notifications from 'expo-notifications';
import * as phone from './localNotifications';

const scheduled: Notifications.NotificationRequest[] = [];
jest.mock('expo-notifications', () => ({
  SchedulableTriggerInputTypes: { DATE: 'date' },
  setNotificationHandler: jest.fn(),
  scheduleNotificationAsync: jest.fn(async request => scheduled.push(request)),
  getAllScheduledNotificationsAsync: jest.fn(async () => scheduled),
}));

test('a notice comes back letter by letter, or the phone would be told of all of them at each start', async () => {
  const notice = {
    id: 'a',
    title: 'Hora',
    body: 'Tome',
    time: 5,
    channelId: 'doses',
    data: { feature: 'b' },
  };
  await phone.schedule(notice);
  expect(JSON.stringify(await phone.getScheduled())).toBe(JSON.stringify([notice]));
});
