import { BRAND_TOKENS } from '@zq-bc/design-system';
import { type AppTheme, hues, ThemeFlavor } from '~/app/core/theme';

export interface ButtonLook {
  /** Fixes the colours and the font. */
  type?: string;
  outlined?: boolean;
  disabled?: boolean;
  loading?: boolean;
  /** The offers look. */
  zivoIcon?: boolean;
  increaseFontSize?: boolean;
}

type Colors = AppTheme['color'];
type Rule = (color: Colors, look: ButtonLook, theme: AppTheme) => string | undefined;
interface TypeColors {
  label?: Rule;
  border?: Rule;
  background?: Rule;
}

const white: Rule = color => color.white;
const pickUp: Rule = color => color.buyAndPickUp.bgButton;
const muted: Rule = color => color.buyAndPickUp.content500;
const pickUpGround: Rule = (color, { outlined }) => (outlined ? color.white : color.buyAndPickUp.bgButton);
const programme: TypeColors = {
  label: color => color.redesignTheme.black.medium,
  border: white,
  background: white,
};

/** Types whose colours aren't simply the theme colour of their name. */
const types: Record<string, TypeColors> = {
  secondary: { label: (color, { zivoIcon }) => (zivoIcon ? color.zivo.home : undefined) },
  newPrimary: { label: color => color.accessory6, border: color => color.newPrimary },
  secondaryWithBorder: {
    label: color => color.newSecondary2,
    border: color => color.redesignTheme.brand500,
    background: white,
  },
  coupon: { border: color => color.coupon },
  zivoHome: { border: color => color.zivo.home, background: color => color.zivo.home },
  blackFriday: { border: color => color.xBlack, background: color => color.xBlack },
  benvira: { label: white, border: white, background: color => color.benvira.main },
  highlight: { border: color => color.store.buttonText, background: color => color.store.buttonText },
  bottomSheet: {
    label: (_color, _look, theme) => theme.bottomSheet.color,
    border: () => BRAND_TOKENS.colorContentWhite,
    background: (_color, _look, theme) => theme.bottomSheet.backgroundColor,
  },
  pure: { label: white, border: color => color.brand.pure, background: color => color.brand.pure },
  lightest: {
    label: color => color.brand.pure,
    border: color => color.brand.lightest,
    background: color => color.brand.lightest,
  },
  blackInWhite: { label: color => color.global.neutral.dark },
  subscription: { background: color => color.subscription },
  subscriptionSecondary: {
    label: color => color.subscription,
    background: color => color.subscriptionSecondary,
  },
  subscriptionOutline: { label: color => color.subscription, background: color => color.subscriptionOutline },
  subscriptionText: { label: () => BRAND_TOKENS.colorSubscription500 },
  text: { label: () => hues.ink },
  zolt: { background: pickUpGround },
  buyAndPickup: {
    label: (color, { outlined }) => (outlined ? color.buyAndPickUp.bgButton : color.white),
    border: pickUp,
    background: pickUpGround,
  },
  'buyAndPickup.Secondary': { label: pickUp, border: white, background: white },
  'buyAndPickup.Secondary.border': { label: pickUp, border: pickUp, background: white },
  'buyAndPickup.Disable': { label: muted, border: muted, background: white },
  BuyPickupCancel: {
    label: (color, { disabled }) => (disabled ? color.white : color.buyAndPickUp.bgButton),
    border: color => color.redesignTheme.brand500,
    background: white,
  },
  pbm: programme,
  myBenefits: programme,
  zivoNrp: { background: (color, { outlined }) => (outlined ? color.white : color.zivoNrp) },
};

/** The screens of password recovery and account confirmation share one style. */
const handleTypesFromTheSameStyle = (type?: string) =>
  type === 'newPassword' || type === 'accountConfirmation';

function accountColor({ theme, color }: AppTheme): string {
  return theme === ThemeFlavor.CALMITOV ? color.passwordRecovery.red : color.passwordRecovery.green;
}

/** The theme colour that bears the type's name. */
function ownColor({ color }: AppTheme, type = 'primary'): string {
  const own = (color as Record<string, unknown>)[type];
  return typeof own === 'string' ? own : color.primary;
}

const typeColor = (part: keyof TypeColors, theme: AppTheme, look: ButtonLook) =>
  types[look.type ?? '']?.[part]?.(theme.color, look, theme);

export function getTextColor(theme: AppTheme, look: ButtonLook): string {
  if (look.disabled && look.outlined) return theme.color.gray;
  if (handleTypesFromTheSameStyle(look.type)) return look.outlined ? accountColor(theme) : theme.color.white;
  return typeColor('label', theme, look) ?? (look.outlined ? ownColor(theme, look.type) : theme.color.white);
}

export function getBorderColor(theme: AppTheme, look: ButtonLook): string {
  const isBrand = theme.theme !== ThemeFlavor.COMMON;
  if (look.loading || (look.disabled && isBrand)) return theme.color.disabled;
  if (handleTypesFromTheSameStyle(look.type)) return 'transparent';
  return typeColor('border', theme, look) ?? ownColor(theme, look.type);
}

export function getBackgroundColor(theme: AppTheme, look: ButtonLook): string {
  if (look.disabled) return theme.color.disabled;
  if (handleTypesFromTheSameStyle(look.type)) return accountColor(theme);
  const isWhite = look.outlined && theme.theme === ThemeFlavor.CALMITOV;
  return typeColor('background', theme, look) ?? (isWhite ? theme.color.white : ownColor(theme, look.type));
}

export function getFontFamily({ theme, fontFamily, onBoarding }: AppTheme, look: ButtonLook): string {
  const { Inter, OpenSans, RedHatDisplay, primary, store } = fontFamily;
  if (look.increaseFontSize) return onBoarding.font.button;
  switch (look.type) {
    case 'newPrimary':
      return theme === ThemeFlavor.CALMITOV ? Inter.bold : RedHatDisplay.bold;
    case 'newSecondary':
      return Inter.bold;
    case 'coupon':
      return OpenSans.bold;
    case 'newPassword':
    case 'accountConfirmation':
      return store.accessory.bold;
  }
  if (look.zivoIcon) return primary.medium;
  switch (look.type) {
    case 'highlight':
      return Inter.bold;
    case 'zivoHome':
      return theme === ThemeFlavor.CALMIQUOR ? RedHatDisplay.bold : OpenSans.bold;
    case 'zolt':
    case 'buyAndPickup':
    case 'buyAndPickup.Secondary.border':
      return OpenSans.medium;
    default:
      return primary.medium;
  }
}
