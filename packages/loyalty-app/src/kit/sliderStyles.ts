import { Animated, View } from 'react-native';
import { styled } from './theme';

/** The track of a slider for a range. */
export const Bar = styled(View)(theme => ({
  width: '80%',
  height: 8,
  borderRadius: 10,
  backgroundColor: theme.colorsZolt.greys.grey3,
}));

/** Its filled part. */
export const BlueBar = styled(Animated.View)(theme => ({
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  height: 8,
  borderTopLeftRadius: 10,
  borderBottomLeftRadius: 10,
  backgroundColor: theme.colorsZolt.brands.primary,
}));

export const Slider = styled(Animated.View)(theme => ({
  position: 'absolute',
  top: '-100%',
  width: 24,
  height: 24,
  borderWidth: 2,
  borderRadius: 24,
  borderColor: theme.colorsZolt.brands.primary,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));
