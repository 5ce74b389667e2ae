/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type AddressInput = {
  city?: string | null | undefined;
  complement?: string | null | undefined;
  district?: string | null | undefined;
  hasAdjustment?: boolean | null | undefined;
  id?: string | number | null | undefined;
  isDefault?: boolean | null | undefined;
  isInActiveSubscription?: boolean | null | undefined;
  name?: string | null | undefined;
  number?: string | null | undefined;
  phone?: string | null | undefined;
  state?: string | null | undefined;
  street?: string | null | undefined;
  streetType?: string | null | undefined;
  subscriptions?: unknown;
  uf?: string | null | undefined;
  zipCode?: string | null | undefined;
};

export type AuthInput = {
  oauth: OauthInput;
};

export type BenviraCartProduct = {
  qty?: number | null | undefined;
  sellerId?: string | null | undefined;
  sku: string | number;
  valueFrom?: number | null | undefined;
  valueTo?: number | null | undefined;
};

export type BenviraDebitInput = {
  limitUsed: number;
};

export type BenviraListDiscount = {
  qty?: number | null | undefined;
  sku: string | number;
  valueFrom?: number | null | undefined;
  valueTo?: number | null | undefined;
};

export type BranchStockInput = {
  branchId: number;
  branchStockId: number;
};

export type BuyAndPickUpInput = {
  billingAddressId?: number | null | undefined;
  billingAddressIdString?: string | null | undefined;
  storeId: number;
  thirdPartyId?: string | null | undefined;
  thirdPartyName?: string | null | undefined;
};

export type CancelOrderInput = {
  description: string;
  numberOrder: string;
  operatorId: number;
  reasonCancelId: number;
};

export type CartCouponInput = {
  coupon: string;
  uf?: string | null | undefined;
  zipCode?: string | null | undefined;
};

export type CategoryPageRequest = {
  categoryId: string | number;
  userId?: string | null | undefined;
};

export type ControlledCustomerInput = {
  document: string;
  telephone?: number | null | undefined;
  userId: number;
};

export type ControlledFileInput = {
  data: string;
  name: string;
};

export type ControlledInfosInput = {
  customer: ControlledCustomerInput;
  files: Array<ControlledFileInput>;
  patient: ControlledPatientInput;
  products: Array<ControlledProductInput>;
};

export type ControlledPatientInput = {
  dateOfBirthday?: string | null | undefined;
  dateOfIssue: string;
  gender?: string | null | undefined;
  name: string;
};

export type ControlledProductInput = {
  code: number;
  purchaseQuantity: number;
};

export type CreateUserInput = {
  /** YYYY-MM-DD */
  birthdate: string;
  cpf: string;
  email: string;
  name: string;
  password: string;
  phoneMobile: string;
  subscriber: boolean;
};

export type CreditCardInput = {
  billingAddress?: unknown;
  cardToken?: string | null | undefined;
  expirationMonth?: string | null | undefined;
  expirationYear?: string | null | undefined;
  ownerName?: string | null | undefined;
  saveCreditCard?: boolean | null | undefined;
  type?: string | null | undefined;
};

export type DoseScheduleInput = {
  days_interval?: number | null | undefined;
  end_date?: string | null | undefined;
  is_fixed_time: boolean;
  schedule_times_info: Array<DoseTimeInput>;
  schedule_week_days_info?: Array<string> | null | undefined;
  start_date: string;
  type: string;
};

export type DoseTimeInput = {
  dose: string | number;
  time: string;
};

export type FeedbackInput = {
  category: string;
  city?: string | null | undefined;
  device?: string | null | undefined;
  feedback?: string | null | undefined;
  modelPhone?: string | null | undefined;
  orderId?: string | null | undefined;
  originScreen?: string | null | undefined;
  os?: string | null | undefined;
  /** 1 to 5 */
  rating: number;
  state?: string | null | undefined;
  version?: string | null | undefined;
};

export type FilterInput = {
  id: string | number;
  label?: string | null | undefined;
  values: Array<FilterValueInput>;
};

export type FilterValueInput = {
  applied?: boolean | null | undefined;
  count?: number | null | undefined;
  id: string | number;
  label?: string | null | undefined;
};

/** All as texts; a limit of -1 asks for all */
export type FiltersCareInput = {
  limit?: string | null | undefined;
  offset?: string | null | undefined;
  term?: string | null | undefined;
};

/** Joins without one tap: ZOLT_APP is the only flag */
export type InputZoltFlag = {
  name: string;
  value: boolean;
};

export type InputZoltOneClick = {
  dateOfBirth?: string | null | undefined;
  email?: string | null | undefined;
  firstName: string;
  /** MASCULINE or FEMININE */
  gender: string;
  lastName: string;
  phone?: string | null | undefined;
  zipcode?: string | null | undefined;
};

export type IntervalTypeInput = {
  label?: string | null | undefined;
  value: number;
};

export type LgpdConsents = {
  email?: string | null | undefined;
  notificacao_app?: string | null | undefined;
  pbm?: string | null | undefined;
  site_app_farmacia?: string | null | undefined;
  sms?: string | null | undefined;
  telefone?: string | null | undefined;
};

export type LocationInput = {
  latitude?: string | number | null | undefined;
  longitude?: string | number | null | undefined;
  zipCode?: string | null | undefined;
};

export type MedicationInfoInput = {
  active_ingredients?: Array<string | number> | null | undefined;
  code: string;
  dosage?: string | null | undefined;
  medication_name: string;
};

export type OauthInput = {
  accessToken: string;
  code: string;
};

export type OptInAdherenceInput = {
  cpf: string;
  isCaregiverVersion?: boolean | null | undefined;
};

export type OrderInput = {
  /** One coupon's id */
  appliedCoupons?: string | number | null | undefined;
  buyAndPickUp?: BuyAndPickUpInput | null | undefined;
  customerName?: string | null | undefined;
  deliveryTypes?: Array<string | null | undefined> | null | undefined;
  fingerPrint?: string | null | undefined;
  payment: OrderPaymentInput;
  shippings: Array<OrderShippingInput>;
};

export type OrderPaymentInput = {
  benviraDebit?: BenviraDebitInput | null | undefined;
  creditCard?: CreditCardInput | null | undefined;
  creditCardCode?: string | null | undefined;
  creditCardId?: number | null | undefined;
  creditCardIdMS?: string | null | undefined;
  creditCardIdString?: string | null | undefined;
  id: string;
  installmentId?: string | number | null | undefined;
};

export type OrderShippingInput = {
  addressId?: number | null | undefined;
  addressIdString?: string | null | undefined;
  id?: string | number | null | undefined;
  schedule?: ScheduleInput | null | undefined;
};

export type OrderSubscriptionInput = {
  signedItems: Array<string | number>;
  subscriptionAddressId?: string | number | null | undefined;
  subscriptionTokenCart?: string | null | undefined;
};

export type PaginationInput = {
  /** From 0 */
  page: number;
  window: number;
};

export type PaymentShippingInput = {
  deliveryMode?: string | null | undefined;
  deliveryType?: string | null | undefined;
  sellerId?: string | null | undefined;
  sku?: number | null | undefined;
};

export type PbmRecipeDataInput = {
  doctorName?: string | null | undefined;
  doctorRegister: number;
  doctorUf: string;
  recipeDate?: string | null | undefined;
  registerType: number;
};

export type PbmSignUpInput = {
  acceptEmail?: boolean | null | undefined;
  acceptMail?: boolean | null | undefined;
  acceptPhone?: boolean | null | undefined;
  acceptSMS?: boolean | null | undefined;
  acceptTerm?: boolean | null | undefined;
  addressNumber?: string | null | undefined;
  birthdate?: string | null | undefined;
  boardNumber?: string | null | undefined;
  boardType?: string | null | undefined;
  city?: string | null | undefined;
  complement?: string | null | undefined;
  cpf: string;
  district?: string | null | undefined;
  doctorName?: string | null | undefined;
  doctorState?: string | null | undefined;
  email?: string | null | undefined;
  gender?: string | number | null | undefined;
  idPatient?: string | null | undefined;
  name?: string | null | undefined;
  phoneMobile?: string | null | undefined;
  sku?: number | null | undefined;
  skuString?: string | null | undefined;
  state?: string | null | undefined;
  street?: string | null | undefined;
  zipCode?: string | null | undefined;
};

/** A prescription that is sent before its medicine is in the cart: by one of code, phone and photo */
export type PrescriptionInput = {
  patientBirth: string;
  patientGender: string;
  patientName: string;
  patientRg: string;
  /** The photo as a data URI */
  recipeBase64Attach?: string | null | undefined;
  /** Where a pharmacist calls */
  recipeByPhone?: string | null | undefined;
  /** The code of a digital prescription */
  recipeByToken?: string | null | undefined;
  recipeDate: string;
  recipeQty: number;
  sku: number;
};

export type RegisterTreatmentInput = {
  channel?: string | null | undefined;
  is_caregiver_version?: boolean | null | undefined;
  member_medication_info: RegisteredMedicationInput;
};

export type RegisteredMedicationInput = {
  /** Without one the medicine goes to the other cares */
  care_id?: string | number | null | undefined;
  cpf: string;
  customer_id?: string | number | null | undefined;
  flag?: string | null | undefined;
  legacy_id?: string | number | null | undefined;
  medication_info: MedicationInfoInput;
  vuc_code?: string | null | undefined;
};

export type ReminderInput = {
  /** Without one the look stays */
  aspect?: ReminderLookInput | null | undefined;
  color?: ReminderLookInput | null | undefined;
  dosage: number;
  interval: number;
  intervalType: IntervalTypeInput;
  isConfirmed: boolean;
  isRebuyReminder: boolean;
  isUsageReminder: boolean;
  pharmaceuticalForm?: string | null | undefined;
  productId?: number | null | undefined;
  productIdString?: string | null | undefined;
  startDate: string;
};

export type ReminderLookInput = {
  label?: string | null | undefined;
  value: string;
};

export type ReminderRebuyDateInput = {
  dosage: number;
  interval: number;
  intervalType: IntervalTypeInput;
  productId: string | number;
  startDate: string;
};

export type RemoveRepurchaseInput = {
  cpf: string;
  idMemberMedication: number;
};

export type RemoveScheduleInput = {
  cpf: string;
  idSchedule: number;
};

export type RemoveTreatmentInput = {
  cpf: string;
  idTreatment: number;
};

export type RepurchaseDateInput = {
  cpf: string;
  repurchase_date?: string | null | undefined;
  repurchase_frequency_type?: string | null | undefined;
};

export type ScheduleInput = {
  date?: string | null | undefined;
  hour?: string | null | undefined;
};

export type ScheduleNotificationTreatmentInput = {
  channel?: string | null | undefined;
  member_medication_id: string | number;
  member_medication_info?: ScheduledMedicationInput | null | undefined;
  schedule_info: DoseScheduleInput;
};

export type SchedulePeriodInput = {
  date?: string | null | undefined;
  /** For how many people */
  multi?: number | null | undefined;
  serviceId?: string | null | undefined;
  storeId: string;
};

export type SchedulePersonHourInput = {
  hour: string;
  mainHour?: string | null | undefined;
};

export type SchedulePersonInput = {
  cpf: string;
  email?: string | null | undefined;
  hour: SchedulePersonHourInput;
  name: string;
  phone?: string | null | undefined;
};

export type ScheduleResponsibleInput = {
  cpf: string;
  email?: string | null | undefined;
  name: string;
  phone?: string | null | undefined;
};

/** By text, by position, by postal code, or the customer's own recent ones */
export type ScheduleStoresInput = {
  date?: string | null | undefined;
  lat?: number | null | undefined;
  lon?: number | null | undefined;
  /** The customer whose recent stores are wanted; only their own are told */
  mainID?: string | number | null | undefined;
  serviceId?: string | number | null | undefined;
  textStore?: string | null | undefined;
  userCep?: string | null | undefined;
};

export type ScheduledMedicationInput = {
  care_id?: string | number | null | undefined;
  repurchase_date?: string | null | undefined;
  repurchase_frequency_type?: string | null | undefined;
};

