import { type ReactElement, useState } from 'react';
import { Text } from 'react-native';
import { RowList } from '~/app/components/row-list';
import { Touchable } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';
import { ScheduleFooterSpacing } from '../../components';
import type { ScheduleDayToSchedule } from '../../state/records';

interface ScheduleDateSelectedProps {
  daysToSchedule: readonly ScheduleDayToSchedule[];
  dateSelected: (day: ScheduleDayToSchedule) => void;
  header: ReactElement;
  /** Stands in place of the days when there are none. */
  placeholder: ReactElement;
}

/** "04/01/2027 (segunda-feira)" in its two parts */
function splitDay(dateFormat: string): [date: string, weekday: string] {
  const start = dateFormat.indexOf('(');
  return start < 0 ? [dateFormat, ''] : [dateFormat.slice(0, start).trim(), dateFormat.slice(start)];
}

/** The days that the back end offers, of which one is chosen. */
export function ScheduleDateSelected(props: ScheduleDateSelectedProps) {
  const { daysToSchedule, dateSelected, header, placeholder } = props;
  const [selected, setSelected] = useState<string>();
  return (
    <RowList
      data={daysToSchedule}
      keyExtractor={({ date }) => date}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={header}
      ListEmptyComponent={placeholder}
      ListFooterComponent={ScheduleFooterSpacing}
      renderItem={({ item }) => {
        const [date, weekday] = splitDay(item.dateFormat);
        const isSelected = item.date === selected;
        return (
          <Row
            accessibilityRole="radio"
            aria-checked={isSelected}
            accessibilityLabel={item.dateFormat}
            isSelected={isSelected}
            onPress={() => {
              setSelected(item.date);
              dateSelected(item);
            }}
          >
            <DayText isBold>{date}</DayText>
            {weekday ? <DayText>{weekday}</DayText> : null}
          </Row>
        );
      }}
    />
  );
}

const Row = styled(Touchable)<{ isSelected: boolean }>(
  ({ border, buttonHeight, color, spacing }, { isSelected }) => ({
    minHeight: buttonHeight.default,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: spacing.small,
    marginHorizontal: spacing.xLarge,
    marginBottom: spacing.small,
    paddingHorizontal: spacing.gutter,
    paddingVertical: spacing.xSmall,
    borderWidth: border.width,
    borderRadius: border.radiusSmall,
    borderColor: isSelected ? color.brand.pure : color.grayLight,
    backgroundColor: isSelected ? color.global.neutral.lightest : color.white,
  }),
);

const DayText = styled(Text)<{ isBold?: boolean }>(({ color, fontFamily, fontSize }, { isBold }) => ({
  color: color.grayXDark,
  fontFamily: isBold ? fontFamily.primary.bold : fontFamily.primary.regular,
  fontSize: fontSize.xMedium,
}));
