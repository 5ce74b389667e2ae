import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { handleOpened, type OpenedNotification, REMINDERS } from '~/app/core/push';
import { Localized, loadStrings } from '~/app/core/texts';
import { productOf, type Reminder } from './state/Reminder';
import type { ReminderProvider } from './state/ReminderProvider';

type Texts = (typeof Localized)['strings']['reminder']['notification'];
type Button = { [Name in keyof Texts]: Texts[Name] extends string ? Name : never }[keyof Texts];

async function getProvider(): Promise<ReminderProvider> {
  const module = await import('./state/ReminderProvider');
  return Container.get(module.ReminderProvider);
}

/** Deals with one button of the reminders' notices. Without a button the notice itself was pressed. */
const on =
  (button: Button | undefined, run: (reminder: Reminder) => unknown) =>
  async ({ feature, userInfo, action }: OpenedNotification): Promise<boolean> => {
    if (feature !== REMINDERS || !userInfo) return false;
    await loadStrings();
    if (action !== (button && Localized.strings.reminder.notification[button])) return false;
    await run(userInfo as unknown as Reminder);
    return true;
  };

/** Some buttons work with the app closed, so this loads no more than the pressed one needs. */
export function handleReminderNotices(): void {
  handleOpened(
    'reminderAlreadyBoughtNotificationHandler',
    on('updateRebuyText', async ({ reminderId }) => (await getProvider()).restart(reminderId)),
  );
  handleOpened(
    'reminderBuyNowNotificationHandler',
    on('rebuyText', reminder => Navigation.showModal('ProductDetailPage', { sku: productOf(reminder) })),
  );
  handleOpened(
    'reminderShowStoreNotificationHandler',
    on('closestStoreText', () =>
      Navigation.showModal('StoreListPage', { isModal: true, showDisclaimer: true }),
    ),
  );
  // Taken: there is nothing more to say.
  handleOpened(
    'reminderStopNotificationHandler',
    on('stopText', () => {}),
  );
  const snooze = on('snoozeText', async reminder => (await getProvider()).snooze(reminder));
  const open = on(undefined, () => Navigation.navigate('ReminderListPage'));
  handleOpened(
    'reminderSnoozeNotificationHandler',
    async notification => (await snooze(notification)) || open(notification),
  );
}