export type SearchInput = {
  branchIdBranchStockId?: BranchStockInput | null | undefined;
  brandId?: string | number | null | undefined;
  campaignId?: string | number | null | undefined;
  categoryId?: string | number | null | undefined;
  deviceId?: string | null | undefined;
  enableMarketplace?: boolean | null | undefined;
  filters?: Array<FilterInput> | null | undefined;
  grmId?: string | number | null | undefined;
  groupId?: string | number | null | undefined;
  isSignable?: boolean | null | undefined;
  link?: string | null | undefined;
  pagination?: PaginationInput | null | undefined;
  productBrandId?: string | number | null | undefined;
  productIds?: Array<string | number> | null | undefined;
  programId?: string | number | null | undefined;
  searchApiVersion?: string | null | undefined;
  sort?: SortInput | null | undefined;
  subCategoryId?: string | number | null | undefined;
  subGroupId?: string | number | null | undefined;
  term?: string | null | undefined;
  zivoCode?: string | null | undefined;
  zoltAcceleratorId?: number | null | undefined;
};

export type SimpleProductInput = {
  accessAvailability?: boolean | null | undefined;
  cdSubCategoria?: number | null | undefined;
  clickUrl?: string | null | undefined;
  deviceId?: string | null | undefined;
  idPbm?: string | number | null | undefined;
  isPbmApplied?: boolean | null | undefined;
  nrp?: string | null | undefined;
  programName?: string | null | undefined;
  qty?: number | null | undefined;
  sellerId?: string | number | null | undefined;
  sellerName?: string | null | undefined;
  sku?: number | null | undefined;
  skuString?: string | null | undefined;
  unitPrice?: number | null | undefined;
};

export type SortInput = {
  applied?: boolean | null | undefined;
  ascending?: boolean | null | undefined;
  /** relevance, price, sales, rating or discount */
  id?: string | null | undefined;
  label?: string | null | undefined;
};

/**
 * A filter that is there is chosen. The times are a weekday from 0 for Sunday, the hour and the minute: "3:09:05";
 * without one, the server's clock counts.
 */
export type StoreFiltersInput = {
  farmPopular?: boolean | null | undefined;
  open24h?: boolean | null | undefined;
  openNow?: string | null | undefined;
  openToday24h?: string | null | undefined;
  parking?: boolean | null | undefined;
  tabloid?: boolean | null | undefined;
  whatsapp?: boolean | null | undefined;
};

/** What is to come again, and when. */
export type SubscriptionCartItemInput = {
  /** Whom the laboratory's discount is registered to */
  cpfPbm?: string | null | undefined;
  /** Days between two deliveries */
  frequency: number;
  /** Week of the month, 1 to 4 */
  period: number;
  quantity: number;
  sku: string | number;
};

/** One change at a time */
export type SubscriptionDataInput = {
  addressIdMSCustomers?: string | null | undefined;
  frequency?: number | null | undefined;
  period?: number | null | undefined;
  subscriptionName?: string | null | undefined;
  walletIdMSWallet?: string | null | undefined;
};

export type SubscriptionFeedbackInput = {
  category?: string | null | undefined;
  city?: string | null | undefined;
  device?: string | null | undefined;
  feedbackReason?: string | null | undefined;
  originScreen?: string | null | undefined;
  os?: string | null | undefined;
  /** From 1 to 5 */
  rating: number;
  state?: string | null | undefined;
  version?: string | null | undefined;
};

export type SubscriptionProductInput = {
  cpfPbm?: string | null | undefined;
  productId: number;
  quantity: number;
};

export type UpdateMedicationInput = {
  care_id: string | number;
  cpf: string;
};

export type UpdateScheduleInput = {
  member_medication_info: UpdatedMedicationInput;
  schedule_info: DoseScheduleInput;
};

/** What is null or missing stays as it is. */
export type UpdateUserInput = {
  /** YYYY-MM-DD or DD/MM/YYYY */
  birthdate?: string | null | undefined;
  email?: string | null | undefined;
  gender?: string | number | null | undefined;
  name?: string | null | undefined;
  oldPhoneMobile?: string | null | undefined;
  oldPhoneResidential?: string | null | undefined;
  phoneMobile?: string | null | undefined;
  phoneResidential?: string | null | undefined;
  subscriber?: boolean | null | undefined;
};

/** Without a date and how often, there is no reminder to buy again */
export type UpdatedMedicationInput = {
  care_id?: string | number | null | undefined;
  cpf: string;
  repurchase_date?: string | null | undefined;
  repurchase_frequency_type?: string | null | undefined;
};

export type ZoltFaqUsefulInput = {
  faqId: number;
  isUseful: boolean;
};

export type AddressFragment = { id: string, name: string, streetType: string | null, street: string, number: string, complement: string | null, district: string, city: string, state: string, uf: string, zipCode: string, phone: string | null, isDefault: boolean, hasAdjustment: boolean, isInActiveSubscription: boolean, subscriptions: Array<{ id: string, name: string }> };

export type AvailabilityFragment = { hasStock: boolean, isSellable: boolean, isControlled: boolean };

export type BestPriceFragment = { discountPercent: number, discountValue: number, totalPrice: number };

export type BulkOfferFragment = { qty: number, price: PriceFragment, savingPercentage: PercentageFragment };

export type CartItemFragment = { sku: number, skuString: string, qty: number, sellerId: string, unitPrice: number, isPbmApplied: boolean, idPbm: string | null, programName: string | null, accessAvailability: boolean };

export type CartFragment = { products: Array<{ sku: number, skuString: string, name: string, brand: string, image: string, packageQty: string | null, categoria: string, subCategoria: string, cdSubCategoria: number, codTarja: number, qty: number, maxQty: number, isBenvira: boolean, signable: boolean, subscriptionDiscountPercent: number | null, subscriptionDiscountExpirationDate: string | null, accessAvailability: boolean, nrp: string | null, seller: SellerFragment, price: PriceFragment, oldPrice: PriceFragment | null, totalPrice: PriceFragment, savingPrice: PriceFragment | null, bestPrice: BestPriceFragment | null, lmpm: BulkOfferFragment | null, pbm: LaboratoryProgrammeFragment | null, CouponZQ: { savingPercentage: PercentageFragment | null, savingPrice: { priceValue: PriceFragment } } | null, availability: AvailabilityFragment }>, subtotal: PriceFragment, oldSubtotal: PriceFragment, discount: PriceFragment, appliedCoupons: Array<{ id: string, freeShipping: boolean, savingPrice: PriceFragment }>, benviraDebit: { debit: { subtotalValue: number, surplus: number, limitUsed: number } } | null, CouponZQ: { cds: string, savingPercentage: PercentageFragment | null, savingCartValue: PriceFragment } | null, NRPCouponCalmitov: { cds: string } | null };

export type CouponFragment = { cds: string, type: number, endDate: string | null, description: string | null, rules: Array<string> | null, isActivated: boolean, isOnlyApp: boolean, savingPercentage: { label: string } | null, savingPrice: { priceValue: { label: string } | null, minPrice: { value: number, label: string } | null } | null, itemLevel: { cdProduto: string | null } | null };

export type FilterFragment = { id: string, label: string, values: Array<{ id: string, label: string, count: number, applied: boolean }> };

export type LaboratoryProgrammeFragment = { idPbm: string, name: string, authorizerName: string | null, isApplied: boolean, discountPricePbm: string | null, formType: string | null, pbmPoints: number | null, logo: string | null, logoUrl: string | null, minPrice: PriceFragment, savingPercentage: PercentageFragment };

export type OrderFragment = { id: number, idString: string, createdAt: string, totalBonusPaymentMethod: string | null, totalCouponItemLevelDiscount: string | null, hasInvoice: boolean, seller: SellerFragment | null, products: Array<{ sku: number, skuString: string, name: string, brand: string, image: string, packageQty: string | null, activeIngredient: string | null, activeNumberIngredient: Array<string>, dosage: string | null, adherence: boolean, qty: number, categoria: string, subCategoria: string, cdSubCategoria: number, codTarja: number, price: PriceFragment, seller: SellerFragment, pbm: LaboratoryProgrammeFragment | null }>, currentStatus: { title: string, isCanceled: boolean, isPaid: boolean, isComplete: boolean }, statusHistory: Array<{ title: string, position: number }>, statusHistoryV2: Array<{ title: string, status: string, date: string | null, isCurrentStatus: boolean }>, delivery: { type: string }, buyAndPickUp: { store: PickUpStoreFragment } | null, shipping: { clientType: string | null, shippingCompany: string | null, deadline: number, deliveryForecast: string | null, price: PriceFragment, address: AddressFragment } | null, payment: { type: string, title: string, creditCard: { type: string, lastNumbers: string } | null, billet: { number: string, url: string } | null, pix: { qrCodeData: string, expirationDate: string } | null, paymentLink: { url: string, expirationDate: string, linkStatus: string } | null, benviraDebit: { title: string, limitUsed: number } | null }, subtotal: PriceFragment, total: PriceFragment };

export type PaginationFragment = { page: number, window: number, total: number, hasNextPage: boolean };

export type PbmActivationFragment = { status: string, message: string | null, pbmToken: string | null, idPatient: string | null, urlTerms: string | null, pbm: LaboratoryProgrammeFragment | null, product: ProductFragment | null };

export type PercentageFragment = { value: number, label: string };

export type PickUpStoreFragment = { id: string, name: string, phone: string | null, distanceKMFromSearch: number | null, fullTime: boolean, priceRange: number, hasCompleteStock: boolean, isStoreNotSelectable: boolean, listIdItemsWithoutStock: Array<number> | null, address: { street: string, number: string, district: string, city: string, state: string, zipCode: string }, location: { latitude: string, longitude: string } | null, schedule: { mondayFridayStart: string | null, mondayFridayEnd: string | null, saturdayStart: string | null, saturdayEnd: string | null, sundayStart: string | null, sundayEnd: string | null }, stocks: Array<{ idProduct: number, quantity: number }> | null };

export type PriceFragment = { value: number, label: string };

export type ProductFragment = { sku: number, skuString: string, name: string, brand: string | null, image: string | null, packageQty: string | null, categoria: string, subCategoria: string, cdSubCategoria: number, codTarja: number, signable: boolean, maxQty: number, dosage: string | null, activeIngredient: string | null, activeNumberIngredient: Array<string>, adherence: boolean, isBenvira: boolean, isBlackFriday: boolean, qty: number | null, nrp: string | null, clickUrl: string | null, trackingUrl: string | null, seller: SellerFragment | null, price: PriceFragment | null, oldPrice: PriceFragment | null, savingPercentage: PercentageFragment | null, savingPrice: PriceFragment | null, bestPrice: BestPriceFragment | null, lmpm: BulkOfferFragment | null, pbm: LaboratoryProgrammeFragment | null, availability: AvailabilityFragment | null, ratings: { average: number, count: number } | null, ratingsHistogram: { count: number, histogram: { one: number, two: number, three: number, four: number, five: number } } | null };

export type ReminderFragment = { reminderId: number, productId: number | null, productIdString: string, productName: string | null, productBrand: string | null, productQuantity: string | null, dosage: number, pharmaceuticalForm: string | null, interval: number, startDate: string, endDate: string, usageDates: Array<string>, rebuyDates: Array<string>, isRebuyReminder: boolean, isUsageReminder: boolean, isConfirmed: boolean, intervalType: { value: number, label: string }, aspect: { value: string, label: string | null } | null, color: { value: string, label: string | null } | null };

export type SavedCreditCardFragment = { id: number, idString: string, type: string, lastNumbers: string, ownerName: string, isDefault: boolean, gatewayId: string | null, isCardMarketplace: boolean, isInActiveSubscription: boolean };

export type ScheduleServiceFragment = { id: string, name: string, description: string | null, type: string, active: string, disableForeign: boolean | null, code: number | null, serviceDetails: { code: string | null, name: string | null, shortDescription: string | null, longDescription: string | null, tags: Array<string> | null, alert: string | null, message: string | null } | null };

export type SellerFragment = { id: string, name: string, zqLog: boolean };

export type SessionFragment = { token: string, retoken: string, zoltToken: string | null, expirationTime: number, user: UserFragment };

export type StoreFragment = { id: string, name: string, fullTime: boolean | null, phones: Array<string> | null, mobilePhone: Array<string> | null, hasParking: boolean | null, popularPharmacy: boolean | null, priceRange: number | null, address: { street: string, number: string, complement: string | null, district: string, city: string, state: string, zipCode: string } | null, location: { latitude: string, longitude: string } | null, schedule: { mondayFridayStart: string | null, mondayFridayEnd: string | null, saturdayStart: string | null, saturdayEnd: string | null, sundayStart: string | null, sundayEnd: string | null } | null };

export type SubscriptionTrackingFragment = { scenary: number, progress: number | null, description: string | null, append: string | null };

