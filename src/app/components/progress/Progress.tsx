import { Animate, percentOf } from '@zq-bc/design-system';
import { memo, useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { styled, useTheme } from '~/app/core/theme';
import { BodySecondary } from '../typography';

interface ProgressProps {
  min?: number;
  max: number;
  current: number;
  showLabel?: boolean;
  height?: number;
  bgColor?: string;
  color?: string;
  alert?: boolean;
}

/** A bar that runs to how much of the way is done. */
export const Progress = memo(function Progress({
  min = 0,
  max,
  current,
  showLabel = false,
  height,
  bgColor,
  color,
  alert = false,
}: ProgressProps) {
  const theme = useTheme();
  const [share] = useState(() => new Animated.Value(0));
  const target = percentOf(current, max, min);

  useEffect(() => {
    Animate.timing(share, {
      toValue: target,
      duration: 400,
      easing: Easing.out(Easing.ease),
      useNativeDriver: false,
    }).start();
  }, [share, target]);

  return (
    <>
      {showLabel && <BodySecondary>{`${current} de ${max}`}</BodySecondary>}
      <ProgressStyled
        accessible
        role="progressbar"
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={current}
        style={{ height: height ?? theme.spacing.medium, backgroundColor: bgColor }}
      >
        <ProgressFillStyled
          style={{
            width: share.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] }),
            backgroundColor: alert ? theme.color.alert : color,
          }}
        />
      </ProgressStyled>
    </>
  );
});

export const ProgressStyled = styled(View)(({ border, color, spacing }) => ({
  width: '100%',
  overflow: 'hidden',
  marginVertical: spacing.xSmall,
  borderRadius: border.radiusLarge,
  backgroundColor: color.grayLight,
}));

export const ProgressFillStyled = styled(Animated.View)(({ border, color }) => ({
  position: 'absolute',
  left: 0,
  top: 0,
  bottom: 0,
  borderRadius: border.radiusLarge,
  backgroundColor: color.secondary,
}));
