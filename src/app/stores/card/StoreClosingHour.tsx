import { memo } from 'react';
import { Body } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { getClosingHourForCurrentDay } from '../hours/storeHours';
import type { StoreHours } from './StoreOpenHours';

/** When the store closes today */
export const StoreClosingHour = memo(function StoreClosingHour({ fullTime, schedule }: StoreHours) {
  const { open24h, closesAt } = Localized.strings.storesList;
  if (fullTime) return <Body>{`${open24h}  `}</Body>;
  const hour = getClosingHourForCurrentDay(fullTime, schedule);
  return hour ? <Body>{`${closesAt(hour)} `}</Body> : null;
});