export type TradeSlotFragment = { id: string, name: string, slot: string, type: string | null, format: string | null, sizes: Array<string>, pages: Array<string>, position: string | null, order: number, targets: Array<{ name: string | null, value: string }> };

export type UserFragment = { id: number, cpf: string, name: string, email: string, vucCode: string | null, legacyId: number | null, phoneMobile: string | null, phoneResidential: string | null, gender: number | null, birthdate: string | null, subscriber: boolean | null };

export type AccountAuthAccountConfirmationMutationVariables = Exact<{
  service: string;
  confirmationToken: string;
  device: string;
}>;


export type AccountAuthAccountConfirmationMutation = { accountAuthAccountConfirmation: { message: string } };

export type AccountAuthAuthenticationRequestMutationVariables = Exact<{
  service: string;
  validationField: string;
  validationValue: string;
  channel: string;
  device: string;
}>;


export type AccountAuthAuthenticationRequestMutation = { accountAuthAuthenticationRequest: { message: string } };

export type AccountAuthCodeValidationMutationVariables = Exact<{
  service: string;
  code: string;
  device: string;
}>;


export type AccountAuthCodeValidationMutation = { accountAuthCodeValidation: { token: string } };

export type AccountAuthDeliverEmailConfirmationMutationVariables = Exact<{
  cpf: string;
}>;


export type AccountAuthDeliverEmailConfirmationMutation = { accountAuthDeliverEmailConfirmation: { success: boolean } };

