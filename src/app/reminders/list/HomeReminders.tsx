import { memo } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { HBox, VBox, VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Body } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { reminderEvents } from '../reminderEvents';
import type { Reminder } from '../state/Reminder';
import { chooseProduct } from './chooseProduct';
import { ProgressCircle } from './ProgressCircle';
import { ReminderListComponent, ReminderListShimmer } from './ReminderListComponent';

function add(): void {
  reminderEvents.newWantedAtHome();
  chooseProduct();
}

function open(reminder: Reminder): void {
  reminderEvents.openedAtHome();
  Navigation.showModal('ReminderUpdatePage', { reminder });
}

/** The list belongs to the More tab, and is left towards it. */
function seeAll(): void {
  Navigation.navigate({ name: 'MoreMenuPage' });
  Navigation.push('ReminderListPage');
}

interface HomeRemindersProps {
  reminderList?: readonly Reminder[];
  loading?: boolean;
}

/** The first reminders, or an invitation to make one. */
export const HomeReminders = memo(function HomeReminders({ reminderList, loading }: HomeRemindersProps) {
  const { home } = Localized.strings.reminder;
  if (loading) return <ReminderListShimmer />;
  if (!reminderList?.length) {
    return (
      <VBox bgColor>
        <VSeparator />
        <HBox vAlign="center">
          <ProgressCircle totalCount={0} currentCount={0}>
            <AssetImage value="image.placeholder.emptyReminder" size="small" type="primary" />
          </ProgressCircle>
          <HBox.Separator />
          <HBox.Item>
            <Body>{home.placeholder}</Body>
          </HBox.Item>
        </HBox>
        <LinkButton expanded text={home.add} onTap={add} />
      </VBox>
    );
  }
  return (
    <VBox noGutter bgColor>
      <ReminderListComponent reminderList={reminderList} listCount={2} onTap={open} />
      <VSeparator small />
      <LinkButton expanded text={home.list} onTap={seeAll} />
    </VBox>
  );
});
