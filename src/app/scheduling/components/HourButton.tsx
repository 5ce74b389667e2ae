import { useColumn, useLargeText } from '@zq-bc/design-system';
import { Text } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { hues, styled } from '~/app/core/theme';

interface HourButtonProps {
  hour: string;
  isChosen: boolean;
  disabled?: boolean;
  /** Several hours can be chosen at once. */
  isOneOfMany?: boolean;
  onPress: () => void;
}

const PAGE_SIDES = 32;
const GAP = 8;

/** A time of day to choose; four fit in a row, or three in large letters. */
export function HourButton({ hour, isChosen, disabled, isOneOfMany, onPress }: HourButtonProps) {
  const { width } = useColumn();
  const inRow = useLargeText() ? 3 : 4;
  return (
    <Frame
      isChosen={isChosen}
      accessibilityRole={isOneOfMany ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      accessibilityLabel={hour}
      disabled={disabled}
      style={{ width: (width - PAGE_SIDES) / inRow - GAP }}
      onPress={onPress}
    >
      <Label isChosen={isChosen} isTaken={disabled}>
        {hour}
      </Label>
    </Frame>
  );
}

const Frame = styled(Touchable)<{ isChosen: boolean }>(({ color }, { isChosen }) => ({
  minHeight: 44,
  margin: GAP / 2,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 8,
  backgroundColor: isChosen ? color.brand.pure : hues.quiet,
}));

const Label = styled(Text)<{ isChosen: boolean; isTaken?: boolean }>(
  ({ color, fontFamily }, { isChosen, isTaken }) => ({
    fontFamily: fontFamily.OpenSans.bold,
    fontSize: 14,
    color: isChosen ? color.white : isTaken ? color.disabled : hues.softInk,
    textDecorationLine: isTaken ? 'line-through' : 'none',
  }),
);
