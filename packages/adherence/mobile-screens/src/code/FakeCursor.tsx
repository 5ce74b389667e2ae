import { Animate } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

const BLINK = { duration: 500, useNativeDriver: Platform.OS !== 'web' };

/** Blinks where the next digit goes. */
export function FakeCursor({ color = '#d9d9d9' }: { color?: string }) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const appear = Animate.timing(opacity, { ...BLINK, toValue: 1 });
    const vanish = Animate.timing(opacity, { ...BLINK, toValue: 0 });
    const blinking = Animate.loop(Animated.sequence([appear, vanish]));
    blinking.start();
    return () => blinking.stop();
  }, [opacity]);
  return <Animated.View style={{ width: 2, height: 22, backgroundColor: color, opacity }} />;
}
