import { Animate, Icon } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native';

const FADE = 1000;
const SHOWN = 7000;
const useNativeDriver = Platform.OS !== 'web';

/** Invites to join the programme, and goes by itself. */
export function ZoltPopUpRegisterComponent() {
  const loyalty = useRefInject('OfferZoltController');
  const tagging = useRefInject('LoyaltyTaggingController');
  const [isVisible, setVisible] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));
  const [progress] = useState(() => new Animated.Value(0));

  const follow = () =>
    loyalty.subscribe(({ loading, showZoltMessage }) => loading || setVisible(showZoltMessage));
  useRefInject('ScreenNavHook').useVisitEffect(follow, []);

  useEffect(() => {
    if (!isVisible) return;
    opacity.setValue(0);
    progress.setValue(0);
    const fade = (toValue: number) => Animate.timing(opacity, { toValue, duration: FADE, useNativeDriver });
    const run = { toValue: 1, duration: SHOWN, easing: Easing.linear, useNativeDriver };
    // biome-ignore lint/plugin: it keeps the time, and the motion is how it shows it
    const showing = Animated.timing(progress, run);
    const motion = Animated.sequence([Animated.parallel([fade(1), showing]), fade(0)]);
    motion.start(({ finished }) => finished && setVisible(false));
    return () => motion.stop();
  }, [isVisible, opacity, progress]);

  if (!isVisible) return null;
  const open = () => {
    loyalty.navigateToLoyalty();
    void tagging.taggingPopUpregister('zivo').catch(() => {});
  };
  const scaleX = progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <Animated.View style={[styles.place, { opacity }]}>
      <Pressable
        role="button"
        accessibilityLabel="Quer mais descontos? Turbine seus descontos usando pontos zolt!"
        style={({ pressed }) => [styles.banner, pressed && { opacity: 0.9 }]}
        onPress={open}
      >
        <Icon symbol="zqicon-coin-outline" size="medium" />
        <View style={styles.texts}>
          <BrandText size={14} isStrong>
            Quer mais descontos?
          </BrandText>
          <BrandText size={12}>Turbine seus descontos usando pontos zolt!</BrandText>
        </View>
        <BrandText size={14} isStrong>
          Quero
        </BrandText>
        <Animated.View style={[styles.bar, { transform: [{ scaleX }] }]} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: 0,
    bottom: 20,
    left: 0,
    minHeight: 90,
    alignItems: 'center',
    zIndex: 55,
  },
  banner: {
    flexGrow: 1,
    width: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: '#C2EBFF',
    overflow: 'hidden',
  },
  texts: { flex: 1 },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 6,
    borderRadius: 10,
    backgroundColor: '#149DE1',
    transformOrigin: 'left',
  },
});
