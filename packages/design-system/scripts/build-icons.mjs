/**
 * Writes src/icon/icoMoonConfig.json from the open icon set @mdi/js, firstIcons.json, and the loyalty programme's
 * glyphs.json.
 * To add an icon, give it a name here and run `node packages/design-system/scripts/build-icons.mjs`.
 */
import { writeFileSync } from 'node:fs';
import * as iconSet from '@mdi/js';

/**
 * Maps the app's icon names to names in the icon set, without the "mdi" that its exports begin
 * with: attach stands for mdiPaperclip. Two names may share one drawing, as help-circle and
 * question-circle do. The order here is also the order in the written file.
 */
const glyphs = {
  'arrow-down': 'ArrowDown',
  'arrow-up': 'ArrowUp',
  attach: 'Paperclip',
  bag: 'ShoppingOutline',
  'bag-filled': 'Shopping',
  basket: 'BasketOutline',
  blocked: 'Cancel',
  box: 'ArchiveOutline',
  'box-checkmark': 'ArchiveCheckOutline',
  'box-warning': 'ArchiveAlertOutline',
  'calendar-box': 'CalendarBlankOutline',
  'calendar-edit': 'CalendarEditOutline',
  'calendar-month': 'CalendarMonthOutline',
  'calendar-month-filled': 'CalendarMonth',
  call: 'PhoneOutline',
  chat: 'MessageTextOutline',
  checkmark: 'Check',
  'checkmark-circle': 'CheckCircleOutline',
  'checkmark-circle-filled': 'CheckCircle',
  clock: 'ClockOutline',
  'coin-outline': 'CircleMultipleOutline',
  'credit-card': 'CreditCardOutline',
  'credit-card-checkmark': 'CreditCardCheckOutline',
  default: 'MedicalBag',
  delete: 'TrashCanOutline',
  'delete-filled': 'TrashCan',
  diamond: 'DiamondStone',
  dismiss: 'Close',
  'dismiss-circle-outline': 'CloseCircleOutline',
  document: 'FileDocumentOutline',
  'dollar-sign': 'CurrencyUsd',
  drop: 'WaterOutline',
  edit: 'PencilOutline',
  headphone: 'Headset',
  'health-plan': 'CardAccountDetailsOutline',
  'heart-filled': 'Heart',
  'heart-outline': 'HeartOutline',
  'heart-pulse': 'HeartPulse',
  'help-circle': 'HelpCircleOutline',
  'home-filled': 'Home',
  'home-outline': 'HomeOutline',
  'info-circle': 'InformationOutline',
  'list-bullet': 'FormatListBulleted',
  'list-bullet-filled': 'ViewList',
  location: 'MapMarkerOutline',
  'location-filled': 'MapMarker',
  lock: 'LockOutline',
  mail: 'EmailOutline',
  'map-variant': 'MapOutline',
  microphone: 'MicrophoneOutline',
  minus: 'Minus',
  'more-horizontal': 'DotsHorizontal',
  'more-vertical': 'DotsVertical',
  'near-me': 'NavigationVariantOutline',
  notification: 'BellOutline',
  open: 'OpenInNew',
  people: 'AccountMultipleOutline',
  person: 'AccountOutline',
  'phone-app': 'Cellphone',
  plus: 'Plus',
  'question-circle': 'HelpCircleOutline',
  'radio-button-selected': 'RadioboxMarked',
  'radio-button-unselected': 'RadioboxBlank',
  'receipt-checkmark': 'ReceiptTextCheckOutline',
  reload: 'Reload',
  'sale-outline': 'SaleOutline',
  search: 'Magnify',
  'star-filled': 'Star',
  'star-half': 'StarHalf',
  'star-outline': 'StarOutline',
  'store-checkmark': 'StoreCheckOutline',
  syringe: 'Needle',
  tag: 'TagOutline',
  'tag-filled': 'Tag',
  'tag-percentage': 'LabelPercentOutline',
  'ticket-discount': 'TicketPercentOutline',
  'trolley-cart': 'CartOutline',
  'truck-delivery-checkmark': 'TruckCheckOutline',
  'truck-delivery-fast': 'TruckFastOutline',
  warning: 'AlertOutline',
  'warning-circle': 'AlertCircleOutline',

  // Product categories
  baby: 'BabyFaceOutline',
  bandage: 'Bandage',
  fitness: 'Dumbbell',
  flower: 'FlowerOutline',
  food: 'FoodAppleOutline',
  hair: 'HairDryerOutline',
  leaf: 'Leaf',
  lotion: 'LotionOutline',
  makeup: 'Lipstick',
  pill: 'Pill',
  stethoscope: 'Stethoscope',
  sun: 'WhiteBalanceSunny',
  thermometer: 'Thermometer',
  tooth: 'ToothOutline',
};

