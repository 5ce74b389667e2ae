import { memo } from 'react';
import { Body } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { Schedule } from '../hours/storeHours';

export interface StoreHours {
  fullTime?: boolean | null;
  schedule?: Schedule;
}

type Line = [label: string, start?: string | null, end?: string | null];

function linesOf(schedule: NonNullable<Schedule>): Line[] {
  const { everyDay, weekdays, saturday, sunday } = Localized.strings.stores.hours;
  const { mondayFridayStart, saturdayStart, sundayStart } = schedule;
  const { mondayFridayEnd, saturdayEnd, sundayEnd } = schedule;
  const starts = new Set([mondayFridayStart, saturdayStart, sundayStart]);
  const ends = new Set([mondayFridayEnd, saturdayEnd, sundayEnd]);
  if (starts.size === 1 && ends.size === 1) return [[everyDay, mondayFridayStart, mondayFridayEnd]];
  return [
    [weekdays, mondayFridayStart, mondayFridayEnd],
    [saturday, saturdayStart, saturdayEnd],
    [sunday, sundayStart, sundayEnd],
  ];
}

/** The week's hours, in as few lines as they need. */
export const StoreOpenHours = memo(function StoreOpenHours({ fullTime, schedule }: StoreHours) {
  const { stores, storesList, automationTestId } = Localized.strings;
  if (fullTime) return <Body>{storesList.open24h}</Body>;
  if (!schedule) return null;
  return linesOf(schedule).map(
    ([label, start, end]) =>
      start &&
      end && (
        <Body key={label} {...addTestId(automationTestId.checkoutPage.storeDetails.openHours)}>
          {`${label}: ${stores.hours.fromTo(start.slice(0, 5), end.slice(0, 5))}`}
        </Body>
      ),
  );
});
