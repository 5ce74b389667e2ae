import * as localNotifications from '~/platform/localNotifications';
import { PushNotificationNotifeeService } from './PushNotificationNotifeeService';

const dose = (boundedContext: string) => ({
  title: 'Hora do remédio',
  description: 'Losartana',
  timestamp: Date.now() + 3_600_000,
  data: { boundedContext, displayName: 'Adesão' },
});
const components = async () =>
  (await localNotifications.getScheduled()).map(({ data }) => data?.mainComponent);

afterEach(localNotifications.cancelAll);

it("cancels a feature's notifications and leaves the others", async () => {
  const service = new PushNotificationNotifeeService();
  for (const context of ['adherence/home-adherence', 'homeadherence', 'reminder']) {
    await service.createNotification(dose(context));
  }
  expect(await components()).toHaveLength(3);
  await service.cancelAllNotifications('adherence');
  expect(await components()).toEqual(['reminder']);
});
