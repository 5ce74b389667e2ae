import { MonthCalendar } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import type { SingleDay } from './SingleDay';
import { Title } from './Title';

interface ScheduleCalendarProps {
  availableDaysList: readonly SingleDay[];
  /** The chosen day */
  selected: string;
  minDate: string;
  onChange: (day: string) => void;
}

const Box = styled(View)({
  borderRadius: 8,
  boxShadow: '0px 2px 4px rgba(189, 189, 189, 0.47)',
});

/** The days on which a store has hours. */
export function ScheduleCalendar({ availableDaysList, selected, minDate, onChange }: ScheduleCalendarProps) {
  const { color, fontFamily } = useTheme();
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
          colors={{ day: '#363844', disabled: '#CFD0D8', selected: color.brand.pure }}
          textStyle={{ fontFamily: fontFamily.OpenSans.medium, fontSize: 16 }}
          weekDayStyle={{ fontFamily: fontFamily.OpenSans.bold, fontSize: 14 }}
        />
      </Box>
    </View>
  );
}
