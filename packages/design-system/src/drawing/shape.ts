/** A flat area (`fill`) or a line (`stroke`) of a drawing. */
export interface Shape {
  d: string;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  /** As SVG writes it: "translate(8 8) scale(2)". The line's width grows with the scale. */
  transform?: string;
}

export interface DrawingProps {
  /** Width and height of the grid on which the shapes are drawn. */
  box: readonly [number, number];
  shapes: readonly Shape[];
  /** How the drawing fits its place: whole, or covering it. */
  cover?: boolean;
}