/** The icon set's are bolder than the app's own, which stand beside them. */
const chevrons = {
  'chevron-down': 'M5.57 8.43L12 14.87l6.43-6.44 1.14 1.14L12 17.13 4.43 9.57z',
  'chevron-left': 'M15.57 5.57L9.13 12l6.44 6.43-1.14 1.14L6.87 12l7.56-7.57z',
  'chevron-right': 'M8.43 5.57L14.87 12l-6.44 6.43 1.14 1.14L17.13 12 9.57 4.43z',
  'chevron-up': 'M5.57 15.57L12 9.13l6.43 6.44 1.14-1.14L12 6.87l-7.57 7.56z',
};

/** The loyalty programme's own app names its icons in its own way. */
const loyaltyGlyphs = {
  'arrow-down': 'ArrowDown',
  'arrow-left': 'ArrowLeft',
  'arrow-right': 'ArrowRight',
  'arrow-up': 'ArrowUp',
  ban: 'Cancel',
  barcode: 'Barcode',
  bell: 'Bell',
  'box-open': 'PackageVariant',
  'calendar-alt': 'CalendarMonth',
  'calendar-times': 'CalendarRemove',
  check: 'CheckBold',
  'check-circle': 'CheckCircle',
  'chevron-down': 'ChevronDown',
  'chevron-left': 'ChevronLeft',
  'chevron-right': 'ChevronRight',
  'chevron-up': 'ChevronUp',
  clock: 'ClockTimeFour',
  cog: 'Cog',
  coins: 'CircleMultiple',
  comment: 'Message',
  comments: 'Forum',
  compass: 'Compass',
  copy: 'ContentCopy',
  'credit-card': 'CreditCard',
  envelope: 'Email',
  'exchange-alt': 'SwapHorizontalBold',
  'exclamation-circle': 'AlertCircle',
  'exclamation-triangle': 'Alert',
  'external-link-alt': 'OpenInNew',
  eye: 'Eye',
  'eye-slash': 'EyeOff',
  facebook: 'Facebook',
  'file-invoice': 'FileDocument',
  filter: 'Filter',
  fingerprint: 'Fingerprint',
  gift: 'Gift',
  gifts: 'WalletGiftcard',
  'hand-holding-heart': 'HandHeart',
  handshake: 'Handshake',
  headset: 'Headset',
  heart: 'Heart',
  home: 'Home',
  'info-circle': 'Information',
  instagram: 'Instagram',
  linkedin: 'Linkedin',
  lock: 'Lock',
  'map-marker-alt': 'MapMarker',
  minus: 'Minus',
  'mobile-alt': 'Cellphone',
  'money-check': 'Checkbook',
  'paper-plane': 'Send',
  'pencil-alt': 'Pencil',
  percent: 'Percent',
  phone: 'Phone',
  'piggy-bank': 'PiggyBank',
  play: 'Play',
  plus: 'Plus',
  qrcode: 'Qrcode',
  'question-circle': 'HelpCircle',
  receipt: 'ReceiptText',
  search: 'Magnify',
  'share-alt': 'ShareVariant',
  'shopping-bag': 'Shopping',
  'shopping-cart': 'Cart',
  'sign-out-alt': 'Logout',
  sort: 'UnfoldMoreHorizontal',
  'sort-down': 'MenuDown',
  'sort-up': 'MenuUp',
  spinner: 'Loading',
  star: 'Star',
  'star-half-alt': 'StarHalfFull',
  'star-outline': 'StarOutline',
  store: 'Store',
  'store-slash': 'StoreOff',
  sync: 'Refresh',
  tag: 'Tag',
  'ticket-alt': 'TicketConfirmation',
  times: 'CloseThick',
  'times-circle': 'CloseCircle',
  trash: 'Delete',
  'trash-alt': 'TrashCan',
  trophy: 'Trophy',
  truck: 'Truck',
  tshirt: 'TshirtCrew',
  twitter: 'Twitter',
  user: 'Account',
  'user-friends': 'AccountMultiple',
  wallet: 'Wallet',
  whatsapp: 'Whatsapp',
  youtube: 'Youtube',
};

/**
 * Holds the whole icon set by export name, so that a drawing can be looked up with a name put
 * together at run time.
 */
const sources = new Map(Object.entries(iconSet));
/**
 * Goes from a name in one of the tables to the path of its drawing: bag in glyphs gives
 * ShoppingOutline, then mdiShoppingOutline, then its path. A name that the icon set does not have
 * stops the script, so no icon is written without a drawing.
 */