export type ActivatePbmMutationVariables = Exact<{
  sku?: number | null | undefined;
  skuString?: string | null | undefined;
  cpf?: string | null | undefined;
  qty: number;
  recipeData?: PbmRecipeDataInput | null | undefined;
  cartToken?: string | null | undefined;
  pbmToken?: string | null | undefined;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type ActivatePbmMutation = { activatePbm: PbmActivationFragment };

export type ActivateZivoMutationVariables = Exact<{
  zivoCode: string;
  token?: string | null | undefined;
}>;


export type ActivateZivoMutation = { activateZivo: { code: string } };

export type ActiveBenviraCardMutationVariables = Exact<{
  token?: string | null | undefined;
  clientId: number;
}>;


export type ActiveBenviraCardMutation = { activeBenviraCard: { activeCard: { clientId: number, cardNumber: number }, activeDiscounts: { PD: Array<{ TM: number, TG: number, NT: number, DI: number, NG: number }> | null, LO: Array<{ P: number, D: number }> | null } } | null };

export type ActiveZoltMissionMutationVariables = Exact<{
  ids: Array<number> | number;
  token?: string | null | undefined;
}>;


export type ActiveZoltMissionMutation = { activateMission: { isActive: boolean } };

export type AddCartCouponNewMutationVariables = Exact<{
  cartCoupon: CartCouponInput;
  vucCode?: string | null | undefined;
  token?: string | null | undefined;
  cartToken?: string | null | undefined;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type AddCartCouponNewMutation = { addCartCoupon: boolean };

export type AddCartCouponMutationVariables = Exact<{
  cartCoupon: CartCouponInput;
  vucCode?: string | null | undefined;
  token?: string | null | undefined;
  cartToken?: string | null | undefined;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type AddCartCouponMutation = { addCartCoupon: boolean };

export type AddCartProductsMutationVariables = Exact<{
  products: Array<SimpleProductInput> | SimpleProductInput;
  token?: string | null | undefined;
  cartToken?: string | null | undefined;
  pbmToken?: string | null | undefined;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type AddCartProductsMutation = { addCartProducts: { cartToken: string, products: Array<CartItemFragment> } };

export type associateCouponMutationVariables = Exact<{
  cdCoupon: string;
  token?: string | null | undefined;
}>;


export type associateCouponMutation = { associateCoupon: { active: boolean | null, error: Array<{ message: string }> | null } };

export type AssociateDeviceMutationVariables = Exact<{
  deviceId: string;
  deviceOS: string;
  instanceId: string;
  token?: string | null | undefined;
}>;


export type AssociateDeviceMutation = { associateDevice: { success: boolean } };

export type AuthMutationVariables = Exact<{
  data: AuthInput;
}>;


export type AuthMutation = { auth: SessionFragment };

export type BenviraDebitMutationVariables = Exact<{
  tokenApp: string;
  benviraCartToken?: string | null | undefined;
  cartToken?: string | null | undefined;
  token?: string | null | undefined;
}>;


export type BenviraDebitMutation = { benviraDebit: { debit: { subtotalValue: number, surplus: number, limitUsed: number } } | null };

export type CancelDebitMutationVariables = Exact<{
  benviraCartToken?: string | null | undefined;
  cartToken?: string | null | undefined;
}>;


export type CancelDebitMutation = { cancelDebit: boolean | null };

export type CancelOrderMutationVariables = Exact<{
  cancelOrder: CancelOrderInput;
  token?: string | null | undefined;
}>;


export type CancelOrderMutation = { cancelOrder: { statusCode: number } };

export type CancelSchedulingMutationVariables = Exact<{
  scheduleId: string | number;
  token?: string | null | undefined;
}>;


export type CancelSchedulingMutation = { cancelScheduling: { success: boolean, message: string | null } | null };

export type ChangeDefaultCreditCardMutationVariables = Exact<{
  creditCardIdString: string;
  token?: string | null | undefined;
}>;


export type ChangeDefaultCreditCardMutation = { changeDefaultCreditCard: SavedCreditCardFragment };

export type ChangePasswordMutationVariables = Exact<{
  oldPassword: string;
  newPassword: string;
  token?: string | null | undefined;
}>;


export type ChangePasswordMutation = { changePassword: boolean | null };

export type CleanZivoCacheMutationVariables = Exact<{
  token?: string | null | undefined;
}>;


export type CleanZivoCacheMutation = { cleanZivoCache: boolean };

export type CreateAddressMutationVariables = Exact<{
  address: AddressInput;
  subscriptionId?: number | null | undefined;
  token?: string | null | undefined;
}>;


export type CreateAddressMutation = { createAddress: AddressFragment };

export type CreateCreditCardMutationVariables = Exact<{
  creditCard: CreditCardInput;
  token?: string | null | undefined;
}>;


export type CreateCreditCardMutation = { createCreditCard: boolean | null };

export type CreateFeedbackMutationVariables = Exact<{
  feedback: FeedbackInput;
  token?: string | null | undefined;
}>;


export type CreateFeedbackMutation = { createFeedback: { success: boolean } };

export type CreateOrderMutationVariables = Exact<{
  order: OrderInput;
  vucCode?: string | null | undefined;
  removeNRP?: boolean | null | undefined;
  subscription?: OrderSubscriptionInput | null | undefined;
  controlledInfos?: ControlledInfosInput | null | undefined;
  clientType?: string | null | undefined;
  token?: string | null | undefined;
  cartToken?: string | null | undefined;
  pbmToken?: string | null | undefined;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type CreateOrderMutation = { createOrder: { order: (
      { childrenOrder: Array<OrderFragment> | null }
      & OrderFragment
    ) } };

export type CreateReminderMutationVariables = Exact<{
  reminder: ReminderInput;
  token?: string | null | undefined;
}>;


export type CreateReminderMutation = { reminder: ReminderFragment };

export type CreateUserMutationVariables = Exact<{
  user: CreateUserInput;
}>;


export type CreateUserMutation = { createUser: { user: { email: string, cpf: string, phoneMobile: string | null } } };

export type CreateZoltFaqUsefulMutationVariables = Exact<{
  faqUseful: ZoltFaqUsefulInput;
  token?: string | null | undefined;
}>;


export type CreateZoltFaqUsefulMutation = { createZoltFaqUseful: boolean };

export type DeactivatePbmMutationVariables = Exact<{
  skus: Array<number | null | undefined> | number;
  skusString?: Array<string | null | undefined> | string | null | undefined;
  cartToken?: string | null | undefined;
  pbmToken?: string | null | undefined;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type DeactivatePbmMutation = { deactivatePbm: PbmActivationFragment };

export type DisabledBenviraCardMutationVariables = Exact<{
  token?: string | null | undefined;
  clientId: number;
}>;


export type DisabledBenviraCardMutation = { disabledBenviraCard: boolean | null };

export type DisassociateDeviceMutationVariables = Exact<{
  deviceId: string;
  userId: number;
}>;


export type DisassociateDeviceMutation = { disassociateUserDevice: { success: boolean } };

export type LoginMutationVariables = Exact<{
  username: string;
  password: string;
  rcToken?: string | null | undefined;
}>;


export type LoginMutation = { login: SessionFragment };

export type NewActivateCouponMutationVariables = Exact<{
  cds: string;
  token?: string | null | undefined;
  vucCode?: string | null | undefined;
  zipCodeWhenUserOpenApp?: string | null | undefined;
}>;


export type NewActivateCouponMutation = { newActivateCoupon: { coupons: Array<CouponFragment> } };

export type NewRecoverPasswordMutationVariables = Exact<{
  cpf: string;
  fieldValidation?: string | null | undefined;
  identify?: string | null | undefined;
  channelCodeRecovery?: string | null | undefined;
  device?: string | null | undefined;
  rcToken?: string | null | undefined;
}>;


export type NewRecoverPasswordMutation = { newRecoverPassword: { success: boolean, contact: string | null } };

export type OptInAdherenceMutationVariables = Exact<{
  data: OptInAdherenceInput;
  token?: string | null | undefined;
}>;


export type OptInAdherenceMutation = { optInAdherence: { status: string | null } };

export type PbmSignUpMutationVariables = Exact<{
  signUp: PbmSignUpInput;
  flow?: string | null | undefined;
}>;


export type PbmSignUpMutation = { signUpPbm: { status: string } };

export type PreAuthMutationVariables = Exact<{
  sku?: number | null | undefined;
  skuString?: string | null | undefined;
  qty: number;
  addCartQty?: boolean | null | undefined;
  token?: string | null | undefined;
  cartToken?: string | null | undefined;
  pbmToken?: string | null | undefined;
}>;


export type PreAuthMutation = { preAuth: PbmActivationFragment };

export type ProductClickTrackingMutationVariables = Exact<{
  clickTrackingUrl: string;
}>;


export type ProductClickTrackingMutation = { productClickTracking: boolean | null };

export type RecoverPasswordSaveRequestMutationVariables = Exact<{
  fieldValidation?: string | null | undefined;
  identify?: string | null | undefined;
  channelCodeRecovery?: string | null | undefined;
  device?: string | null | undefined;
}>;


export type RecoverPasswordSaveRequestMutation = { saveRequestRecoverPassword: { success: boolean } };

export type RecoverPasswordValidateCodeMutationVariables = Exact<{
  code?: string | null | undefined;
  device?: string | null | undefined;
}>;


export type RecoverPasswordValidateCodeMutation = { validateCodeRecoverPassword: { success: boolean } };

export type RecoverPasswordValidateNewPasswordMutationVariables = Exact<{
  code: string;
  device: string;
  newPassword: string;
}>;


export type RecoverPasswordValidateNewPasswordMutation = { validateNewPasswordRecoverPassword: { success: boolean } };

export type RecoverPasswordMutationVariables = Exact<{
  cpf: string;
  rcToken?: string | null | undefined;
}>;


export type RecoverPasswordMutation = { recoverPassword: boolean | null };

export type RefreshTokenMutationVariables = Exact<{
  retoken: string;
}>;


export type RefreshTokenMutation = { refreshToken: SessionFragment };

export type RegisterLgpdMutationVariables = Exact<{
  idCliente: number;
  cpf: string;
  consents: LgpdConsents;
}>;


export type RegisterLgpdMutation = { registerLgpd: { success: { message: string } | null, error: { message: string } | null } };

export type RegisterMedicationMutationVariables = Exact<{
  data: RegisterTreatmentInput;
  token?: string | null | undefined;
}>;


export type RegisterMedicationMutation = { registerMedicationTreatment: { member_medication_info: { id: number, care_info: { id: string, name: string } } | null } };

export type RegisterRepurchaseDateMutationVariables = Exact<{
  id: number;
  data: RepurchaseDateInput;
  token?: string | null | undefined;
}>;


export type RegisterRepurchaseDateMutation = { registerRepurchaseDate: { message: string | null } };

export type RelatedProductClickMutationVariables = Exact<{
  trackingUrl?: string | null | undefined;
}>;


export type RelatedProductClickMutation = { relatedProductClick: boolean | null };

export type ReloginMutationVariables = Exact<{
  retoken: string;
}>;


export type ReloginMutation = { relogin: SessionFragment };

export type RemoveAccountMutationVariables = Exact<{
  token?: string | null | undefined;
}>;


export type RemoveAccountMutation = { removeAccount: boolean };

export type RemoveAddressMutationVariables = Exact<{
  addressId?: number | null | undefined;
  addressIdString?: string | null | undefined;
  enableCheckoutAddressEdit?: boolean | null | undefined;
  token?: string | null | undefined;
}>;


export type RemoveAddressMutation = { removeAddress: boolean };

export type RemoveCartCouponMutationVariables = Exact<{
  coupon: string | number;
  token?: string | null | undefined;
  cartToken?: string | null | undefined;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type RemoveCartCouponMutation = { removeCartCoupon: boolean };

export type RemoveCreditCardMutationVariables = Exact<{
  creditCardIdString: string;
  token?: string | null | undefined;
}>;


export type RemoveCreditCardMutation = { removeCreditCard: boolean | null };

export type RemoveReminderMutationVariables = Exact<{
  reminderId: number;
  token?: string | null | undefined;
}>;


export type RemoveReminderMutation = { removeReminder: boolean };

export type RemoveRepurchaseMutationVariables = Exact<{
  data: RemoveRepurchaseInput;
  token?: string | null | undefined;
}>;


export type RemoveRepurchaseMutation = { removeRepurchase: { message: string | null } };

export type RemoveScheduleMutationVariables = Exact<{
  data: RemoveScheduleInput;
  token?: string | null | undefined;
}>;


export type RemoveScheduleMutation = { removeSchedule: { message: string | null } };

export type RemoveTreatmentMutationVariables = Exact<{
  data: RemoveTreatmentInput;
  token?: string | null | undefined;
}>;


export type RemoveTreatmentMutation = { removeTreatment: { message: string | null } };

export type SaveMultiSchedulingMutationVariables = Exact<{
  infoPersonResponsible: ScheduleResponsibleInput;
  schedules: Array<SchedulePersonInput> | SchedulePersonInput;
  scheduleDate: string;
  serviceId: string | number;
  storeId: string | number;
  token?: string | null | undefined;
}>;


export type SaveMultiSchedulingMutation = { saveScheduling: { success: boolean, message: string | null } | null };

export type SaveSchedulingMutationVariables = Exact<{
  scheduleCustomerCpf: string;
  scheduleCustomerEmail?: string | null | undefined;
  scheduleCustomerName: string;
  scheduleCustomerPhone?: string | null | undefined;
  scheduleCustomerPhoneDdd?: string | null | undefined;
  scheduleDate: string;
  scheduleHour: string;
  serviceId: string | number;
  storeId: string | number;
  customerIdMerfo?: string | null | undefined;
  token?: string | null | undefined;
}>;


export type SaveSchedulingMutation = { saveScheduling: { success: boolean, message: string | null } | null };

export type SaveSubscriptionCartMutationVariables = Exact<{
  items: Array<SubscriptionCartItemInput> | SubscriptionCartItemInput;
  subscriptionTokenCart?: string | number | null | undefined;
  token?: string | null | undefined;
}>;


export type SaveSubscriptionCartMutation = { saveSubscriptionCart: { subscriptionTokenCart: string } };

export type ScheduleNotificationTreatmentMutationVariables = Exact<{
  data: ScheduleNotificationTreatmentInput;
  token?: string | null | undefined;
}>;


export type ScheduleNotificationTreatmentMutation = { scheduleNotificationTreatment: { schedule_info: { id: number } } };

export type SendPrescriptionMutationVariables = Exact<{
  prescription: PrescriptionInput;
  token?: string | null | undefined;
}>;


export type SendPrescriptionMutation = { sendPrescription: { success: boolean } };

export type SubscribeProductMutationVariables = Exact<{
  userToken?: string | null | undefined;
  idLoja: number;
  userId: number;
  sku?: number | null | undefined;
  skuString?: string | null | undefined;
}>;


export type SubscribeProductMutation = { subscribeProduct: { result: boolean, message: string } };

export type SubscriptionCancelMutationVariables = Exact<{
  subscriptionId: number;
  feedback?: SubscriptionFeedbackInput | null | undefined;
  token?: string | null | undefined;
}>;


export type SubscriptionCancelMutation = { subscriptionCancel: boolean };

export type SubscriptionUpdateProductsMutationVariables = Exact<{
  subscriptionId: number;
  products: Array<SubscriptionProductInput> | SubscriptionProductInput;
  token?: string | null | undefined;
}>;


export type SubscriptionUpdateProductsMutation = { subscriptionUpdateProducts: { hasBeenUpdated: boolean } };

export type UnsubscribeAdherenceMutationVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


export type UnsubscribeAdherenceMutation = { unsubscribeCustomerAdherence: boolean };

export type UpdateAddressMutationVariables = Exact<{
  address: AddressInput;
  addressId?: number | null | undefined;
  addressIdString?: string | null | undefined;
  subscriptionId?: number | null | undefined;
  token?: string | null | undefined;
}>;


export type UpdateAddressMutation = { updateAddress: AddressFragment };

export type UpdateCartProductsMutationVariables = Exact<{
  products: Array<SimpleProductInput> | SimpleProductInput;
  token?: string | null | undefined;
  cartToken?: string | null | undefined;
  pbmToken?: string | null | undefined;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type UpdateCartProductsMutation = { updateCartProducts: Array<CartItemFragment> };

export type UpdateReasonMedicationMutationVariables = Exact<{
  medicationId: number;
  data: UpdateMedicationInput;
  token?: string | null | undefined;
}>;


export type UpdateReasonMedicationMutation = { updateMedication: { member_medications_info: Array<{ id: number }> } };

export type UpdateReminderMutationVariables = Exact<{
  reminderId: number;
  reminder: ReminderInput;
  token?: string | null | undefined;
}>;


export type UpdateReminderMutation = { updateReminder: ReminderFragment };

export type UpdateScheduleMutationVariables = Exact<{
  scheduleId: number;
  data: UpdateScheduleInput;
  token?: string | null | undefined;
}>;


export type UpdateScheduleMutation = { updateSchedule: { id: number } };

export type UpdateSubscriptionDetailsMutationVariables = Exact<{
  id: number;
  data: SubscriptionDataInput;
  token?: string | null | undefined;
}>;


export type UpdateSubscriptionDetailsMutation = { updateSubscriptionData: { hasBeenUpdated: boolean } };

export type UpdateUserMutationVariables = Exact<{
  user: UpdateUserInput;
  token?: string | null | undefined;
}>;


export type UpdateUserMutation = { updateUser: UserFragment };

export type UpdateZoltFlagMutationVariables = Exact<{
  flag: InputZoltFlag;
  token?: string | null | undefined;
}>;


export type UpdateZoltFlagMutation = { updateZoltFlag: { name: string, value: boolean } };

export type UpdateZoltOneClickMutationVariables = Exact<{
  user: InputZoltOneClick;
  token?: string | null | undefined;
}>;


export type UpdateZoltOneClickMutation = { updateZoltOneClick: { oneclickStatusCode: number } };

export type AccountAuthGetAvailableChannelsQueryVariables = Exact<{
  cpf: string;
  email?: string | null | undefined;
}>;


export type AccountAuthGetAvailableChannelsQuery = { accountAuthGetAvailableChannels: { email: string | null, telephone: string | null } };

export type AddressByZipCodeQueryVariables = Exact<{
  zipCode: string;
}>;


export type AddressByZipCodeQuery = { addressByZipCode: { street: string, district: string, city: string, state: string, uf: string, zipCode: string } | null };

export type AddressQueryVariables = Exact<{
  token?: string | null | undefined;
  primaryAddressFirst?: boolean | null | undefined;
}>;


export type AddressQuery = { addresses: Array<AddressFragment> };

export type AdherenceCustomerQueryVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


export type AdherenceCustomerQuery = { adherenceCustomer: { status: string | null } };

export type BenefitBalanceCheckQueryVariables = Exact<{ [key: string]: never; }>;


export type BenefitBalanceCheckQuery = { benefitBalanceCheck: { creditLimit: number } | null };

export type BenviraDebitCancelEnabledQueryVariables = Exact<{ [key: string]: never; }>;


export type BenviraDebitCancelEnabledQuery = { benviraDebitCancelEnabled: { benviraDebitCancelEnabled: boolean } };

export type BenviraDebitEnabledQueryVariables = Exact<{ [key: string]: never; }>;


export type BenviraDebitEnabledQuery = { benviraDebitEnabled: { benviraDebitEnabled: boolean } };

export type BranchIdBranchStockIdLatitudeLongitudeQueryVariables = Exact<{
  latitudeLongitude: LocationInput;
}>;


export type BranchIdBranchStockIdLatitudeLongitudeQuery = { branchIdBranchStockIdByLatitudeLongitude: { branchId: number, branchStockId: number } | null };

export type BranchIdBranchStockIdUserAddressQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type BranchIdBranchStockIdUserAddressQuery = { branchIdBranchStockIdByUserAddress: { branchId: number, branchStockId: number } | null };

export type CareListQueryVariables = Exact<{
  filters?: FiltersCareInput | null | undefined;
}>;


export type CareListQuery = { listCare: { cares_info: Array<{ id: string, name: string }>, metadata: { offset: number, limit: number, pages: number } } };

export type CartQueryVariables = Exact<{
  token?: string | null | undefined;
  cartToken?: string | null | undefined;
  pbmToken?: string | null | undefined;
  location?: LocationInput | null | undefined;
  removeCoupon?: boolean | null | undefined;
  removeNRP?: boolean | null | undefined;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type CartQuery = { cart: { cartToken: string | null, message: string | null, cart: CartFragment } };

export type CheckCpfQueryVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


export type CheckCpfQuery = { checkCpf: boolean | null };

export type CheckCustomerIsInCitiesCoveragesQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type CheckCustomerIsInCitiesCoveragesQuery = { checkCustomerIsInCitiesCoverages: boolean };

export type CheckEmailCpfQueryVariables = Exact<{
  data: string;
}>;


export type CheckEmailCpfQuery = { checkEmailCpf: { userExist: boolean, hatchedEmail: string | null } };

export type CheckIfUserIsInB2CQueryVariables = Exact<{
  username: string;
}>;


export type CheckIfUserIsInB2CQuery = { checkIfUserIsInB2C: boolean };

export type CheckProductsAvailabilityQueryVariables = Exact<{
  products: Array<SimpleProductInput> | SimpleProductInput;
  zipCode: string;
}>;


export type CheckProductsAvailabilityQuery = { CheckProductsAvailability: Array<{ sku: string, available: boolean }> };

export type CheckProgressToGetDiscountQueryVariables = Exact<{
  collectionId: string | number;
  cartToken?: string | null | undefined;
}>;


export type CheckProgressToGetDiscountQuery = { checkProgressToGetDiscount: { showProgress: boolean, discountApplied: boolean, quantityForDiscount: number, currentQuantity: number, labelDiscount: string } | null };

export type ComboDiscountWithPaginationQueryVariables = Exact<{
  skus: Array<string | number> | string | number;
  pagination?: PaginationInput | null | undefined;
}>;


export type ComboDiscountWithPaginationQuery = { listComboProductsWithPagination: { products: Array<ProductFragment>, pagination: { page: number, window: number, totalPages: number } } };

export type CreditCardTokenQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type CreditCardTokenQuery = { creditCardToken: string | null };

export type CreditCardTypeQueryVariables = Exact<{
  creditCardNumber: string;
}>;


export type CreditCardTypeQuery = { creditCardType: string | null };

export type DefaultAddressQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type DefaultAddressQuery = { defaultAddress: AddressFragment | null };

export type DefaultCreditCardQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type DefaultCreditCardQuery = { defaultCreditCard: SavedCreditCardFragment | null };

export type FindHotpageByUrlQueryVariables = Exact<{
  url: string;
}>;


export type FindHotpageByUrlQuery = { findHotpageByUrl: { title: string, description: string | null, modules: Array<{ type: string, enabled: boolean, order: number, description: string | null, products: Array<ProductFragment> | null, slots: Array<TradeSlotFragment> | null }> } | null };

export type FrequentlyBuyQueryVariables = Exact<{
  vucCode: string;
  logo: string;
  size: number;
  page: number;
}>;


export type FrequentlyBuyQuery = { getFrequentlyBuyProducts: { totalPages: number, products: Array<ProductFragment> | null } };

export type GetAllZipcodeRangesGlobalAddressQueryVariables = Exact<{ [key: string]: never; }>;


export type GetAllZipcodeRangesGlobalAddressQuery = { getZipCodeRangesGlobalAddress: Array<{ start: string, end: string }> };

export type GetBenviraBestBenefitQueryVariables = Exact<{
  productCart: Array<BenviraCartProduct> | BenviraCartProduct;
  benviraCartToken: string;
}>;


export type GetBenviraBestBenefitQuery = { calculateBestBenefitCardFromCart: { customerId: number, cardCode: number, companyName: string | null, isBenvira: boolean, valueFrom: number, valueTo: number, valueDiscount: number } | null };

export type GetBenviraCardInfosQueryVariables = Exact<{
  token?: string | null | undefined;
  clientId: number;
  cardNumber: number;
}>;


export type GetBenviraCardInfosQuery = { getBenviraCardInfos: { discounts: { PD: Array<{ TG: number, NG: number, TM: number, NT: number, DI: number }> | null } } | null };

export type GetBenviraListDiscountQueryVariables = Exact<{
  token?: string | null | undefined;
  products: Array<BenviraListDiscount> | BenviraListDiscount;
}>;


export type GetBenviraListDiscountQuery = { getBenviraListDiscount: Array<{ customerId: number, cardCode: number, companyName: string | null, name: string | null, isBenvira: boolean, valueFrom: number, valueTo: number, valueDiscount: number, discountPercentage: number }> };

export type GetBenviraUserInfosQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type GetBenviraUserInfosQuery = { getBenviraUserInfos: { cards: Array<{ cardDefault: boolean, companyName: string | null, isBenvira: boolean, isBenviraCare: boolean, basketValue: number | null, clientId: number, cardNumber: number, cardColor: string | null, clientName: string | null, onlineCheckout: boolean, paymentType: number }> | null, activeCard: { clientId: number, cardNumber: number } | null, customerData: { tokenCart: string, useDebit: boolean, creditLimit: number } | null } | null };

export type GetCollectionResultQueryVariables = Exact<{
  collectionId: string | number;
}>;


export type GetCollectionResultQuery = { getCollectionResult: { result: boolean } | null };

export type GetDoctorRegisterQueryVariables = Exact<{
  doctorNumber: string;
  statesAbbreviation: string;
}>;


export type GetDoctorRegisterQuery = { getDoctorRegister: { doctorName: string | null } };

export type GetFaqQueryVariables = Exact<{ [key: string]: never; }>;


export type GetFaqQuery = { getFaq: Array<{ title: string, body: string }> };

export type GetMaxDaysToScheduleQueryVariables = Exact<{ [key: string]: never; }>;


export type GetMaxDaysToScheduleQuery = { getMaxDaysToSchedule: { maxDaysToSchedule: number, latestHour: { hour: number, minute: number } } };

export type GetMundiPaggTokenQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type GetMundiPaggTokenQuery = { getMundiPaggToken: string | null };

export type GetProductsBySkusQueryVariables = Exact<{
  skus: Array<string | number> | string | number;
}>;


export type GetProductsBySkusQuery = { getProductsBySku: Array<ProductFragment> };

export type GetSellerDetailQueryVariables = Exact<{
  sellerId: string | number;
}>;


export type GetSellerDetailQuery = { sellerDetail: { legalName: string, cnpj: string, address: { street: string, number: string | null, complement: string | null } } | null };

export type GetTabloidQueryVariables = Exact<{
  priceRangeId: number;
}>;


export type GetTabloidQuery = { getTabloid: { tabloid: { docTabloide: string } | null } };

export type GetUserByIdQueryVariables = Exact<{
  userId: number;
}>;


export type GetUserByIdQuery = { getUserById: { name: string, email: string, cpf: string } | null };

export type GetZoltBalanceQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type GetZoltBalanceQuery = { getZoltBalance: { score: number } };

export type GetZoltCustomerDataQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type GetZoltCustomerDataQuery = { getZoltCustomerData: { email: string | null, phone: string | null, dateOfBirth: string | null, zipcode: string | null, idWeb: string | null } | null };

export type GetZoltFaqQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type GetZoltFaqQuery = { getZoltFaqs: Array<{ id: number, question: string, answer: string }> };

export type GetZoltMissionsQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type GetZoltMissionsQuery = { getZoltMissions: { status: number | null, zoltMissionInfo: { isStarted: boolean | null, daysToEnd: number | null } | null, zoltMissions: Array<{ id: number, status: string | null, amountPoints: number | null, purchaseValue: number | null, remainingAmount: number | null, percent: number | null }> | null } };

export type GetZoltNewAcceleratorsQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type GetZoltNewAcceleratorsQuery = { getNewAccelerators: Array<{ id: number | null, type: string | null, title: string | null, subtitle: string | null, points: number | null, amountValue: number | null, validityEndDate: string | null, backgroundBlackFridayUrl: string | null, complementaryText: string | null, productBrandId: string | null, brandId: string | null, categoryId: string | null, grmId: string | null, groupId: string | null, hierarchyId: string | null, subCategoryId: string | null, subGroupId: string | null, productIds: Array<string> | null, image: Array<{ url: string | null }> | null }> };

export type GetZoltPinCodeQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type GetZoltPinCodeQuery = { getPinCode: { pinCode: string | null } | null };

export type GetZoltTagProductQueryVariables = Exact<{
  skus: Array<string | number> | string | number;
}>;


export type GetZoltTagProductQuery = { verifyZoltTagProduct: Array<number> };

export type HasAccessAvailabilityAllowedQueryVariables = Exact<{
  zipcode: string;
}>;


export type HasAccessAvailabilityAllowedQuery = { hasAccessAvailabilityAllowed: boolean };

export type HasGlobalAddressAllowedQueryVariables = Exact<{
  zipcode: string;
}>;


export type HasGlobalAddressAllowedQuery = { hasGlobalAddressAllowed: boolean };

export type LastProductOpinionQueryVariables = Exact<{
  skuString: string;
}>;


export type LastProductOpinionQuery = { lastProductOpinion: { name: string, createdAt: string, rate: number, opinion: string } | null };

export type LgpdMessageQueryVariables = Exact<{
  idCliente: string;
}>;


export type LgpdMessageQuery = { lgpdMessage: { message: string } | null };

export type LgpdQueryVariables = Exact<{
  idCliente: number;
  cpf: string;
}>;


export type LgpdQuery = { listLgpd: { success: { sms: string | null, email: string | null, telefone: string | null, notificacao_app: string | null, pbm: string | null, site_app_farmacia: string | null } | null, error: { message: string } | null } };

export type ListActivatePbmSkusQueryVariables = Exact<{
  cartToken?: string | null | undefined;
}>;


export type ListActivatePbmSkusQuery = { listActivatePbmSkus: Array<string> };

export type ListAvailableSchedulesV2QueryVariables = Exact<{
  storeId: string;
}>;


export type ListAvailableSchedulesV2Query = { listAvailableSchedulesV2: Array<{ date: string, timeSchedule: Array<{ hour: string, available: boolean }> | null }> | null };

export type ListBannerQueryVariables = Exact<{
  userId?: string | null | undefined;
}>;


export type ListBannerQuery = { listBanners: Array<{ campaignId: number, title: string, image: string, gaId: string | null }> };

export type ListBlackFridayBannersQueryVariables = Exact<{ [key: string]: never; }>;


export type ListBlackFridayBannersQuery = { listBlackFridayBanners: Array<{ id: string, title: string, sku: Array<number>, quantity: number, discount: number, images: { thumbnail: string | null } }> };

export type ListCategoryBannerQueryVariables = Exact<{
  categoryPageRequest: CategoryPageRequest;
}>;


export type ListCategoryBannerQuery = { listCategoryBanners: Array<{ campaignId: number, title: string, image: string, gaId: string | null }> };

export type ListCategoryQueryVariables = Exact<{ [key: string]: never; }>;


export type ListCategoryQuery = { listCategory: Array<{ id: number, label: string, newIcon: string | null, newColor: string | null, subcategories: Array<{ id: number, label: string, subsubcategories: Array<{ id: number, label: string }> }> }> };

export type ListComboProductsQueryVariables = Exact<{
  skus: Array<string | number> | string | number;
}>;


export type ListComboProductsQuery = { listComboProducts: Array<ProductFragment> };

export type ListCouponsQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type ListCouponsQuery = { listCoupons: { isEnableCouponProvider: boolean | null, coupons: Array<CouponFragment> } };

export type ListCreditCardsQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type ListCreditCardsQuery = { creditCards: Array<SavedCreditCardFragment> };

export type ListDeliveryQueryVariables = Exact<{ [key: string]: never; }>;


export type ListDeliveryQuery = { listDelivery: Array<{ type: string, title: string }> };

export type ListNotificationsQueryVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


export type ListNotificationsQuery = { listNotifications: { schedules_info: Array<{ schedule_id: number, member_medication_id: number, schedule_date_time: string, medication_info: { name: string } }> } };

export type ListOrderStatusQueryVariables = Exact<{
  pagination?: PaginationInput | null | undefined;
  token?: string | null | undefined;
}>;


export type ListOrderStatusQuery = { listOrder: { orders: Array<{ id: number, idString: string, createdAt: string, currentStatus: { title: string } }> } };

export type ListOrderQueryVariables = Exact<{
  pagination?: PaginationInput | null | undefined;
  token?: string | null | undefined;
}>;


export type ListOrderQuery = { listOrder: { orders: Array<(
      { childrenOrder: Array<OrderFragment> | null }
      & OrderFragment
    )>, pagination: PaginationFragment } };

export type ListPaymentV3QueryVariables = Exact<{
  pixEnabled?: boolean | null | undefined;
  isBlackFriday?: boolean | null | undefined;
  shippings?: Array<PaymentShippingInput> | PaymentShippingInput | null | undefined;
  benviraDebitEnabled?: boolean | null | undefined;
  secondFormPaymentEnabled?: boolean | null | undefined;
  removeCoupon?: boolean | null | undefined;
  prioritizePix?: boolean | null | undefined;
  infoMessage?: string | null | undefined;
  token?: string | null | undefined;
  cartToken?: string | null | undefined;
}>;


export type ListPaymentV3Query = { listPaymentV3: Array<{ type: string, title: string, disable: boolean, message: string | null, tag: string | null, installments: Array<{ id: string, label: string }> }> };

export type ListPbmQueryVariables = Exact<{ [key: string]: never; }>;


export type ListPbmQuery = { listPbm: Array<{ programId: string, name: string, logoUrl: string | null }> };

export type ListProductOpinionsQueryVariables = Exact<{
  skuString: string;
  tab?: string | null | undefined;
  pagination: PaginationInput;
}>;


export type ListProductOpinionsQuery = { productOpinions: { opinions: Array<{ id: string, name: string, rate: number, opinion: string, created_at: string }>, pagination: PaginationFragment } };

export type ListReminderQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type ListReminderQuery = { listReminder: Array<ReminderFragment> };

export type ListServicesQueryVariables = Exact<{ [key: string]: never; }>;


export type ListServicesQuery = { listServices: { services: Array<ScheduleServiceFragment> } | null };

export type ListShippingQueryVariables = Exact<{
  products: Array<SimpleProductInput> | SimpleProductInput;
  zipCode: string;
  token?: string | null | undefined;
  cartToken?: string | null | undefined;
  pbmToken?: string | null | undefined;
  validateWeight?: boolean | null | undefined;
  clientType?: string | null | undefined;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type ListShippingQuery = { listShipping: Array<{ id: string, type: string, title: string, deadline: number, deadlineText: string, deliveryForecast: string | null, sellerId: string, quoteType: string | null, price: PriceFragment, scheduleOptions: { availableDates: Array<string>, availableHours: Array<string> } | null, fastDeliveryDisabled: { reason: string, productsAllowedQuantity: Array<{ sku: number, allowedQty: number }> } | null }> };

export type ListShowcaseQueryVariables = Exact<{
  page: PaginationInput;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type ListShowcaseQuery = { listShowcase: Array<{ id: string, title: string, products: Array<ProductFragment> }> };

export type ListStoreWithFlyersQueryVariables = Exact<{
  query?: string | null | undefined;
  location: LocationInput;
  pagination: PaginationInput;
  filters?: StoreFiltersInput | null | undefined;
}>;


export type ListStoreWithFlyersQuery = { listStoreFlyers: { stores: Array<StoreFragment>, pagination: { page: number, total: number, totalPages: number } } };

export type ListStoreQueryVariables = Exact<{
  query?: string | null | undefined;
  location: LocationInput;
  pagination: PaginationInput;
  filters?: StoreFiltersInput | null | undefined;
}>;


export type ListStoreQuery = { listStore: { stores: Array<StoreFragment>, pagination: { page: number, total: number, totalPages: number } } };

export type ListStoresByFilterQueryVariables = Exact<{
  filter: ScheduleStoresInput;
  token?: string | null | undefined;
}>;


export type ListStoresByFilterQuery = { listStoresByFilter: Array<{ id: string, name: string, fullTime: boolean | null, flag_version_api: string | null, address: { street: string, number: string, district: string, city: string, state: string } | null, location: { latitude: string, longitude: string } | null, schedule: { mondayFridayStart: string | null, mondayFridayEnd: string | null, saturdayStart: string | null, saturdayEnd: string | null, sundayStart: string | null, sundayEnd: string | null } | null }> };

export type ListSubscriptionQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type ListSubscriptionQuery = { listSubscriptions: Array<{ subscriptionId: number, subscriptionName: string, quantityProducts: number | null, period: number, frequency: number, error: string | null, tracking: SubscriptionTrackingFragment | null }> };

export type ListTradeSlotQueryVariables = Exact<{
  name?: string | null | undefined;
  platforms: Array<string> | string;
  categoryId?: string | number | null | undefined;
  campaignId?: string | number | null | undefined;
}>;


export type ListTradeSlotQuery = { tradeSlots: Array<TradeSlotFragment> };

export type ListUserSchedulesQueryVariables = Exact<{
  token?: string | null | undefined;
  futureSchedules: boolean;
  pagination?: PaginationInput | null | undefined;
  timezoneOffset: number;
}>;


export type ListUserSchedulesQuery = { listUserSchedules: { scheduledServices: Array<{ id: string, serviceName: string | null, scheduleDate: string, scheduleHour: string, scheduleHourMulti: string | null, scheduleCustomerName: string | null, subsidiary: { id: string, name: string, fullTime: boolean | null, address: { street: string, number: string, city: string, state: string } | null, location: { latitude: string, longitude: string } | null, schedule: { mondayFridayStart: string | null, mondayFridayEnd: string | null, saturdayStart: string | null, saturdayEnd: string | null, sundayStart: string | null, sundayEnd: string | null } | null } | null, service: { id: string, type: string } | null }>, pagination: { page: number, hasNextPage: boolean } } };

export type ListZivoQueryVariables = Exact<{
  token?: string | null | undefined;
  vucCode?: string | null | undefined;
}>;


export type ListZivoQuery = { zivoSections: Array<{ title: string, type: string, agreement: boolean | null, zivoList: Array<{ code: string, type: string, typeDescription: string | null, sectionId: number | null, title: string | null, description: string | null, productName: string | null, categoryName: string | null, brands: Array<string> | null, qtyProducts: number | null, images: Array<string> | null, endDate: string | null, isActivated: boolean | null, cds: string | null, product: { name: string, imgUrl: string | null } | null, savingPercentage: { value: number, label: string } | null, lmpm: { qty: number, price: { value: number, label: string }, savingPercentage: { value: number, label: string } } | null, price: { label: string } | null, oldPrice: { label: string } | null, savingPriceV2: { minPrice: { value: number, label: string } | null } | null }> | null }> | null };

export type MemberMedicationQueryVariables = Exact<{
  cpf: string;
  token?: string | null | undefined;
}>;


export type MemberMedicationQuery = { memberMedication: { member_medications_info: Array<{ member_medication_id: number, repurchase_date: string | null, repurchase_frequency_type: string | null, medication_info: { code: string, medication_name: string, dosage: string | null }, care_info: { id: string, name: string }, schedule_info: { id: number, schedule_type: string, is_fixed_time: boolean, start_date: string, end_date: string | null, days_interval: number | null, schedule_week_days_info: Array<string>, schedule_times_info: Array<{ time: string, dose: number }> } | null }> } };

export type NearestStoresQueryVariables = Exact<{
  location: LocationInput;
  products: Array<SimpleProductInput> | SimpleProductInput;
}>;


export type NearestStoresQuery = { nearestStores: { storesWithCompleteStock: Array<PickUpStoreFragment>, storesWithoutCompleteStock: Array<PickUpStoreFragment> } };

export type NewCheckZoltFlagQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type NewCheckZoltFlagQuery = { newCheckZoltFlag: { optInFlag: boolean | null, zoltFlag: boolean | null, oneclickStatusCode: number | null } | null };

export type OptInTermsQueryVariables = Exact<{ [key: string]: never; }>;


export type OptInTermsQuery = { optInTerms: { content: string } };

export type OrderInvoiceQueryVariables = Exact<{
  orderId?: number | null | undefined;
  orderIdString?: string | null | undefined;
  token?: string | null | undefined;
}>;


export type OrderInvoiceQuery = { orderInvoice: { danfe: string | null } };

export type OrderV2QueryVariables = Exact<{
  orderId?: number | null | undefined;
  orderIdString?: string | null | undefined;
  token?: string | null | undefined;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type OrderV2Query = { orderV2: (
    { childrenOrder: Array<OrderFragment> | null }
    & OrderFragment
  ) | null };

export type ProductQueryVariables = Exact<{
  sku?: number | null | undefined;
  ean?: string | null | undefined;
  skuString?: string | null | undefined;
  nrp?: string | null | undefined;
  clickUrl?: string | null | undefined;
  deviceId?: string | null | undefined;
  pbmToken?: string | null | undefined;
  branchIdBranchStockId?: BranchStockInput | null | undefined;
}>;


export type ProductQuery = { product: (
    { manufacturer: string | null, description: string | null, gallery: Array<string>, ms: string | null, activeIngredient: string | null, dosage: string | null, leafletUrl: string | null, pbmExternalSignUpUrl: string | null, subscriptionDiscountPercent: number | null, subscriptionDiscountExpirationDate: string | null, discountRulesPbm: Array<{ discountRules: Array<{ ruleDiscountLabel: string | null, ruleDiscountDescription: string | null, discount: string | null, quantity: string | null, totalSavingsLabel: string | null, valueWithoutDiscount: string | null, valueWithDiscount: string | null }> }> | null }
    & ProductFragment
  ) | null };

export type ReasonsCancelOrderQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type ReasonsCancelOrderQuery = { reasonsCancelOrder: Array<{ id: number, name: string }> };

export type RefreshFiltersQueryVariables = Exact<{
  searchInput: SearchInput;
}>;


export type RefreshFiltersQuery = { search: { filters: Array<FilterFragment>, pagination: { total: number } } | null };

export type RelatedProductsQueryVariables = Exact<{
  skuString: string;
  branchIdBranchStockId?: BranchStockInput | null | undefined;
}>;


export type RelatedProductsQuery = { relatedProducts: { relatedSections: Array<{ title: string, products: Array<ProductFragment> }> } };

export type ReminderOptionsQueryVariables = Exact<{ [key: string]: never; }>;


export type ReminderOptionsQuery = { reminderOptions: { intervalTypes: Array<{ value: number, label: string }>, colors: Array<{ id: string, value: string, label: string }>, aspects: Array<{ id: string, value: string, label: string }> } };

export type ReminderRebuyDateQueryVariables = Exact<{
  reminderRebuyDate: ReminderRebuyDateInput;
}>;


export type ReminderRebuyDateQuery = { reminderRebuyDate: string };

export type ReminderSuggestionQueryVariables = Exact<{
  productId?: number | null | undefined;
  productIdString?: string | null | undefined;
}>;


export type ReminderSuggestionQuery = { reminderSuggestion: { productId: number | null, productIdString: string, productName: string | null, productBrand: string | null, productQuantity: string | null, dosage: number, pharmaceuticalForm: string | null, interval: number, startDate: string | null, isRebuyReminder: boolean, isUsageReminder: boolean, isConfirmed: boolean, intervalType: { value: number, label: string }, aspect: { value: string, label: string | null } | null, color: { value: string, label: string | null } | null } | null };

export type RichSearchQueryVariables = Exact<{
  term: string;
  enableMarketplace?: boolean | null | undefined;
  deviceId?: string | null | undefined;
  branchIdBranchStockId?: BranchStockInput | null | undefined;
  searchApiVersion?: string | null | undefined;
}>;


export type RichSearchQuery = { richSearch: { autoCompleteSuggestions: Array<string>, autoComplete: Array<{ query: string, link: string | null }>, productSuggestion: Array<{ sku: number, skuString: string, title: string, image: string, marca: string, price: PriceFragment, oldPrice: PriceFragment | null, savingPercentage: PercentageFragment | null, lmpm: BulkOfferFragment | null }> } };

export type ScheduleGetAvailableDaysQueryVariables = Exact<{
  period: SchedulePeriodInput;
}>;


export type ScheduleGetAvailableDaysQuery = { scheduleGetAvailableDays: Array<{ date: string, timeSchedule: Array<{ hour: string, available: boolean, mainHour: string }> | null }> };

export type ScheduleGetFeatureFlagMultiQueryVariables = Exact<{ [key: string]: never; }>;


export type ScheduleGetFeatureFlagMultiQuery = { scheduleGetFeatureFlagMulti: boolean };

export type ScheduleGetFeatureFlagNeighborhoodSearchQueryVariables = Exact<{ [key: string]: never; }>;


export type ScheduleGetFeatureFlagNeighborhoodSearchQuery = { scheduleGetFeatureFlagNeighborhoodSearch: boolean };

export type ScheduleGetHomeBannerQueryVariables = Exact<{ [key: string]: never; }>;


export type ScheduleGetHomeBannerQuery = { scheduleGetHomeBanner: Array<{ title: string, description: string, imageUrl: string, color: string, linkTitle: string, url: string, analyticsLabel: string | null }> };

export type ScheduleGetMaxDaysToScheduleQueryVariables = Exact<{
  serviceId: string;
}>;


export type ScheduleGetMaxDaysToScheduleQuery = { scheduleGetMaxDaysToSchedule: { daysToSchedule: Array<{ date: string, dateFormat: string }> } };

export type ScheduleGetMaxMultiQueryVariables = Exact<{ [key: string]: never; }>;


export type ScheduleGetMaxMultiQuery = { scheduleGetMaxMulti: number };

export type ScheduleGetServicesQueryVariables = Exact<{ [key: string]: never; }>;


export type ScheduleGetServicesQuery = { scheduleGetServices: { services: Array<ScheduleServiceFragment> } | null };

export type ScheduleGetStoresCitiesQueryVariables = Exact<{
  serviceId: string;
  state: string;
}>;


export type ScheduleGetStoresCitiesQuery = { scheduleGetStoresCities: Array<{ label: string, value: string }> };

export type ScheduleGetStoresDistrictsQueryVariables = Exact<{
  serviceId: string;
  state: string;
  city: string;
}>;


export type ScheduleGetStoresDistrictsQuery = { scheduleGetStoresDistricts: Array<{ label: string, value: string }> };

export type ScheduleGetStoresStatesQueryVariables = Exact<{
  serviceId: string;
}>;


export type ScheduleGetStoresStatesQuery = { scheduleGetStoresStates: Array<{ label: string, value: string }> };

export type SearchComboByIdQueryVariables = Exact<{
  id: string | number;
}>;


export type SearchComboByIdQuery = { searchComboById: { id: string, title: string, sku: Array<number>, quantity: number, discount: number, images: { thumbnail: string | null } } | null };

export type SearchProductsByCollectionQueryVariables = Exact<{
  collectionId: string | number;
  pagination: PaginationInput;
  branchIdBranchStockIdWhenUserOpenApp?: BranchStockInput | null | undefined;
}>;


export type SearchProductsByCollectionQuery = { listCollectionProducts: { id: string, title: string, legalText: string | null, products: Array<ProductFragment>, pagination: PaginationFragment } | null };

export type SearchQueryVariables = Exact<{
  searchInput: SearchInput;
  isZoltNewAccelerator?: boolean | null | undefined;
}>;


export type SearchQuery = { search: { products: Array<ProductFragment>, pagination: PaginationFragment, filters: Array<FilterFragment>, sorts: Array<{ id: string, label: string, ascending: boolean, applied: boolean }>, quickFilter: Array<{ name: string, link: string | null }>, customData: { searchId: string | null, urlRedirectApp: string | null, originProductsV2: boolean | null } } | null };

export type StoreIdsByLocationQueryVariables = Exact<{
  location: LocationInput;
  products: Array<SimpleProductInput> | SimpleProductInput;
}>;


export type StoreIdsByLocationQuery = { storesByLocation: { nearZipCodeStores: Array<{ id: string }> } };

export type StoresByLocationQueryVariables = Exact<{
  location: LocationInput;
  products: Array<SimpleProductInput> | SimpleProductInput;
}>;


export type StoresByLocationQuery = { storesByLocation: { nearZipCodeStores: Array<PickUpStoreFragment> } };

export type StoresByNeighborhoodQueryVariables = Exact<{
  state: string;
  city: string;
  neighborhood?: string | null | undefined;
  products: Array<SimpleProductInput> | SimpleProductInput;
}>;


export type StoresByNeighborhoodQuery = { storesByNeighborhood: { optionList: Array<string>, nearRegionStores: Array<PickUpStoreFragment> } };

export type SubscriptionDetailsQueryVariables = Exact<{
  subscriptionId: number;
  token?: string | null | undefined;
}>;


export type SubscriptionDetailsQuery = { subscriptionDetails: { subscriptionId: number, subscriptionName: string, quantityProducts: number | null, subscriptionTotalFormatted: string | null, createdAt: string | null, tracking: SubscriptionTrackingFragment | null, products: Array<{ productId: number, name: string, brand: string | null, image: string | null, description: string | null, quantity: number, priceAt: number, priceFrom: number | null, status: number, cpfPbm: string | null }>, deliveryFrequency: { period: number, frequency: number }, address: AddressFragment | null, creditCard: { walletIdMSWallet: string, type: string, lastNumbers: string } | null } | null };

export type SubscriptionPbmAuthorizationQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type SubscriptionPbmAuthorizationQuery = { getPbmAuthorizationsForSubscription: Array<{ sku: string, cpf: string }> };

export type TaggingQueryVariables = Exact<{
  origin: string;
  brand: string;
  params: unknown;
}>;


export type TaggingQuery = { tagging: boolean };

export type TermsAndPolicyQueryVariables = Exact<{
  name: string;
}>;


export type TermsAndPolicyQuery = { termsAndPolicy: string | null };

export type UserQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type UserQuery = { user: UserFragment | null };

export type Address = AddressFragment;

export type Availability = AvailabilityFragment;

export type BestPrice = BestPriceFragment;

export type BulkOffer = BulkOfferFragment;

export type CartItem = CartItemFragment;

export type Cart = CartFragment;

export type Coupon = CouponFragment;

export type Filter = FilterFragment;

export type LaboratoryProgramme = LaboratoryProgrammeFragment;

export type Order = OrderFragment;

export type Pagination = PaginationFragment;

export type PbmActivation = PbmActivationFragment;

export type Percentage = PercentageFragment;

export type PickUpStore = PickUpStoreFragment;

export type Price = PriceFragment;

export type Product = ProductFragment;

export type Reminder = ReminderFragment;

export type SavedCreditCard = SavedCreditCardFragment;

export type ScheduleService = ScheduleServiceFragment;

export type Seller = SellerFragment;

export type Session = SessionFragment;

export type Store = StoreFragment;

export type SubscriptionTracking = SubscriptionTrackingFragment;

export type TradeSlot = TradeSlotFragment;

export type User = UserFragment;

export type QueryOperations = {
  'account-auth-get-available-channels': { variables: AccountAuthGetAvailableChannelsQueryVariables; data: AccountAuthGetAvailableChannelsQuery };
  'address-by-zipcode': { variables: AddressByZipCodeQueryVariables; data: AddressByZipCodeQuery };
  'address': { variables: AddressQueryVariables; data: AddressQuery };
  'adherence-customer': { variables: AdherenceCustomerQueryVariables; data: AdherenceCustomerQuery };
  'benefit-balance-check': { variables: BenefitBalanceCheckQueryVariables; data: BenefitBalanceCheckQuery };
  'benvira-debit-cancel-enabled': { variables: BenviraDebitCancelEnabledQueryVariables; data: BenviraDebitCancelEnabledQuery };
  'benvira-debit-enabled': { variables: BenviraDebitEnabledQueryVariables; data: BenviraDebitEnabledQuery };
  'branch-id-branch-stock-id-latitude-longitude': { variables: BranchIdBranchStockIdLatitudeLongitudeQueryVariables; data: BranchIdBranchStockIdLatitudeLongitudeQuery };
  'branch-id-branch-stock-id-user-address': { variables: BranchIdBranchStockIdUserAddressQueryVariables; data: BranchIdBranchStockIdUserAddressQuery };
  'care-list': { variables: CareListQueryVariables; data: CareListQuery };
  'cart': { variables: CartQueryVariables; data: CartQuery };
  'check-cpf': { variables: CheckCpfQueryVariables; data: CheckCpfQuery };
  'check-customer-is-in-cities-coverages': { variables: CheckCustomerIsInCitiesCoveragesQueryVariables; data: CheckCustomerIsInCitiesCoveragesQuery };
  'check-email-cpf': { variables: CheckEmailCpfQueryVariables; data: CheckEmailCpfQuery };
  'check-if-user-is-in-b2c': { variables: CheckIfUserIsInB2CQueryVariables; data: CheckIfUserIsInB2CQuery };
  'check-products-availability': { variables: CheckProductsAvailabilityQueryVariables; data: CheckProductsAvailabilityQuery };
  'check-progress-to-get-discount': { variables: CheckProgressToGetDiscountQueryVariables; data: CheckProgressToGetDiscountQuery };
  'combo-discount-with-pagination': { variables: ComboDiscountWithPaginationQueryVariables; data: ComboDiscountWithPaginationQuery };
  'credit-card-token': { variables: CreditCardTokenQueryVariables; data: CreditCardTokenQuery };
  'credit-card-type': { variables: CreditCardTypeQueryVariables; data: CreditCardTypeQuery };
  'default-address': { variables: DefaultAddressQueryVariables; data: DefaultAddressQuery };
  'default-credit-card': { variables: DefaultCreditCardQueryVariables; data: DefaultCreditCardQuery };
  'find-hotpage-by-url': { variables: FindHotpageByUrlQueryVariables; data: FindHotpageByUrlQuery };
  'frequently-buy': { variables: FrequentlyBuyQueryVariables; data: FrequentlyBuyQuery };
  'get-all-zipcode-ranges-global-address': { variables: GetAllZipcodeRangesGlobalAddressQueryVariables; data: GetAllZipcodeRangesGlobalAddressQuery };
  'get-benvira-best-benefit': { variables: GetBenviraBestBenefitQueryVariables; data: GetBenviraBestBenefitQuery };
  'get-benvira-card-infos': { variables: GetBenviraCardInfosQueryVariables; data: GetBenviraCardInfosQuery };
  'get-benvira-list-discount': { variables: GetBenviraListDiscountQueryVariables; data: GetBenviraListDiscountQuery };
  'get-benvira-user-infos': { variables: GetBenviraUserInfosQueryVariables; data: GetBenviraUserInfosQuery };
  'get-collection-result': { variables: GetCollectionResultQueryVariables; data: GetCollectionResultQuery };
  'get-doctor-register': { variables: GetDoctorRegisterQueryVariables; data: GetDoctorRegisterQuery };
  'get-faq': { variables: GetFaqQueryVariables; data: GetFaqQuery };
  'get-max-days-to-schedule': { variables: GetMaxDaysToScheduleQueryVariables; data: GetMaxDaysToScheduleQuery };
  'get-mundipagg-token': { variables: GetMundiPaggTokenQueryVariables; data: GetMundiPaggTokenQuery };
  'get-products-by-skus': { variables: GetProductsBySkusQueryVariables; data: GetProductsBySkusQuery };
  'get-seller-detail': { variables: GetSellerDetailQueryVariables; data: GetSellerDetailQuery };
  'get-tabloid': { variables: GetTabloidQueryVariables; data: GetTabloidQuery };
  'get-user-by-id': { variables: GetUserByIdQueryVariables; data: GetUserByIdQuery };
  'get-zolt-balance': { variables: GetZoltBalanceQueryVariables; data: GetZoltBalanceQuery };
  'get-zolt-customer-data': { variables: GetZoltCustomerDataQueryVariables; data: GetZoltCustomerDataQuery };
  'get-zolt-faq': { variables: GetZoltFaqQueryVariables; data: GetZoltFaqQuery };
  'get-zolt-missions': { variables: GetZoltMissionsQueryVariables; data: GetZoltMissionsQuery };
  'get-zolt-new-accelerators': { variables: GetZoltNewAcceleratorsQueryVariables; data: GetZoltNewAcceleratorsQuery };
  'get-zolt-pin-code': { variables: GetZoltPinCodeQueryVariables; data: GetZoltPinCodeQuery };
  'get-zolt-tag-product': { variables: GetZoltTagProductQueryVariables; data: GetZoltTagProductQuery };
  'has-access-availability-allowed': { variables: HasAccessAvailabilityAllowedQueryVariables; data: HasAccessAvailabilityAllowedQuery };
  'has-global-address-allowed': { variables: HasGlobalAddressAllowedQueryVariables; data: HasGlobalAddressAllowedQuery };
  'last-product-opinion': { variables: LastProductOpinionQueryVariables; data: LastProductOpinionQuery };
  'lgpd-message': { variables: LgpdMessageQueryVariables; data: LgpdMessageQuery };
  'lgpd': { variables: LgpdQueryVariables; data: LgpdQuery };
  'list-activate-pbm-skus': { variables: ListActivatePbmSkusQueryVariables; data: ListActivatePbmSkusQuery };
  'list-available-schedules-v2': { variables: ListAvailableSchedulesV2QueryVariables; data: ListAvailableSchedulesV2Query };
  'list-banner': { variables: ListBannerQueryVariables; data: ListBannerQuery };
  'list-black-friday-banners': { variables: ListBlackFridayBannersQueryVariables; data: ListBlackFridayBannersQuery };
  'list-category-banner': { variables: ListCategoryBannerQueryVariables; data: ListCategoryBannerQuery };
  'list-category': { variables: ListCategoryQueryVariables; data: ListCategoryQuery };
  'list-combo-products': { variables: ListComboProductsQueryVariables; data: ListComboProductsQuery };
  'list-coupons': { variables: ListCouponsQueryVariables; data: ListCouponsQuery };
  'list-credit-cards': { variables: ListCreditCardsQueryVariables; data: ListCreditCardsQuery };
  'list-delivery': { variables: ListDeliveryQueryVariables; data: ListDeliveryQuery };
  'list-notifications': { variables: ListNotificationsQueryVariables; data: ListNotificationsQuery };
  'list-order-status': { variables: ListOrderStatusQueryVariables; data: ListOrderStatusQuery };
  'list-order': { variables: ListOrderQueryVariables; data: ListOrderQuery };
  'list-payment-v3': { variables: ListPaymentV3QueryVariables; data: ListPaymentV3Query };
  'list-pbm': { variables: ListPbmQueryVariables; data: ListPbmQuery };
  'list-product-opinions': { variables: ListProductOpinionsQueryVariables; data: ListProductOpinionsQuery };
  'list-reminder': { variables: ListReminderQueryVariables; data: ListReminderQuery };
  'list-services': { variables: ListServicesQueryVariables; data: ListServicesQuery };
  'list-shipping': { variables: ListShippingQueryVariables; data: ListShippingQuery };
  'list-showcase': { variables: ListShowcaseQueryVariables; data: ListShowcaseQuery };
  'list-store-with-flyers': { variables: ListStoreWithFlyersQueryVariables; data: ListStoreWithFlyersQuery };
  'list-store': { variables: ListStoreQueryVariables; data: ListStoreQuery };
  'list-stores-by-filter': { variables: ListStoresByFilterQueryVariables; data: ListStoresByFilterQuery };
  'list-subscription': { variables: ListSubscriptionQueryVariables; data: ListSubscriptionQuery };
  'list-trade-slot': { variables: ListTradeSlotQueryVariables; data: ListTradeSlotQuery };
  'list-user-schedules': { variables: ListUserSchedulesQueryVariables; data: ListUserSchedulesQuery };
  'list-zivo': { variables: ListZivoQueryVariables; data: ListZivoQuery };
  'member-medication': { variables: MemberMedicationQueryVariables; data: MemberMedicationQuery };
  'nearest-stores': { variables: NearestStoresQueryVariables; data: NearestStoresQuery };
  'new-check-zolt-flag': { variables: NewCheckZoltFlagQueryVariables; data: NewCheckZoltFlagQuery };
  'opt-in-terms': { variables: OptInTermsQueryVariables; data: OptInTermsQuery };
  'order-invoice': { variables: OrderInvoiceQueryVariables; data: OrderInvoiceQuery };
  'order-v2': { variables: OrderV2QueryVariables; data: OrderV2Query };
  'product': { variables: ProductQueryVariables; data: ProductQuery };
  'reasons-cancel-order': { variables: ReasonsCancelOrderQueryVariables; data: ReasonsCancelOrderQuery };
  'refresh-filters': { variables: RefreshFiltersQueryVariables; data: RefreshFiltersQuery };
  'related-products': { variables: RelatedProductsQueryVariables; data: RelatedProductsQuery };
  'reminder-options': { variables: ReminderOptionsQueryVariables; data: ReminderOptionsQuery };
  'reminder-rebuy-date': { variables: ReminderRebuyDateQueryVariables; data: ReminderRebuyDateQuery };
  'reminder-suggestion': { variables: ReminderSuggestionQueryVariables; data: ReminderSuggestionQuery };
  'rich-search': { variables: RichSearchQueryVariables; data: RichSearchQuery };
  'schedule-get-available-days': { variables: ScheduleGetAvailableDaysQueryVariables; data: ScheduleGetAvailableDaysQuery };
  'schedule-get-feature-flag-multi': { variables: ScheduleGetFeatureFlagMultiQueryVariables; data: ScheduleGetFeatureFlagMultiQuery };
  'schedule-get-feature-flag-neighborhood-search': { variables: ScheduleGetFeatureFlagNeighborhoodSearchQueryVariables; data: ScheduleGetFeatureFlagNeighborhoodSearchQuery };
  'schedule-get-home-banner': { variables: ScheduleGetHomeBannerQueryVariables; data: ScheduleGetHomeBannerQuery };
  'schedule-get-max-days-to-schedule': { variables: ScheduleGetMaxDaysToScheduleQueryVariables; data: ScheduleGetMaxDaysToScheduleQuery };
  'schedule-get-max-multi': { variables: ScheduleGetMaxMultiQueryVariables; data: ScheduleGetMaxMultiQuery };
  'schedule-get-services': { variables: ScheduleGetServicesQueryVariables; data: ScheduleGetServicesQuery };
  'schedule-get-stores-cities': { variables: ScheduleGetStoresCitiesQueryVariables; data: ScheduleGetStoresCitiesQuery };
  'schedule-get-stores-districts': { variables: ScheduleGetStoresDistrictsQueryVariables; data: ScheduleGetStoresDistrictsQuery };
  'schedule-get-stores-states': { variables: ScheduleGetStoresStatesQueryVariables; data: ScheduleGetStoresStatesQuery };
  'search-combo-by-id': { variables: SearchComboByIdQueryVariables; data: SearchComboByIdQuery };
  'search-products-by-collection': { variables: SearchProductsByCollectionQueryVariables; data: SearchProductsByCollectionQuery };
  'search': { variables: SearchQueryVariables; data: SearchQuery };
  'store-ids-by-location': { variables: StoreIdsByLocationQueryVariables; data: StoreIdsByLocationQuery };
  'stores-by-location': { variables: StoresByLocationQueryVariables; data: StoresByLocationQuery };
  'stores-by-neighborhood': { variables: StoresByNeighborhoodQueryVariables; data: StoresByNeighborhoodQuery };
  'subscription-details': { variables: SubscriptionDetailsQueryVariables; data: SubscriptionDetailsQuery };
  'subscription-pbm-authorization': { variables: SubscriptionPbmAuthorizationQueryVariables; data: SubscriptionPbmAuthorizationQuery };
  'tagging': { variables: TaggingQueryVariables; data: TaggingQuery };
  'terms-and-policy': { variables: TermsAndPolicyQueryVariables; data: TermsAndPolicyQuery };
  'user': { variables: UserQueryVariables; data: UserQuery };
};

export type MutationOperations = {
  'account-auth-account-confirmation': { variables: AccountAuthAccountConfirmationMutationVariables; data: AccountAuthAccountConfirmationMutation };
  'account-auth-authentication-request': { variables: AccountAuthAuthenticationRequestMutationVariables; data: AccountAuthAuthenticationRequestMutation };
  'account-auth-code-validation': { variables: AccountAuthCodeValidationMutationVariables; data: AccountAuthCodeValidationMutation };
  'account-auth-deliver-email-confirmation': { variables: AccountAuthDeliverEmailConfirmationMutationVariables; data: AccountAuthDeliverEmailConfirmationMutation };
  'activate-pbm': { variables: ActivatePbmMutationVariables; data: ActivatePbmMutation };
  'activate-zivo': { variables: ActivateZivoMutationVariables; data: ActivateZivoMutation };
  'active-benvira-card': { variables: ActiveBenviraCardMutationVariables; data: ActiveBenviraCardMutation };
  'active-zolt-mission': { variables: ActiveZoltMissionMutationVariables; data: ActiveZoltMissionMutation };
  'add-cart-coupon-new': { variables: AddCartCouponNewMutationVariables; data: AddCartCouponNewMutation };
  'add-cart-coupon': { variables: AddCartCouponMutationVariables; data: AddCartCouponMutation };
  'add-cart-products': { variables: AddCartProductsMutationVariables; data: AddCartProductsMutation };
  'associate-coupon': { variables: associateCouponMutationVariables; data: associateCouponMutation };
  'associate-device': { variables: AssociateDeviceMutationVariables; data: AssociateDeviceMutation };
  'auth': { variables: AuthMutationVariables; data: AuthMutation };
  'benvira-debit': { variables: BenviraDebitMutationVariables; data: BenviraDebitMutation };
  'cancel-debit': { variables: CancelDebitMutationVariables; data: CancelDebitMutation };
  'cancel-order': { variables: CancelOrderMutationVariables; data: CancelOrderMutation };
  'cancel-scheduling': { variables: CancelSchedulingMutationVariables; data: CancelSchedulingMutation };
  'change-default-credit-card': { variables: ChangeDefaultCreditCardMutationVariables; data: ChangeDefaultCreditCardMutation };
  'change-password': { variables: ChangePasswordMutationVariables; data: ChangePasswordMutation };
  'clean-zivo-cache': { variables: CleanZivoCacheMutationVariables; data: CleanZivoCacheMutation };
  'create-address': { variables: CreateAddressMutationVariables; data: CreateAddressMutation };
  'create-credit-card': { variables: CreateCreditCardMutationVariables; data: CreateCreditCardMutation };
  'create-feedback': { variables: CreateFeedbackMutationVariables; data: CreateFeedbackMutation };
  'create-order': { variables: CreateOrderMutationVariables; data: CreateOrderMutation };
  'create-reminder': { variables: CreateReminderMutationVariables; data: CreateReminderMutation };
  'create-user': { variables: CreateUserMutationVariables; data: CreateUserMutation };
  'create-zolt-faq-useful': { variables: CreateZoltFaqUsefulMutationVariables; data: CreateZoltFaqUsefulMutation };
  'deactivate-pbm': { variables: DeactivatePbmMutationVariables; data: DeactivatePbmMutation };
  'disabled-benvira-card': { variables: DisabledBenviraCardMutationVariables; data: DisabledBenviraCardMutation };
  'disassociate-device': { variables: DisassociateDeviceMutationVariables; data: DisassociateDeviceMutation };
  'login': { variables: LoginMutationVariables; data: LoginMutation };
  'new-activate-coupon': { variables: NewActivateCouponMutationVariables; data: NewActivateCouponMutation };
  'new-recover-password': { variables: NewRecoverPasswordMutationVariables; data: NewRecoverPasswordMutation };
  'opt-in-adherence': { variables: OptInAdherenceMutationVariables; data: OptInAdherenceMutation };
  'pbm-sign-up': { variables: PbmSignUpMutationVariables; data: PbmSignUpMutation };
  'pre-auth': { variables: PreAuthMutationVariables; data: PreAuthMutation };
  'product-click-tracking': { variables: ProductClickTrackingMutationVariables; data: ProductClickTrackingMutation };
  'recover-password-save-request': { variables: RecoverPasswordSaveRequestMutationVariables; data: RecoverPasswordSaveRequestMutation };
  'recover-password-validate-code': { variables: RecoverPasswordValidateCodeMutationVariables; data: RecoverPasswordValidateCodeMutation };
  'recover-password-validate-new-password': { variables: RecoverPasswordValidateNewPasswordMutationVariables; data: RecoverPasswordValidateNewPasswordMutation };
  'recover-password': { variables: RecoverPasswordMutationVariables; data: RecoverPasswordMutation };
  'refresh-token': { variables: RefreshTokenMutationVariables; data: RefreshTokenMutation };
  'register-lgpd': { variables: RegisterLgpdMutationVariables; data: RegisterLgpdMutation };
  'register-medication': { variables: RegisterMedicationMutationVariables; data: RegisterMedicationMutation };
  'register-repurchase-date': { variables: RegisterRepurchaseDateMutationVariables; data: RegisterRepurchaseDateMutation };
  'related-product-click': { variables: RelatedProductClickMutationVariables; data: RelatedProductClickMutation };
  'relogin': { variables: ReloginMutationVariables; data: ReloginMutation };
  'remove-account': { variables: RemoveAccountMutationVariables; data: RemoveAccountMutation };
  'remove-address': { variables: RemoveAddressMutationVariables; data: RemoveAddressMutation };
  'remove-cart-coupon': { variables: RemoveCartCouponMutationVariables; data: RemoveCartCouponMutation };
  'remove-credit-card': { variables: RemoveCreditCardMutationVariables; data: RemoveCreditCardMutation };
  'remove-reminder': { variables: RemoveReminderMutationVariables; data: RemoveReminderMutation };
  'remove-repurchase': { variables: RemoveRepurchaseMutationVariables; data: RemoveRepurchaseMutation };
  'remove-schedule': { variables: RemoveScheduleMutationVariables; data: RemoveScheduleMutation };
  'remove-treatment': { variables: RemoveTreatmentMutationVariables; data: RemoveTreatmentMutation };
  'save-multi-scheduling': { variables: SaveMultiSchedulingMutationVariables; data: SaveMultiSchedulingMutation };
  'save-scheduling': { variables: SaveSchedulingMutationVariables; data: SaveSchedulingMutation };
  'save-subscription-cart': { variables: SaveSubscriptionCartMutationVariables; data: SaveSubscriptionCartMutation };
  'schedule-notification-treatment': { variables: ScheduleNotificationTreatmentMutationVariables; data: ScheduleNotificationTreatmentMutation };
  'send-prescription': { variables: SendPrescriptionMutationVariables; data: SendPrescriptionMutation };
  'subscribe-product': { variables: SubscribeProductMutationVariables; data: SubscribeProductMutation };
  'subscription-cancel': { variables: SubscriptionCancelMutationVariables; data: SubscriptionCancelMutation };
  'subscription-update-products': { variables: SubscriptionUpdateProductsMutationVariables; data: SubscriptionUpdateProductsMutation };
  'unsubscribe-adherence': { variables: UnsubscribeAdherenceMutationVariables; data: UnsubscribeAdherenceMutation };
  'update-address': { variables: UpdateAddressMutationVariables; data: UpdateAddressMutation };
  'update-cart-products': { variables: UpdateCartProductsMutationVariables; data: UpdateCartProductsMutation };
  'update-reason-medication': { variables: UpdateReasonMedicationMutationVariables; data: UpdateReasonMedicationMutation };
  'update-reminder': { variables: UpdateReminderMutationVariables; data: UpdateReminderMutation };
  'update-schedule': { variables: UpdateScheduleMutationVariables; data: UpdateScheduleMutation };
  'update-subscription-details': { variables: UpdateSubscriptionDetailsMutationVariables; data: UpdateSubscriptionDetailsMutation };
  'update-user': { variables: UpdateUserMutationVariables; data: UpdateUserMutation };
  'update-zolt-flag': { variables: UpdateZoltFlagMutationVariables; data: UpdateZoltFlagMutation };
  'update-zolt-one-click': { variables: UpdateZoltOneClickMutationVariables; data: UpdateZoltOneClickMutation };
};
