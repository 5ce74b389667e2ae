import { brandContacts } from '@zq-bc/ports';
import {
  accountConfirmation,
  accountEdit,
  changePassword,
  forgotPassword,
  login,
  preLogin,
  signUp,
} from './groups/account';
import { addressCreate, addressDelete, addressList, addressMenu, addressUpdate } from './groups/address';
import { adherence } from './groups/adherence';
import {
  accessAvailability,
  cart,
  coupon,
  enjoyTheDiscount,
  freightmeter,
  warningWeight,
} from './groups/cart';
import {
  checkout,
  checkoutSuccess,
  controlled,
  creditCardCreate,
  creditCardList,
  creditCardUpdate,
  neededCard,
  prescription,
  whatIsCvv,
} from './groups/checkout';
import { form } from './groups/form';
import { chat, contact, feedback, helpMenu, terms, tooltipModal } from './groups/help';
import { devTools, moreMenu, userPermissions } from './groups/moreMenu';
import { cancellationOrder, download, orderDetail, orderList } from './groups/orders';
import { buyAndPickUp, storesList } from './groups/pickUp';
import {
  cardProductVatro,
  flashOffer,
  lmpm,
  productDetail,
  productItem,
  ratings,
  zipcodeCheck,
} from './groups/product';
import { benvira, pbm, pbmShowCase } from './groups/programmes';
import { reminder } from './groups/reminder';
import { schedule } from './groups/schedule';
import { scheduleFlow } from './groups/scheduleFlow';
import { commercialConditions } from './groups/subscriptionHelp';
import { subscriptions } from './groups/subscriptions';
import { zolt } from './groups/zolt';

/** Every text that the first screen does without, in a group for each screen or feature. */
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
  benvira,
  buyAndPickUp,
  cancellationOrder,
  cardProductVatro,
  cart,
  changePassword,
  chat,
  checkout,
  checkoutSuccess,
  contact,
  controlled,
  coupon,
  creditCardCreate,
  creditCardList,
  creditCardUpdate,
  neededCard,
  devTools,
  download,
  feedback,
  flashOffer,
  forgotPassword,
  form,
  freightmeter,
  helpMenu,
  lmpm,
  login,
  moreMenu,
  orderDetail,
  orderList,
  pbm,
  pbmShowCase,
  preLogin,
  prescription,
  productDetail,
  productItem,
  ratings,
  reminder,
  schedule,
  scheduleFlow,
  signUp,
  storesList,
  subscriptions,
  terms,
  tooltipModal,
  userPermissions,
  warningWeight,
  whatIsCvv,
  zipcodeCheck,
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
