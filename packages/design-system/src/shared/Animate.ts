import { AccessibilityInfo, Animated } from 'react-native';

let isReduced = false;
const follow = (isOn: boolean) => {
  isReduced = isOn;
};
AccessibilityInfo.isReduceMotionEnabled().then(follow, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

/** Whether the customer has asked the phone for less motion. */
export const isMotionReduced = () => isReduced;

/** The toolkit's animations. For customers who asked for less motion they are at their end at once, or stand still. */
export const Animate = {
  timing(value: Animated.Value | Animated.ValueXY, config: Animated.TimingAnimationConfig) {
    return Animated.timing(value, isReduced ? { ...config, duration: 0, delay: 0 } : config);
  },

  spring(value: Animated.Value | Animated.ValueXY, config: Animated.SpringAnimationConfig) {
    if (!isReduced) return Animated.spring(value, config);
    const { toValue, useNativeDriver } = config;
    return Animated.timing(value, { toValue, useNativeDriver, duration: 0 });
  },

  loop(animation: Animated.CompositeAnimation): Animated.CompositeAnimation {
    const turning = Animated.loop(animation);
    return { ...turning, start: onEnd => (isReduced ? undefined : turning.start(onEnd)) };
  },
};
