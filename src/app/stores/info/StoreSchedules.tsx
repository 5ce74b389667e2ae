import { clock, useNow } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { InfoText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { isStoreOpen, type Schedule } from '../hours/storeHours';
import type { Store } from '../Store';
import { StoreSchedule } from './StoreSchedule';
import { StatusText } from './storeTexts';

interface StoreSchedulesProps {
  store: Store;
  schedule: Schedule;
  fullTime: Store['fullTime'];
}

const Header = styled(Touchable)({ flexDirection: 'row', alignItems: 'center', minHeight: 44 });
const Day = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  gap: spacing.small,
  paddingVertical: spacing.xSmall,
}));

/** Sunday first, as the clock counts */
function daysOf(schedule: NonNullable<Schedule>) {
  const { sunday, monday, tuesday, wednesday, thursday, friday, saturday } =
    Localized.strings.storesList.detail.schedule;
  const weekdays = [monday, tuesday, wednesday, thursday, friday];
  return [
    { name: sunday, start: schedule.sundayStart, end: schedule.sundayEnd },
    ...weekdays.map(name => ({ name, start: schedule.mondayFridayStart, end: schedule.mondayFridayEnd })),
    { name: saturday, start: schedule.saturdayStart, end: schedule.saturdayEnd },
  ];
}

/** Today's hours, and at a press the whole week's. */
export function StoreSchedules({ store, schedule, fullTime }: StoreSchedulesProps) {
  const [isExpanded, setExpanded] = useState(false);
  const isOpen = useNow(() => isStoreOpen(fullTime, schedule));
  const weekday = useNow(() => clock.now().getDay());
  if (!schedule) return null;
  const days = daysOf(schedule);
  const shown = isExpanded ? days : days.slice(weekday).slice(0, 1);
  return (
    <View>
      <Header activeOpacity={1} aria-expanded={isExpanded} onPress={() => setExpanded(!isExpanded)}>
        <StatusText isOpen={isOpen} aria-hidden>
          {'●  '}
        </StatusText>
        <View style={{ flex: 1 }}>
          <StoreSchedule store={store} storeDetail />
        </View>
        <AssetImage
          value="icon.custom.storeDetail.arrow"
          size="xsmall"
          style={{ opacity: fullTime ? 0 : 1, transform: [{ rotate: isExpanded ? '0deg' : '180deg' }] }}
        />
      </Header>
      {!fullTime &&
        shown.map(({ name, start, end }) => (
          <Day key={name}>
            <InfoText weight="medium">{name}</InfoText>
            <InfoText>
              {start && end
                ? Localized.strings.stores.hours.fromTo(start, end)
                : Localized.strings.stores.hours.closed}
            </InfoText>
          </Day>
        ))}
    </View>
  );
}
