/*
 * Draws the progress ring of a stepped flow, with the step's number or an icon in its middle. The
 * step is first turned into a percentage, which is then multiplied by a share that runs from 0 to
 * 1 after mounting. The product becomes an SVG path, stroked in colour over a pale full circle.
 * Each tick of the animation sets state, so the path is worked out anew on every frame.
 */
import { Drawing } from '@zq-bc/design-system';
import { memo, useEffect, useState } from 'react';
import { Animated, Easing, Text, useWindowDimensions, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { styled, useTheme } from '~/app/core/theme';

export interface AnimatedCircleProps {
  numberOfSteps: number;
  stepNumber: number;
  hasFinished?: boolean;
  /** Stands in place of the step's number. */
  icon?: string;
}

const GREEN = '#138647';
const LINE = 6;
const ROOM = 2;

/** A ring shows that a flow isn't over until its last step. */
export function fillOf(stepNumber: number, numberOfSteps: number): number {
  const share = (stepNumber / numberOfSteps) * 100;
  // Step 2 of 4 is 50 and shows as 49; step 4 of 4 is 100 and stays, which closes the ring.
  return share < 99 ? share - 1 : share;
}

/** A part of a circle, clockwise from its top. */
function arc(size: number, percent: number): string {
  const centre = size / 2;
  // The stroke lies half outside its path, so half of LINE comes off as well as ROOM: a size of 60
  // gives 30 - 2 - 3 = 25.
  const radius = centre - ROOM - LINE / 2;
  const start = `M${centre} ${centre - radius}`;
  const half = (y: number) => `A${radius} ${radius} 0 0 1 ${centre} ${y}`;
  // An SVG arc that ends where it starts draws nothing, so the full ring is made of two halves:
  // down to the bottom and back up.
  if (percent >= 100) return `${start}${half(centre + radius)}${half(centre - radius)}`;
  const angle = (percent / 100) * 2 * Math.PI;
  // Sine goes with x and the cosine is subtracted from y, because the angle starts at the top and
  // y grows downwards. 25 percent ends at the far right, level with the centre.
  const [x, y] = [centre + radius * Math.sin(angle), centre - radius * Math.cos(angle)];
  // Two arcs of this radius join the same points in this direction's choice of sizes; past 50
  // percent the flag must pick the longer one.
  return `${start}A${radius} ${radius} 0 ${percent > 50 ? 1 : 0} 1 ${x} ${y}`;
}

/** Grows once, when the ring is first drawn; after that it shows at once what it is told. */
function useGrowth(fill: number): number {
  const [share, setShare] = useState(0);
  useEffect(() => {
    const growth = new Animated.Value(0);
    growth.addListener(({ value }) => setShare(value));
    const timing = { toValue: 1, duration: 500, easing: Easing.out(Easing.ease), useNativeDriver: false };
    const animation = Animated.timing(growth, timing);
    animation.start();
    return () => animation.stop();
  }, []);
  // The effect runs once, so a later step changes fill while share stays at 1. Halfway, a fill of
  // 49 gives 24.5.
  return share * fill;
}

/** A ring that is filled as far as the booking has come. */
export const AnimatedCircle = memo(function AnimatedCircle(props: AnimatedCircleProps) {
  const { numberOfSteps, stepNumber, hasFinished, icon } = props;
  const { color } = useTheme();
  const { height } = useWindowDimensions();
  const size = Math.round(height * 0.074);
  const percent = useGrowth(fillOf(stepNumber, numberOfSteps));
  // The pale circle comes first and so lies underneath. At 0 percent, as on the first render, the
  // coloured arc is left out.
  const shapes = [
    { strokeWidth: LINE, d: arc(size, 100), stroke: color.global.neutral.lightest },
    ...(percent > 0
      ? [{ strokeWidth: LINE, d: arc(size, percent), stroke: hasFinished ? GREEN : color.brand.pure }]
      : []),
  ];
  return (
    <Frame
      accessible
      accessibilityLabel={hasFinished ? 'Concluído' : `Etapa ${stepNumber} de ${numberOfSteps}`}
      style={{ width: size, height: size }}
    >
      <Ring>
        <Drawing box={[size, size]} shapes={shapes} />
      </Ring>
      {icon ? (
        <AssetImage value={icon} style={{ width: size * 0.45, tintColor: GREEN }} />
      ) : (
        <AnimatedCircleText1 maxFontSizeMultiplier={1.2}>
          {stepNumber}
          <AnimatedCircleText2>{`/${numberOfSteps}`}</AnimatedCircleText2>
        </AnimatedCircleText1>
      )}
    </Frame>
  );
});

const Frame = styled(View)({ alignItems: 'center', justifyContent: 'center' });

const Ring = styled(View)({ position: 'absolute', inset: 0 });

const AnimatedCircleText1 = styled(Text)(({ color, fontFamily }) => ({
  color: color.grayXDark,
  fontFamily: fontFamily.primary.bold,
  fontSize: 18,
}));

const AnimatedCircleText2 = styled(Text)(({ color, fontFamily }) => ({
  color: color.gray,
  fontFamily: fontFamily.primary.regular,
  fontSize: 12,
}));
