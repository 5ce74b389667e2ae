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

/** What the element of a drawing takes. */
export const surfaceProps = ({ box: [width, height], cover }: DrawingProps) => ({
  width: '100%',
  height: '100%',
  viewBox: `0 0 ${width} ${height}`,
  preserveAspectRatio: cover ? 'xMidYMid slice' : 'xMidYMid meet',
});

/** What the element of a shape takes. */
export const pathProps = ({ fill = 'none', ...shape }: Shape) =>
  ({ ...shape, fill, strokeLinecap: 'round', strokeLinejoin: 'round' }) as const;

export const keyOf = ({ d, fill, stroke, transform }: Shape) => `${d}${fill}${stroke}${transform}`;
