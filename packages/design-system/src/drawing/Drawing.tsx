import Svg, { Path } from 'react-native-svg';
import type { DrawingProps } from './shape';

/** Draws shapes as large as the view around them. */
export function Drawing({ box, shapes, cover }: DrawingProps) {
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox={`0 0 ${box[0]} ${box[1]}`}
      preserveAspectRatio={cover ? 'xMidYMid slice' : 'xMidYMid meet'}
    >
      {shapes.map(({ d, fill = 'none', stroke, strokeWidth, transform }) => (
        <Path
          key={`${d}${fill}${stroke}${transform}`}
          d={d}
          fill={fill}
          stroke={stroke}
          strokeWidth={strokeWidth}
          transform={transform}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  );
}
