/*
 * Holds the colours, type sizes, weights, spacings and borders that the brand sets start from.
 * Each set spreads this object first and its own values after it, so a later key wins and a key
 * added here reaches them all. The type of the object is half of `Tokens`, so renaming or removing
 * a key changes what every theme offers. Some values go further than their own key: the
 * subscription colours also serve as the brand colours of one set, and the white of the content is
 * the label colour on highlighted buttons. Equal colours under different names are written out
 * separately, so changing one leaves the others.
 */
import type { TextStyle } from 'react-native';
import { fontStack } from '../styling/fontStack';

/**
 * React Native's own union of weights, without the `undefined` that an optional style field brings
 * along.
 */
type FontWeight = NonNullable<TextStyle['fontWeight']>;

/**
 * The annotation keeps the weights usable in a text style: a bare '400' would widen to `string` as
 * a property of the object below, and a style doesn't take that.
 */
const regular: FontWeight = '400';
const medium: FontWeight = '500';
const bold: FontWeight = '700';

/** What all brands share; a brand's set lies over it. Lengths are points. */
export const baseTokens = {
  colorContent300: '#CFD0D8',
  colorContent400: '#9398AB',
  colorContent500: '#6A7086',
  colorContent700: '#4E5161',
  colorContent900: '#2C2E38',
  colorContentWhite: '#FFFFFF',
  colorContentDark: '#4E5161',
  colorContentBlack: '#1B1B1C',
  colorContentMedium: '#6A7086',
  colorContentLightest: '#E8E9EB',

  colorBackground100: '#F7F7F9',
  colorBackground200: '#EDEEF2',
  colorBackground300: '#D5D7E0',
  colorBackground400: '#9398AB',
  colorBackground500: '#71768E',
  colorBackground700: '#4E5161',
  colorBackground900: '#2C2E38',
  colorBackgroundWhite: '#FFFFFF',
  colorBackgroundBlack: '#1B1B1C',
  colorBackgroundDarker: '#000000',

  colorFeedbackInformative100: '#E8F3FC',
  colorFeedbackInformative500: '#0B66B0',
  colorFeedbackPositive100: '#E6F4EB',
  colorFeedbackPositive500: '#057D3B',
  colorFeedbackPositivePure: '#138647',
  colorFeedbackNegative100: '#FCEEF1',
  colorFeedbackNegative500: '#B00020',
  colorFeedbackNegativeAlternative500: '#C2185B',
  colorFeedbackWarning100: '#FFF0CC',
  colorFeedbackWarning500: '#B86E00',
  colorPositivePure: '#138647',

  colorSubscription100: '#F9F2FF',
  colorSubscription500: '#8D3FF9',
  colorSubscription900: '#631BB6',
  colorSubscriptionPure: '#8D3FF9',

  colorTagRed100: '#FDE9EA',
  colorTagRed700: '#A8071A',
  colorTagOrange100: '#FFF0E0',
  colorTagOrange700: '#9A4A00',
  colorTagYellow100: '#FFF7D6',
  colorTagYellow700: '#7A5B00',
  colorTagGreen100: '#E6F4EB',
  colorTagGreen700: '#0C5B30',
  colorTagTurquesa100: '#DDF5F7',
  colorTagTurquesa700: '#0B5F68',
  colorTagBlue100: '#E8F3FC',
  colorTagBlue700: '#0B4F8A',
  colorTagPurple100: '#F9F2FF',
  colorTagPurple700: '#631BB6',
  colorTagPink100: '#FCEEF6',
  colorTagPink700: '#9B1263',
  colorTagGray100: '#EDEEF2',
  colorTagGray700: '#4E5161',

  colorNeutralWhite: '#FFFFFF',
  colorNeutralLightest: '#EDEEF2',
  colorNeutralLight: '#CFD0D8',
  colorNeutralMedium: '#71768E',
  colorNeutralDark: '#4E5161',
  colorNeutralDarkest: '#2C2E38',

  fontFamilyGlobal: fontStack('Inter'),
  fontFamilyHighlight: fontStack('Inter'),

  fontSizeNano: 12,
  fontSizeMicro: 14,
  fontSizeTiny: 16,
  fontSizeSmall: 20,
  fontSizeMedium: 24,

  fontWeightRegular: regular,
  fontWeightMedium: medium,
  fontWeightBold: bold,
  globalFontWeightRegular: regular,
  globalFontWeightMedium: medium,
  globalFontWeightBold: bold,

  lineHeightDefault: 20,

  spacingInlineNano: 4,
  spacingInlineMicro: 8,
  spacingInlineTiny: 16,
  spacingInlineSmall: 24,
  spacingInlineMedium: 32,

  spacingStackNano: 4,
  spacingStackMicro: 8,
  spacingStackTiny: 16,
  spacingStackSmall: 24,
  spacingStackMedium: 40,

  spacingInsetMicro: 8,
  spacingInsetTiny: 16,
  spacingInsetSmall: 24,
  spacingSquishTiny: 16,

  borderRadiusRounded: 8,
  borderWidthHairline: 1,
  borderWidthThin: 2,
  borderWidthThick: 4,

  opacityLevelWeakest: 0.16,
};
