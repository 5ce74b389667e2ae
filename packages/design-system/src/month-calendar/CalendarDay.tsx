/*
 * Draws one day of a month as a pressable cell with a round mark behind its number. It keeps no
 * state: the parent says whether the day is selected, disabled or reachable, and gets the day's
 * text back through onPress. On the web it takes the role of a grid cell, elsewhere that of a
 * button.
 */
import type { Ref } from 'react';
import { type HostInstance, Platform, Pressable, type StyleProp, type TextStyle, View } from 'react-native';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';
import { spokenDay } from './days';

export interface DayColors {
  day?: string;
  disabled?: string;
  selected?: string;
}

interface CalendarDayProps {
  ref?: Ref<HostInstance>;
  day: string;
  selected: boolean;
  isToday: boolean;
  disabled: boolean;
  /** Whether Tab leads here. */
  reachable: boolean;
  onPress: (day: string) => void;
  colors?: DayColors;
  textStyle?: StyleProp<TextStyle>;
}

const isBrowser = Platform.OS === 'web';

/**
 * The number is cut out of the text, so "2024-05-09" shows 9, while a screen reader gets the full
 * date from spokenDay.
 */
export function CalendarDay(props: CalendarDayProps) {
  const { ref, day, selected, isToday, disabled, reachable, onPress, colors, textStyle } = props;
  // A tabIndex of -1 takes the cell out of the Tab order but still lets a script focus it, which
  // the calendar's arrow keys rely on.
  const access = isBrowser
    ? { role: 'gridcell', tabIndex: reachable ? 0 : -1, 'aria-current': isToday ? 'date' : undefined }
    : { role: 'button' };
  return (
    <Touch
      {...(access as object)}
      ref={ref}
      aria-selected={selected}
      disabled={disabled}
      accessibilityLabel={spokenDay(day)}
      onPress={() => onPress(day)}
    >
      <Mark {...{ selected, colors }}>
        <DayNumber maxFontSizeMultiplier={1.8} style={textStyle} {...{ selected, disabled, colors }}>
          {Number(day.slice(8))}
        </DayNumber>
      </Mark>
    </Touch>
  );
}

const Touch = styled(Pressable)({ flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' });

const Mark = styled(View)<{ selected: boolean; colors?: DayColors }>((theme, { selected, colors }) => ({
  width: 40,
  height: 40,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: theme.borderRadiusRounded,
  backgroundColor: selected ? (colors?.selected ?? theme.colorBrand500) : undefined,
}));

/**
 * Being selected is asked first, so a day that is both selected and disabled gets the white number
 * that stands out on the mark.
 */
const DayNumber = styled(BasicText)<{ selected: boolean; disabled: boolean; colors?: DayColors }>(
  (theme, { selected, disabled, colors }) => ({
    fontSize: 16,
    fontWeight: selected ? theme.fontWeightBold : theme.fontWeightRegular,
    color: selected
      ? theme.colorContentWhite
      : disabled
        ? (colors?.disabled ?? theme.colorContent400)
        : (colors?.day ?? theme.colorContent500),
  }),
);
