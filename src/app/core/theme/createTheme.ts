import { createColors } from './colors';
import { createFontFamily } from './fontFamilies';
import { type BrandPalette, neutral, signal } from './palettes';
import * as scales from './scales';
import type { ThemeFlavor } from './ThemeFlavor';

const { white, grey50, grey100, grey200, grey400, grey500, grey700, grey900 } = neutral;

/** Pictures are named by their path in the asset tables. */
const asset = {
  navBar: {
    back: 'icon.atomic.chevronLeft',
    backPbm: 'icon.atomic.chevronLeft',
    backZolt: 'icon.atomic.chevronLeft',
    oldBack: 'icon.atomic.chevronLeft',
    cart: 'icon.custom.cart',
    close: 'icon.atomic.close',
    filter: 'icon.custom.filter',
    sort: 'icon.custom.sort',
  },
  tabBar: { buy: 'icon.custom.buy' },
  custom: { sortFilter: {} as Record<string, string> },
};

export function createTheme(theme: ThemeFlavor, palette: BrandPalette) {
  const { brand100, brand500, brand900, corners } = palette;
  const color = createColors(palette);
  const fontFamily = createFontFamily(palette.text);
  const card = { titleColor: grey900, backgroundColor: white, backgroundTextsColor: brand100 };
  return {
    ...scales,
    theme,
    color,
    fontFamily,
    redesignTheme: {
      color: {
        background: { shade100: grey50, shade500: grey500, shade800: grey700 },
        black: { medium: grey900 },
        brand: { brand100, brand500, brand900 },
        content: { shade300: grey200, shade500: grey500, shade700: grey700, shade900: grey900 },
        feedback: {
          positive: { light: signal.positive100, medium: signal.positive500 },
          negative: { light: signal.negative100, medium: signal.negative500 },
        },
        gray: { light: grey200, medium: grey400, xmedium: grey500, dark: grey700 },
        neutral: { light: grey500, lightest: grey100 },
        white,
      },
      fontFamily: {
        primaryBold: fontFamily.OpenSans.bold,
        primarySemiBold: fontFamily.OpenSans.medium,
        secondary: fontFamily.primary.regular,
      },
      fontSize: { small: 12, medium: 14, large: 16, xlarge: 20 },
      fontWeight: { light: '300', regular: '400', bold: '700' },
      accordion: { textColor: grey900 },
    } as const,
    border: {
      width: 1,
      radius: corners.regular,
      radiusSmall: corners.small,
      radiusMedium: corners.medium,
      radiusLarge: corners.large,
      radiusXLarge: corners.xLarge,
      radiusXXLarge: corners.xxLarge,
      adherence: { radiusLarge: corners.xLarge },
    },
    buttonBorder: { width: 1 },
    newHeader: {
      backIcon: asset.navBar.back,
      cartIcon: asset.navBar.cart,
      backgroundColor: palette.header,
      fontColor: grey900,
      iconColor: palette.headerIcon,
      badgeColor: palette.highlight500,
    },
    header: { backgroundColor: palette.header },
    searchBar: { color: grey50, textColor: grey900, width: 1, style: 'solid' } as const,
    bottomSheet: { color: white, backgroundColor: brand500 },
    cardPbm: {
      ...card,
      titleDetail: brand500,
      subTitleColor: grey700,
      subTitleDetail: brand900,
      backgroundIconColor: brand100,
      button: { linkColor: brand500 },
    },
    cardMyBenefits: card,
    cardFrequentlyBuy: card,
    onBoarding: { font: { button: fontFamily.primary.bold } },
    couponTheme: { lineheight: { small: 16 } },
    asset,
  };
}

export type AppTheme = ReturnType<typeof createTheme>;
