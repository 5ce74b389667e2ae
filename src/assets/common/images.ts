/*
 * Builds the image and background trees out of shared glyphs, which helpers such as scene, disc
 * and banner compose into pictures. The nesting of the keys is what dotted names follow:
 * subscription.statusTracking.reciept here answers to image.subscription.statusTracking.reciept in
 * the subscription texts. Smaller groups are built first, gathered into custom, and custom and
 * placeholder then go into images. All of it runs once at load, so a constant has to stand above
 * the groups that use it.
 */
import { brandLogo } from '../brandLogo';
import { glyphs as g } from '../glyphs';
import {
  banner,
  darkBanner,
  disc,
  icon,
  note,
  type Paint,
  type Picture,
  quietBanner,
  scene,
} from '../picture';
import { zoltLogo } from '../zoltLogo';
import { highFive } from './highFive';

/**
 * Some entries draw the same picture, such as error and errorRedesign, or emptyAddress and
 * newEmptyAddress. Each still needs its own key, because pictures are found by path and dropping
 * one would leave its name leading nowhere.
 */
const placeholder = {
  appUnavailable: scene(g.smartphone, g.wrench),
  appUpdate: scene(g.smartphone, g.arrowUp, 'brand'),
  emptyAddress: scene(g.mapPinHouse, g.plus),
  emptyCard: scene(g.creditCard, g.plus),
  emptyCart: scene(g.shoppingBasket, g.plus),
  emptyOrder: scene(g.shoppingBag, g.search),
  emptyRatings: scene(g.star, g.plus),
  // Stands small within a ring.
  emptyReminder: g.alarmClock,
  emptySearch: scene(g.searchLeft, g.x),
  emptyStore: scene(g.store, g.search),
  emptyZivo: scene(g.badgePercent, g.search),
  error: scene(g.cloudAlert, g.refreshCw),
  errorBenefit: scene(g.ticketPercent, g.x),
  errorRatings: scene(g.star, g.x),
  errorRedesign: scene(g.cloudAlert, g.refreshCw),
  errorService: scene(g.stethoscope, g.x),
  newEmptyAddress: scene(g.mapPinHouse, g.plus),
  noBenefit: scene(g.ticketPercent, g.plus),
  noConnection: scene(g.smartphone, g.wifiOff),
  noFlyerStore: scene(g.newspaper, g.x),
  noGps: scene(g.map, g.mapPin),
  noTabloid: scene(g.newspaper, g.x),
  userLogout: scene(g.userRound, g.keyRound),
};

/**
 * This group hangs under custom, so its full names start with image.custom.adherence, as in
 * image.custom.adherence.bottomsheets.hands_tap.
 */
const adherence = {
  apoioFarma: scene(g.heartHandshake, g.pill),
  bottomsheets: {
    added_medication: scene(g.pill, g.check, 'positive'),
    hands_tap: scene(g.smartphone, g.pointer),
  },
  doctorOnboarding: scene(g.stethoscope, g.heartHandshake),
  mobileHomeAdherenceBanner: scene(g.alarmClock, g.pill),
  not_found_medication: scene(g.pill, g.search),
  pointsPack: scene(g.package, g.coins),
  smartphoneNotifyAdherence: scene(g.smartphone, g.bellRing),
  startAdherence: scene(g.clipboardList, g.pill),
  womanDoctor: scene(g.stethoscope, g.plus),
};

/**
 * The first layer covers the whole 320 by 200 box. The second holds two curved shapes in one path,
 * in white at about 12% opacity (1F is 31 of 255), so they lighten whatever fill is given and suit
 * the green and the orange cards alike.
 */
const benefitCard = (fill: Paint): Picture => ({
  box: [320, 200],
  layers: [
    { d: 'M0 0h320v200H0z', fill },
    { d: 'M180 200C170 90 240 20 320 12v188zM0 0h120C110 60 60 90 0 92z', fill: '#FFFFFF1F' },
  ],
});
/**
 * Used by a subscription banner further down as well as by the benvira group, so a new shade shows
 * in both places.
 */
