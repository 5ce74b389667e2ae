import { Animate } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '~/app/components/motion';
import { useTheme } from '~/app/core/theme';

/** Where each spark flies to from the middle, in points, and how large it is. */
const sparks = [
  [-64, -18, 8],
  [-40, 20, 6],
  [-14, -26, 10],
  [16, 24, 7],
  [42, -20, 9],
  [66, 14, 6],
] as const;

/** Sparks that fly off a button. */
export function ZivoButtonSparkles() {
  const { color } = useTheme();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animate.timing(progress, { toValue: 1, duration: 500, useNativeDriver }).start();
  }, [progress]);
  const opacity = progress.interpolate({ inputRange: [0, 0.6, 1], outputRange: [1, 1, 0] });
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
      {sparks.map(([x, y, size]) => (
        <Animated.View
          key={x}
          style={{
            position: 'absolute',
            left: '50%',
            top: '50%',
            width: size,
            height: size,
            borderRadius: 2,
            backgroundColor: color.zivo.highlight,
            opacity,
            transform: [
              { translateX: Animated.multiply(progress, x) },
              { translateY: Animated.multiply(progress, y) },
              { rotate: '45deg' },
            ],
          }}
        />
      ))}
    </View>
  );
}
