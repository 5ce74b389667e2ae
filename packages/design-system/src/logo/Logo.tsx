import { View } from 'react-native';
import { Drawing } from '../drawing/Drawing';
import { type LogoName, logoArtwork } from './logoArtwork';
import type { LogoBox } from './logoSizes';

interface LogoProps {
  name: LogoName;
  size: LogoBox;
  /** One colour for the whole logo, in place of its own. */
  color?: string;
}

const LABELS: Record<LogoName, string> = {
  calmitov: 'Calmitov',
  calmiquor: 'Calmiquor',
  quor: 'Quor',
  merfo: 'Merfo',
};

/** Draws a logo into its box, as large as it fits. */
export function Logo({ name, size, color }: LogoProps) {
  const { box, shapes } = logoArtwork[name];
  const painted = color
    ? shapes.map(shape => ({ ...shape, fill: shape.fill && color, stroke: shape.stroke && color }))
    : shapes;
  return (
    <View
      accessible
      role="img"
      aria-label={LABELS[name]}
      style={{ width: Number(size.width), height: Number(size.height) }}
    >
      <Drawing box={box} shapes={painted} />
    </View>
  );
}