const GREEN = '#0B8043';
const ORANGE = '#B85607';

/**
 * The three green cards look alike, and so do the three orange ones; just the keys differ. The
 * assets test reaches one of them in the bracket form, image.custom.benvira[greenBack].
 */
const benvira = {
  checkoutCardDiscount: scene(g.ticketPercent, g.check, 'positive'),
  checkoutCardDiscountBenvira: scene(g.creditCard, g.percent, GREEN),
  checkoutLogo: disc(g.handHeart, GREEN),
  green12: benefitCard(GREEN),
  green16: benefitCard(GREEN),
  greenBack: benefitCard(GREEN),
  icon: {
    check: icon(g.badgeCheck, 'positive'),
    details: g.clipboardList,
    findStores: g.mapPin,
    iphone: g.smartphone,
    shop: g.store,
  },
  loading: g.loaderCircle,
  orange12: benefitCard(ORANGE),
  orange16: benefitCard(ORANGE),
  orangeBack: benefitCard(ORANGE),
};

/**
 * Bare glyphs such as mail and gift are used as they come, while the two tags pass through icon to
 * get a paint: the same glyph in accent for one and in brand for the other.
 */
const zivo = {
  emptyOffers: scene(g.badgePercent, g.search),
  emptyZivoSearch: scene(g.searchLeft, g.badgePercent),
  envelope: g.mail,
  envelopeOpen: g.mailOpen,
  gift: g.gift,
  money: g.banknote,
  tagPercentage: icon(g.tag, 'accent'),
  tagPercentageOfer: icon(g.tag, 'brand'),
  zivoBlackFridayTab: disc(g.percent, '#1E1F26'),
};

/**
 * Both brands' logos are present here, whichever brand is running, unlike the logo at
 * image.custom.logo, which each brand's own pictures supply.
 */
const zolt = {
  calmiquorLogo: brandLogo('calmiquor'),
  calmitovLogo: brandLogo('calmitov'),
  carrousselDermo: scene(g.sparkles, g.eye),
  contactComputerZolt: g.monitor,
  contactPhoneZolt: g.phone,
  exchange: disc(g.gift, '#6A2BD9'),
  get: disc(g.coins, '#6A2BD9'),
  iconTimeMission: g.clock,
  info: g.info,
  participate: disc(g.userRoundCheck, '#6A2BD9'),
  robotError: scene(g.bot, g.x, 'negative'),
  zoltNavbarLogo: zoltLogo,
};

/**
 * The groups enter by shorthand, so the name of a constant such as benvira or zolt is also a step
 * in the picture's path. Renaming the constant alone would break the names that go through it.
 */
const custom = {
  accountConfirmationError: scene(g.userRound, g.x, 'negative'),
  adherence,
  avatar: disc(g.userRound, 'brandMid', 'brandDark'),
  benvira,
  benviraModal: scene(g.ticketPercent, g.check, 'positive'),
  blackFriday: { bannerCombo: darkBanner(g.percent), homeHeader: darkBanner(g.percent) },
  cancelledOrder: scene(g.packageX, g.x, 'negative'),
  cardCvv: scene(g.creditCard, g.hash),
  checkout: { highFive },
  combo: { background: banner(g.packagePlus) },
  deliveryTruckCalmiquorHalf: scene(g.truck, g.mapPin),
  duplicateAddressInfo: scene(g.mapPinHouse, g.copy),
  emptyBasketHalf: scene(g.shoppingBasket, g.plus),
  lgpdImage: scene(g.shieldCheck, g.userRound),
  lgpdPbm: disc(g.flaskConical, 'accent'),
  lgpdZivo: disc(g.badgePercent, 'accent'),
  modalMedControl: scene(g.clipboardList, g.userRound),
  newFeedbackNssSuccess: scene(g.messageSquareHeart, g.check, 'positive'),
  openEmail: scene(g.mailOpen, g.check, 'positive'),
  passwordRecoverEmail: scene(g.mail, g.keyRound),
  pbm: { pbmLogo4: scene(g.flaskConical, g.percent) },
  notificationRequest: scene(g.smartphone, g.bellRing),
  pharmacyCalmiquorHalf: scene(g.store, g.shoppingBag),
  prepaymentHalf: scene(g.creditCard, g.hourglass),
  registrationConfirmationSuccess: scene(g.userRound, g.check, 'positive'),
  successAttach: scene(g.fileText, g.check, 'positive'),
  successPasswordLock: scene(g.lock, g.check, 'positive'),
  zivo,
  zolt,
};

