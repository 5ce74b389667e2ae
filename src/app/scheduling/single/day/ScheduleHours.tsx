/*
 * Lists the hours of one day that can still be booked, as a group of radio buttons. Hours that
 * aren't available are left out, not shown as disabled. The choice lives in the parent, which gets
 * the pressed hour's text through onChange.
 */
import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { HourButton } from '../../components';
import type { HourEntry } from './SingleDay';
import { Title } from './Title';

interface ScheduleHoursProps {
  /**
   * An hour's text serves as its key, so it must not occur twice among the free ones.
   */
  schedules: readonly HourEntry[];
  onChange: (hour: string) => void;
  selectedHour?: string;
}

const HoursContainer = styled(View)({ flexDirection: 'row', flexWrap: 'wrap', marginBottom: 8 });

/** The free hours of a day, four in a row. */
export function ScheduleHours({ schedules, onChange, selectedHour }: ScheduleHoursProps) {
  return (
    <View>
      <Title>{Localized.strings.schedule.registerStep3.calendar.hourSubtitle}</Title>
      <HoursContainer role="radiogroup">
        {schedules
          .filter(({ available }) => available)
          .map(({ hour }) => (
            <HourButton
              key={hour}
              hour={hour}
              isChosen={hour === selectedHour}
              onPress={() => onChange(hour)}
            />
          ))}
      </HoursContainer>
    </View>
  );
}
