import type { DrawingProps } from './shape';

/** Draws shapes as large as the view around them. The browser draws SVG itself, which spares the library. */
export function Drawing({ box, shapes, cover }: DrawingProps) {
  return (
    <svg
      aria-hidden="true"
      width="100%"
      height="100%"
      viewBox={`0 0 ${box[0]} ${box[1]}`}
      preserveAspectRatio={cover ? 'xMidYMid slice' : 'xMidYMid meet'}
      style={{ display: 'block' }}
    >
      {shapes.map(({ d, fill = 'none', stroke, strokeWidth, transform }) => (
        <path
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
    </svg>
  );
}
