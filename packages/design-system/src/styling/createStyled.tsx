import type { ComponentProps, ComponentType } from 'react';
import {
  Animated,
  type ImageStyle,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useThemeRecord } from './ThemeContext';

type AnyStyle = ViewStyle | TextStyle | ImageStyle;
// biome-ignore lint/suspicious/noExplicitAny: any component can be styled
type Styleable = ComponentType<any>;

const native = new Set<Styleable>([View, Text, Pressable, ScrollView, Animated.View]);

const styleName =
  /^(width|height|(min|max)(Width|Height)|(margin|padding|border|flex|font|align|justify)\w*|color|backgroundColor|opacity|position|top|right|bottom|left|gap|overflow)$/;

/** Else Android breaks long words without a hyphen. */
const hyphens = { android_hyphenationFrequency: 'normal' };
const wordsOf = (Component: Styleable) => (Component === Text ? hyphens : undefined);

/** Phones take a prop that is called like a style for the style itself, whatever the look makes of it. */
const withoutLook = <Props extends object>(props: Props): Props =>
  Object.fromEntries(Object.entries(props).filter(([name]) => !styleName.test(name))) as Props;

/**
 * Makes a `styled` function for one kind of theme:
 *
 *     const Title = styled(Text)(theme => ({ color: theme.color.primary }));
 *     const Dot = styled(View)<{ active: boolean }>((theme, { active }) => ({ opacity: active ? 1 : 0.5 }));
 *
 * A style that takes only the theme is built once per theme. A `style` given by the caller lies on top.
 */
export function createStyled<Theme extends object>() {
  return <C extends Styleable>(Component: C) =>
    <Own extends object = object>(
      style: AnyStyle | ((theme: Theme, props: Own & ComponentProps<C>) => AnyStyle),
    ): ComponentType<ComponentProps<C> & Own> => {
      const build = typeof style === 'function' ? style : () => style;
      const needsProps = build.length > 1;
      const built = new WeakMap<Theme, AnyStyle>();

      const styleFor = (theme: Theme, props: Own & ComponentProps<C>): AnyStyle => {
        if (needsProps) return build(theme, props);
        let known = built.get(theme);
        if (!known) {
          known = StyleSheet.create({ style: build(theme, props) }).style;
          built.set(theme, known);
        }
        return known;
      };

      // biome-ignore lint/correctness/noComponentHookFactories: called once a styled piece, when its module loads
      function Styled(props: ComponentProps<C> & Own) {
        const own = styleFor(useThemeRecord<Theme>(), props);
        const given = (props as { style?: StyleProp<AnyStyle> }).style;
        const passedOn = needsProps && native.has(Component) ? withoutLook(props) : props;
        const all = {
          ...wordsOf(Component),
          ...passedOn,
          style: given ? [own, given] : own,
        } as ComponentProps<C>;
        return <Component {...all} />;
      }
      Styled.displayName = `Styled(${Component.displayName ?? Component.name ?? 'Component'})`;
      return Styled;
    };
}
