import { WHITELABEL_TOKENS as neutral } from '@zq-bc/design-system';
import type { Palette } from './palettes';

/** Greys, from the lightest ground to the darkest text. */
export const grey = {
  50: neutral.colorBackground100,
  100: neutral.colorBackground200,
  200: neutral.colorBackground300,
  400: neutral.colorContent400,
  500: neutral.colorContent500,
  700: neutral.colorContent700,
  900: neutral.colorContent900,
};

export const signal = {
  positive100: neutral.colorFeedbackPositive100,
  positive500: neutral.colorFeedbackPositive500,
  negative100: neutral.colorFeedbackNegative100,
  negative500: neutral.colorFeedbackNegative500,
  warning100: neutral.colorFeedbackWarning100,
  warning500: neutral.colorTagYellow700,
  informative500: neutral.colorFeedbackInformative500,
  subscription100: neutral.colorSubscription100,
  subscription500: neutral.colorSubscription500,
};

const white = neutral.colorContentWhite;
const black = neutral.colorContentBlack;

const violet = { light: '#EFE6FD', medium: '#8A55E5', primary: '#6A2BD9', dark: '#4B1D9E' };

/** The loyalty programme's colours are its own in either brand. */
const zolt = {
  darkerViolet: violet.dark,
  lightViolet: violet.light,
  highlight: {
    light: violet.light,
    medium: violet.medium,
    primary: violet.primary,
    secondary: violet.dark,
    accessory: '#B3226E',
    tagGetMoreZolt: neutral.colorTagBlue700,
  },
  neutral: { medium: grey[500], dark: grey[900], darkest: black },
  rainbow: { pink: '#E8308A', green: '#1FAF6B', violet: violet.primary, blue: '#2A8CE8', yellow: '#F5B82E' },
};

const benvira = {
  main: '#00695C',
  green: '#0B8043',
  orange: '#E8710A',
  black,
  gray: grey[500],
  grayDark: grey[700],
};

/** Colours by the names that components look up; a host button's type is the name of its colour. */
export function createColors(palette: Palette) {
  const { tokens, highlight100, highlight500, discount, dashes, invitation, badge } = palette;
  const { colorBrand100: brand100, colorBrand500: brand500, colorBrand900: brand900 } = tokens;
  const account = {
    red: brand500,
    green: brand500,
    error: signal.negative500,
    darkGray: grey[900],
    gray: grey[500],
    lightGray: grey[200],
  };
  return {
    white,
    black,
    blackLight: grey[900],
    xBlack: black,
    grayXLight: grey[50],
    grayLight: grey[200],
    gray: grey[500],
    grayDark: grey[700],
    grayXDark: grey[900],
    disabled: grey[400],
    outOfStock: grey[500],
    discountDisclaimer: grey[500],
    inputInfo: grey[500],
    overlay: 'rgba(30, 31, 38, 0.64)',
    alpha: '33',

    primary: brand500,
    secondary: brand500,
    callToAction: brand500,
    newPrimary: brand500,
    newSecondary: brand500,
    newSecondary2: brand900,
    onboarding: brand500,
    blackInWhite: white,
    coupon: brand500,
    accessory2: brand500,
    accessory3: grey[200],
    accessory4: brand500,
    accessory6: white,
    flagNew: signal.positive500,
    facebook: '#1565D8',

    success: signal.positive500,
    alert: signal.negative500,
    warning2: signal.warning100,
    greenDark: signal.positive500,
    greenLight: signal.positive100,
    toast: { warning: signal.warning500 },
    cepInput: { error: signal.negative500 },
    tag: { infoText: signal.informative500 },
    contextual: { subscription100: signal.subscription100, subscription500: signal.subscription500 },
    subscription: signal.subscription500,
    subscriptionSecondary: signal.subscription100,
    subscriptionOutline: white,

    discount,
    dashes,
    invitation,
    badge,

    brand: { lightest: brand100, pure: brand500 },
    redesignTheme: {
      black: { medium: grey[900] },
      brand100,
      brand200: brand100,
      brand500,
      brand900,
      brand500Opacity16: `${brand500}29`,
    },
    global: {
      feedback: { negative100: signal.negative100, negative500: signal.negative500 },
      neutral: { background: grey[50], lightest: grey[100], medium: grey[500], dark: grey[900] },
    },
    global2: { neutral: { lightest: grey[50], medium: grey[500], dark: grey[900] } },

    account,
    passwordRecovery: account,
    adherence: { brand200: brand100 },
    blackfriday: { tag: { black, white, primary: '#FECB44' } },
    category: { grayIndependence: grey[700] },
    globalAddress: { blueGray: grey[500], gunmetalGrey: grey[900] },
    myCoupons: { title: grey[900] },
    regionWarning: signal.warning500,
    schedule: { searchButtonBar: brand500 },
    buyAndPickUp: {
      bgButton: brand500,
      bgGlobal200: grey[100],
      bgGlobal300: grey[200],
      bgGlobal350: grey[400],
      bgLightest: brand100,
      borderGray: grey[200],
      brownText: signal.warning500,
      content500: grey[500],
      grayText: grey[500],
      greenText: signal.positive500,
      redText: signal.negative500,
      lightGrayText: grey[500],
      text: grey[900],
      textBrand: brand500,
      textSecondary: grey[700],
      warningCol: signal.warning500,
      warningColor: signal.warning500,
    },
    cancellation: {
      primary: brand500,
      desactive: grey[500],
      buttonDesactive: grey[200],
      buttonTextDesactive: grey[500],
      bannerSac: brand100,
      bannerSac2: highlight100,
      bottomTextColor: brand900,
      containerAlertCard: signal.warning100,
      footer: grey[50],
    },
    chatBot: {
      buttonText: brand500,
      dark: brand900,
      light: grey[50],
      gray: grey[500],
      open: signal.positive500,
      close: signal.negative500,
    },
    store: {
      black: grey[900],
      darkGray: grey[700],
      gray: grey[500],
      lightGray: grey[100],
      buttonBackground: brand100,
      buttonText: brand500,
      open: signal.positive500,
      close: signal.negative500,
      // Several of these stand in each row of a list, so none of them is loud.
      route: grey[100],
      phone: grey[100],
      mobile: grey[100],
      brochure: grey[100],
      refetchBack: brand100,
      refetchText: brand500,
      seeMore: brand500,
      tagText: grey[900],
    },
    zivo: {
      home: brand500,
      primary: brand500,
      button: brand500,
      title: grey[900],
      bonus: signal.positive500,
      highlight: brand500,
      badgeColor: highlight100,
      badgeText: highlight500,
      toastError: signal.negative500,
      selected: palette.offers,
    },
    zivoNrp: brand500,
    prime: { background: signal.warning100, color: signal.warning500 },
    zolt,
    benvira,
  };
}
