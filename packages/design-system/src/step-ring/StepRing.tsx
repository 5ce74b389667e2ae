import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { Drawing } from '../drawing/Drawing';
import { Animate } from '../shared/Animate';

export interface StepRingProps {
  size: number;
  /** From 1 on */
  step: number;
  steps: number;
  isDone?: boolean;
  /** Of the part that is filled, and of the whole ring beneath it */
  color: string;
  ground: string;
  /** Stands in the middle. */
  children?: ReactNode;
}

const LINE = 6;
const ROOM = 2;

/** A ring shows that a flow isn't over until its last step. */
export function fillOf(step: number, steps: number): number {
  const share = (step / steps) * 100;
  return share < 99 ? share - 1 : share;
}

/** A part of a circle, clockwise from its top. */
function arc(size: number, percent: number): string {
  const centre = size / 2;
  const radius = centre - ROOM - LINE / 2;
  const start = `M${centre} ${centre - radius}`;
  const half = (y: number) => `A${radius} ${radius} 0 0 1 ${centre} ${y}`;
  if (percent >= 100) return `${start}${half(centre + radius)}${half(centre - radius)}`;
  const angle = (percent / 100) * 2 * Math.PI;
  const [x, y] = [centre + radius * Math.sin(angle), centre - radius * Math.cos(angle)];
  return `${start}A${radius} ${radius} 0 ${percent > 50 ? 1 : 0} 1 ${x} ${y}`;
}

/** Grows once, when the ring is first drawn; after that it shows at once what it is told. */
function useGrowth(fill: number): number {
  const [share, setShare] = useState(0);
  useEffect(() => {
    const growth = new Animated.Value(0);
    growth.addListener(({ value }) => setShare(value));
    const timing = { toValue: 1, duration: 500, easing: Easing.out(Easing.ease), useNativeDriver: false };
    const animation = Animate.timing(growth, timing);
    animation.start();
    return () => animation.stop();
  }, []);
  return share * fill;
}

/** A ring that is filled as far as somebody has come in a flow. */
export function StepRing({ size, step, steps, isDone, color, ground, children }: StepRingProps) {
  const percent = useGrowth(fillOf(step, steps));
  const shapes = [{ strokeWidth: LINE, d: arc(size, 100), stroke: ground }];
  if (percent > 0) shapes.push({ strokeWidth: LINE, d: arc(size, percent), stroke: color });
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={isDone ? 'Concluído' : `Etapa ${step} de ${steps}`}
      style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}
    >
      <View style={{ position: 'absolute', inset: 0 }}>
        <Drawing box={[size, size]} shapes={shapes} />
      </View>
      {children}
    </View>
  );
}
