import { Drawing, type Shape } from '@zq-bc/design-system';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import glyphs from './glyphs.json';
import { ZoltThemeDefault } from './theme';

export type IconName = keyof typeof glyphs;
/** An icon of the kit by its name, or an outline on a grid of 24. */
export type IconSource = IconName | Shape;

export interface KitIconProps {
  source: IconSource;
  size?: number;
  color?: string;
  /** Its `color` counts for the icon. */
  style?: StyleProp<TextStyle>;
}

const shapeOf = (source: IconSource): Shape => (typeof source === 'string' ? { d: glyphs[source] } : source);

export function KitIcon({
  source,
  size = 16,
  color = ZoltThemeDefault.colorsZolt.greys.grey8,
  style,
}: KitIconProps) {
  const { color: ownColor, ...place } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={[{ width: size, height: size }, place as ViewStyle]} aria-hidden>
      <Drawing box={[24, 24]} shapes={[{ fill: String(ownColor ?? color), ...shapeOf(source) }]} />
    </View>
  );
}
