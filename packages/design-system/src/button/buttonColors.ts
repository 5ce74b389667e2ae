import { convertRGBToRGBA } from '../theme/colors';
import type { Theme } from '../theme/getTheme';
import type { ColorTokenName } from '../tokens/tokenSets';

/** A token's colour, alone or at an opacity. */
type Tint = ColorTokenName | 'transparent' | [ColorTokenName, number | 'opacityLevelWeakest'];

interface Look {
  fill: { rest: Tint; pressed: Tint; disabled: Tint };
  content: { rest: Tint; pressed: Tint; disabled: Tint };
  spinner: Tint;
}

const look = (
  [rest, pressed, disabled]: [Tint, Tint, Tint],
  [contentRest, contentPressed, contentDisabled]: [Tint, Tint, Tint],
  spinner: Tint,
): Look => ({
  fill: { rest, pressed, disabled },
  content: { rest: contentRest, pressed: contentPressed, disabled: contentDisabled },
  spinner,
});

const solid = (color: 'Brand' | 'Highlight' | 'Subscription', label: Tint, spinner: Tint) =>
  look(
    [`color${color}500`, `color${color}900`, 'colorBackground400'],
    [label, 'colorContentWhite', 'colorContentWhite'],
    spinner,
  );

const clear = (overlay: Tint, content: [Tint, Tint, Tint], spinner: Tint) =>
  look(['transparent', overlay, 'transparent'], content, spinner);

const brand: Tint = ['colorBrand500', 'opacityLevelWeakest'];
const highlight: Tint = ['colorHighlight500', 'opacityLevelWeakest'];
const subscription: Tint = ['colorSubscription500', 'opacityLevelWeakest'];
const dark: Tint = ['colorBackgroundBlack', 'opacityLevelWeakest'];
const fixedDark: Tint = ['colorBackgroundBlack', 0.2];

const allWhite: [Tint, Tint, Tint] = ['colorContentWhite', 'colorContentWhite', 'colorContentWhite'];
const allDark: [Tint, Tint, Tint] = ['colorContent900', 'colorContent900', 'colorContent900'];
const quiet: [Tint, Tint, Tint] = ['colorContent500', 'colorContent900', 'colorContent400'];
const ofSubscription: [Tint, Tint, Tint] = [
  'colorSubscription500',
  'colorSubscription900',
  'colorContent400',
];

const looks = {
  primary: solid('Brand', 'colorContentWhite', 'colorBackgroundWhite'),
  secondary: clear(brand, ['colorBrand500', 'colorBrand900', 'colorBackground400'], 'colorBrand500'),
  ghost: clear(brand, ['colorBrand500', 'colorBrand900', 'colorBackground400'], 'colorBrand500'),
  'icon-only': clear(brand, ['colorBrand500', 'colorBrand900', 'colorContent400'], 'colorBrand500'),

  conversion: solid(
    'Highlight',
    'colorButtonLabelHighlightPrimaryEnabled',
    'colorButtonLabelHighlightPrimaryEnabled',
  ),
  'conversion-secondary': clear(
    highlight,
    ['colorButtonLabelHighlightSecondaryEnabled', 'colorHighlight900', 'colorBackground400'],
    'colorHighlight500',
  ),
  'conversion-ghost': clear(
    highlight,
    ['colorButtonLabelHighlightTertiaryEnabled', 'colorHighlight900', 'colorContent400'],
    'colorHighlight500',
  ),

  'secondary-icon-only': clear(dark, quiet, 'colorHighlight500'),

  black: look(
    ['colorBackgroundBlack', 'colorBackgroundDarker', ['colorBackground400', 0.48]],
    allWhite,
    'colorContentWhite',
  ),
  'black-secondary': clear(
    fixedDark,
    ['colorContent900', 'colorBackgroundBlack', 'colorContent900'],
    'colorBackgroundBlack',
  ),
  'black-ghost': clear(fixedDark, allDark, 'colorBackgroundBlack'),
  'black-icon-only': clear(fixedDark, allDark, 'colorBackgroundBlack'),

  white: look(
    ['colorBackgroundWhite', 'colorBackground300', 'colorBackgroundWhite'],
    allDark,
    'colorBackgroundBlack',
  ),
  'white-secondary': clear(fixedDark, allWhite, 'colorBackgroundWhite'),
  'white-ghost': clear(fixedDark, allDark, 'colorBackgroundWhite'),
  'white-icon-only': clear(fixedDark, allWhite, 'colorBackgroundWhite'),

  notification: clear(dark, quiet, 'colorBackgroundBlack'),
  'notification-with-quantity': clear(dark, quiet, 'colorBackgroundBlack'),

  subscription: solid('Subscription', 'colorContentWhite', 'colorBackgroundWhite'),
  'subscription-secondary': clear(subscription, ofSubscription, 'colorSubscription500'),
  'subscription-ghost': clear(subscription, ofSubscription, 'colorSubscription500'),
  'subscription-icon-only': clear(subscription, ofSubscription, 'colorSubscription500'),
} satisfies Record<string, Look>;

