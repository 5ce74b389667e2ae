import { Animate, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions, View } from 'react-native';
import { Image } from '~/app/components/image';
import { Spared } from '~/app/components/lazy-section';
import { useNativeDriver } from '~/app/components/motion';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useVisitEffect } from '~/app/core/page';
import { styled } from '~/app/core/theme';
import { StoryProvider, type StoryRecord } from './StoryProvider';

const TURN = 1000;
const OPENING = 1500;
const LONGEST_LABEL = 12;

const shorten = (label: string) =>
  label.length > LONGEST_LABEL ? `${label.slice(0, LONGEST_LABEL)}...` : label;

interface StoryProps {
  story: StoryRecord;
  position: number;
}

/** A brand's logo in a ring, which turns while its story opens. */
export function Story({ story, position }: StoryProps) {
  const { brandLogo, brandName, label, viewed } = story;
  const [isOpening, setIsOpening] = useState(false);
  const [isPressed, setIsPressed] = useState(false);
  const [turn] = useState(() => new Animated.Value(0));
  const { fontScale } = useWindowDimensions();

  useEffect(() => {
    if (!isOpening) return;
    const timing = { toValue: 1, duration: TURN, easing: Easing.linear, useNativeDriver };
    const turning = Animate.loop(Animate.timing(turn, timing));
    turning.start();
    const timer = setTimeout(() => {
      setIsOpening(false);
      Container.get(StoryProvider).showStoryCarousel(position);
    }, OPENING);
    return () => {
      clearTimeout(timer);
      turning.stop();
      turn.setValue(0);
    };
  }, [isOpening, position, turn]);
  // Whoever has gone elsewhere meanwhile gets no story over that page.
  useVisitEffect(() => () => setIsOpening(false));

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Spared>
      <Column
        style={{ width: 88 * Math.max(fontScale, 1) }}
        accessibilityRole="button"
        accessibilityLabel={brandName}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        // It isn't disabled meanwhile: it would lose the focus, which the story gives back when it closes.
        onPress={() => setIsOpening(true)}
      >
        <View style={{ width: 72, height: 72, alignItems: 'center', justifyContent: 'center' }}>
          <Ring
            isOpening={isOpening}
            color={getColorByProps({ viewed, isOpening, isPressed })}
            style={{ transform: [{ rotate }] }}
          />
          {Boolean(brandLogo) && (
            <Image
              source={{ uri: brandLogo }}
              cachePolicy="none"
              contentFit="cover"
              style={{ width: 59, height: 59, borderRadius: 30 }}
            />
          )}
        </View>
        <Label numberOfLines={1}>{shorten(label)}</Label>
      </Column>
    </Spared>
  );
}

interface RingState {
  viewed: boolean;
  isOpening: boolean;
  isPressed: boolean;
}

function getColorByProps({ viewed, isOpening, isPressed }: RingState): string {
  if (viewed && !isOpening) return tokens.colorBackground300;
  return isPressed ? tokens.colorBrandDark : tokens.colorBrandPure;
}

const Column = styled(Touchable)({ alignItems: 'center', gap: 4 });
const Ring = styled(Animated.View)<{ color: string; isOpening: boolean }>((_theme, { color, isOpening }) => ({
  position: 'absolute',
  width: 72,
  height: 72,
  borderWidth: 2,
  borderRadius: 36,
  borderColor: color,
  borderTopColor: isOpening ? tokens.colorBackground100 : color,
}));
const Label = styledText('xSmall', 'regular', { textAlign: 'center' });
