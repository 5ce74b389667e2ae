import { Animate, BRAND_TOKENS } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { BodyBold } from '~/app/components/typography';
import { hues, styled } from '~/app/core/theme';

interface ComboTooltipProps {
  /** Units in the cart. */
  current: number;
  quantity: number;
}

/** Where the tooltip stands under the bar, in per cent of its width, and its arrow within it. */
export function getTooltipPlace(percent: number): { position: number; arrow: number } {
  if (percent <= 10) return { position: 0, arrow: 12 };
  if (percent < 50) return { position: 16, arrow: 22 };
  if (percent === 50) return { position: 33, arrow: 48 };
  if (percent < 75) return { position: 47, arrow: 48 };
  return { position: 64, arrow: 90 };
}

/** Tells under a progress bar how many units are in the cart. */
export function ComboTooltip({ current, quantity }: ComboTooltipProps) {
  const { position, arrow } = getTooltipPlace((100 * current) / quantity);
  const [left] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = { toValue: position, duration: 200, easing: Easing.linear, useNativeDriver: false };
    Animate.timing(left, slide).start();
  }, [left, position]);

  const backgroundColor = current >= 1 ? hues.combo : BRAND_TOKENS.colorBackground500;
  const range = { inputRange: [0, 100], outputRange: ['0%', '100%'] };
  return (
    <Animated.View style={{ left: left.interpolate(range), alignSelf: 'flex-start', paddingTop: 8 }}>
      <Arrow style={{ left: arrow, backgroundColor }} />
      <Box style={{ backgroundColor }}>
        <BodyBold type="white">{`${current} de ${quantity} itens`}</BodyBold>
      </Box>
    </Animated.View>
  );
}

const Box = styled(View)({ paddingHorizontal: 12, paddingVertical: 4, borderRadius: 8 });

const Arrow = styled(View)({
  position: 'absolute',
  top: 4,
  width: 16,
  height: 16,
  borderRadius: 2,
  transform: [{ rotate: '45deg' }],
});
