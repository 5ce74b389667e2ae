import type { ComponentProps, ComponentType } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { useThemeRecord } from './ThemeContext';

type AnyStyle = ViewStyle | TextStyle | ImageStyle;
// biome-ignore lint/suspicious/noExplicitAny: any component can be styled
type Styleable = ComponentType<any>;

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
        const all = { ...props, style: given ? [own, given] : own } as ComponentProps<C>;
        return <Component {...all} />;
      }
      Styled.displayName = `Styled(${Component.displayName ?? Component.name ?? 'Component'})`;
      return Styled;
    };
}
