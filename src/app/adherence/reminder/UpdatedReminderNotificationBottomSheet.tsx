import { Localized } from '~/app/core/texts';
import { HomeSheet } from '../sheet/HomeSheet';

/** Says that the reminder is changed. */
export function UpdatedReminderNotificationBottomSheet() {
  const { title, closeButton } = Localized.strings.adherence.bottomSheets.updateReminder;
  return <HomeSheet title={title} closeButton={closeButton} />;
}
