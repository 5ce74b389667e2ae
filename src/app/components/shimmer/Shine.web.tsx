import { isMotionReduced } from '@zq-bc/design-system';
import { View, type ViewProps } from 'react-native';

/** The browser animates by itself what its style describes. */
const shine = {
  animationKeyframes: { '0%': { opacity: 1 }, '50%': { opacity: 0.5 }, '100%': { opacity: 1 } },
  animationDuration: '1600ms',
  animationIterationCount: 'infinite',
} as object;

/** A view that fades and returns without end. */
export const Shine = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[style, !isMotionReduced() && shine]} />
);
