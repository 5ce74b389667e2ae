import { Animate, Icon } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { useNativeDriver } from '~/app/components/motion';
import { styled } from '~/app/core/theme';

const SIZE = 121;
const CYCLE = 1000;

/** A microphone from which rings go out while it listens. */
export function SearchVoiceAnimation({ isPlaying }: { isPlaying: boolean }) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isPlaying) return;
    const wave = { toValue: 1, duration: CYCLE, easing: Easing.out(Easing.quad), useNativeDriver };
    const loop = Animate.loop(Animate.timing(progress, wave));
    loop.start();
    return () => {
      loop.stop();
      progress.setValue(0);
    };
  }, [progress, isPlaying]);

  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] });
  const opacity = progress.interpolate({ inputRange: [0, 0.7, 1], outputRange: [0.3, 0.15, 0] });
  return (
    <Frame testID="searchVoiceAnimation">
      <Ring style={{ opacity, transform: [{ scale }] }} />
      <Microphone>
        <Icon symbol="zqicon-microphone" size="large" color="white" />
      </Microphone>
    </Frame>
  );
}

const Frame = styled(View)({
  alignSelf: 'center',
  width: SIZE,
  height: SIZE,
  alignItems: 'center',
  justifyContent: 'center',
});

const Ring = styled(Animated.View)(({ color }) => ({
  position: 'absolute',
  width: SIZE,
  height: SIZE,
  borderRadius: SIZE / 2,
  backgroundColor: color.primary,
}));

const Microphone = styled(View)(({ color }) => ({
  width: 72,
  height: 72,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 36,
  backgroundColor: color.primary,
}));
