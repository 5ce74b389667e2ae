import { Animate, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

const sides = ['flex-start', 'center', 'flex-end'] as const;

/** What the bar does after so many milliseconds: reach a step, fill up to one, or colour one's label. */
type Move = { at: number; reach?: number; fill?: number; colour?: number };

const moves: Record<number, Move[]> = {
  1: [{ at: 0, reach: 1, fill: 1, colour: 1 }],
  2: [
    { at: 0, reach: 1, fill: 1 },
    { at: 500, colour: 1 },
    { at: 625, fill: 2 },
    { at: 850, reach: 2 },
    { at: 1125, colour: 2 },
  ],
  3: [
    { at: 0, reach: 1, fill: 1 },
    { at: 500, colour: 1 },
    { at: 625, fill: 2, colour: 2 },
    { at: 850, reach: 2 },
    { at: 1250, fill: 3, colour: 3 },
    { at: 1475, reach: 3 },
  ],
};

const animate = (value: Animated.Value, toValue: number, duration: number) =>
  // Widths and colours can't be animated by the native side.
  Animate.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: false }).start();

interface StatusTrackingBarProps {
  /** Steps that are reached. While that isn't known the line is empty, and without any there is none. */
  progress?: number | null;
  testID: string;
}

/** The three steps of a delivery. The line runs up to the one that is reached. */
export function StatusTrackingBar({ progress, testID }: StatusTrackingBarProps) {
  const [step, setStep] = useState(0);
  const [fill] = useState(() => new Animated.Value(0));
  const [colours] = useState(() => sides.map(() => new Animated.Value(0)));

  useEffect(() => {
    const timers = (moves[progress ?? 0] ?? []).map(({ at, reach, fill: end, colour }) =>
      setTimeout(() => {
        if (reach) setStep(reach);
        if (end) animate(fill, end, 500);
        const label = colour && colours[colour - 1];
        if (label) animate(label, 1, 200);
      }, at),
    );
    return () => {
      for (const timer of timers) clearTimeout(timer);
      for (const value of [fill, ...colours]) value.stopAnimation();
    };
  }, [progress, fill, colours]);

  if (progress === 0) return null;
  const width = fill.interpolate({ inputRange: [0, 1, 2, 3], outputRange: ['0%', '33%', '66%', '100%'] });
  return (
    <View testID={`${testID}-container`}>
      <Trail>
        <Fill style={{ width }} />
      </Trail>
      <Steps>
        {Localized.strings.subscriptions.tracking.map((label, index) => (
          <Step key={label} style={{ alignItems: sides[index] }}>
            <Circle isReached={index < step} />
            <StepLabel
              maxFontSizeMultiplier={1.4}
              isCurrent={index + 1 === step}
              style={{
                color: colours[index]?.interpolate({
                  inputRange: [0, 1],
                  outputRange: [tokens.colorContent500, tokens.colorSubscription500],
                }),
              }}
            >
              {label}
            </StepLabel>
          </Step>
        ))}
      </Steps>
    </View>
  );
}

const CIRCLE = 12;
const LINE = 6;

const Trail = styled(View)({
  position: 'absolute',
  top: (CIRCLE - LINE) / 2,
  width: '100%',
  height: LINE,
  borderRadius: LINE / 2,
  backgroundColor: tokens.colorBackground300,
});
const Fill = styled(Animated.View)({
  height: LINE,
  borderRadius: LINE / 2,
  backgroundColor: tokens.colorSubscription500,
});
const Steps = styled(View)({ flexDirection: 'row' });
const Step = styled(View)({ flex: 1, rowGap: 8 });
const Circle = styled(View)<{ isReached: boolean }>((_, { isReached }) => ({
  width: CIRCLE,
  height: CIRCLE,
  borderRadius: CIRCLE / 2,
  borderWidth: isReached ? 5 : 2,
  borderColor: isReached ? tokens.colorSubscription500 : tokens.colorBackground300,
  backgroundColor: isReached ? tokens.colorSubscription500 : tokens.colorNeutralWhite,
}));
const StepLabel = styled(Animated.Text)<{ isCurrent: boolean }>((_, { isCurrent }) => ({
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeNano,
  lineHeight: 16,
  fontWeight: isCurrent ? tokens.fontWeightMedium : tokens.fontWeightRegular,
}));
