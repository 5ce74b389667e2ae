import { useNow } from '@zq-bc/ports';
import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { getClosingHourForCurrentDay, getOpeningHourForCurrentDay, isStoreOpen } from '../hours/storeHours';
import type { Store } from '../Store';
import { StatusText } from './storeTexts';

interface StoreScheduleProps {
  store: Pick<Store, 'fullTime' | 'schedule'>;
  isCard?: boolean;
  /** Inside the week's hours, which tell today's themselves. */
  storeDetail?: boolean;
}

function hoursText({ fullTime, schedule }: StoreScheduleProps['store'], storeDetail?: boolean): string {
  const texts = Localized.strings.storesList;
  if (fullTime) return texts.o24h;
  const start = getOpeningHourForCurrentDay(fullTime, schedule);
  const end = getClosingHourForCurrentDay(fullTime, schedule);
  if (!start || !end) return '';
  if (start.startsWith('00') && end.startsWith('23')) return texts.openToday24h;
  return storeDetail ? '' : texts.openHours(start, end);
}

/** Whether the store is open, and today's hours. */
export function StoreSchedule({ store, isCard, storeDetail }: StoreScheduleProps) {
  const isOpen = useNow(() => isStoreOpen(store.fullTime, store.schedule));
  const { open, closed } = Localized.strings.storesList;
  const hours = useNow(() => hoursText(store, storeDetail));
  const look = { isOpen, isLarge: storeDetail };
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', marginLeft: storeDetail ? 0 : isCard ? 48 : 40 }}>
      <StatusText {...look}>{isOpen ? open : closed}</StatusText>
      {Boolean(hours) && (
        <>
          <StatusText {...look} aria-hidden style={storeDetail ? { opacity: 0 } : { marginHorizontal: 8 }}>
            ●
          </StatusText>
          <StatusText {...look}>{hours}</StatusText>
        </>
      )}
    </View>
  );
}
