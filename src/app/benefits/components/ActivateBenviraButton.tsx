import { Animate } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { AnimatedAssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';

/** Turns for as long as a card is being switched. */
function LoadingSpinBenvira() {
  const { color } = useTheme();
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const spin = Animate.loop(
      Animate.timing(turn, { toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver: true }),
    );
    spin.start();
    return () => spin.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <AnimatedAssetImage
      value="image.custom.benvira.loading"
      accessibilityLabel={Localized.strings.general.loading}
      size="xsmall"
      style={{ tintColor: color.primary, transform: [{ rotate }] } as object}
    />
  );
}

interface ActivateBenviraButtonProps {
  loading: boolean;
  active: boolean;
  onTap: () => void;
  width: number;
  /** Whose card it switches, for those who don't see the row. */
  companyName?: string | null;
}

/** Switches a benefit card on or off. */
export function ActivateBenviraButton({
  loading,
  active,
  onTap,
  width,
  companyName,
}: ActivateBenviraButtonProps) {
  const { buttons } = Localized.strings.benvira;
  const text = active ? buttons.active : buttons.activate;
  const look = { text, onTap, small: true, noMinWidth: true, style: { width, paddingHorizontal: 4 } };
  const accessibilityLabel = [text, companyName].filter(Boolean).join(', ');
  if (loading) {
    return (
      <View style={{ width, minHeight: 44, alignItems: 'center', justifyContent: 'center' }}>
        <LoadingSpinBenvira />
      </View>
    );
  }
  return active ? (
    <Button.Benvira {...look} accessibilityLabel={accessibilityLabel} />
  ) : (
    <Button.Primary outlined {...look} accessibilityLabel={accessibilityLabel} />
  );
}