const pathIn = (table, name) => {
  const path = sources.get(`mdi${table[name]}`);
  if (!path) throw new Error(`The icon set has no "${table[name]}"`);
  return path;
};
/**
 * Looks in the app's table only. The loyalty names need their own table, because the same name can
 * mean another drawing: tag is TagOutline here and Tag there.
 */
const pathOf = name => pathIn(glyphs, name);

/** A round-ended box of this height, at the upper edge. */
const pill = (x, y, width, height) => {
  // Half the height is the radius of both ends, so the width must be at least the height. At equal
  // sizes the straight edges shrink to 0 and the box becomes a circle.
  const r = height / 2;
  // Starts where the upper straight edge begins, draws that edge, the right end downwards, the
  // lower edge back and the left end upwards. With x 6, y 0, width 18 and height 12 it starts at
  // 12 0, runs 6 to the right and reaches from 6 to 24.
  return `M${x + r} ${y}h${width - height}a${r} ${r} 0 0 1 0 ${height}h${height - width}a${r} ${r} 0 0 1 0 ${-height}z`;
};
/** A symbol with a badge at its corner; the wide badge holds two signs. */
const withBadge = (name, width) => ({
  paths: [pathOf(name), pill(22 - width, 0, width + 2, 12), pill(23 - width, 1, width, 10)],
  attrs: [{}, { fill: '#FFFFFF' }, { fill: '#CE0016' }],
});

/**
 * Gives an icon the shape of an entry in the IcoMoon file. Attributes belong to paths by position,
 * so a badge lists three of each, with an empty one for the symbol itself. A plain icon has an
 * empty list.
 */
const icon = (name, { paths, attrs = [] }) => ({ icon: { paths, attrs }, properties: { name } });

/**
 * Each path is looked up here, before anything is written, so a wrong name in this table leaves
 * the files as they were.
 */
const icons = Object.keys(glyphs).map(name => icon(name, { paths: [pathOf(name)] }));
// These hold finished paths, not names in the icon set, and so skip the lookup. They are added to
// the same list, where a name also present in glyphs would appear twice.
for (const [name, path] of Object.entries(chevrons)) icons.push(icon(name, { paths: [path] }));
// Adds two badged versions of each of these symbols. Width 10 gives a white circle from x 12 to 24
// with a red one inside it from 13 to 23; width 16 gives boxes from 6 to 24 and from 7 to 23. The
// right edge stays at 24 either way, and the white shape, drawn before the red one, leaves a rim
// of 1 that sets the badge off from the symbol.
for (const name of ['basket', 'chat', 'notification']) {
  icons.push(
    icon(`${name}-multicolor`, withBadge(name, 10)),
    icon(`${name}-multicolor-plus`, withBadge(name, 16)),
  );
}

/** Those of the header and the tab bar, which apps show before they have loaded the others. */
const first = [
  ...['home-outline', 'home-filled', 'list-bullet', 'list-bullet-filled', 'tag', 'tag-filled'],
  ...['bag', 'bag-filled', 'more-horizontal', 'microphone', 'location'],
];

/**
 * The height is that of the grid on which the chevrons and badges are drawn, so the badge
 * positions have to change with it.
 */
const config = { IcoMoonType: 'selection', height: 24, icons };
/**
 * Finds the file from the place of this script, not from the working directory, so the command can
 * be run from anywhere. It replaces the whole file, so edits made there by hand are lost at the
 * next run.
 */
const write = (file, content) =>
  writeFileSync(new URL(file, import.meta.url), `${JSON.stringify(content, null, 2)}\n`);

write('../src/icon/icoMoonConfig.json', config);
// Picks whole names, so tag comes along but basket-multicolor does not. The entries keep the order
// of the full list, and a name in first that matches no icon is left out without an error.
write(
  '../src/icon/firstIcons.json',
  icons.filter(({ properties }) => first.includes(properties.name)),
);
// The loyalty app gets a plain map from name to path instead of the IcoMoon shape. The spinner
// given last replaces the one from the table, though the table's is still looked up and has to
// exist. These lookups run after the two writes above, so a wrong loyalty name stops the script
// with the app's files already renewed.
write('../../loyalty-app/src/kit/glyphs.json', {
  ...Object.fromEntries(Object.keys(loyaltyGlyphs).map(name => [name, pathIn(loyaltyGlyphs, name)])),
  spinner: 'M12 2a10 10 0 1 0 10 10h-3a7 7 0 1 1-7-7z',
});
