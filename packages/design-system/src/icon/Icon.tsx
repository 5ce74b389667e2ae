import { Component } from 'react';
import { Animated, View } from 'react-native';
import { Drawing } from '../drawing/Drawing';
import { ThemeContext } from '../styling/ThemeContext';
import type { ColorTokenName } from '../tokens/tokenSets';
import { findGlyph, GRID, loadGlyphs } from './glyphs';

const POINTS = { small: 16, medium: 24, large: 32 };

export type IconSize = keyof typeof POINTS;

const nameOf = ({ symbol }: IconProps) => symbol.replace('zqicon-', '');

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

  override componentDidMount() {
    this.complete();
  }

  override componentDidUpdate() {
    this.complete();
  }

  override render() {
    const { size, color, colorName } = this.props;
    const tokens = this.context as Record<string, string>;
    const glyph = findGlyph(nameOf(this.props));
    const points = (size && POINTS[size]) ?? GRID;
    const ownColor = color || (colorName && tokens[colorName]) || 'black';
    const shapes = glyph?.paths.map((d, index) => ({ d, fill: glyph.attrs[index]?.fill ?? ownColor })) ?? [];
    return (
      <View style={{ width: points, height: points }} aria-hidden>
        <Drawing box={[GRID, GRID]} shapes={shapes} />
      </View>
    );
  }

  private complete() {
    if (!findGlyph(nameOf(this.props))) void loadGlyphs().then(() => this.forceUpdate());
  }
}

export const AnimatedIcon = Animated.createAnimatedComponent(Icon);
