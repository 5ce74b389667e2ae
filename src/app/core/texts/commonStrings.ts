import {
  accountConfirmation,
  accountEdit,
  changePassword,
  forgotPassword,
  login,
  preLogin,
  signUp,
} from './groups/account';
import {
  addressCreate,
  addressDelete,
  addressList,
  addressMenu,
  addressUpdate,
  globalAddress,
} from './groups/address';
import { adherence } from './groups/adherence';
import { automationTestId } from './groups/automationTestId';
import { accessAvailability, cart, coupon, freightmeter, warningWeight } from './groups/cart';
import {
  checkout,
  checkoutSuccess,
  controlled,
  creditCardCreate,
  creditCardList,
  creditCardWithSubscription,
  prescription,
  whatIsCvv,
} from './groups/checkout';
import { components } from './groups/components';
import { form } from './groups/form';
import { errors, general } from './groups/general';
import { chat, contact, feedback, headerSimple, helpMenu, terms, tooltipModal } from './groups/help';
import { buy, home, hotpage, lgpd, lgpdInfoDetail, showCase, zivo } from './groups/home';
import { devTools, moreMenu, userPermissions } from './groups/moreMenu';
import { cancellationOrder, download, orderDetail, orderList } from './groups/orders';
import { buyAndPickUp, storesList } from './groups/pickUp';
import { placeholder } from './groups/placeholder';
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
import {
  categories,
  discountCombo,
  discountComboPage,
  filterAndSort,
  searchResult,
  searchVoice,
  sqa,
} from './groups/search';
import { subscriptions } from './groups/subscriptions';
import { zolt } from './groups/zolt';

/** Every text of the app, in a group for each screen or feature. */
export const commonStrings = {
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
  buy,
  buyAndPickUp,
  cancellationOrder,
  cardProductVatro,
  cart,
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
  creditCardWithSubscription,
  devTools,
  discountCombo,
  discountComboPage,
  download,
  errors,
  feedback,
  filterAndSort,
  flashOffer,
  forgotPassword,
  form,
  freightmeter,
  general,
  globalAddress,
  headerSimple,
  helpMenu,
  home,
  hotpage,
  lgpd,
  lgpdInfoDetail,
  lmpm,
  login,
  moreMenu,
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
  searchResult,
  searchVoice,
  showCase,
  signUp,
  sqa,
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

export type Strings = typeof commonStrings;
