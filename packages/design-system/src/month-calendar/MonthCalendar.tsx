/*
 * Shows a month as a grid of six weeks and reports the day that is chosen. The state is one
 * current day, from which the month, its title and the cell that Tab reaches all follow. Header
 * buttons and keys move that day; pressing a cell or the space bar also calls onSelect. The mark
 * follows the `selected` prop, so it moves once the parent hands the new day back.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type HostInstance,
  type KeyDownEvent,
  Platform,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '../button/Button';
import { Announced } from '../shared/Announced';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';
import { CalendarDay, type DayColors } from './CalendarDay';
import { addDays, addMonths, monthTitle, todayText, weekDayNames, weeksOf } from './days';

const isBrowser = Platform.OS === 'web';

export interface MonthCalendarProps {
  /** "2024-05-10"; none or an empty text while no day is chosen. */
  selected?: string;
  onSelect: (day: string) => void;
  /** The month to open on, "2024-05": else the chosen day's, else this one. */
  month?: string;
  /** Days before and after these can't be chosen. */
  minDay?: string;
  maxDay?: string;
  /**
   * Asked only about days that minDay and maxDay let through, and again at each drawing, so it
   * should be quick.
   */
  isDisabled?: (day: string) => boolean;
  colors?: DayColors;
  /** Its font counts for all texts. */
  textStyle?: StyleProp<TextStyle>;
  weekDayStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A month of days to choose from, one by one by its arrows. */
export function MonthCalendar(props: MonthCalendarProps) {
  const { selected, onSelect, minDay, maxDay, isDisabled, colors, textStyle, weekDayStyle, style } = props;
  const today = todayText();
  /** Where the keyboard is: one day a month can be reached by Tab, the others from there by arrows. */
  const [current, setCurrent] = useState(() =>
    props.month && !selected?.startsWith(props.month) ? `${props.month}-01` : selected || today,
  );
  // Held by the cell of the current day alone, so that the effect below can focus it.
  const currentDay = useRef<HostInstance>(null);
  // True only between a key that moves the day and the effect that follows. Header buttons and
  // presses leave it false, so that turning the month doesn't pull the focus away from the button.
  const moved = useRef(false);
  // The month has no state of its own, so a step over its end turns the page: ArrowRight on
  // 2024-05-31 gives 2024-06-01 and June is shown. Later changes of `month` or `selected` don't
  // move the current day, as they only give its first value.
  const month = current.slice(0, 7);

  // Focusing has to wait until the new day is drawn, as its cell may belong to a month that wasn't
  // there when the key was pressed.
  useEffect(() => {
    if (moved.current && current) currentDay.current?.focus();
    moved.current = false;
  }, [current]);

  // Days are compared as texts, which works because year, month and day stand in that order with
  // fixed lengths. Both bounds can be chosen themselves: with a minDay of "2024-05-09" the 8th is
  // off and the 9th is not.
  const isOff = (day: string) =>
    Boolean((minDay && day < minDay) || (maxDay && day > maxDay) || isDisabled?.(day));
  // Moves the current day too, so that Tab and the arrows go on from the day that was pressed.
  const choose = (day: string) => {
    setCurrent(day);
    onSelect(day);
  };
  // Functions, so that a date is worked out only for the key pressed. Up and down keep the
  // weekday, as 2024-05-28 leads to 2024-06-04; PageDown keeps the date where it can, as
  // 2024-01-31 leads to 2024-02-29. No bound is asked here, so the keys may also land on a day
  // that is off.
  const keys: Record<string, () => string> = {
    ArrowLeft: () => addDays(current, -1),
    ArrowRight: () => addDays(current, 1),
    ArrowUp: () => addDays(current, -7),
    ArrowDown: () => addDays(current, 7),
    PageUp: () => addMonths(current, -1),
    PageDown: () => addMonths(current, 1),
  };
  // The cells have no key handling of their own here: a key pressed in one bubbles up to the grid.
  // Off the web this is false, and spreading false adds no props.
  const grid = isBrowser && {
    role: 'grid' as const,
    'aria-label': monthTitle(month),
    onKeyDown: (press: KeyDownEvent) => {
      const { key } = press.nativeEvent;
      const next = keys[key]?.();
      // Other keys leave before preventDefault, so Tab still leads out of the grid.
      if (!next && key !== ' ') return;
      // Keeps the page from scrolling under arrows, page keys and the space bar.
      press.preventDefault();
      moved.current = Boolean(next);
      if (next) setCurrent(next);
      else if (!isOff(current)) choose(current);
    },
  };

  return (
    <Frame style={style}>
      <Header>
        <Button
          size="small"
          styleType="black-icon-only"
          iconName="zqicon-chevron-left"
          accessibilityLabel="Mês anterior"
          onPress={() => setCurrent(addMonths(current, -1))}
        />
        <Announced isChange>
          <Title style={textStyle}>{monthTitle(month)}</Title>
        </Announced>
        <Button
          size="small"
          styleType="black-icon-only"
          iconName="zqicon-chevron-right"
          accessibilityLabel="Próximo mês"
          onPress={() => setCurrent(addMonths(current, 1))}
        />
      </Header>
      <View {...grid}>
        <Week {...row}>
          {weekDayNames.map(name => (
            <WeekDay key={name} {...columnHeader} accessibilityLabel={name} style={[textStyle, weekDayStyle]}>
              {name.slice(0, 3)}
            </WeekDay>
          ))}
        </Week>
        {weeksOf(month).map((week, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a week is its place in the month
          <Week key={place} {...row}>
            {week.map((day, weekDay) =>
              day ? (
                <CalendarDay
                  key={day}
                  ref={day === current ? currentDay : undefined}
                  day={day}
                  selected={day === selected}
                  isToday={day === today}
                  disabled={isOff(day)}
                  reachable={day === current}
                  onPress={choose}
                  colors={colors}
                  textStyle={textStyle}
                />
              ) : (
                // biome-ignore lint/suspicious/noArrayIndexKey: an empty place of the week
                <Empty key={weekDay} />
              ),
            )}
          </Week>
        ))}
      </View>
    </Frame>
  );
}

/**
 * Used by the component above its declaration, which works because the component is first drawn
 * after the module has been read.
 */
const row = isBrowser && { role: 'row' as const };
const columnHeader = isBrowser && { role: 'columnheader' as const };

const Frame = styled(View)(theme => ({
  padding: 8,
  borderRadius: theme.borderRadiusRounded,
  backgroundColor: theme.colorBackgroundWhite,
}));

const Header = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingBottom: 8,
});

const Title = styled(BasicText)(theme => ({ fontSize: 16, fontWeight: theme.fontWeightBold }));

const Week = styled(View)({ flexDirection: 'row' });

const WeekDay = styled(BasicText)(theme => ({
  flex: 1,
  paddingVertical: 8,
  fontSize: 12,
  textAlign: 'center',
  color: theme.colorContent500,
}));

/**
 * As high as a day and with an equal share of the width, so days stay under their weekday and a
 * week without days keeps its row. The calendar is thus equally high for each month.
 */
const Empty = styled(View)({ flex: 1, height: 44 });
