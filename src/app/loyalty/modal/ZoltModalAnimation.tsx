import { Animate } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { useNativeDriver } from '~/app/components/motion';
import { styled, useTheme } from '~/app/core/theme';

const WIDTH = 300;
const HEIGHT = 256;
const COIN = 96;
/** One round */
const DURATION = 2436;

/** Where each piece flies to, in parts of a turn and in points. */
const pieces = Array.from({ length: 15 }, (_, index) => ({
  angle: (index / 15) * 2 * Math.PI,
  reach: 84 + (index % 3) * 22,
  size: 8 + (index % 4) * 2,
}));

/** Points in every colour burst from a coin, again and again. */
export function ZoltModalAnimation() {
  const colors = Object.values(useTheme().color.zolt.rainbow);
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const round = { toValue: 1, duration: DURATION, easing: Easing.out(Easing.cubic), useNativeDriver };
    const loop = Animate.loop(Animate.timing(progress, round));
    loop.start();
    return () => loop.stop();
  }, [progress]);

  const scale = progress.interpolate({ inputRange: [0, 0.12, 0.3, 1], outputRange: [1, 1.16, 1, 1] });
  const opacity = progress.interpolate({ inputRange: [0, 0.1, 0.7, 1], outputRange: [0, 1, 1, 0] });
  return (
    <Stage aria-hidden>
      {pieces.map(({ angle, reach, size }, index) => {
        const to = (length: number) =>
          progress.interpolate({ inputRange: [0, 1], outputRange: [0, length * reach] });
        const transform = [{ translateX: to(Math.cos(angle)) }, { translateY: to(Math.sin(angle)) }];
        const backgroundColor = colors[index % colors.length];
        const look = { width: size, height: size, borderRadius: index % 2 ? size / 2 : 2, backgroundColor };
        return <Animated.View key={angle} style={[{ position: 'absolute', opacity, transform }, look]} />;
      })}
      <Animated.View style={{ transform: [{ scale }] }}>
        <AssetImage value="icon.custom.zolt.coinX" height={COIN} />
      </Animated.View>
    </Stage>
  );
}

const Stage = styled(View)({
  width: WIDTH,
  height: HEIGHT,
  alignItems: 'center',
  justifyContent: 'center',
});