export type ButtonStyleType = keyof typeof looks;

interface StateColors {
  enabled: string;
  disabled: string;
}

function colorOf(theme: Theme, tint: Tint): string {
  if (tint === 'transparent') return tint;
  if (typeof tint === 'string') return theme[tint];
  const [name, opacity] = tint;
  return convertRGBToRGBA(theme[name], typeof opacity === 'number' ? opacity : theme[opacity]);
}

/** Works a record out once per theme: buttons are many, themes few. */
function oncePerTheme<T>(make: (theme: Theme) => T): (theme: Theme) => T {
  const made = new WeakMap<Theme, T>();
  return theme => {
    const known = made.get(theme) ?? make(theme);
    made.set(theme, known);
    return known;
  };
}

const byStyleType = <T>(make: (of: Look, styleType: ButtonStyleType) => T) =>
  Object.fromEntries(
    Object.entries(looks).map(([styleType, of]) => [styleType, make(of, styleType as ButtonStyleType)]),
  ) as Record<ButtonStyleType, T>;

function stateColors(part: (of: Look, styleType: ButtonStyleType) => Look['fill']) {
  const make = (state: 'rest' | 'pressed') =>
    oncePerTheme(theme =>
      byStyleType((of, styleType) => {
        const tints = part(of, styleType);
        return { enabled: colorOf(theme, tints[state]), disabled: colorOf(theme, tints.disabled) };
      }),
    );
  const atRest = make('rest');
  const whilePressed = make('pressed');
  return (theme: Theme, pressed = false) => (pressed ? whilePressed : atRest)(theme);
}

const noBorder: Look['fill'] = { rest: 'transparent', pressed: 'transparent', disabled: 'transparent' };

export const getContainerBG = stateColors(of => of.fill);
export const getInnerContentColor = stateColors(of => of.content);
/** Only the secondary buttons have a line around them, in the colour of their label. */
export const getContainerBorderColor = stateColors((of, styleType) =>
  styleType.endsWith('secondary') ? of.content : noBorder,
);

export function getQuantityIconColor(theme: Theme, pressed = false) {
  const colors: StateColors = {
    enabled: pressed ? theme.colorBrand900 : theme.colorBrand500,
    disabled: theme.colorContent400,
  };
  return { notification: colors, 'notification-with-quantity': colors };
}

/** What a rule gives a style type: disabled, at rest and pressed. */
export function inStates<S extends string>(
  rule: (theme: Theme, pressed?: boolean) => Record<S, StateColors>,
  theme: Theme,
  styleType: S,
): [string, string, string] {
  const { enabled, disabled } = rule(theme)[styleType];
  return [disabled, enabled, rule(theme, true)[styleType].enabled];
}

export const getRefreshColor = oncePerTheme(theme => byStyleType(of => colorOf(theme, of.spinner)));
