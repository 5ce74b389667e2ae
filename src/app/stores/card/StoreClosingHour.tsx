import { useNow } from '@zq-bc/ports';
import { memo } from 'react';
import { Body } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { getClosingHourForCurrentDay } from '../hours/storeHours';
import type { StoreHours } from './StoreOpenHours';

/** When the store closes today */
export const StoreClosingHour = memo(function StoreClosingHour({ fullTime, schedule }: StoreHours) {
  const { open24h, closesAt } = Localized.strings.storesList;
  const hour = useNow(() => getClosingHourForCurrentDay(fullTime, schedule));
  if (fullTime) return <Body>{`${open24h}  `}</Body>;
  return hour ? <Body>{`${closesAt(hour)} `}</Body> : null;
});
