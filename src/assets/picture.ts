/** Colours that a picture names; the brand's theme gives their values. */
export type Paint =
  | 'ink'
  | 'paper'
  | 'shade'
  | 'brand'
  | 'brandSoft'
  | 'brandMid'
  | 'brandDark'
  | 'accent'
  | 'positive'
  | 'negative'
  | 'warning'
  | `#${string}`;

export interface Layer {
  d: string;
  fill?: Paint;
  stroke?: Paint;
  strokeWidth?: number;
  transform?: string;
}

export interface Picture {
  box: readonly [width: number, height: number];
  layers: readonly Layer[];
}

/** An icon may be given by its outline alone. */
export type AssetLeaf = string | Picture;
export interface AssetTree {
  readonly [name: string]: AssetLeaf | AssetTree;
}

const ICON_BOX = [24, 24] as const;
const ICON_STROKE = 1.75;

const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0 ${r} ${r} 0 1 0-${2 * r} 0`;

export const icon = (d: string, stroke: Paint = 'brand'): Picture => ({
  box: ICON_BOX,
  layers: [{ d, stroke, strokeWidth: ICON_STROKE }],
});

/** What closes or explains; in Calmitov's red it would look like an error. */
export const quiet = (d: string): Picture => icon(d, 'ink');

export const filledIcon = (d: string, fill: Paint, stroke: Paint = fill): Picture => ({
  box: ICON_BOX,
  layers: [{ d, fill, stroke, strokeWidth: ICON_STROKE }],
});

/** A small outline on a round coloured ground. */
export const disc = (d: string, fill: Paint, stroke: Paint = 'paper'): Picture => ({
  box: ICON_BOX,
  layers: [
    { d: circle(12, 12, 12), fill },
    { d, stroke, strokeWidth: 2.4, transform: 'translate(5.4 5.4) scale(.55)' },
  ],
});

/** The brand's soft ground, on which illustrations stand. */
export const stage: Picture = {
  box: [200, 150],
  layers: [
    { d: 'M32 82C27 44 56 16 98 15s76 24 77 60-24 55-69 56-69-16-74-49z', fill: 'brandSoft' },
    { d: `${circle(26, 40, 4)}${circle(178, 118, 3)}`, fill: 'brandMid' },
    { d: 'M170 26v12M164 32h12M20 104v8M16 108h8', stroke: 'accent', strokeWidth: 2.5 },
    { d: 'M30 131h140', stroke: 'brandMid', strokeWidth: 3 },
  ],
};

/** An illustration: one large object, and a small sign that says what is the matter. */
export const scene = (main: string, sign?: string, signFill: Paint = 'accent'): Picture => ({
  box: stage.box,
  layers: [
    ...stage.layers,
    { d: main, fill: 'paper', stroke: 'brandDark', strokeWidth: 0.9, transform: 'translate(53 28) scale(4)' },
    ...(sign
      ? [
          { d: circle(144, 106, 22), fill: 'paper' as const },
          { d: circle(144, 106, 18), fill: signFill },
          {
            d: sign,
            stroke: 'paper' as const,
            strokeWidth: 2.4,
            transform: 'translate(133.2 95.2) scale(.9)',
          },
        ]
      : []),
  ],
});

/** A wide ground for an icon at its left and a text beside it. */
export const note: Picture = {
  box: [328, 120],
  layers: [
    { d: 'M0 0h328v120H0z', fill: 'brandSoft' },
    { d: 'M110 120C120 76 92 30 44 20 26 16 10 19 0 24v96z', fill: 'brandMid' },
  ],
};

/** A wide dark ground for a light text anywhere on it. */
export const darkBanner = (main: string): Picture => ({
  box: [328, 120],
  layers: [
    { d: 'M0 0h328v120H0z', fill: '#1E1F26' },
    { d: 'M196 120c-8-52 22-96 78-104 22-3 40 0 54 6v98z', fill: '#2C2E38' },
    { d: main, stroke: '#4A4D5C', strokeWidth: 0.9, transform: 'translate(232 22) scale(3.2)' },
  ],
});

/** A light ground for a text that may run over all of it. */
export const quietBanner: Picture = {
  box: [328, 120],
  layers: [
    { d: 'M0 0h328v120H0z', fill: 'paper' },
    { d: 'M196 120c-8-52 22-96 78-104 22-3 40 0 54 6v98z', fill: 'brandSoft' },
  ],
};

/** A wide ground for a text at its left, with an object at its right. */
export const banner = (main: string, fill: Paint = 'brandSoft', stroke: Paint = 'brandDark'): Picture => ({
  box: [328, 120],
  layers: [
    { d: 'M0 0h328v120H0z', fill },
    { d: 'M196 120c-8-52 22-96 78-104 22-3 40 0 54 6v98z', fill: 'brandMid' },
    { d: main, fill: 'paper', stroke, strokeWidth: 0.9, transform: 'translate(232 22) scale(3.2)' },
  ],
});
