import type { PageName, PageParams } from '~/app/core/page';

/** Pages that can't do without something. */
type NeedyPage = {
  [Name in PageName]: Record<never, never> extends PageParams<Name> ? never : Name;
}[PageName];

/** Their options name what they need, and a link can bring it. */
type LinkedPage = 'ChangePasswordDeepLinking' | 'HotpagePage';

type FlowStarts = Record<Exclude<NeedyPage, LinkedPage>, PageName> & Partial<Record<PageName, PageName>>;

/** Where the flow begins of which a page is a step. A link can't bring what the step before hands on. */
export const flowStarts: Readonly<FlowStarts> = {
  AccessAvailabilityAddressNotFoundBottomSheet: 'CartPage',
  AccessAvailabilityInvalidCartBottomSheet: 'CartPage',
  AccountAvailableChannelsSelectorPage: 'AccountEditPage',
  AccountConfirmationSmsCodeVerificationPage: 'AccountEditPage',
  ActivateBenefitBottomSheet: 'BenviraCardListPage',
  AddressFormBottomSheet: 'AddressListPage',
  AddressMenuBottomSheet: 'AddressListPage',
  AddressUpdatePage: 'AddressListPage',
  BenviraCancelDebitBottomSheet: 'CartPage',
  BenviraCardDetailsPage: 'BenviraCardListPage',
  BenviraModal: 'BenviraCardListPage',
  BottomSheetGlobalAddressAdjustment: 'NewHomePage',
  BuyAndPickUpPage: 'CartPage',
  BuyAndPickUpSearchPage: 'CartPage',
  BuyAndPickUpUnavailableProductsModal: 'CartPage',
  BuyAndPickupMapPage: 'CartPage',
  CheckoutSuccessPage: 'OrderListPage',
  ConfirmationChangeCartPage: 'CartPage',
  ConfirmOrderCancellationPage: 'OrderListPage',
  ControlledUploadPage: 'CartPage',
  CouponBottomSheet: 'Meus Cupons',
  CreditCardUpdatePage: 'CreditCardListPage',
  CustomizeSubscriptionPage: 'MySubcriptionPage',
  CustomizeSubscriptionPbmPage: 'MySubcriptionPage',
  DataWhoPickUpPage: 'CartPage',
  DeleteAddressBottomSheet: 'AddressListPage',
  DeliveryFrequencyPage: 'MySubcriptionPage',
  DuplicateAddressInfoPage: 'AddressListPage',
  EditProductsPage: 'MySubcriptionPage',
  'Filtro de Lojas': 'StoreListPage',
  HintPage: 'NewHomePage',
  LgpdDonePage: 'LgpdPage',
  LgpdInfoDetailPage: 'LgpdPage',
  NeedHelpPage: 'MySubcriptionPage',
  NewPasswordPage: 'ForgotPasswordSelectorPage',
  OnboardPage: 'NewHomePage',
  PbmDiscountErrorBottomSheet: 'PbmListPage',
  PbmSignUpPage: 'PbmListPage',
  PixConfirmationAlert: 'OrderListPage',
  ReasonOrderCancellationPage: 'OrderListPage',
  ReceiveAtHomeBottomSheet: 'CartPage',
  SMSCodeVerificationPage: 'ForgotPasswordSelectorPage',
  StoreDetailPage: 'StoreListPage',
  SubscriptionAddProducts: 'MySubcriptionPage',
  SubscriptionBottomSheet: 'MySubcriptionPage',
  SubscriptionCancelPage: 'MySubcriptionPage',
  SubscriptionCustomizeBottomSheet: 'MySubcriptionPage',
  SubscriptionDetailsPage: 'MySubcriptionPage',
  SubscriptionOnboarding: 'MySubcriptionPage',
  SubscriptionOnboardingBenvira: 'MySubcriptionPage',
  SubscriptionOnboardingPbm: 'MySubcriptionPage',
  SubscriptionPersonalizationPage: 'MySubcriptionPage',
  TabloidViewerPage: 'StoreListPage',
  WarningWeightBottomSheet: 'CartPage',
  WhoPickUpPage: 'CartPage',
};
