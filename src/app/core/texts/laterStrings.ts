import { brandContacts } from '@zq-bc/ports';
import {
  accountConfirmation,
  accountEdit,
  changePassword,
  devTools,
  forgotPassword,
  login,
  moreMenu,
  preLogin,
  signUp,
  userPermissions,
} from './groups/account';
import { addressCreate, addressDelete, addressList, addressMenu, addressUpdate } from './groups/address';
import { adherence } from './groups/adherence';
import { automationTestId } from './groups/automationTestId';
import { benvira, freightmeter } from './groups/benefits';
import { accessAvailability, cart } from './groups/cart';
import { catalogue, categories, discountCombo, discountComboPage, sqa } from './groups/catalogue';
import { checkout, checkoutSuccess, warningWeight } from './groups/checkout';
import { components } from './groups/components';
import { form } from './groups/form';
import { contact, helpMenu } from './groups/help';
import { home, hotpage, showCase } from './groups/home';
import { pbm, pbmShowCase, tooltipModal } from './groups/laboratory';
import { zolt } from './groups/loyalty';
import { coupon, enjoyTheDiscount, lgpd, lgpdInfoDetail, zivo } from './groups/offers';
import { cancellationOrder, chat, download, feedback, orderDetail, orderList } from './groups/orders';
import { creditCardCreate, creditCardList, creditCardUpdate, neededCard, whatIsCvv } from './groups/payment';
import { buyAndPickUp } from './groups/pickup';
import { placeholder } from './groups/placeholder';
import { controlled, prescription } from './groups/prescription';
import {
  cardProductVatro,
  flashOffer,
  lmpm,
  productDetail,
  productItem,
  ratings,
  zipcodeCheck,
} from './groups/product';
import { reminder } from './groups/reminders';
import { schedule, scheduleFlow, terms } from './groups/scheduling';
import { stores, storesList } from './groups/stores';
import { commercialConditions, subscriptions } from './groups/subscriptions';

/** Every text that the first screen does without. */
export const laterStrings = {
  accessAvailability,
  accountConfirmation,
  accountEdit,
  addressCreate,
  addressDelete,
  addressList,
  addressMenu,
  addressUpdate,
  adherence,
  automationTestId,
  benvira,
  buyAndPickUp,
  cancellationOrder,
  cardProductVatro,
  cart,
  catalogue,
  categories,
  changePassword,
  chat,
  checkout,
  checkoutSuccess,
  components,
  contact,
  controlled,
  coupon,
  creditCardCreate,
  creditCardList,
  creditCardUpdate,
  devTools,
  discountCombo,
  discountComboPage,
  download,
  feedback,
  flashOffer,
  forgotPassword,
  form,
  freightmeter,
  helpMenu,
  home,
  hotpage,
  lgpd,
  lgpdInfoDetail,
  lmpm,
  login,
  moreMenu,
  neededCard,
  orderDetail,
  orderList,
  pbm,
  pbmShowCase,
  placeholder,
  preLogin,
  prescription,
  productDetail,
  productItem,
  ratings,
  reminder,
  schedule,
  scheduleFlow,
  showCase,
  signUp,
  sqa,
  stores,
  storesList,
  subscriptions,
  terms,
  tooltipModal,
  userPermissions,
  warningWeight,
  whatIsCvv,
  zipcodeCheck,
  zivo,
  zolt,
};

/** What a brand says differently; everything else comes from the common tree. */
type Overrides<T> = T extends readonly unknown[] | ((...values: never[]) => unknown)
  ? T
  : { [Key in keyof T]?: T[Key] extends object ? Overrides<T[Key]> : T[Key] };

function withOverrides<T extends object>(common: T, own: Overrides<T>): T {
  const result = { ...common } as Record<string, unknown>;
  for (const [key, value] of Object.entries(own)) {
    const shared = result[key];
    const isGroup = typeof value === 'object' && !Array.isArray(value);
    result[key] = isGroup ? withOverrides(shared as object, value as object) : value;
  }
  return result as T;
}

const ownContact = brandContacts.Calmitov;

/** The common texts speak for Calmiquor where the brands differ. */
export const calmitovLaterStrings = withOverrides(laterStrings, {
  contact: ownContact,
  forgotPassword: {
    form: { sacNumber: ownContact.phone, sacEmail: ownContact.email },
    passwordRecoverySelectorPage: { contacts: { telephone: ownContact.phone, email: ownContact.email } },
  },
  coupon: { enjoyTheDiscount: enjoyTheDiscount('Calmitov') },
  subscriptions: {
    termsAndConditions: {
      advantages: { exclusiveService: { email: ownContact.subscriptionEmail } },
      commercialConditions: { content: commercialConditions(ownContact.site) },
    },
  },
  zolt: { home: { cardTitle: 'Você e a Calmitov' } },
});
