/**
 * Writes src/icon/icoMoonConfig.json from the open icon set @mdi/js.
 * To add an icon, give it a name here and run `node packages/design-system/scripts/build-icons.mjs`.
 */
import { writeFileSync } from 'node:fs';
import * as iconSet from '@mdi/js';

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
  'chevron-down': 'ChevronDown',
  'chevron-left': 'ChevronLeft',
  'chevron-right': 'ChevronRight',
  'chevron-up': 'ChevronUp',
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
  edit: 'PencilOutline',
  headphone: 'Headset',
  'health-plan': 'CardAccountDetailsOutline',
  'heart-filled': 'Heart',
  'heart-outline': 'HeartOutline',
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

const sources = new Map(Object.entries(iconSet));
const pathOf = name => {
  const path = sources.get(`mdi${glyphs[name]}`);
  if (!path) throw new Error(`The icon set has no "${glyphs[name]}"`);
  return path;
};

/** A round-ended box of this height, at the upper edge. */
const pill = (x, y, width, height) => {
  const r = height / 2;
  return `M${x + r} ${y}h${width - height}a${r} ${r} 0 0 1 0 ${height}h${height - width}a${r} ${r} 0 0 1 0 ${-height}z`;
};
/** A symbol with a badge at its corner; the wide badge holds two signs. */
const withBadge = (name, width) => ({
  paths: [pathOf(name), pill(22 - width, 0, width + 2, 12), pill(23 - width, 1, width, 10)],
  attrs: [{}, { fill: '#FFFFFF' }, { fill: '#CE0016' }],
});

const icon = (name, { paths, attrs = [] }) => ({ icon: { paths, attrs }, properties: { name } });

const icons = Object.keys(glyphs).map(name => icon(name, { paths: [pathOf(name)] }));
for (const name of ['basket', 'chat', 'notification']) {
  icons.push(
    icon(`${name}-multicolor`, withBadge(name, 10)),
    icon(`${name}-multicolor-plus`, withBadge(name, 16)),
  );
}

const config = { IcoMoonType: 'selection', height: 24, icons };
writeFileSync(
  new URL('../src/icon/icoMoonConfig.json', import.meta.url),
  `${JSON.stringify(config, null, 2)}\n`,
);
