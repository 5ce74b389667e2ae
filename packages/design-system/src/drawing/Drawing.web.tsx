import { type DrawingProps, keyOf, pathProps, surfaceProps } from './shape';

/** Draws shapes as large as the view around them. The browser draws SVG itself, which spares the library. */
export const Drawing = (drawing: DrawingProps) => (
  <svg aria-hidden="true" {...surfaceProps(drawing)} style={{ display: 'block' }}>
    {drawing.shapes.map(shape => (
      <path key={keyOf(shape)} {...pathProps(shape)} />
    ))}
  </svg>
);
