import { Drawing, useColumn } from '@zq-bc/design-system';
import { View } from 'react-native';
import { styled, useTheme } from '~/app/core/theme';

/** From one dot to the next. */
const STEP = 6;

/** A dotted line across the screen, behind a badge that is centred on it. */
export function DashedLine() {
  const { width } = useColumn();
  const theme = useTheme();
  const dots = Array.from({ length: Math.ceil(width / STEP) }, (_, dot) => `M${dot * STEP + 0.5} 0.5h0`);
  return (
    <Canvas style={{ width }}>
      <Drawing box={[width, 1]} shapes={[{ d: dots.join(''), stroke: theme.color.dashes }]} />
    </Canvas>
  );
}

const Canvas = styled(View)({ position: 'absolute', alignSelf: 'center', height: 1, zIndex: -1 });
