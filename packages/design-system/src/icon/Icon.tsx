import { Component } from 'react';
import { Animated } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ThemeContext } from '../styling/ThemeContext';
import type { ColorTokenName } from '../tokens/tokenSets';
import { findGlyph, GRID } from './glyphs';

const POINTS = { small: 16, medium: 24, large: 32 };

export type IconSize = keyof typeof POINTS;

export interface IconProps {
  /** "zqicon-" and the glyph's name. */
  symbol: string;
  size?: IconSize;
  color?: string;
  colorName?: ColorTokenName;
}

/** A class, because only a component with an instance can have its colour animated. */
export class Icon extends Component<IconProps> {
  static override contextType = ThemeContext;

  override render() {
    const { symbol, size, color, colorName } = this.props;
    const tokens = this.context as Record<string, string>;
    const glyph = findGlyph(symbol.replace('zqicon-', ''));
    const points = (size && POINTS[size]) ?? GRID;
    return (
      <Svg
        width={points}
        height={points}
        viewBox={`0 0 ${GRID} ${GRID}`}
        fill={color || (colorName && tokens[colorName])}
        aria-hidden
      >
        {glyph?.paths.map((path, index) => (
          <Path key={path} d={path} fill={glyph.attrs[index]?.fill} />
        ))}
      </Svg>
    );
  }
}

export const AnimatedIcon = Animated.createAnimatedComponent(Icon);
