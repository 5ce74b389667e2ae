import { Container } from '~/app/core/container';
import { LocalNotifications } from '~/app/core/push';
import { backend, startApp } from '~/testing';
import { AdherenceProvider } from '../state/AdherenceProvider';
import { scheduleAllNotifications, toNotices } from './scheduleAllNotifications';

const customer = { username: 'benedita@exemplo.com', password: 'benedita1' };
const other = {
  id: 'compra',
  title: 'Comprar',
  text: '',
  time: Date.now() + 3_600_000,
  channel: { id: 'a', name: 'A' },
};

it("replaces the doses' notices alone, and leaves them while the doses cannot be fetched", async () => {
  await startApp({ customer });
  const notices = Container.get(LocalNotifications);
  const programme = Container.get(AdherenceProvider);
  await notices.schedule('reminders', [other]);
  await scheduleAllNotifications(programme);
  const { length } = await notices.getScheduled('adherence');
  expect(length).toBeGreaterThan(10);

  backend.misbehave({ operation: 'ListNotifications', kind: 'error' });
  await scheduleAllNotifications(programme);
  expect(await notices.getScheduled('adherence')).toHaveLength(length);

  // A good answer without doses counts.
  backend.state.treatments = [];
  await scheduleAllNotifications(programme);
  expect((await notices.getScheduled()).map(({ id }) => id)).toEqual(['compra']);
});

it("rings by the phone's own clock, and calls back whoever has a long list", () => {
  const dose = (index: number) => ({
    schedule_date_time: `2025-03-10 08:${String(index).padStart(2, '0')}`,
    medication_info: { name: 'Losartelva' },
  });
  const notices = toNotices(Array.from({ length: 35 }, (_, index) => dose(index)));
  expect(notices).toHaveLength(37);
  expect(notices[0]).toMatchObject({ id: 'notification_0', time: new Date(2025, 2, 10, 8).getTime() });
  expect(notices[18]).toMatchObject({ id: 'notification_especial_18', time: notices[17]?.time });
  expect(notices[35]).toMatchObject({ id: 'notification_especial_35', time: notices[34]?.time });
});
