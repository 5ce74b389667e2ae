import { Drawing, type DrawingProps, type Shape } from '@zq-bc/design-system';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import glyphs from './glyphs.json';
import type { IconName } from './KitIcon';
import { ZoltThemeDefault } from './theme';

export interface PictureProps {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** Makes a component of a drawing. Without a width or a height it has the drawing's own. */
export function picture({ box, shapes }: DrawingProps) {
  const [ownWidth, ownHeight] = box;
  // biome-ignore lint/correctness/noComponentHookFactories: called once a picture, when its module loads
  return function Picture({ width = ownWidth, height = ownHeight, style }: PictureProps) {
    return (
      <View aria-hidden style={[{ width, height }, style]}>
        <Drawing box={box} shapes={shapes} />
      </View>
    );
  };
}

const { brands, greys } = ZoltThemeDefault.colorsZolt;

export const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0 ${r} ${r} 0 1 0-${2 * r} 0z`;

/** A small sign on a coloured disc. */
export const badge = (sign: IconName, fill: string, [x, y, r]: [number, number, number]): Shape[] => [
  { d: circle(x, y, r + 3), fill: greys.white },
  { d: circle(x, y, r), fill },
  {
    d: glyphs[sign],
    fill: greys.white,
    transform: `translate(${x - r * 0.7} ${y - r * 0.7}) scale(${(r * 1.4) / 24})`,
  },
];

/** An illustration: one large object on a soft ground, and a small sign that says what is the matter. */
export const scene = (main: IconName, sign?: IconName, signFill: string = brands.purple) =>
  picture({
    box: [200, 150],
    shapes: [
      { d: 'M32 82C27 44 56 16 98 15s76 24 77 60-24 55-69 56-69-16-74-49z', fill: '#E3F4FF' },
      { d: `${circle(26, 40, 4)}${circle(178, 118, 3)}`, fill: brands.primaryLight },
      { d: 'M170 26v12M164 32h12M20 104v8M16 108h8', stroke: brands.yellow, strokeWidth: 3 },
      { d: 'M30 131h140', stroke: brands.primaryLight, strokeWidth: 3 },
      { d: glyphs[main], fill: brands.secondaryLight, transform: 'translate(56 32) scale(4)' },
      { d: glyphs[main], fill: brands.secondary, transform: 'translate(52 28) scale(4)' },
      ...(sign ? badge(sign, signFill, [148, 106, 18]) : []),
    ],
  });

/** An icon of the kit as a picture. */
export const sign = (name: IconName, fill: string = brands.secondary) =>
  picture({ box: [24, 24], shapes: [{ d: glyphs[name], fill }] });

/** An icon on a coloured disc. */
export const disc = (name: IconName, fill: string) =>
  picture({ box: [45, 45], shapes: badge(name, fill, [22.5, 22.5, 19.5]) });
