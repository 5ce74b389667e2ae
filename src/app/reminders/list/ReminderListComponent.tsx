import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { DividerGray, VBox, VSeparator } from '~/app/components/layout';
import { Shimmer } from '~/app/components/shimmer';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { reminderEvents } from '../reminderEvents';
import { productOf, type Reminder } from '../state/Reminder';
import { ReminderItemComponent } from './ReminderItemComponent';

interface ReminderListProps {
  reminderList?: readonly Reminder[];
  /** Shows no more than so many. */
  listCount?: number;
  onTap?: (reminder: Reminder) => void;
  onAddTap?: () => void;
}

function buyOnline(reminder: Reminder): void {
  reminderEvents.productOpened();
  Navigation.showModal('ProductDetailPage', { sku: productOf(reminder) });
}

function showStores(): void {
  reminderEvents.storesOpened();
  Navigation.showModal('StoreListPage', { isModal: true, showDisclaimer: true });
}

export function ReminderListComponent({ reminderList = [], listCount, onTap, onAddTap }: ReminderListProps) {
  const shown = listCount ? reminderList.slice(0, listCount) : reminderList;
  return (
    <View>
      {onAddTap && (
        <VBox>
          <VSeparator />
          <Button.Primary expanded text={Localized.strings.reminder.list.add} onTap={onAddTap} />
          <VSeparator />
        </VBox>
      )}
      {shown.map((reminder, place) => (
        <View key={`reminder${reminder.reminderId}`}>
          {place > 0 && <DividerGray />}
          <ReminderItemComponent
            reminder={reminder}
            onTap={onTap && (() => onTap(reminder))}
            onBuyOnlineTap={() => buyOnline(reminder)}
            onShowStore={showStores}
          />
        </View>
      ))}
    </View>
  );
}

/** Stands in a reminder's place while the list loads. */
export const ReminderListShimmer = () => (
  <Shimmer style={{ flexDirection: 'row', gap: 16, padding: 16, backgroundColor: 'white' }}>
    <Shimmer.Circle width={70} />
    <View style={{ flex: 1, gap: 8 }}>
      <Shimmer.Text minWidth={50} maxWidth={70} />
      <Shimmer.Text minWidth={20} maxWidth={50} />
      <Shimmer.Text minWidth={20} maxWidth={50} />
      <Shimmer.Box width={70} height={20} />
    </View>
  </Shimmer>
);
