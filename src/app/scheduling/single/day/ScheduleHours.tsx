import { Text, useWindowDimensions, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { HourEntry } from './getHoursAvailableToSchedule';
import { Title } from './Title';

interface ScheduleHoursProps {
  schedules: readonly HourEntry[];
  onChange: (hour: string) => void;
  selectedHour?: string;
}

/** The page's sides and the gaps between four buttons */
const GAPS = 64;

const HoursContainer = styled(View)({ flexDirection: 'row', flexWrap: 'wrap', marginBottom: 8 });

const HourButton = styled(Touchable)<{ isChosen: boolean }>(({ color }, { isChosen }) => ({
  minHeight: 44,
  margin: 4,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 8,
  backgroundColor: isChosen ? color.brand.pure : '#F4F4F6',
}));

const HourText = styled(Text)<{ isChosen: boolean }>(({ color, fontFamily }, { isChosen }) => ({
  fontFamily: fontFamily.OpenSans.bold,
  fontSize: 14,
  color: isChosen ? color.white : '#494B5B',
}));

/** The free hours of a day, four in a row. */
export function ScheduleHours({ schedules, onChange, selectedHour }: ScheduleHoursProps) {
  const { width } = useWindowDimensions();
  return (
    <View>
      <Title>{Localized.strings.schedule.registerStep3.calendar.hourSubtitle}</Title>
      <HoursContainer role="radiogroup">
        {schedules
          .filter(({ available }) => available)
          .map(({ hour }) => {
            const isChosen = hour === selectedHour;
            return (
              <HourButton
                key={hour}
                isChosen={isChosen}
                accessibilityRole="radio"
                aria-checked={isChosen}
                style={{ width: (width - GAPS) / 4 }}
                onPress={() => onChange(hour)}
              >
                <HourText isChosen={isChosen}>{hour}</HourText>
              </HourButton>
            );
          })}
      </HoursContainer>
    </View>
  );
}
