import { Drawing } from '@zq-bc/design-system';
import { View } from 'react-native';

interface TriangleProps {
  w?: number;
  h?: number;
  /** Where it points */
  direction?: 'top' | 'right' | 'bottom' | 'left';
  color?: string;
}

export function Triangle({ w = 20, h = 20, direction = 'right', color = '#44a6e8' }: TriangleProps) {
  const outlines = {
    top: `M${w / 2} 0L0 ${h}H${w}z`,
    right: `M0 0V${h}L${w} ${h / 2}z`,
    bottom: `M0 0H${w}L${w / 2} ${h}z`,
    left: `M${w} 0V${h}L0 ${h / 2}z`,
  };
  return (
    <View aria-hidden style={{ width: w, height: h }}>
      <Drawing box={[w, h]} shapes={[{ d: outlines[direction], fill: color }]} />
    </View>
  );
}
