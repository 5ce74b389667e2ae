import { createColors, grey, signal } from './colors';
import { createFontFamily } from './createFontFamily';
import type { Palette } from './palettes';
import * as scales from './scales';
import type { ThemeFlavor } from './ThemeFlavor';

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
  custom: {
    /** The sort options in their order, by the keys of their texts. */
    sortFilter: {
      relevance: 'icon.sortFilter.relevancia',
      lowestPrice: 'icon.sortFilter.menorPreco',
      biggestPrice: 'icon.sortFilter.maiorPreco',
      bestSellers: 'icon.sortFilter.maisVendidos',
      bestRated: 'icon.sortFilter.melhoresAvaliados',
      biggestDiscount: 'icon.sortFilter.maiorDesconto',
    },
  },
};

export function createTheme(theme: ThemeFlavor, palette: Palette) {
  const { corners, tokens } = palette;
  const { colorBrand100: brand100, colorBrand500: brand500, colorBrand900: brand900 } = tokens;
  const color = createColors(palette);
  const { white } = color;
  const fontFamily = createFontFamily(palette.text);
  const card = { titleColor: grey[900], backgroundColor: white, backgroundTextsColor: brand100 };
  return {
    ...scales,
    theme,
    color,
    fontFamily,
    redesignTheme: {
      color: {
        background: { shade100: grey[50], shade500: grey[500], shade800: grey[700] },
        black: { medium: grey[900] },
        brand: { brand100, brand500, brand900 },
        content: {
          shade200: grey[100],
          shade300: grey[200],
          shade500: grey[500],
          shade700: grey[700],
          shade900: grey[900],
        },
        feedback: {
          positive: { light: signal.positive100, medium: signal.positive500 },
          negative: { light: signal.negative100, medium: signal.negative500 },
        },
        gray: { light: grey[200], medium: grey[400], xmedium: grey[500], dark: grey[700] },
        neutral: { light: grey[500], lightest: grey[100] },
        white,
      },
      fontFamily: {
        primaryBold: fontFamily.OpenSans.bold,
        primarySemiBold: fontFamily.OpenSans.bold,
        secondary: fontFamily.primary.regular,
      },
      fontSize: { small: 12, medium: 14, large: 16, xlarge: 20 },
      fontWeight: { light: '300', regular: '400', bold: '700' },
      accordion: { textColor: grey[900] },
    } as const,
    border: {
      width: 1,
      radius: corners.regular,
      radiusSmall: 4,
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
      fontColor: grey[900],
      iconColor: color.primary,
      badgeColor: palette.highlight500,
    },
    header: { backgroundColor: palette.header },
    searchBar: { color: grey[50], textColor: grey[900], width: 1, style: 'solid' } as const,
    /** Of what leads away, such as a cancellation. */
    bottomSheet: { color: grey[700], backgroundColor: white },
    cardPbm: {
      ...card,
      titleDetail: brand500,
      subTitleColor: grey[700],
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
