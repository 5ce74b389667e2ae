/**
 * Every key of the plain store, and whose its value is. What is the customer's goes with the customer, whatever code has
 * run by then. A key of your own goes here, under its owner's prefix.
 */
const owners = {
  addressTooltipHasBeenSeen: 'phone',
  appsFlyerUID: 'phone',
  'black-friday-status': 'phone',
  'booking-inDoubt': 'customer',
  'cartStore-quantity': 'customer',
  'cartStore-simpleProductList': 'customer',
  'checkout-orderInDoubt': 'customer',
  'execution-counter': 'phone',
  'feedback-isReviewDue': 'phone',
  'feedback-lastProposal': 'phone',
  'global-address-tooltip-displayed': 'phone',
  displayZivoItemModeVertical: 'phone',
  hideZivoOnboardAlert: 'phone',
  initialDeliveryType: 'customer',
  'last-app-version': 'phone',
  'notices-exactTimesAsked': 'phone',
  'notices-needLogin': 'phone',
  // Doses ring on after a session that has ended by itself; `LocalNotifications` lets go of the others.
  'notices-scheduled': 'phone',
  'missionStore-visible': 'customer',
  'owed-work': 'customer',
  'priceStore-lastRegion': 'customer',
  searchProductKey: 'customer',
  'sessionStore-alreadyForcedLogoutVersion4_20_x': 'phone',
  'sessionStore-benviraData': 'customer',
  'sessionStore-expirationTimestamp': 'phone',
  'sessionStore-notificationTokenSent': 'phone',
  'sessionStore-sensidiaApiGatewayToken': 'phone',
  'sessionStore-sessionId': 'phone',
  'sessionStore-tokenData': 'customer',
  'sessionStore-userData': 'customer',
  'sessionStore-userDefaultAddress': 'customer',
  'sessionStore-zipcode': 'customer',
  'story-viewed': 'phone',
  'subscription-cart': 'customer',
  '@Lgpd:lastDate': 'customer',
  '@Lgpd:neverToAppearAgain': 'phone',
  '@Messages:converseMessages': 'customer',
  '@Session:converseSession': 'customer',
  'zolt-pop-up-register-last': 'customer',
  'zolt-tag-new-since': 'phone',
  '@VucCode:lastDate': 'customer',
  // The packages' entries are the customer's, except for these.
  'cache:@benefit:onboarding-completed': 'phone',
  'cache:FIRST_ACTIVATION_OFFER_KEY': 'phone',
  'cache:guestActivatedOffers': 'phone',
  'cache:@delivery:global-address-tooltip-displayed': 'phone',
  // So are the loyalty programme's.
  'loyalty:@clientInstallId': 'phone',
  'loyalty:@DNA': 'phone',
  'loyalty:@evaluationStore': 'phone',
  'loyalty:@FIRST_ACCESS': 'phone',
  'loyalty:@TOUR': 'phone',
  'loyalty:@TOUR_EMBEDDED': 'phone',
  // Else who logs in again could spend their points twice. It names whose each request is.
  'loyalty:@unansweredRequest': 'phone',
} as const;

/** The packages' entries, the loyalty programme's, and the products whose prescription was sent. */
export type StoredKey = keyof typeof owners | `${'cache' | 'loyalty' | 'prescription'}:${string}`;

export function isCustomersKey(key: StoredKey): boolean {
  return key in owners
    ? owners[key as keyof typeof owners] === 'customer'
    : /^(cache|loyalty|prescription):/.test(key);
}
