import { Animate } from '@zq-bc/design-system';
import { useState } from 'react';
import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNativeDriver } from '~/app/components/motion';

const DURATION = 300;
const HALF_A_BUTTON = 24;

/** Lets list and map give way to each other, while the button that did it fades where it was pressed. */
export function useListMapSwitch() {
  const { top } = useSafeAreaInsets();
  const [showMap, setShowMap] = useState(false);
  const [isAnimating, setAnimating] = useState(false);
  const [transitionButtonPosY, setButtonPosY] = useState(0);
  const [transition] = useState(() => new Animated.Value(1));
  return {
    showMap,
    isAnimating,
    transitionButtonPosY,
    transition,
    toggleListMap(pageY: number) {
      setButtonPosY(pageY - top - HALF_A_BUTTON);
      setShowMap(!showMap);
      setAnimating(true);
      transition.setValue(0);
      Animate.timing(transition, { toValue: 1, duration: DURATION, useNativeDriver }).start(() =>
        setAnimating(false),
      );
    },
  };
}
