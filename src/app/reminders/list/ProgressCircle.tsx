import { Animate } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { useNativeDriver } from '~/app/components/motion';
import { styled, useTheme } from '~/app/core/theme';

interface ProgressCircleProps {
  /** What the full ring stands for. */
  totalCount: number;
  currentCount: number;
  /** Beyond this the ring warns. */
  alertThreshold?: number;
  radius?: number;
  children?: ReactNode;
}

/** A ring that fills from its foot upwards, over the right half first, around a picture. */
export function ProgressCircle({ radius = 36, children, ...counts }: ProgressCircleProps) {
  const { spacing } = useTheme();
  const edge = spacing.xSmall;
  return (
    <Disc radius={radius}>
      {counts.totalCount > 0 && counts.currentCount > 0 && (
        <Ring key={`${counts.currentCount}/${counts.totalCount}`} radius={radius} {...counts} />
      )}
      <Centre style={{ inset: edge, borderRadius: radius, borderWidth: edge }}>{children}</Centre>
    </Disc>
  );
}

type RingProps = ProgressCircleProps & { radius: number };

function Ring({ totalCount: total, currentCount, alertThreshold = 0, radius }: RingProps) {
  const { color } = useTheme();
  const clamp = (count: number) => Math.min(Math.max(count, 0), total);
  const current = clamp(currentCount);
  const [fill] = useState(() => {
    const threshold = clamp(alertThreshold);
    return threshold && current > threshold ? color.alert : color.secondary;
  });
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animate.timing(progress, {
      toValue: current,
      duration: 600,
      easing: Easing.linear,
      useNativeDriver,
    }).start();
  }, [progress, current]);

  const half = total / 2;
  const over = (outputRange: string[] | number[]) =>
    progress.interpolate({ inputRange: [0, half, total], outputRange: outputRange as string[] });
  const isSecondHalf = progress.interpolate({
    inputRange: [0, half, half * 1.0001, total],
    outputRange: [0, 0, 1, 1],
  });
  return (
    <>
      <Panel
        radius={radius}
        fill={fill}
        style={{ transform: [{ rotate: over(['360deg', '180deg', '180deg']) }] }}
      />
      <Panel radius={radius} fill={color.grayLight} />
      <Panel
        radius={radius}
        fill={fill}
        style={{ opacity: isSecondHalf, transform: [{ rotate: over(['180deg', '180deg', '0deg']) }] }}
      />
    </>
  );
}

/** The left half of the disc, turned about the disc's centre. */
function Panel({ radius, fill, style }: { radius: number; fill: string; style?: object }) {
  const square = { position: 'absolute', width: radius * 2, height: radius * 2 } as const;
  return (
    <Animated.View style={[square, style]}>
      <View style={{ width: radius, height: radius * 2, backgroundColor: fill }} />
    </Animated.View>
  );
}

const Disc = styled(View)<{ radius: number }>(({ color }, { radius }) => ({
  width: radius * 2,
  height: radius * 2,
  borderRadius: radius,
  overflow: 'hidden',
  backgroundColor: color.grayLight,
}));

const Centre = styled(View)(({ color }) => ({
  position: 'absolute',
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  borderColor: color.white,
  backgroundColor: color.grayLight,
}));
