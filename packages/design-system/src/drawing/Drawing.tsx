import Svg, { Path } from 'react-native-svg';
import { type DrawingProps, keyOf, pathProps, surfaceProps } from './shape';

/** Draws shapes as large as the view around them. */
export const Drawing = (drawing: DrawingProps) => (
  <Svg {...surfaceProps(drawing)}>
    {drawing.shapes.map(shape => (
      <Path key={keyOf(shape)} {...pathProps(shape)} />
    ))}
  </Svg>
);
