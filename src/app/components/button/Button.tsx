import { type ButtonProps, HostButton } from './HostButton';

/** A button with a fixed look; what the caller passes comes last. */
const variant = (look: ButtonProps) => (props: ButtonProps) => <HostButton {...look} {...props} />;

/** The push button, and one variant for each of its looks: `<Button.Primary text="Comprar" onTap={buy} />`. */
export const Button = Object.assign((props: ButtonProps) => <HostButton {...props} />, {
  NewPrimary: variant({ type: 'newPrimary' }),
  Primary: variant({ type: 'primary' }),
  Secondary: variant({ type: 'secondary', outlined: true }),
  NewSecondary: variant({ type: 'newSecondary' }),
  SecondaryWithBorder: variant({ type: 'secondaryWithBorder' }),
  CouponInfo: variant({ type: 'coupon' }),
  ZivoHome: variant({ type: 'zivoHome' }),
  Alert: variant({ type: 'alert' }),
  AlertOutline: variant({ type: 'alert', outlined: true }),
  CallToAction: variant({ type: 'callToAction' }),
  ZivoBlackFriday: variant({ type: 'blackFriday' }),
  Success: variant({ type: 'success' }),
  OnBoarding: variant({ type: 'onboarding' }),
  Benvira: variant({ type: 'benvira' }),
  Highlight: variant({ type: 'highlight' }),
  Bottomsheet: variant({ type: 'bottomSheet' }),
  Pure: variant({ type: 'pure' }),
  Lightest: variant({ type: 'lightest' }),
  BlackInWhite: variant({ type: 'blackInWhite' }),
  Subscription: variant({ type: 'subscription' }),
  SubscriptionSecondary: variant({ type: 'subscriptionSecondary' }),
  SubscriptionText: variant({ type: 'subscriptionText', onlyText: true }),
  NewPassword: variant({ type: 'newPassword' }),
  NewPasswordOutline: variant({ type: 'newPassword', outlined: true }),
  BuyAndPickup: variant({ type: 'buyAndPickup' }),
  BuyAndPickupSecondary: variant({ type: 'buyAndPickup.Secondary' }),
  BuyAndPickupCustom: variant({ type: 'buyAndPickup.Secondary' }),
  AccountConfirmation: variant({ type: 'accountConfirmation' }),
  AccountConfirmationOutline: variant({ type: 'accountConfirmation', outlined: true }),
  Text: variant({ type: 'text', onlyText: true }),
  Zolt: variant({ type: 'zolt' }),
  BuyAndPickupSecondaryBorder: variant({ type: 'buyAndPickup.Secondary.border' }),
  BuyPickupCancel: variant({ type: 'BuyPickupCancel' }),
});

export const FacebookButton = variant({ type: 'facebook', image: 'icon.atomic.facebook' });
