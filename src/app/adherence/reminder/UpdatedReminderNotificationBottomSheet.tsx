import { noDoseLeft } from '@zq-bc-adherence/business-impl/rules';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { NotificationsOff } from '../notices/NotificationsOff';
import { HomeSheet } from '../sheet/HomeSheet';

/** Says that the reminder is changed, and what it takes to hear of it. */
export function UpdatedReminderNotificationBottomSheet({
  route,
}: PageProps<'UpdatedReminderNotificationBottomSheet'>) {
  const { title, closeButton } = Localized.strings.adherence.bottomSheets.updateReminder;
  const subtitle = route.params?.rings === false ? noDoseLeft : undefined;
  return (
    <HomeSheet title={title} subtitle={subtitle} closeButton={closeButton}>
      <NotificationsOff />
    </HomeSheet>
  );
}
