import { Animated, Easing, View } from 'react-native';
import { styled, useThemeContext } from './theme';
import { useLoop } from './useLoop';

const EASE_IN = Easing.bezier(0.42, 0, 1, 1);
const STEPS = 75;
/** How far each half of a stick comes towards the other. */
const WAY = 12.5;
/** How many steps each stick runs behind the one on its left. */
const DELAY = 15;

const steps = Array.from({ length: STEPS + 1 }, (_, step) => step);
const inputRange = steps.map(step => step / STEPS);

/** How short a stick is at each step, from 0 to 1. */
export const waveOf = (stick: number) =>
  steps.map(step => {
    const place = (step - 1 - DELAY * stick + 2 * STEPS) % STEPS;
    return Math.abs(Math.cos((Math.PI * place) / (STEPS - 1)));
  });

const waves = Array.from({ length: 5 }, (_, stick) => waveOf(stick));

/** Five sticks that stretch and shrink in a wave. */
export function Loading() {
  const { pink, green, purple, primary, yellow } = useThemeContext().theme.colorsZolt.brands;
  const progress = useLoop(true, { duration: 1200, easing: EASE_IN });
  return (
    <Row accessible role="progressbar" aria-label="Carregando" aria-busy>
      {[pink, green, purple, primary, yellow].map((backgroundColor, stick) => {
        const shifted = (way: number) => {
          const outputRange = (waves[stick] ?? []).map(factor => factor * way);
          return { transform: [{ translateY: progress.interpolate({ inputRange, outputRange }) }] };
        };
        return (
          <View key={backgroundColor} style={{ width: 10, height: 60, marginHorizontal: 5 }}>
            <Top style={[{ backgroundColor }, shifted(WAY)]} />
            <Bottom style={[{ backgroundColor }, shifted(-WAY)]} />
          </View>
        );
      })}
    </Row>
  );
}

const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' });
const Top = styled(Animated.View)({ height: 30, borderTopLeftRadius: 5, borderTopRightRadius: 5 });
const Bottom = styled(Animated.View)({ height: 30, borderBottomLeftRadius: 5, borderBottomRightRadius: 5 });
