/*
 * Draws one hour as a button that takes a quarter of the column's width, less the gaps. It holds
 * no state: the parent says whether the hour is chosen and hears of a press through onPress. The
 * same flag drives the colours and the checked state that a screen reader tells.
 */
import { useColumn } from '@zq-bc/design-system';
import { Text } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';

interface HourButtonProps {
  hour: string;
  isChosen: boolean;
  disabled?: boolean;
  /** Several hours can be chosen at once. */
  isOneOfMany?: boolean;
  onPress: () => void;
}

/** The page's sides and the gaps between four buttons */
const GAPS = 64;

/** A time of day to choose; four fit in a row. */
export function HourButton({ hour, isChosen, disabled, isOneOfMany, onPress }: HourButtonProps) {
  // A column 360 wide gives (360 - 64) / 4 = 74 for each button.
  const { width } = useColumn();
  return (
    <Frame
      isChosen={isChosen}
      accessibilityRole={isOneOfMany ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      accessibilityLabel={hour}
      disabled={disabled}
      style={{ width: (width - GAPS) / 4 }}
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
  margin: 4,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 8,
  backgroundColor: isChosen ? color.brand.pure : '#F4F4F6',
}));

/**
 * Being chosen wins over being taken for the colour, but a taken hour is struck through either
 * way.
 */
const Label = styled(Text)<{ isChosen: boolean; isTaken?: boolean }>(
  ({ color, fontFamily }, { isChosen, isTaken }) => ({
    fontFamily: fontFamily.OpenSans.bold,
    fontSize: 14,
    color: isChosen ? color.white : isTaken ? color.disabled : '#494B5B',
    textDecorationLine: isTaken ? 'line-through' : 'none',
  }),
);
