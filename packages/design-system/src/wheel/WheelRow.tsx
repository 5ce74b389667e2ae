/*
 * Draws one row of the wheel and passes its own number on when pressed. Given an offset, it ties
 * opacity, shift and size to the scroll position, so the look changes without a new render;
 * without one the text stands plain. In a browser the row is an option of the list, on phones it
 * is hidden behind the wheel's single control.
 */
import { memo } from 'react';
import { Animated, Platform, Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';

interface WheelRowProps {
  id: string;
  row: number;
  label: string;
  selected: boolean;
  height: number;
  /** How far the wheel has turned, for rows that recede. */
  offset?: Animated.Value;
  onPress: (row: number) => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const isBrowser = Platform.OS === 'web';

/** The look by the distance from the middle: from two rows below it to two rows above. */
function recede(offset: Animated.Value, row: number, height: number) {
  // Offsets at which the row is two below the middle, in it, and so on up to two above. Row 8 at
  // height 40 gives 240, 280, 320, 360, 400.
  const inputRange = [-2, -1, 0, 1, 2].map(distance => (row + distance) * height);
  const by = (outputRange: number[], extrapolate: 'clamp' | 'extend' = 'extend') =>
    offset.interpolate({ inputRange, outputRange, extrapolate });
  // The shift draws outer rows towards the middle. The scale is clamped, as it would otherwise go
  // on shrinking by 0.1 a row, reach 0 ten rows away and turn negative beyond.
  return {
    opacity: by([0.1, 0.5, 1, 0.5, 0.1]),
    transform: [{ translateY: by([-20, -5, 0, 5, 20]) }, { scale: by([0.8, 0.9, 1, 0.9, 0.8], 'clamp') }],
  };
}

export const WheelRow = memo(function WheelRow(props: WheelRowProps) {
  const { id, row, label, selected, height, offset, onPress, testID, style, textStyle } = props;
  // Large text settings count up to 1.8 times: 18 becomes 32.4, still within the default row of
  // 40.
  const text = (
    <Label
      numberOfLines={1}
      maxFontSizeMultiplier={1.8}
      accessibilityLabel={label}
      testID={testID}
      style={textStyle}
    >
      {label}
    </Label>
  );
  // In a browser the focus stays on the list, which points to the chosen row by `id`; hence the
  // -1.
  return (
    <Row
      // On phones the whole wheel is one control.
      {...(isBrowser
        ? { id, role: 'option', 'aria-selected': selected, tabIndex: -1 }
        : { accessible: false })}
      onPress={() => onPress(row)}
      style={[{ height }, style]}
    >
      {offset ? <Animated.View style={recede(offset, row, height)}>{text}</Animated.View> : text}
    </Row>
  );
});

/**
 * Counterpart of the wheel's `scrollSnapType`: without it a browser has no points to snap to.
 */
const Row = styled(Pressable)({
  justifyContent: 'center',
  scrollSnapAlign: 'center',
} as ViewStyle);

const Label = styled(BasicText)(theme => ({
  fontSize: 18,
  lineHeight: 21,
  letterSpacing: 0.4,
  textAlign: 'center',
  color: theme.colorContent900,
}));