/**
 * The keys are spelled as the callers spell them, orderRecieved and reciept included. Correcting
 * one here without the matching text constant would leave a stage of the order without its
 * picture.
 */
export const images = {
  address: { notFoundIllustrationWithoutBackground: scene(g.map, g.search) },
  buyAndPickUp: { sorryStockIllustration: scene(g.packageSearch, g.x) },
  coupons: { successCoupons: scene(g.ticketPercent, g.check, 'positive') },
  custom,
  frequentlyBuy: { frequentlyBuyNoPurchase: scene(g.shoppingBag, g.rotateCcw) },
  genericErrorIllustration: scene(g.cloudAlert, g.refreshCw),
  myBenefits: { myBenefitsHome: scene(g.ticketPercent, g.heartHandshake) },
  onboard: {
    appOnboardBuy: scene(g.shoppingBag, g.check, 'positive'),
    appOnboardReminder: scene(g.alarmClock, g.pill),
    appOnboardZivo: scene(g.badgePercent, g.gift),
  },
  pbm: {
    pbmDetails: scene(g.flaskConical, g.pill),
    pbmHome: scene(g.flaskConical, g.percent),
    pbmNoImg: g.flaskConical,
  },
  placeholder,
  subscription: {
    benefitsBanners: {
      buyAndPickup: scene(g.store, g.shoppingBag),
      customSubscription: scene(g.calendarSync, g.pencil),
      discountOnBenviraActivated: scene(g.creditCard, g.percent, GREEN),
      discountOnSignedPrice: scene(g.tag, g.percent),
      exclusiveSupport: scene(g.headset, g.heartHandshake),
      guarantee: scene(g.shieldCheck, g.check, 'positive'),
      pharmaceutical: scene(g.stethoscope, g.pill),
      practicality: scene(g.package, g.zap),
    },
    failurePlaceholder: scene(g.calendarSync, g.x, 'negative'),
    productPlaceholder: scene(g.pill),
    exclusiveDiscount: g.ticketPercent,
    statusTracking: {
      leftToDeliver: scene(g.truck, g.mapPin),
      orderDelivered: scene(g.packageCheck, g.check, 'positive'),
      orderRecieved: scene(g.shoppingBag, g.check, 'positive'),
      reciept: scene(g.receiptText, g.check, 'positive'),
      subscriptionFail: scene(g.calendarSync, g.x, 'negative'),
    },
    welcome: scene(g.package, g.calendarSync),
    withoutSubscription: scene(g.calendarSync, g.plus),
  },
};

/**
 * Four corner brackets with nothing filled between them, so what lies behind shows through. Their
 * lines are 6 wide and run 4 in from the edge, which keeps the outer side 1 unit inside the box.
 * The red line sits at 90, half of the height of 180.
 */
const scanFrame: Picture = {
  box: [280, 180],
  layers: [
    {
      d: 'M4 44V16A12 12 0 0 1 16 4h28M236 4h28a12 12 0 0 1 12 12v28M276 136v28a12 12 0 0 1-12 12h-28M44 176H16a12 12 0 0 1-12-12v-28',
      stroke: 'paper',
      strokeWidth: 6,
    },
    { d: 'M28 90h224', stroke: 'negative', strokeWidth: 2 },
  ],
};

/**
 * Both bgMed entries point to the same note object.
 */
export const backgrounds = {
  barScannerImg: scanFrame,
  bgMedControl: note,
  bgMedGel: note,
  recipeBanner: banner(g.fileText),
  zivoBanner: quietBanner,
};
