/*
 * Shows a month calendar for choosing the day of a booking. It keeps no day of its own: the parent
 * passes the selected one and hears of another through onChange. The list of days sets the end of
 * the range and tells which days can't be pressed.
 */
import { BRAND_TOKENS, MonthCalendar } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { hues, styled, useTheme } from '~/app/core/theme';
import type { SingleDay } from './SingleDay';
import { Title } from './Title';

interface ScheduleCalendarProps {
  /**
   * Expected in order of date, as the last entry gives the last day of the calendar.
   */
  availableDaysList: readonly SingleDay[];
  /** The chosen day */
  selected: string;
  minDate: string;
  onChange: (day: string) => void;
}

const Box = styled(View)({
  borderRadius: 8,
  boxShadow: `0px 2px 4px ${hues.shadow.calendar}`,
});

/** The days on which a store has hours. */
export function ScheduleCalendar({ availableDaysList, selected, minDate, onChange }: ScheduleCalendarProps) {
  const { color, fontFamily } = useTheme();
  // A day counts as empty when its hours are missing or the list has none. One whose hours are all
  // taken isn't among them and can still be pressed. The selected day stays enabled even if it is
  // empty.
  const emptyDays = availableDaysList
    .filter(({ timeSchedule }) => !timeSchedule?.length)
    .map(({ date }) => date);
  return (
    <View>
      <Title>{Localized.strings.schedule.registerStep3.calendar.dateSubtitle}</Title>
      <Box>
        <MonthCalendar
          selected={selected}
          onSelect={onChange}
          minDay={minDate}
          maxDay={availableDaysList.at(-1)?.date}
          isDisabled={day => day !== selected && emptyDays.includes(day)}
          colors={{ day: hues.ink, disabled: BRAND_TOKENS.colorContent300, selected: color.brand.pure }}
          textStyle={{ fontFamily: fontFamily.OpenSans.medium, fontSize: 16 }}
          weekDayStyle={{ fontFamily: fontFamily.OpenSans.bold, fontSize: 14 }}
        />
      </Box>
    </View>
  );
}
