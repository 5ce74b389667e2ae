/**
 * Describes the GraphQL contract between clients and backend in types alone: nothing here runs or
 * checks a value at runtime. Query and Mutation name the operations and their results, and the
 * matching Args types hold their arguments. Result types are built from the output side of
 * Scalars, argument types from the input side. Null is written Maybe in results and InputMaybe in
 * arguments, where undefined also stands for what was left out. The shapes must agree with the
 * schema that the server executes, because TypeScript takes them on trust.
 */
export type Maybe<T> = T | null;
/**
 * Adds undefined to what Maybe allows, so an argument has three states: left out, null, or a
 * value. Code that gives null a meaning of its own has to test for it separately; a comparison
 * with == null catches both.
 */
export type InputMaybe<T> = T | null | undefined;
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  /**
   * Text on both sides, even where the value looks like a number: GraphQL hands an ID that was
   * sent as 7 on as "7". Comparing it with a numeric id needs a conversion first, as String(id)
   * === storeId does when booking.
   */
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  /**
   * TypeScript sees just a number here, but GraphQL holds an Int to 32 bits, so 2147483647 is the
   * highest value, and fractions are refused. Longer whole numbers need Float or text.
   */
  Int: { input: number; output: number; }
  /**
   * Besides fractions it can carry whole numbers too long for Int, such as card codes. They stay
   * exact up to 9007199254740991; beyond that a JavaScript number loses digits.
   */
  Float: { input: number; output: number; }
  /** A number or its text */
  Amount: { input: string | number; output: string | number; }
  /** A decimal degree, sent as a number or as text. */
  Coordinate: { input: string | number; output: string | number; }
  /** 1 or 2, sent as a number or as text. */
  Gender: { input: string | number; output: string | number; }
  /** A record that the server keeps as it comes. */
  Json: { input: unknown; output: unknown; }
};

/**
 * None of the fields is required, so the shape alone doesn't say whether the code was accepted. A
 * client looks at what is filled: member_caregiver_info names who sent the invitation, description
 * explains a refusal.
 */
export type AcceptedInvitation = {
  /** Why the code was refused */
  description?: Maybe<Scalars['String']['output']>;
  member_caregiver_info?: Maybe<InvitingMember>;
  message?: Maybe<Scalars['String']['output']>;
};

/**
 * There is no success flag, unlike in Success, which accountAuthDeliverEmailConfirmation returns.
 * Both texts are required, so a resolver has to supply a traceId even when it has little to say.
 */
export type AccountConfirmationResult = {
  message: Scalars['String']['output'];
  traceId: Scalars['String']['output'];
};

/**
 * The request names its coupon in one text, yet the answer is a list. A client should loop over it
 * instead of reading the first entry, since an empty list fits the type as well.
 */
export type ActivateCouponResult = {
  coupons: Array<WalletCoupon>;
};

/**
 * Just a code comes back. To show the price or the end date of what was activated, a client needs
 * the matching Zivo from zivoSections, whose code has the same form.
 */
export type ActivatedZivo = {
  code: Scalars['String']['output'];
};

/**
 * cartToken is required here although the request may come without one. A client has to keep the
 * token it gets and send it with later cart calls, or it loses sight of the cart.
 */
export type AddCartProductsResult = {
  cartToken: Scalars['String']['output'];
  /**
   * Plain CartItem lines without labels, images or offers. Whoever wants to draw the cart has to
   * query it and gets the fuller CartProduct there.
   */
  products: Array<CartItem>;
};

/**
 * state and uf are both required in the result, while AddressInput lets either be left out. Code
 * that stores an input has to fill such gaps before it can return the record as an Address.
 */
export type Address = {
  city: Scalars['String']['output'];
  complement?: Maybe<Scalars['String']['output']>;
  district: Scalars['String']['output'];
  hasAdjustment: Scalars['Boolean']['output'];
  id: Scalars['ID']['output'];
  isDefault: Scalars['Boolean']['output'];
  /**
   * A flag beside the list of subscriptions below. The type doesn't tie the two together, so code
   * that builds an address keeps them in step: a filled list goes with true, an empty one with
   * false.
   */
  isInActiveSubscription: Scalars['Boolean']['output'];
  name: Scalars['String']['output'];
  number: Scalars['String']['output'];
  phone?: Maybe<Scalars['String']['output']>;
  /** Two letters, as in uf */
  state: Scalars['String']['output'];
  street: Scalars['String']['output'];
  streetType?: Maybe<Scalars['String']['output']>;
  /**
   * Names the subscriptions that the address belongs to, so a client can tell the customer what is
   * affected before the address is changed or removed. An address without any has an empty list,
   * not null.
   */
  subscriptions: Array<AddressSubscription>;
  uf: Scalars['String']['output'];
  zipCode: Scalars['String']['output'];
};

/**
 * No field is required, which lets one shape serve both createAddress and updateAddress. The type
 * therefore can't tell a complete new address from a partial change; that check is left to the
 * code behind each operation.
 */
export type AddressInput = {
  city?: InputMaybe<Scalars['String']['input']>;
  complement?: InputMaybe<Scalars['String']['input']>;
  district?: InputMaybe<Scalars['String']['input']>;
  hasAdjustment?: InputMaybe<Scalars['Boolean']['input']>;
  id?: InputMaybe<Scalars['ID']['input']>;
  isDefault?: InputMaybe<Scalars['Boolean']['input']>;
  isInActiveSubscription?: InputMaybe<Scalars['Boolean']['input']>;
  name?: InputMaybe<Scalars['String']['input']>;
  number?: InputMaybe<Scalars['String']['input']>;
  phone?: InputMaybe<Scalars['String']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  street?: InputMaybe<Scalars['String']['input']>;
  streetType?: InputMaybe<Scalars['String']['input']>;
  /**
   * Json is typed as unknown, unlike the AddressSubscription list in Address. It lets a client
   * return an address in the form it was read, but server code has to narrow the value before it
   * can use it.
   */
  subscriptions?: InputMaybe<Scalars['Json']['input']>;
  uf?: InputMaybe<Scalars['String']['input']>;
  zipCode?: InputMaybe<Scalars['String']['input']>;
};

/**
 * A short reference, id and name, to a subscription. Despite its name it isn't tied to addresses:
 * CreditCard lists its subscriptions in the same shape.
 */
export type AddressSubscription = {
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
};

/** A customer's place in the programme that helps to keep to a treatment */
export type AdherenceCustomer = {
  cpf: Scalars['String']['output'];
  /** When it became so */
  date?: Maybe<Scalars['String']['output']>;
  /** OPTIN, OPTOUT, or nothing from who never joined */
  status?: Maybe<Scalars['String']['output']>;
};

export type AdherenceTerms = {
  content: Scalars['String']['output'];
};

/**
 * How many units of one product are permitted. It appears inside FastDeliveryDisabled and is keyed
 * by the numeric sku, so matching it to cart lines goes by sku, not by skuString.
 */
export type AllowedQuantity = {
  allowedQty: Scalars['Int']['output'];
  sku: Scalars['Int']['output'];
};

/**
 * A coupon that is in effect on the cart. Its id is an ID like the coupon argument of
 * removeCartCoupon, and an order takes a single such ID in OrderInput.appliedCoupons.
 */
export type AppliedCoupon = {
  /**
   * Told separately from savingPrice, so an amount of 0 there doesn't mean that the coupon has no
   * effect: it may still waive the freight.
   */
  freeShipping: Scalars['Boolean']['output'];
  id: Scalars['ID']['output'];
  savingPrice: Price;
};

export type AssociateCouponResult = {
  /** Whether the coupon is in force without further ado */
  active?: Maybe<Scalars['Boolean']['output']>;
  /** Why it was refused */
  error?: Maybe<Array<Message>>;
};

/**
 * Wraps the credentials one level deep, so the auth mutation reads data.oauth.code and
 * data.oauth.accessToken, not fields of data itself.
 */
export type AuthInput = {
  oauth: OauthInput;
};

/**
 * traceId is required while trace may be missing, so the two can't stand in for each other.
 * description is optional as well; message is the text that a client can count on.
 */
export type AuthenticationRequestResult = {
  description?: Maybe<Scalars['String']['output']>;
  message: Scalars['String']['output'];
  trace?: Maybe<Scalars['String']['output']>;
  traceId: Scalars['String']['output'];
};

/**
 * Three independent facts. The type allows a product to have stock and still not be sellable, so
 * testing one flag doesn't answer for the others, and isControlled says nothing about stock.
 */
export type Availability = {
  hasStock: Scalars['Boolean']['output'];
  isControlled: Scalars['Boolean']['output'];
  isSellable: Scalars['Boolean']['output'];
};

/** Contact data, masked. */
export type AvailableChannels = {
  /**
   * This or the telephone may be null, or both. A screen that offers a choice of channel has to
   * cope with two, one or none.
   */
  email?: Maybe<Scalars['String']['output']>;
  telephone?: Maybe<Scalars['String']['output']>;
};

/**
 * toAvailableDay fills this with every slot of the day, the taken ones included, marked by
 * available: false. A Sunday or holiday gives an empty list. The type also allows null, so readers
 * fall back to an empty list, as the tests do.
 */
export type AvailableDay = {
  date: Scalars['String']['output'];
  timeSchedule?: Maybe<Array<ScheduleSlot>>;
};

/**
 * benefitBalanceCheck can itself be null, so two cases stay distinct: no balance to report, and a
 * balance whose creditLimit is 0.
 */
export type BenefitBalance = {
  creditLimit: Scalars['Float']['output'];
};

/**
 * The answer to activeBenviraCard. It brings the discounts along in the same type that
 * getBenviraCardInfos returns, so a client that has just switched cards has them at once.
 */
export type BenviraActivation = {
  card: BenviraCardCode;
  discounts: BenviraDiscounts;
};

/**
 * The one card that wins, where getBenviraListDiscount answers with a list of offers.
 * calculateBestBenefitCardFromCart may also return null, so a client has to be ready for no
 * winner.
 */
export type BenviraBestBenefit = {
  cardCode: Scalars['Float']['output'];
  companyName?: Maybe<Scalars['String']['output']>;
  customerId: Scalars['Int']['output'];
  isBenvira: Scalars['Boolean']['output'];
  valueDiscount: Scalars['Float']['output'];
  valueFrom: Scalars['Float']['output'];
  valueTo: Scalars['Float']['output'];
};

export type BenviraCard = {
  /**
   * A card can be among the customer's cards and still not be usable for buying online, so being
   * listed isn't enough to offer it in the cart.
   */
  allowsOnlineBuy: Scalars['Boolean']['output'];
  /** Reais from which a care card pays the freight */
  basketValue?: Maybe<Scalars['Float']['output']>;
  /**
   * A Float leaves room for whole numbers above Int's limit of 2147483647. BenviraCardCode and the
   * cardNumber argument of getBenviraCardInfos use the same type, so the code passes between them
   * without conversion.
   */
  cardCode: Scalars['Float']['output'];
  cardDefault: Scalars['Boolean']['output'];
  /** The card's colour */
  cardType?: Maybe<Scalars['String']['output']>;
  companyName?: Maybe<Scalars['String']['output']>;
  /**
   * Whoever uses a card need not be its holder, hence this number beside customerId. isCardHolder
   * tells which of the two roles the customer has.
   */
  customerHolderId: Scalars['Int']['output'];
  /** The customer's number with the company that grants the card */
  customerId: Scalars['Int']['output'];
  identificationType: Scalars['String']['output'];
  isBenvira: Scalars['Boolean']['output'];
  /**
   * Independent of isBenvira above. Care cards are the ones for which basketValue has a meaning,
   * so read the two together.
   */
  isBenviraCare: Scalars['Boolean']['output'];
  isCardHolder: Scalars['Boolean']['output'];
  name?: Maybe<Scalars['String']['output']>;
  /** 2 with payroll debit */
  paymentTypePlan: Scalars['Int']['output'];
  statusCompany: Scalars['Int']['output'];
};

/**
 * A reference to a card, not the card itself. The name, the company and the rest have to be looked
 * up in BenviraUserInfos.cards by these two numbers.
 */
export type BenviraCardCode = {
  cardCode: Scalars['Float']['output'];
  customerId: Scalars['Int']['output'];
};

/**
 * Holds the discounts alone; the card that was asked about isn't repeated, so a client that asks
 * for several cards has to remember which request an answer belongs to.
 */
export type BenviraCardInfos = {
  discounts: BenviraDiscounts;
};

/**
 * The fields of BenviraListDiscount plus the seller. Since sellerId is optional, a product
 * prepared for getBenviraListDiscount also fits calculateBestBenefitCardFromCart as it is.
 */
export type BenviraCartProduct = {
  qty?: InputMaybe<Scalars['Int']['input']>;
  sellerId?: InputMaybe<Scalars['String']['input']>;
  /**
   * An ID, and therefore text, while the cart's lines carry sku as a number beside skuString.
   * Sending skuString avoids a conversion.
   */
  sku: Scalars['ID']['input'];
  valueFrom?: InputMaybe<Scalars['Float']['input']>;
  valueTo?: InputMaybe<Scalars['Float']['input']>;
};

/**
 * Don't mix up tokenCart with the shop's cartToken: benviraDebit takes a benviraCartToken and a
 * cartToken side by side, and both are plain strings, so the compiler won't notice a swap.
 */
export type BenviraCustomerData = {
  creditLimit: Scalars['Float']['output'];
  /** Names the benefit session, whose card the prices come from; another card needs another one */
  tokenCart: Scalars['String']['output'];
  useDebit: Scalars['Boolean']['output'];
};

/**
 * Plain numbers without the ready label that Price has, so a client formats them itself. In the
 * cart the record sits one level down, at benviraDebit.debit.
 */
export type BenviraDebit = {
  limitUsed: Scalars['Float']['output'];
  subtotalValue: Scalars['Float']['output'];
  surplus: Scalars['Float']['output'];
};

export type BenviraDebitCancelEnabled = {
  benviraDebitCancelEnabled: Scalars['Boolean']['output'];
};

/**
 * The query has the same name as this single field, so a client reads
 * benviraDebitEnabled.benviraDebitEnabled. A test of the outer object alone is true even when the
 * flag is false. BenviraDebitCancelEnabled works alike.
 */
export type BenviraDebitEnabled = {
  benviraDebitEnabled: Scalars['Boolean']['output'];
};

/**
 * Carries just one of the three amounts in BenviraDebit. subtotalValue and surplus aren't accepted
 * from a client, so an order can't be given values for them.
 */
export type BenviraDebitInput = {
  limitUsed: Scalars['Float']['input'];
};

/**
 * Either list may be null, and either may be empty. Both cases leave nothing to apply, so readers
 * should treat them alike.
 */
export type BenviraDiscounts = {
  LO?: Maybe<Array<BenviraStoreDiscounts>>;
  PD?: Maybe<Array<BenviraProductDiscounts>>;
};

/**
 * What a card's offer is asked with: product, quantity and prices. Everything but sku can be left
 * out, so code that works with qty or the values needs an answer for their absence.
 */
export type BenviraListDiscount = {
  qty?: InputMaybe<Scalars['Int']['input']>;
  sku: Scalars['ID']['input'];
  valueFrom?: InputMaybe<Scalars['Float']['input']>;
  valueTo?: InputMaybe<Scalars['Float']['input']>;
};

/** Per cent off: generics with (TG) and without a stripe (NG), brands with (TM) and without one (NT), all else (DI) */
export type BenviraProductDiscounts = {
  DI: Scalars['Float']['output'];
  NG: Scalars['Float']['output'];
  NT: Scalars['Float']['output'];
  TG: Scalars['Float']['output'];
  TM: Scalars['Float']['output'];
};

export type BenviraProductOffer = {
  cardCode: Scalars['Float']['output'];
  companyName?: Maybe<Scalars['String']['output']>;
  customerId: Scalars['Int']['output'];
  /**
   * A percentage beside the amounts below. The type doesn't relate it to valueFrom and valueTo, so
   * code that builds an offer should derive them from the same prices, or a client shows figures
   * that contradict each other.
   */
  discountPercentage: Scalars['Float']['output'];
  isBenvira: Scalars['Boolean']['output'];
  name?: Maybe<Scalars['String']['output']>;
  valueDiscount: Scalars['Float']['output'];
  /** The product's price without and with the card */
  valueFrom: Scalars['Float']['output'];
  valueTo: Scalars['Float']['output'];
};

export type BenviraStoreDiscounts = {
  D: Scalars['Float']['output'];
  P: Scalars['Float']['output'];
};

export type BenviraUserInfos = {
  /**
   * May be null while cards is filled: owning cards and having one in use are separate facts. The
   * reference holds numbers only, to be matched against cards.
   */
  activeCard?: Maybe<BenviraCardCode>;
  /** Missing for a customer whom nobody has given a card */
  cards?: Maybe<Array<BenviraCard>>;
  /** Missing for a customer without a card */
  customerData?: Maybe<BenviraCustomerData>;
};

/**
 * Bare numbers, unlike Price with its label, so the client does the formatting. discountPercent
 * and discountValue express a reduction in two units and must not be added up.
 */
export type BestPrice = {
  discountPercent: Scalars['Float']['output'];
  discountValue: Scalars['Float']['output'];
  totalPrice: Scalars['Float']['output'];
};

/**
 * Two ways to the same payment: the number can be typed or copied, the url opened. Both are
 * required, so a client may offer either without a check.
 */
export type Billet = {
  number: Scalars['String']['output'];
  url: Scalars['String']['output'];
};

/** Chooses regional prices and stock. */
export type BranchStock = {
  /**
   * Belongs together with branchStockId. The two are found by place, through
   * branchIdBranchStockIdByLatitudeLongitude or branchIdBranchStockIdByUserAddress, and passed on
   * as one value.
   */
  branchId: Scalars['Int']['output'];
  branchStockId: Scalars['Int']['output'];
};

/**
 * BranchStock as an argument. A client sends back the pair it was given, mostly under
 * branchIdBranchStockIdWhenUserOpenApp, in product queries under branchIdBranchStockId. Both
 * numbers are required, so half a pair can't be sent.
 */
export type BranchStockInput = {
  branchId: Scalars['Int']['input'];
  branchStockId: Scalars['Int']['input'];
};

/** The unit price from a quantity on. */
export type BulkOffer = {
  /**
   * For one unit, once qty is reached. With qty 3 and a price of 8, three units cost 24, while two
   * still cost twice the ordinary price.
   */
  price: Price;
  qty: Scalars['Int']['output'];
  savingPercentage: Percentage;
};

/**
 * Turns an order into one that is fetched from a store. thirdPartyId and thirdPartyName leave room
 * for somebody else who fetches it; without them the customer comes in person.
 */
export type BuyAndPickUpInput = {
  billingAddressId?: InputMaybe<Scalars['Int']['input']>;
  billingAddressIdString?: InputMaybe<Scalars['String']['input']>;
  /**
   * A number here, while PickUpStore.id is an ID and arrives as text. A client has to convert it:
   * "12" becomes 12.
   */
  storeId: Scalars['Int']['input'];
  thirdPartyId?: InputMaybe<Scalars['String']['input']>;
  thirdPartyName?: InputMaybe<Scalars['String']['input']>;
};

/**
 * listBanners and listCategoryBanners share this shape, so one component can draw both. The banner
 * has no address to open, just the campaignId.
 */
export type CampaignBanner = {
  /**
   * A number, whereas SearchInput.campaignId and the argument of tradeSlots are IDs. To search for
   * a banner's products it has to be turned into text.
   */
  campaignId: Scalars['Int']['output'];
  gaId?: Maybe<Scalars['String']['output']>;
  image: Scalars['String']['output'];
  title: Scalars['String']['output'];
};

/**
 * All four fields are required, the free description too. numberOrder is text although operatorId
 * and reasonCancelId beside it are numbers.
 */
export type CancelOrderInput = {
  description: Scalars['String']['input'];
  numberOrder: Scalars['String']['input'];
  operatorId: Scalars['Int']['input'];
  /**
   * The id of one of the CancellationReason entries that reasonsCancelOrder lists; both are Int,
   * so it passes unchanged.
   */
  reasonCancelId: Scalars['Int']['input'];
};

export type CancelOrderResult = {
  /** 204 when the order is cancelled */
  statusCode: Scalars['Int']['output'];
};

export type CancellationReason = {
  id: Scalars['Int']['output'];
  name: Scalars['String']['output'];
};

/** Why a medicine is taken */
export type Care = {
  /**
   * An ID, so text, as is care_id in the inputs that file a medicine under a care.
   */
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  status: Scalars['String']['output'];
};

/**
 * Counts entries, unlike Pagination, which counts pages: with a limit of 20, an offset of 40
 * begins at the 41st entry. totalCount speaks for the whole set, not for the part that was sent.
 */
export type CareMetadata = {
  limit: Scalars['Int']['output'];
  offset: Scalars['Int']['output'];
  pages: Scalars['Int']['output'];
  totalCount: Scalars['Int']['output'];
};

export type CarePage = {
  cares_info: Array<Care>;
  metadata: CareMetadata;
};

/** Somebody whom a customer has invited */
export type Caregiver = {
  /**
   * Goes with caregiver_status: while that is PENDING there is no moment of acceptance to tell.
   */
  accepted_at?: Maybe<Scalars['String']['output']>;
  caregiver_name: Scalars['String']['output'];
  /** PENDING or ACCEPTED */
  caregiver_status: Scalars['String']['output'];
  /**
   * What this caregiver gets to see, grouped by care. SharedCare holds shorter records than
   * MemberCare, without schedules or the ingredients of a medicine.
   */
  cares_info: Array<SharedCare>;
  /** Until when the code holds */
  expiration_date?: Maybe<Scalars['String']['output']>;
  /**
   * Names the link between two people, not the caregiver as a person. Updating, sending the code
   * again and ending the link from either side refer to it, and SupportedMember carries it too.
   */
  member_caregiver_id: Scalars['Int']['output'];
  phone: Scalars['String']['output'];
  /** How often the code was sent again */
  resend_token_attempts: Scalars['Int']['output'];
};

/** A message names a refusal */
export type CaregiverChange = {
  /**
   * Both texts may be missing. As a message stands for a refusal, an answer without one is the
   * good case; there is no success flag to test.
   */
  description?: Maybe<Scalars['String']['output']>;
  message?: Maybe<Scalars['String']['output']>;
};

/**
 * The same record serves registerCaregiver and updateCaregiver, each time whole. An update
 * therefore sends name, phone and the medicines again, even when just one of them has changed.
 */
export type CaregiverInfoInput = {
  email?: InputMaybe<Scalars['String']['input']>;
  /**
   * Chooses what is shared: the ids are those of MemberMedication.member_medication_id. The list
   * itself is required, so sharing nothing is said with an empty one.
   */
  member_medication_ids: Array<Scalars['Int']['input']>;
  name: Scalars['String']['input'];
  phone: Scalars['String']['input'];
};

export type CaregiverList = {
  caregivers: Array<Caregiver>;
};

/**
 * Ends the link from the caregiver's side. MemberRemoveCaregiverInput has the same two fields for
 * the other direction, and since TypeScript compares structures, swapping the two would compile
 * without a complaint.
 */
export type CaregiverRemoveMemberInput = {
  cpf: Scalars['String']['input'];
  member_caregiver_id: Scalars['Int']['input'];
};

/**
 * The priced cart as customers see it. Amounts are Price records with a label ready for display;
 * the products carry prices of their own, and coupons appear both here and on single lines.
 */
export type Cart = {
  /** The brand's own coupon, which applies by itself */
  CouponZQ?: Maybe<CartOwnCoupon>;
  NRPCouponCalmitov?: Maybe<CartOwnCouponCodes>;
  /**
   * Coupons in effect on this cart, in a list, while an order takes one coupon's id. The coupon in
   * CouponZQ stands apart and isn't an AppliedCoupon.
   */
  appliedCoupons: Array<AppliedCoupon>;
  benviraDebit?: Maybe<CartBenviraDebit>;
  discount: Price;
  /**
   * Required like subtotal and discount, so a cart without a reduction still has to give all three
   * amounts. A client decides whether to strike this one out by comparing the values, not by
   * testing for null.
   */
  oldSubtotal: Price;
  products: Array<CartProduct>;
  subtotal: Price;
};

/**
 * A wrapper with one field. The benviraDebit mutation returns the same type, so its answer can be
 * put in the place of cart.benviraDebit unchanged.
 */
export type CartBenviraDebit = {
  debit: BenviraDebit;
};

/**
 * coupon is the text that names the coupon. uf and zipCode are optional additions about the place,
 * which matter because prices differ by region.
 */
export type CartCouponInput = {
  coupon: Scalars['String']['input'];
  uf?: InputMaybe<Scalars['String']['input']>;
  zipCode?: InputMaybe<Scalars['String']['input']>;
};

/** A line of the cart, in the form that carts and quotes are asked with. */
export type CartItem = {
  accessAvailability: Scalars['Boolean']['output'];
  idPbm?: Maybe<Scalars['ID']['output']>;
  isPbmApplied: Scalars['Boolean']['output'];
  programName?: Maybe<Scalars['String']['output']>;
  /**
   * Units on the line. Requests reuse the name with two meanings: units to add in addCartProducts,
   * the new total in updateCartProducts.
   */
  qty: Scalars['Int']['output'];
  sellerId: Scalars['ID']['output'];
  sku: Scalars['Int']['output'];
  /**
   * The product's number as text, beside the numeric sku. It is the one to rely on where a SKU
   * might not be a number; Reminder.productId allows null for that very case.
   */
  skuString: Scalars['String']['output'];
  unitPrice: Scalars['Float']['output'];
};

/**
 * The amount saved is required, the percentage may be missing. A client that wants one figure in
 * every case should show savingCartValue.
 */
export type CartOwnCoupon = {
  cds: Scalars['String']['output'];
  savingCartValue: Price;
  savingPercentage?: Maybe<Percentage>;
};

/**
 * Names a coupon and nothing else; what it saves isn't told here, unlike in CartOwnCoupon.
 */
export type CartOwnCouponCodes = {
  cds: Scalars['String']['output'];
};

/**
 * Repeats much of Product but promises more: price, brand, image, seller, availability and qty are
 * required here and optional there. A Product therefore can't be used as a cart line until those
 * gaps are filled.
 */
export type CartProduct = {
  CouponZQ?: Maybe<ProductOwnCoupon>;
  accessAvailability: Scalars['Boolean']['output'];
  availability: Availability;
  bestPrice?: Maybe<BestPrice>;
  brand: Scalars['String']['output'];
  categoria: Scalars['String']['output'];
  cdSubCategoria: Scalars['Int']['output'];
  codTarja: Scalars['Int']['output'];
  image: Scalars['String']['output'];
  isBenvira: Scalars['Boolean']['output'];
  /**
   * Present even while the line is too small for it. The better price holds from lmpm.qty on, so
   * with qty 2 and an offer from 3 a client can say that one more unit is needed.
   */
  lmpm?: Maybe<BulkOffer>;
  /**
   * A bound for qty that the type can't enforce. Code that changes quantities has to compare the
   * resulting total with it, not just the units being added.
   */
  maxQty: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  nrp?: Maybe<Scalars['String']['output']>;
  oldPrice?: Maybe<Price>;
  packageQty?: Maybe<Scalars['String']['output']>;
  /**
   * Null when no laboratory programme is known for the product. A record whose isApplied is false
   * means that one exists but isn't in effect on this line.
   */
  pbm?: Maybe<LaboratoryProgramme>;
  price: Price;
  qty: Scalars['Int']['output'];
  savingPrice?: Maybe<Price>;
  seller: Seller;
  signable: Scalars['Boolean']['output'];
  sku: Scalars['Int']['output'];
  skuString: Scalars['String']['output'];
  subCategoria: Scalars['String']['output'];
  subscriptionDiscountExpirationDate?: Maybe<Scalars['String']['output']>;
  subscriptionDiscountPercent?: Maybe<Scalars['Float']['output']>;
  /** Price of all units */
  totalPrice: Price;
};

export type CartResult = {
  cart: Cart;
  /**
   * Optional, like the cartToken that the query takes. When it is there it names the cart that
   * this answer describes, so it should replace an older one that the client still holds.
   */
  cartToken?: Maybe<Scalars['String']['output']>;
  /** Something that the customer must know about the cart */
  message?: Maybe<Scalars['String']['output']>;
};

/**
 * The top of a tree of exactly three levels, each with a type of its own. The lists are required,
 * so a category without children has an empty list and walking the tree needs no null checks.
 */
export type Category = {
  id: Scalars['Int']['output'];
  label: Scalars['String']['output'];
  newColor?: Maybe<Scalars['String']['output']>;
  newIcon?: Maybe<Scalars['String']['output']>;
  subcategories: Array<SubCategory>;
};

/**
 * categoryId is an ID here but a number in Category, so it has to be passed as text. userId is
 * text and optional, which lets a page be shown to somebody without an account.
 */
export type CategoryPageRequest = {
  categoryId: Scalars['ID']['input'];
  userId?: InputMaybe<Scalars['String']['input']>;
};

/**
 * A list, although updateMedication changes the one medicine that its medicationId names. A client
 * picks the entry by id instead of trusting its position.
 */
export type ChangedMedication = {
  member_medications_info: Array<RegisteredMedication>;
};

/**
 * The answer to scheduleNotificationTreatment: the reminder as it was stored, now with the numbers
 * that the input couldn't have and that later changes need.
 */
export type ChangedSchedule = {
  schedule_info: DoseSchedule;
};

/**
 * userExist is the answer; hatchedEmail is an extra that may be null even for a customer who
 * exists, so existence must not be derived from it.
 */
export type CheckEmailCpfResult = {
  hatchedEmail?: Maybe<Scalars['String']['output']>;
  userExist: Scalars['Boolean']['output'];
};

/**
 * A bare token, not a Session: user, retoken and expirationTime are missing, so a client can't
 * treat this as a finished login.
 */
export type CodeValidationResult = {
  token: Scalars['String']['output'];
  traceId: Scalars['String']['output'];
};

/**
 * listCollectionProducts can return null as a whole, which differs from a page without products.
 * In the second case title and pagination are still there.
 */
export type CollectionProducts = {
  id: Scalars['ID']['output'];
  legalText?: Maybe<Scalars['String']['output']>;
  pagination: Pagination;
  products: Array<Product>;
  title: Scalars['String']['output'];
};

/**
 * How far the cart is from a collection's discount. With currentQuantity 2 and quantityForDiscount
 * 3 one unit is lacking. checkProgressToGetDiscount may return null instead, when there is nothing
 * to report.
 */
export type CollectionProgress = {
  currentQuantity: Scalars['Int']['output'];
  /**
   * Told by the server instead of being left to a comparison of the two quantities, so a client
   * should follow this flag when it announces the discount.
   */
  discountApplied: Scalars['Boolean']['output'];
  labelDiscount: Scalars['String']['output'];
  quantityForDiscount: Scalars['Int']['output'];
  showProgress: Scalars['Boolean']['output'];
};

export type CollectionResult = {
  /** The collection is on offer now */
  result: Scalars['Boolean']['output'];
};

export type Combo = {
  /** Per cent */
  discount: Scalars['Float']['output'];
  id: Scalars['ID']['output'];
  images: ComboImages;
  /** Units that the cart must hold for the discount */
  quantity: Scalars['Int']['output'];
  /**
   * Several product numbers despite the singular name. They are numbers here, while
   * listComboProducts and listComboProductsWithPagination want IDs, so a client turns them into
   * text first.
   */
  sku: Array<Scalars['Int']['output']>;
  title: Scalars['String']['output'];
};

/**
 * A wrapper that Combo always has, while the picture in it may be missing: test images.thumbnail,
 * not images.
 */
export type ComboImages = {
  thumbnail?: Maybe<Scalars['String']['output']>;
};

/**
 * Smaller than Pagination: total and hasNextPage are missing. Since page counts from 0, the end is
 * reached at totalPages - 1: of 3 pages, page 2 is the last.
 */
export type ComboPagination = {
  /** From 0 */
  page: Scalars['Int']['output'];
  totalPages: Scalars['Int']['output'];
  window: Scalars['Int']['output'];
};

export type ComboProducts = {
  pagination: ComboPagination;
  products: Array<Product>;
};

export type ControlledCustomerInput = {
  document: Scalars['String']['input'];
  /**
   * A telephone number sent as a number. Eleven digits don't fit into an Int, whose limit has ten,
   * but a Float holds them exactly; leading zeros are lost on the way.
   */
  telephone?: InputMaybe<Scalars['Float']['input']>;
  userId: Scalars['Int']['input'];
};

/**
 * The file travels as text within the request itself, so its size adds to that of the whole
 * createOrder call.
 */
export type ControlledFileInput = {
  data: Scalars['String']['input'];
  name: Scalars['String']['input'];
};

/**
 * Goes along with createOrder for medicines under control. Customer and patient are separate
 * records because the person who orders need not be the one who is treated.
 */
export type ControlledInfosInput = {
  customer: ControlledCustomerInput;
  files: Array<ControlledFileInput>;
  patient: ControlledPatientInput;
  products: Array<ControlledProductInput>;
};

export type ControlledPatientInput = {
  dateOfBirthday?: InputMaybe<Scalars['String']['input']>;
  /**
   * Required, while the patient's birthday may be left out. Without this date nobody can judge
   * whether a prescription still holds.
   */
  dateOfIssue: Scalars['String']['input'];
  gender?: InputMaybe<Scalars['String']['input']>;
  name: Scalars['String']['input'];
};

export type ControlledProductInput = {
  /**
   * A number, like sku elsewhere, under another name. A product known by skuString alone has to be
   * convertible to be named here.
   */
  code: Scalars['Int']['input'];
  purchaseQuantity: Scalars['Int']['input'];
};

/**
 * Ties a coupon to one product. cdProduto is text, so comparing it with a cart line goes by
 * skuString or needs a conversion of sku.
 */
export type CouponProduct = {
  cdProduto?: Maybe<Scalars['String']['output']>;
};

/**
 * Either amount may be missing, so a coupon can have a minimum without a fixed saving, or a saving
 * without a minimum. Percentages are kept apart, in WalletCoupon.savingPercentage.
 */
export type CouponSaving = {
  minPrice?: Maybe<Price>;
  priceValue?: Maybe<Price>;
};

export type CreateOrderResult = {
  order: Order;
};

/**
 * Nothing is optional, unlike in UpdateUserInput: a new account has to come complete, with the
 * choice about being a subscriber made either way.
 */
export type CreateUserInput = {
  /** YYYY-MM-DD */
  birthdate: Scalars['String']['input'];
  cpf: Scalars['String']['input'];
  email: Scalars['String']['input'];
  name: Scalars['String']['input'];
  password: Scalars['String']['input'];
  phoneMobile: Scalars['String']['input'];
  subscriber: Scalars['Boolean']['input'];
};

/**
 * Contains no token. Whoever has just registered still has to log in to receive a Session.
 */
export type CreateUserResult = {
  user: User;
};

/** Identified by idString. */
export type CreditCard = {
  gatewayId?: Maybe<Scalars['String']['output']>;
  /**
   * A number beside idString. Operations on cards, such as changeDefaultCreditCard and
   * removeCreditCard, take creditCardIdString, so this one isn't enough to address a card.
   */
  id: Scalars['Int']['output'];
  idString: Scalars['String']['output'];
  isCardMarketplace: Scalars['Boolean']['output'];
  /**
   * changeDefaultCreditCard returns just the new default card. A client that keeps the list has to
   * clear the flag on the former one itself, or read the list again.
   */
  isDefault: Scalars['Boolean']['output'];
  isInActiveSubscription: Scalars['Boolean']['output'];
  /**
   * Text, because the digits are for display and leading zeros count: "0042" would shrink to 42 as
   * a number.
   */
  lastNumbers: Scalars['String']['output'];
  ownerName: Scalars['String']['output'];
  subscriptions: Array<AddressSubscription>;
  /** Brand code */
  type: Scalars['String']['output'];
};

/**
 * Used to save a card with createCreditCard and to pay within an order. Since no field is
 * required, a missing token or expiry isn't noticed by the type and has to be checked where the
 * card is used.
 */
export type CreditCardInput = {
  /**
   * Arrives as unknown, not as an AddressInput, so its parts can't be read before the value has
   * been narrowed.
   */
  billingAddress?: InputMaybe<Scalars['Json']['input']>;
  /**
   * Stands for the card; there is no field for the full card number or a security code in this
   * type.
   */
  cardToken?: InputMaybe<Scalars['String']['input']>;
  expirationMonth?: InputMaybe<Scalars['String']['input']>;
  expirationYear?: InputMaybe<Scalars['String']['input']>;
  ownerName?: InputMaybe<Scalars['String']['input']>;
  /**
   * Separates paying from remembering: an order can be paid with a card that isn't kept
   * afterwards.
   */
  saveCreditCard?: InputMaybe<Scalars['Boolean']['input']>;
  type?: InputMaybe<Scalars['String']['input']>;
};

export type DayToSchedule = {
  /** YYYY-MM-DD */
  date: Scalars['String']['output'];
  /** 04/01/2027 (segunda-feira) */
  dateFormat: Scalars['String']['output'];
  /**
   * Month before day, with the weekday in English, where dateFormat has the day first. Both are
   * for display; calculations and requests use date.
   */
  dateFormatEN: Scalars['String']['output'];
};

/**
 * Describes a way of delivery in general. Price, deadline and seller belong to a quote, which is a
 * Shipping.
 */
export type DeliveryOption = {
  title: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

/**
 * Every value is text and may be missing, the quantity and the prices included. They are made to
 * be shown as they are, not to be calculated with.
 */
export type DiscountRule = {
  discount?: Maybe<Scalars['String']['output']>;
  quantity?: Maybe<Scalars['String']['output']>;
  ruleDiscountDescription?: Maybe<Scalars['String']['output']>;
  ruleDiscountLabel?: Maybe<Scalars['String']['output']>;
  totalSavingsLabel?: Maybe<Scalars['String']['output']>;
  valueWithDiscount?: Maybe<Scalars['String']['output']>;
  valueWithoutDiscount?: Maybe<Scalars['String']['output']>;
};

/**
 * One level of grouping: Product.discountRulesPbm is a list of these, each with a list of rules,
 * so reading the rules takes two loops.
 */
export type DiscountRuleGroup = {
  discountRules: Array<DiscountRule>;
};

/**
 * getDoctorRegister itself can't be null, so a missing doctorName is how the shape says that no
 * name is known for the number.
 */
export type DoctorRegister = {
  doctorName?: Maybe<Scalars['String']['output']>;
};

/** The doses that come next, the earliest first */
export type DoseList = {
  /**
   * Counts medicines, while schedules_info lists doses: one medicine taken twice a day can fill
   * two entries there.
   */
  active_medications: Scalars['Int']['output'];
  is_first_medication: Scalars['Boolean']['output'];
  schedules_info: Array<NextDose>;
};

/**
 * A shorter MedicationInfo under slightly different names: name instead of medication_name, and no
 * ingredients. The two can't be exchanged without mapping.
 */
export type DoseMedication = {
  code: Scalars['String']['output'];
  dosage?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
};

export type DoseSchedule = {
  /**
   * Belongs to the ALTERNATED type: 2 means a dose every other day. The other types have no use
   * for it, hence null.
   */
  days_interval?: Maybe<Scalars['Int']['output']>;
  /** YYYY-MM-DD; missing for a medicine that is taken for good */
  end_date?: Maybe<Scalars['String']['output']>;
  id: Scalars['Int']['output'];
  is_fixed_time: Scalars['Boolean']['output'];
  /**
   * A second number beside id. NextDose refers to a schedule by this name, so it is the one to
   * match a coming dose with its schedule.
   */
  schedule_id: Scalars['Int']['output'];
  /**
   * One entry for each time of day. The list goes for the days that schedule_type selects, so two
   * times with a CUSTOM type on three weekdays make six doses a week.
   */
  schedule_times_info: Array<DoseTime>;
  /** RECURRENT (every day), ALTERNATED (every so many days) or CUSTOM (on days of the week) */
  schedule_type: Scalars['String']['output'];
  /** sunday to saturday */
  schedule_week_days_info: Array<Scalars['String']['output']>;
  /** YYYY-MM-DD */
  start_date: Scalars['String']['output'];
};

/**
 * The kind of schedule is called type here and schedule_type in the result. The input also lacks
 * the ids, so a schedule that was read can't be sent back without mapping.
 */
export type DoseScheduleInput = {
  days_interval?: InputMaybe<Scalars['Int']['input']>;
  end_date?: InputMaybe<Scalars['String']['input']>;
  is_fixed_time: Scalars['Boolean']['input'];
  schedule_times_info: Array<DoseTimeInput>;
  /**
   * Needed for schedules on days of the week and superfluous for the others, which the type can't
   * express: it just lets the list be missing.
   */
  schedule_week_days_info?: InputMaybe<Array<Scalars['String']['input']>>;
  start_date: Scalars['String']['input'];
  type: Scalars['String']['input'];
};

export type DoseTime = {
  /**
   * Not a whole number by necessity: half a tablet is 0.5.
   */
  dose: Scalars['Float']['output'];
  id: Scalars['Int']['output'];
  /** HH:mm */
  time: Scalars['String']['output'];
};

export type DoseTimeInput = {
  /**
   * Amount lets both 0.5 and "0.5" pass, while DoseTime.dose is a number. Convert it before
   * storing or adding, since + on a text would join digits instead of summing them.
   */
  dose: Scalars['Amount']['input'];
  time: Scalars['String']['input'];
};

/**
 * What listFaq returns, and that may be null. ScheduleQuestion and ZoltFaq are separate shapes for
 * other help pages, with other field names.
 */
export type Faq = {
  asks: Array<FaqItem>;
};

export type FaqItem = {
  answer: Scalars['String']['output'];
  question: Scalars['String']['output'];
  /**
   * A readable key for the question, steadier than its position in the list or its wording.
   */
  slug: Scalars['String']['output'];
};

/**
 * Its presence on a Shipping is the signal; a quote without a restriction has null. The list tells
 * per product how many units are permitted, so a client can say which line to reduce.
 */
export type FastDeliveryDisabled = {
  productsAllowedQuantity: Array<AllowedQuantity>;
  reason: Scalars['String']['output'];
};

/**
 * General feedback: category is required and an order can be named. The two forms for ended
 * subscriptions have feedbackReason instead of feedback and no orderId.
 */
export type FeedbackInput = {
  category: Scalars['String']['input'];
  city?: InputMaybe<Scalars['String']['input']>;
  device?: InputMaybe<Scalars['String']['input']>;
  feedback?: InputMaybe<Scalars['String']['input']>;
  modelPhone?: InputMaybe<Scalars['String']['input']>;
  orderId?: InputMaybe<Scalars['String']['input']>;
  originScreen?: InputMaybe<Scalars['String']['input']>;
  os?: InputMaybe<Scalars['String']['input']>;
  /** 1 to 5 */
  rating: Scalars['Int']['input'];
  state?: InputMaybe<Scalars['String']['input']>;
  version?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The same fields as SubscriptionFeedbackInput, under the name that subscriptionCancelMonorepo
 * uses. A change to one probably concerns the other, and the compiler won't point it out as long
 * as both fit.
 */
export type FeedbackObjectType = {
  category?: InputMaybe<Scalars['String']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  device?: InputMaybe<Scalars['String']['input']>;
  feedbackReason?: InputMaybe<Scalars['String']['input']>;
  originScreen?: InputMaybe<Scalars['String']['input']>;
  os?: InputMaybe<Scalars['String']['input']>;
  /** From 1 to 5 */
  rating: Scalars['Int']['input'];
  state?: InputMaybe<Scalars['String']['input']>;
  version?: InputMaybe<Scalars['String']['input']>;
};

/**
 * One group of choices in a search, such as those a client shows under a heading. Several of its
 * values can carry applied at once.
 */
export type Filter = {
  id: Scalars['ID']['output'];
  label: Scalars['String']['output'];
  values: Array<FilterValue>;
};

/**
 * Accepts what a Filter contains, so a client can send a filter back as it was received. What
 * counts is the id; label is tolerated but optional.
 */
export type FilterInput = {
  id: Scalars['ID']['input'];
  label?: InputMaybe<Scalars['String']['input']>;
  values: Array<FilterValueInput>;
};

export type FilterValue = {
  /**
   * Says whether the value shaped the result at hand, which lets a client restore its ticks from
   * the answer instead of keeping its own record.
   */
  applied: Scalars['Boolean']['output'];
  /** Products that choosing it finds */
  count: Scalars['Int']['output'];
  id: Scalars['ID']['output'];
  label: Scalars['String']['output'];
};

/**
 * Just the id is required. With applied left out, being in the list is the sole statement that the
 * value was chosen, so code must not take undefined for false without thinking.
 */
export type FilterValueInput = {
  applied?: InputMaybe<Scalars['Boolean']['input']>;
  count?: InputMaybe<Scalars['Int']['input']>;
  id: Scalars['ID']['input'];
  label?: InputMaybe<Scalars['String']['input']>;
};

/** All as texts; a limit of -1 asks for all */
export type FiltersCareInput = {
  limit?: InputMaybe<Scalars['String']['input']>;
  offset?: InputMaybe<Scalars['String']['input']>;
  term?: InputMaybe<Scalars['String']['input']>;
};

/**
 * products may be null and may be an empty list. totalPages is a count, so the page to ask for
 * next is valid as long as it stays within that count.
 */
export type FrequentlyBuyProducts = {
  products?: Maybe<Array<Product>>;
  totalPages: Scalars['Int']['output'];
};

/**
 * A campaign page made of modules. findHotpageByUrl may return null when no page belongs to the
 * address.
 */
export type Hotpage = {
  description?: Maybe<Scalars['String']['output']>;
  modules: Array<HotpageModule>;
  title: Scalars['String']['output'];
};

/**
 * One shape for quite different blocks: the type field decides whether products or slots matter,
 * and the other may be null.
 */
export type HotpageModule = {
  description?: Maybe<Scalars['String']['output']>;
  /**
   * Modules that are switched off can be in the list too, so a client filters by this flag before
   * it draws the page.
   */
  enabled: Scalars['Boolean']['output'];
  /**
   * The intended position. Sorting by it is safer than relying on the order in which the list
   * arrives.
   */
  order: Scalars['Int']['output'];
  products?: Maybe<Array<Product>>;
  slots?: Maybe<Array<TradeSlot>>;
  /** attachments, banner_hero, showcase, 2_banners or 3_banners */
  type: Scalars['String']['output'];
};

/** Joins without one tap: ZOLT_APP is the only flag */
export type InputZoltFlag = {
  name: Scalars['String']['input'];
  value: Scalars['Boolean']['input'];
};

/**
 * The name comes in two parts here, while User has a single name. A client has to split it or ask,
 * and both parts are required.
 */
export type InputZoltOneClick = {
  dateOfBirth?: InputMaybe<Scalars['String']['input']>;
  email?: InputMaybe<Scalars['String']['input']>;
  firstName: Scalars['String']['input'];
  /** MASCULINE or FEMININE */
  gender: Scalars['String']['input'];
  lastName: Scalars['String']['input'];
  phone?: InputMaybe<Scalars['String']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
};

/**
 * One way to split a payment. The id goes back with the order as OrderPaymentInput.installmentId,
 * and the label is for display.
 */
export type Installment = {
  id: Scalars['ID']['output'];
  label: Scalars['String']['output'];
};

/**
 * value identifies the unit of an interval and label names it. interval and intervalType belong
 * together: 8 alone says nothing without its unit.
 */
export type IntervalType = {
  label: Scalars['String']['output'];
  value: Scalars['Int']['output'];
};

/**
 * An IntervalType can be sent back whole, but only value is required. Code should decide by value,
 * as the label may be missing.
 */
export type IntervalTypeInput = {
  label?: InputMaybe<Scalars['String']['input']>;
  value: Scalars['Int']['input'];
};

/** The same without what is shared */
export type InvitedCaregiver = {
  caregiver_email?: Maybe<Scalars['String']['output']>;
  caregiver_name: Scalars['String']['output'];
  caregiver_phone: Scalars['String']['output'];
  member_caregiver_id: Scalars['Int']['output'];
  /**
   * Called caregiver_status in Caregiver; the phone likewise has another name there. Code that
   * handles both lists has to map the names.
   */
  status: Scalars['String']['output'];
};

export type InvitedCaregiverList = {
  member_caregivers_info: Array<InvitedCaregiver>;
};

/**
 * Shown to the person who accepted an invitation, so it has just enough to say who sent it.
 */
export type InvitingMember = {
  id: Scalars['ID']['output'];
  member_name: Scalars['String']['output'];
};

/**
 * A laboratory's programme as it concerns one product. PbmProgram is the general entry in listPbm,
 * without prices.
 */
export type LaboratoryProgramme = {
  authorizerName?: Maybe<Scalars['String']['output']>;
  /**
   * Text, unlike minPrice below with its number, so it suits display and not a comparison of
   * prices.
   */
  discountPricePbm?: Maybe<Scalars['String']['output']>;
  formType?: Maybe<Scalars['String']['output']>;
  idPbm: Scalars['ID']['output'];
  /**
   * Tells an available programme from one in effect. A client that shows a discounted price has to
   * look at this flag, since minPrice is given in both cases.
   */
  isApplied: Scalars['Boolean']['output'];
  logo?: Maybe<Scalars['String']['output']>;
  logoUrl?: Maybe<Scalars['String']['output']>;
  minPrice: Price;
  name: Scalars['String']['output'];
  pbmPoints?: Maybe<Scalars['Int']['output']>;
  savingPercentage: Percentage;
};

/** Each consent is S or N. */
export type LgpdConsentRecord = {
  email?: Maybe<Scalars['String']['output']>;
  notificacao_app?: Maybe<Scalars['String']['output']>;
  pbm?: Maybe<Scalars['String']['output']>;
  site_app_farmacia?: Maybe<Scalars['String']['output']>;
  sms?: Maybe<Scalars['String']['output']>;
  telefone?: Maybe<Scalars['String']['output']>;
};

/**
 * The consents as a request. They are texts like those in LgpdConsentRecord, so "N" is a truthy
 * value: test for "S" and not for presence. A field left out is a third case, neither agreement
 * nor refusal.
 */
export type LgpdConsents = {
  email?: InputMaybe<Scalars['String']['input']>;
  notificacao_app?: InputMaybe<Scalars['String']['input']>;
  pbm?: InputMaybe<Scalars['String']['input']>;
  site_app_farmacia?: InputMaybe<Scalars['String']['input']>;
  sms?: InputMaybe<Scalars['String']['input']>;
  telefone?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The customer's coupons together with a setting of the screen. isEnableCouponProvider may be
 * null, and a plain truth test then hides the field for typing a code.
 */
export type ListCouponsResult = {
  coupons: Array<WalletCoupon>;
  /** Whether customers may type a code */
  isEnableCouponProvider?: Maybe<Scalars['Boolean']['output']>;
};

/**
 * Meant as either an error or a success, but the type permits both or neither. Look at error
 * first, then test success before reading a consent from it.
 */
export type ListLgpdResult = {
  error?: Maybe<Message>;
  success?: Maybe<LgpdConsentRecord>;
};

/**
 * Orders come newest or oldest first as the server sends them; the type promises no order, so a
 * client that depends on one sorts by createdAt.
 */
export type ListOrder = {
  orders: Array<Order>;
  pagination: Pagination;
};

/**
 * A place is given by postal code or by coordinates, and the type lets all three be missing.
 * latitude without longitude is allowed too, so code has to test for the pair.
 */
export type LocationInput = {
  /**
   * May be text such as "-23.55" or a number. Convert it before calculating a distance.
   */
  latitude?: InputMaybe<Scalars['Coordinate']['input']>;
  longitude?: InputMaybe<Scalars['Coordinate']['input']>;
  zipCode?: InputMaybe<Scalars['String']['input']>;
};

export type MedicationInfo = {
  /**
   * Ids, not names. The list is required in the result and optional in MedicationInfoInput, so an
   * absent one has to become an empty list in between.
   */
  active_ingredients: Array<Scalars['ID']['output']>;
  /** The product's skuString */
  code: Scalars['String']['output'];
  dosage?: Maybe<Scalars['String']['output']>;
  medication_name: Scalars['String']['output'];
};

/**
 * code and medication_name are enough to register a medicine; the dosage and the ingredients can
 * be unknown.
 */
export type MedicationInfoInput = {
  active_ingredients?: InputMaybe<Array<Scalars['ID']['input']>>;
  code: Scalars['String']['input'];
  dosage?: InputMaybe<Scalars['String']['input']>;
  medication_name: Scalars['String']['input'];
};

/**
 * A care of one customer with the medicines that belong to it. Care itself, without that list, is
 * the general entry that listCare returns.
 */
export type MemberCare = {
  id: Scalars['ID']['output'];
  member_medications_info: Array<MemberMedication>;
  name: Scalars['String']['output'];
  status: Scalars['String']['output'];
};

export type MemberCareList = {
  member_cares_info: Array<MemberCare>;
};

/**
 * The paged counterpart of MemberCareList. memberCaresPaginated requires both limit and offset, so
 * there is no default part to fall back on.
 */
export type MemberCarePage = {
  member_cares_info: Array<MemberCare>;
  metadata: CareMetadata;
  /**
   * Counts medicines, while the list beside it holds cares. A care with three medicines adds three
   * here and one there.
   */
  total_member_medication: Scalars['Int']['output'];
};

/** A medicine that a customer takes */
export type MemberMedication = {
  active_ingredient_status?: Maybe<Scalars['String']['output']>;
  care_info: Care;
  flag?: Maybe<Scalars['String']['output']>;
  /**
   * What the medicine is, apart from this customer's use of it: dates, reminders and the care stay
   * in the surrounding record.
   */
  medication_info: MedicationInfo;
  /**
   * Identifies the use of a medicine by one customer, not the medicine itself;
   * medication_info.code does that. Reminders and shared lists refer to this number.
   */
  member_medication_id: Scalars['Int']['output'];
  /** YYYY-MM-DD */
  repurchase_date?: Maybe<Scalars['String']['output']>;
  /** WEEKLY, BIWEEKLY, MONTHLY, SEMIANNUAL or YEARLY */
  repurchase_frequency_type?: Maybe<Scalars['String']['output']>;
  /** Missing without a dose reminder */
  schedule_info?: Maybe<DoseSchedule>;
};

export type MemberMedicationList = {
  member_medications_info: Array<MemberMedication>;
};

/**
 * The wrapper is there even when the medicine isn't, so test member_medication_info and not the
 * result of treatmentAdherenceId.
 */
export type MemberMedicationResult = {
  member_medication_info?: Maybe<MemberMedication>;
};

/**
 * The customer ends the link to a caregiver. It is structurally equal to
 * CaregiverRemoveMemberInput, so the choice of the mutation decides which side is acting.
 */
export type MemberRemoveCaregiverInput = {
  cpf: Scalars['String']['input'];
  member_caregiver_id: Scalars['Int']['input'];
};

/**
 * Used for good and bad news alike: RegisterLgpdResult has one as error and one as success. The
 * field that holds it gives the meaning, not the record.
 */
export type Message = {
  message: Scalars['String']['output'];
};

/**
 * One date, service and store for the whole group; people differ in name and hour. book accepts or
 * refuses them together, and two people with the same hour are a reason to refuse.
 */
export type MultiSchedulingInput = {
  infoPersonResponsible: ScheduleResponsibleInput;
  scheduleDate: Scalars['String']['input'];
  /**
   * The entries are separate people with an hour each. An empty list passes the type, but book
   * answers it with a refusal.
   */
  schedules: Array<SchedulePersonInput>;
  serviceId: Scalars['ID']['input'];
  storeId: Scalars['ID']['input'];
};

/**
 * Operations that change something, listed with what they return. A field without Maybe has to
 * yield a value: if its resolver fails, GraphQL sets the whole data to null, whereas a failing
 * nullable field is null by itself and leaves its neighbours intact.
 */
export type Mutation = {
  accountAuthAccountConfirmation: AccountConfirmationResult;
  accountAuthAuthenticationRequest: AuthenticationRequestResult;
  accountAuthCodeValidation: CodeValidationResult;
  accountAuthDeliverEmailConfirmation: Success;
  /** Starts the month's missions */
  activateMission: ZoltMissionActivation;
  activatePbm: PbmActivationResult;
  activateZivo: ActivatedZivo;
  activeBenviraCard?: Maybe<BenviraActivation>;
  /**
   * Returns a flag and not the cart. Prices and applied coupons have to be read with a cart query
   * afterwards.
   */
  addCartCoupon: Scalars['Boolean']['output'];
  /** qty: units to add */
  addCartProducts: AddCartProductsResult;
  associateCoupon: AssociateCouponResult;
  associateDevice: Success;
  auth: Session;
  /** Has the customer's salary pay the cart; the token comes from the programme's own app */
  benviraDebit?: Maybe<CartBenviraDebit>;
  cancelDebit?: Maybe<Scalars['Boolean']['output']>;
  cancelOrder: CancelOrderResult;
  /**
   * The tests expect an error, not success: false, when somebody tries to cancel another
   * customer's appointment. A cancelled one stays in the list of past visits and gives its hour
   * back.
   */
  cancelScheduling?: Maybe<SchedulingResult>;
  caregiverRemoveMember: CaregiverChange;
  changeDefaultCreditCard: CreditCard;
  /**
   * A nullable flag: null and false both fail a truth test, but null is also what stands here
   * after an error, so the errors of the response are worth a look.
   */
  changePassword?: Maybe<Scalars['Boolean']['output']>;
  /** Has the customer's next sections made anew */
  cleanZivoCache: Scalars['Boolean']['output'];
  /** The subscription is delivered to the address from now on. */
  createAddress: Address;
  createCreditCard?: Maybe<Scalars['Boolean']['output']>;
  createFeedback: Success;
  createOrder: CreateOrderResult;
  createReminder: Reminder;
  createSubscriptionCart?: Maybe<Scalars['Boolean']['output']>;
  createUser: CreateUserResult;
  createZoltFaqUseful: Scalars['Boolean']['output'];
  /** Ends the discount of these products, or that of the programme which is in their way */
  deactivatePbm: PbmActivationResult;
  disabledBenviraCard?: Maybe<Scalars['Boolean']['output']>;
  disassociateFromSubscriptionMonorepo?: Maybe<Scalars['Boolean']['output']>;
  disassociateUserDevice: Success;
  /**
   * Gives the Session whose token later requests pass as an argument. The retoken in it is for
   * refreshToken and relogin.
   */
  login: Session;
  memberRemoveCaregiver: CaregiverChange;
  newActivateCoupon: ActivateCouponResult;
  newRecoverPassword: RecoverPasswordResult;
  optInAdherence: AdherenceCustomer;
  /** addCartQty: the units come on top of the cart's */
  preAuth: PbmActivationResult;
  productClickTracking?: Maybe<Scalars['Boolean']['output']>;
  recoverPassword?: Maybe<Scalars['Boolean']['output']>;
  refreshToken: Session;
  registerCaregiver: CaregiverChange;
  registerLgpd: RegisterLgpdResult;
  registerMedicationTreatment: RegisteredTreatment;
  registerMultipleRepurchase: CaregiverChange;
  registerRepurchaseDate: TreatmentChange;
  relatedProductClick?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Takes a retoken and returns a full Session, just as refreshToken does, so a client handles
   * both answers in the same way.
   */
  relogin: Session;
  removeAccount: Scalars['Boolean']['output'];
  removeAddress: Scalars['Boolean']['output'];
  removeCartCoupon: Scalars['Boolean']['output'];
  removeCreditCard?: Maybe<Scalars['Boolean']['output']>;
  removeReminder: Scalars['Boolean']['output'];
  removeRepurchase: TreatmentChange;
  removeSchedule: TreatmentChange;
  removeTreatment: TreatmentChange;
  resendCaregiverToken: CaregiverChange;
  /**
   * A refusal, such as an hour taken meanwhile, arrives as success: false with a message. A client
   * that looks for GraphQL errors alone would take it for a booking.
   */
  saveMultiScheduling?: Maybe<SchedulingResult>;
  saveRequestRecoverPassword: Success;
  saveScheduling?: Maybe<SchedulingResult>;
  /** items: all that the cart holds from now on. A token that isn’t known opens a new cart. */
  saveSubscriptionCart: SubscriptionCart;
  scheduleNotificationTreatment: ChangedSchedule;
  sendPrescription: Success;
  signUpPbm: PbmSignUpResult;
  subscribeProduct: SubscribeProductResult;
  subscriptionCancel: Scalars['Boolean']['output'];
  /**
   * The counterpart of subscriptionCancel, with feedback in the form of FeedbackObjectType.
   * Operations with this suffix return nullable flags where the others have firmer results, so
   * they can't be exchanged without adapting the caller.
   */
  subscriptionCancelMonorepo?: Maybe<Scalars['Boolean']['output']>;
  subscriptionUpdateProducts: SubscriptionUpdate;
  subscriptionUpdateProductsMonorepo?: Maybe<Scalars['Boolean']['output']>;
  unsubscribeCustomerAdherence: Scalars['Boolean']['output'];
  /**
   * Returns the address as it stands after the change, so a client can replace its copy without
   * asking for the list again.
   */
  updateAddress: Address;
  updateCaregiver: CaregiverChange;
  /** qty: the new total; 0 removes */
  updateCartProducts: Array<CartItem>;
  updateMedication: ChangedMedication;
  updateReminder: Reminder;
  updateSchedule: UpdatedSchedule;
  updateSubscriptionData: SubscriptionUpdate;
  updateSubscriptionMonorepo?: Maybe<Scalars['Boolean']['output']>;
  /**
   * The complete user, not just the changed fields: what the input left out keeps its value and
   * comes back with the rest.
   */
  updateUser: User;
  updateZoltFlag: ZoltAppFlag;
  updateZoltOneClick: ZoltOneClick;
  validateCaregiverToken: AcceptedInvitation;
  validateCodeRecoverPassword: Success;
  validateNewPasswordRecoverPassword: Success;
};


export type MutationAccountAuthAccountConfirmationArgs = {
  confirmationToken: Scalars['String']['input'];
  device: Scalars['String']['input'];
  service: Scalars['String']['input'];
};


/**
 * validationField says which datum validationValue holds, so the two have to be chosen together.
 * All five arguments are required texts, and a swap among them goes unnoticed by the compiler.
 */
export type MutationAccountAuthAuthenticationRequestArgs = {
  channel: Scalars['String']['input'];
  device: Scalars['String']['input'];
  service: Scalars['String']['input'];
  validationField: Scalars['String']['input'];
  validationValue: Scalars['String']['input'];
};


/**
 * device and service are asked for here as well as in the authentication request, so a client has
 * to keep them between the two steps.
 */
export type MutationAccountAuthCodeValidationArgs = {
  code: Scalars['String']['input'];
  device: Scalars['String']['input'];
  service: Scalars['String']['input'];
};


/**
 * Takes nothing but the CPF: the address that the message goes to isn't an argument.
 */
export type MutationAccountAuthDeliverEmailConfirmationArgs = {
  cpf: Scalars['String']['input'];
};


export type MutationActivateMissionArgs = {
  /**
   * Numbers typed as Float, although ZoltMission.id is an Int. The ids of several missions can be
   * sent at once and come back in ZoltMissionActivation.ids with the same type.
   */
  ruleIds: Array<Scalars['Float']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The product is named by sku or by skuString, both optional, so the type also admits a call that
 * names neither. Code behind it has to accept either one and deal with that gap.
 */
export type MutationActivatePbmArgs = {
  branchIdBranchStockIdWhenUserOpenApp?: InputMaybe<BranchStockInput>;
  cartToken?: InputMaybe<Scalars['String']['input']>;
  cpf?: InputMaybe<Scalars['String']['input']>;
  pbmToken?: InputMaybe<Scalars['String']['input']>;
  qty: Scalars['Int']['input'];
  /**
   * Can be left out at first: the statuses dadosReceita and dadosMedico in PbmActivationResult ask
   * for data of this kind, and the call is then made again with it.
   */
  recipeData?: InputMaybe<PbmRecipeDataInput>;
  sku?: InputMaybe<Scalars['Int']['input']>;
  skuString?: InputMaybe<Scalars['String']['input']>;
};


export type MutationActivateZivoArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
  zivoCode: Scalars['String']['input'];
};


export type MutationActiveBenviraCardArgs = {
  clientId: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The coupon comes wrapped in cartCoupon, while removeCartCoupon takes a bare ID. cartToken is
 * optional, so a resolver has to cope with a coupon for which no cart is named.
 */
export type MutationAddCartCouponArgs = {
  branchIdBranchStockIdWhenUserOpenApp?: InputMaybe<BranchStockInput>;
  cartCoupon: CartCouponInput;
  cartToken?: InputMaybe<Scalars['String']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
  vucCode?: InputMaybe<Scalars['String']['input']>;
};


/**
 * qty in these products means units to add. With 2 units in the cart, a qty of 3 leads to 5 here,
 * while updateCartProducts would set the line to 3; both take the same input type, so the mutation
 * alone makes the difference.
 */
export type MutationAddCartProductsArgs = {
  branchIdBranchStockIdWhenUserOpenApp?: InputMaybe<BranchStockInput>;
  cartToken?: InputMaybe<Scalars['String']['input']>;
  pbmToken?: InputMaybe<Scalars['String']['input']>;
  products: Array<SimpleProductInput>;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationAssociateCouponArgs = {
  cdCoupon: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
  vucCode?: InputMaybe<Scalars['String']['input']>;
};


export type MutationAssociateDeviceArgs = {
  deviceId: Scalars['String']['input'];
  deviceOS: Scalars['String']['input'];
  instanceId: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * No token among the arguments, since this call is one of those that yield a Session.
 */
export type MutationAuthArgs = {
  data: AuthInput;
};


/**
 * Three of the four tokens are optional; tokenApp isn't. They are all strings and stand for
 * different things, so pass them by name and check which is which.
 */
export type MutationBenviraDebitArgs = {
  benviraCartToken?: InputMaybe<Scalars['String']['input']>;
  cartToken?: InputMaybe<Scalars['String']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
  tokenApp: Scalars['String']['input'];
};


export type MutationCancelDebitArgs = {
  benviraCartToken?: InputMaybe<Scalars['String']['input']>;
  cartToken?: InputMaybe<Scalars['String']['input']>;
};


export type MutationCancelOrderArgs = {
  cancelOrder: CancelOrderInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * scheduleId is the id of a ScheduledService, thus of one person's appointment. People who were
 * booked as a group have an entry each.
 */
export type MutationCancelSchedulingArgs = {
  scheduleId: Scalars['ID']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationCaregiverRemoveMemberArgs = {
  data: CaregiverRemoveMemberInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationChangeDefaultCreditCardArgs = {
  creditCardIdString: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * Asks for the old password besides the token, which separates it from the recovery mutations,
 * where a code takes its place.
 */
export type MutationChangePasswordArgs = {
  newPassword: Scalars['String']['input'];
  oldPassword: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationCleanZivoCacheArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * With a subscriptionId the new address is at the same time assigned to that subscription; without
 * one it is just added to the customer's addresses.
 */
export type MutationCreateAddressArgs = {
  address: AddressInput;
  subscriptionId?: InputMaybe<Scalars['Int']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationCreateCreditCardArgs = {
  creditCard: CreditCardInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationCreateFeedbackArgs = {
  feedback: FeedbackInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The order record says how to pay and deliver, but the products aren't in it: they are in the
 * cart that cartToken names. Prescription data and a subscription come along as separate
 * arguments.
 */
export type MutationCreateOrderArgs = {
  branchIdBranchStockIdWhenUserOpenApp?: InputMaybe<BranchStockInput>;
  cartToken?: InputMaybe<Scalars['String']['input']>;
  clientType?: InputMaybe<Scalars['String']['input']>;
  controlledInfos?: InputMaybe<ControlledInfosInput>;
  order: OrderInput;
  pbmToken?: InputMaybe<Scalars['String']['input']>;
  removeNRP?: InputMaybe<Scalars['Boolean']['input']>;
  /**
   * Makes the purchase recur for the listed items. Without it the order is a single one.
   */
  subscription?: InputMaybe<OrderSubscriptionInput>;
  token?: InputMaybe<Scalars['String']['input']>;
  vucCode?: InputMaybe<Scalars['String']['input']>;
};


export type MutationCreateReminderArgs = {
  reminder: ReminderInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The data may be left out or null as far as the type goes, although items and orderId are
 * required within it. Test the whole record before reading them.
 */
export type MutationCreateSubscriptionCartArgs = {
  data?: InputMaybe<SubscriptionCreateAndCheckoutMonorepoInputType>;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationCreateUserArgs = {
  user: CreateUserInput;
};


export type MutationCreateZoltFaqUsefulArgs = {
  faqUseful: ZoltFaqUsefulInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationDeactivatePbmArgs = {
  branchIdBranchStockIdWhenUserOpenApp?: InputMaybe<BranchStockInput>;
  cartToken?: InputMaybe<Scalars['String']['input']>;
  pbmToken?: InputMaybe<Scalars['String']['input']>;
  /**
   * The list is required but its elements may be null or undefined, so drop those before looking
   * products up. skusString offers the same products as text and may be missing altogether.
   */
  skus: Array<InputMaybe<Scalars['Int']['input']>>;
  skusString?: InputMaybe<Array<InputMaybe<Scalars['String']['input']>>>;
};


export type MutationDisabledBenviraCardArgs = {
  clientId: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * Works on several subscriptions at once, with one change for all of them. In that change an empty
 * text takes the address or the card away.
 */
export type MutationDisassociateFromSubscriptionMonorepoArgs = {
  subscriptionIds: Array<Scalars['Int']['input']>;
  subscriptionUpdate: SubscriptionUpdateMonorepoInputType;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationDisassociateUserDeviceArgs = {
  deviceId: Scalars['String']['input'];
  userId: Scalars['Int']['input'];
};


/**
 * username holds what the customer logs in with; the tests send an e-mail address. cartToken and
 * rcToken are extras that a plain login can do without.
 */
export type MutationLoginArgs = {
  cartToken?: InputMaybe<Scalars['String']['input']>;
  password: Scalars['String']['input'];
  rcToken?: InputMaybe<Scalars['String']['input']>;
  username: Scalars['String']['input'];
};


export type MutationMemberRemoveCaregiverArgs = {
  data: MemberRemoveCaregiverInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationNewActivateCouponArgs = {
  cds: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
  vucCode?: InputMaybe<Scalars['String']['input']>;
  zipCodeWhenUserOpenApp?: InputMaybe<Scalars['String']['input']>;
};


/**
 * Just the CPF is required. The channel and the other details are optional texts, so the code
 * behind has to choose a way when none is given.
 */
export type MutationNewRecoverPasswordArgs = {
  channelCodeRecovery?: InputMaybe<Scalars['String']['input']>;
  cpf: Scalars['String']['input'];
  device?: InputMaybe<Scalars['String']['input']>;
  fieldValidation?: InputMaybe<Scalars['String']['input']>;
  identify?: InputMaybe<Scalars['String']['input']>;
  rcToken?: InputMaybe<Scalars['String']['input']>;
};


export type MutationOptInAdherenceArgs = {
  data: OptInAdherenceInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationPreAuthArgs = {
  /**
   * Decides how qty is read: when true, it comes on top of the units that the cart already has.
   * With 2 in the cart and a qty of 1 that is 3 units, otherwise 1.
   */
  addCartQty?: InputMaybe<Scalars['Boolean']['input']>;
  cartToken?: InputMaybe<Scalars['String']['input']>;
  pbmToken?: InputMaybe<Scalars['String']['input']>;
  qty: Scalars['Int']['input'];
  sku?: InputMaybe<Scalars['Int']['input']>;
  skuString?: InputMaybe<Scalars['String']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationProductClickTrackingArgs = {
  clickTrackingUrl: Scalars['String']['input'];
};


export type MutationRecoverPasswordArgs = {
  cpf: Scalars['String']['input'];
  rcToken?: InputMaybe<Scalars['String']['input']>;
};


/**
 * retoken is required, and the expiring token itself isn't sent. relogin takes the same single
 * argument.
 */
export type MutationRefreshTokenArgs = {
  retoken: Scalars['String']['input'];
};


export type MutationRegisterCaregiverArgs = {
  data: RegisterCaregiverInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * Has no token, but names the person twice, by CPF and by idCliente. Both are required, and
 * listLgpd asks with the same pair.
 */
export type MutationRegisterLgpdArgs = {
  consents: LgpdConsents;
  cpf: Scalars['String']['input'];
  idCliente: Scalars['Int']['input'];
};


export type MutationRegisterMedicationTreatmentArgs = {
  data: RegisterTreatmentInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationRegisterMultipleRepurchaseArgs = {
  data: RegisterMultipleRepurchaseInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationRegisterRepurchaseDateArgs = {
  data: RepurchaseDateInput;
  /**
   * A Float, while MemberMedication.member_medication_id is an Int. The value passes unchanged,
   * yet the type no longer rules out a fraction.
   */
  id: Scalars['Float']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationRelatedProductClickArgs = {
  trackingUrl?: InputMaybe<Scalars['String']['input']>;
};


export type MutationReloginArgs = {
  retoken: Scalars['String']['input'];
};


export type MutationRemoveAccountArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The address can be given as a number or as text, and both are optional. Address.id is an ID, so
 * addressIdString takes it without conversion.
 */
export type MutationRemoveAddressArgs = {
  addressId?: InputMaybe<Scalars['Int']['input']>;
  addressIdString?: InputMaybe<Scalars['String']['input']>;
  enableCheckoutAddressEdit?: InputMaybe<Scalars['Boolean']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationRemoveCartCouponArgs = {
  branchIdBranchStockIdWhenUserOpenApp?: InputMaybe<BranchStockInput>;
  cartToken?: InputMaybe<Scalars['String']['input']>;
  coupon: Scalars['ID']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationRemoveCreditCardArgs = {
  creditCardIdString: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationRemoveReminderArgs = {
  reminderId: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationRemoveRepurchaseArgs = {
  data: RemoveRepurchaseInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationRemoveScheduleArgs = {
  data: RemoveScheduleInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationRemoveTreatmentArgs = {
  data: RemoveTreatmentInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationResendCaregiverTokenArgs = {
  data: ResendCaregiverTokenInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The booking is wrapped in input here, but in schedule for a single person, so the variables of
 * the two mutations can't share a name.
 */
export type MutationSaveMultiSchedulingArgs = {
  input: MultiSchedulingInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationSaveRequestRecoverPasswordArgs = {
  channelCodeRecovery?: InputMaybe<Scalars['String']['input']>;
  device?: InputMaybe<Scalars['String']['input']>;
  fieldValidation?: InputMaybe<Scalars['String']['input']>;
  identify?: InputMaybe<Scalars['String']['input']>;
};


/**
 * One person, with the customer's details and the hour side by side in one flat record. A group
 * goes through saveMultiScheduling, which has a record for each person.
 */
export type MutationSaveSchedulingArgs = {
  schedule: SchedulingInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * items replaces what the subscription cart held, so a client sends the full list each time and
 * not just what has changed. Keep the returned token, since a new cart may have been opened.
 */
export type MutationSaveSubscriptionCartArgs = {
  items: Array<SubscriptionCartItemInput>;
  subscriptionTokenCart?: InputMaybe<Scalars['ID']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationScheduleNotificationTreatmentArgs = {
  data: ScheduleNotificationTreatmentInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationSendPrescriptionArgs = {
  prescription: PrescriptionInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationSignUpPbmArgs = {
  flow?: InputMaybe<Scalars['String']['input']>;
  signUp: PbmSignUpInput;
};


/**
 * The customer's token is called userToken here, not token as in most operations, and comes beside
 * a required userId. Shared code that fills in token misses this one.
 */
export type MutationSubscribeProductArgs = {
  idLoja: Scalars['Int']['input'];
  sku?: InputMaybe<Scalars['Int']['input']>;
  skuString?: InputMaybe<Scalars['String']['input']>;
  userId: Scalars['Int']['input'];
  userToken?: InputMaybe<Scalars['String']['input']>;
};


export type MutationSubscriptionCancelArgs = {
  feedback?: InputMaybe<SubscriptionFeedbackInput>;
  subscriptionId: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * Without the feedback the subscription can still be cancelled. If it is given, its rating becomes
 * required.
 */
export type MutationSubscriptionCancelMonorepoArgs = {
  feedback?: InputMaybe<FeedbackObjectType>;
  subscriptionId: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The list is called products and names each by productId with a quantity.
 * subscriptionUpdateProductsMonorepo takes the same arguments but answers with a nullable flag
 * instead of a SubscriptionUpdate.
 */
export type MutationSubscriptionUpdateProductsArgs = {
  products: Array<SubscriptionProductInput>;
  subscriptionId: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationSubscriptionUpdateProductsMonorepoArgs = {
  products: Array<SubscriptionProductInput>;
  subscriptionId: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationUnsubscribeCustomerAdherenceArgs = {
  cpf: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The address to change can be named by number, by text, or by the id within the record itself.
 * They are all optional, so code needs a fixed order of preference when more than one is there.
 */
export type MutationUpdateAddressArgs = {
  address: AddressInput;
  addressId?: InputMaybe<Scalars['Int']['input']>;
  addressIdString?: InputMaybe<Scalars['String']['input']>;
  subscriptionId?: InputMaybe<Scalars['Int']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationUpdateCaregiverArgs = {
  data: UpdateCaregiverInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * qty in these products is the new total, and 0 removes the line. A line with 5 units becomes 2
 * with a qty of 2, however many there were before.
 */
export type MutationUpdateCartProductsArgs = {
  branchIdBranchStockIdWhenUserOpenApp?: InputMaybe<BranchStockInput>;
  cartToken?: InputMaybe<Scalars['String']['input']>;
  pbmToken?: InputMaybe<Scalars['String']['input']>;
  products: Array<SimpleProductInput>;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationUpdateMedicationArgs = {
  data: UpdateMedicationInput;
  medicationId: Scalars['Float']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * Takes the whole ReminderInput, as when creating one, so a client sends the unchanged settings
 * too. The exception is the look, which stays when it is left out.
 */
export type MutationUpdateReminderArgs = {
  reminder: ReminderInput;
  reminderId: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * Both parts of the data are required: a change to the times has to send the medicine's record as
 * well, and its missing repurchase date means that there is no reminder to buy again.
 */
export type MutationUpdateScheduleArgs = {
  data: UpdateScheduleInput;
  scheduleId: Scalars['Float']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationUpdateSubscriptionDataArgs = {
  data: SubscriptionDataInput;
  id: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * token is required here, whereas updateSubscriptionData lets it be missing. A client without a
 * session can't even form this request.
 */
export type MutationUpdateSubscriptionMonorepoArgs = {
  subscriptionId: Scalars['Float']['input'];
  subscriptionUpdate: SubscriptionUpdateMonorepoInputType;
  token: Scalars['String']['input'];
};


/**
 * The user to change isn't among the arguments: the token decides whose data it is, and the record
 * contains no id either.
 */
export type MutationUpdateUserArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
  user: UpdateUserInput;
};


export type MutationUpdateZoltFlagArgs = {
  flag: InputZoltFlag;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type MutationUpdateZoltOneClickArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
  user: InputZoltOneClick;
};


export type MutationValidateCaregiverTokenArgs = {
  data: ValidateCaregiverTokenInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The middle step of recovering a password, between asking for the code and setting the new
 * password. Both arguments are optional as far as the type goes, although the next step requires
 * them.
 */
export type MutationValidateCodeRecoverPasswordArgs = {
  code?: InputMaybe<Scalars['String']['input']>;
  device?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The last step sends the code once more, with the same device and the new password, so a client
 * has to keep both after the code was found valid.
 */
export type MutationValidateNewPasswordRecoverPasswordArgs = {
  code: Scalars['String']['input'];
  device: Scalars['String']['input'];
  newPassword: Scalars['String']['input'];
};

/**
 * Sorted into two lists by whether a store has everything that was asked for. A client shows the
 * second as a fallback; its stores say in listIdItemsWithoutStock what is lacking.
 */
export type NearestStores = {
  storesWithCompleteStock: Array<PickUpStore>;
  storesWithoutCompleteStock: Array<PickUpStore>;
};

/**
 * One dose at one moment. A medicine that is taken several times appears several times, so
 * schedule_date_time has to be part of the key for a list on the screen.
 */
export type NextDose = {
  care_info: Care;
  medication_info: DoseMedication;
  member_medication_id: Scalars['Int']['output'];
  /** YYYY-MM-DD HH:mm, by the customer's clock */
  schedule_date_time: Scalars['String']['output'];
  schedule_id: Scalars['Int']['output'];
  schedule_time_info: DoseTime;
};

/**
 * Looks at the people whom a customer supports, so their medicines come as shared records with
 * dates to buy again, and the count is of people.
 */
export type NextRepurchases = {
  supported_repurchases_info: Array<SupportedMember>;
  total_member_supported: Scalars['Int']['output'];
};

export type OauthInput = {
  accessToken: Scalars['String']['input'];
  code: Scalars['String']['input'];
};

export type OptInAdherenceInput = {
  cpf: Scalars['String']['input'];
  /**
   * Left out means undefined and not false, so code that tells the two versions apart should
   * settle on a default first.
   */
  isCaregiverVersion?: InputMaybe<Scalars['Boolean']['input']>;
};

/** Identified by idString. */
export type Order = {
  /**
   * Filled when the customer fetches the order, while shipping describes a delivery. Both are
   * optional, so a client tests which one it has before it shows a store or an address.
   */
  buyAndPickUp?: Maybe<OrderPickUp>;
  /**
   * Orders within an order, in the same type, so the shape is recursive. A query has to spell out
   * how many levels it wants, as GraphQL has no unlimited nesting.
   */
  childrenOrder?: Maybe<Array<Order>>;
  createdAt: Scalars['String']['output'];
  currentStatus: OrderStatus;
  delivery: OrderDelivery;
  hasInvoice: Scalars['Boolean']['output'];
  id: Scalars['Int']['output'];
  /**
   * The key to use: orderV2 and orderInvoice accept it as orderIdString beside the numeric
   * orderId.
   */
  idString: Scalars['String']['output'];
  payment: OrderPayment;
  products: Array<OrderProduct>;
  seller?: Maybe<Seller>;
  shipping?: Maybe<OrderShipping>;
  /**
   * Steps without a time, ordered by position as done, current or to come. statusHistoryV2 tells
   * the same story with dates and a status text.
   */
  statusHistory: Array<OrderStatusStep>;
  statusHistoryV2: Array<OrderTimelineEntry>;
  subtotal: Price;
  total: Price;
  /**
   * A ready text and not a Price, as is the coupon discount below. Both may be missing, so neither
   * can be used to check the total.
   */
  totalBonusPaymentMethod?: Maybe<Scalars['String']['output']>;
  totalCouponItemLevelDiscount?: Maybe<Scalars['String']['output']>;
};

export type OrderBenviraDebit = {
  limitUsed: Scalars['Float']['output'];
  title: Scalars['String']['output'];
};

/**
 * The part of a card that an order still shows: its brand and last digits. There is no id here to
 * lead back to a saved card.
 */
export type OrderCreditCard = {
  lastNumbers: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

export type OrderDelivery = {
  type: Scalars['String']['output'];
};

export type OrderInput = {
  /** One coupon's id */
  appliedCoupons?: InputMaybe<Scalars['ID']['input']>;
  /**
   * Present for an order that is fetched. shippings is required all the same, so such an order has
   * to send a list too, if need be an empty one.
   */
  buyAndPickUp?: InputMaybe<BuyAndPickUpInput>;
  customerName?: InputMaybe<Scalars['String']['input']>;
  /**
   * Both the list and its elements may be null, so take out the empty ones before comparing the
   * types with anything.
   */
  deliveryTypes?: InputMaybe<Array<InputMaybe<Scalars['String']['input']>>>;
  fingerPrint?: InputMaybe<Scalars['String']['input']>;
  payment: OrderPaymentInput;
  /**
   * A list because products of different sellers are delivered separately; a Shipping carries its
   * sellerId for the same reason.
   */
  shippings: Array<OrderShippingInput>;
};

export type OrderInvoice = {
  /** A PDF file in base64 */
  danfe?: Maybe<Scalars['String']['output']>;
};

/**
 * One shape for all kinds of payment: type says which of billet, creditCard, paymentLink and pix
 * to look at. benviraDebit can appear beside them, as it may cover part of the sum.
 */
export type OrderPayment = {
  benviraDebit?: Maybe<OrderBenviraDebit>;
  billet?: Maybe<Billet>;
  creditCard?: Maybe<OrderCreditCard>;
  paymentLink?: Maybe<PaymentLink>;
  pix?: Maybe<Pix>;
  title: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

/**
 * Names a way to pay, by id, and for cards one of several references: a new card in creditCard, or
 * a saved one by number or text. The type allows more than one of them at a time, so their
 * precedence is up to the code.
 */
export type OrderPaymentInput = {
  benviraDebit?: InputMaybe<BenviraDebitInput>;
  creditCard?: InputMaybe<CreditCardInput>;
  creditCardCode?: InputMaybe<Scalars['String']['input']>;
  creditCardId?: InputMaybe<Scalars['Int']['input']>;
  creditCardIdMS?: InputMaybe<Scalars['String']['input']>;
  creditCardIdString?: InputMaybe<Scalars['String']['input']>;
  id: Scalars['String']['input'];
  /**
   * One of the Installment ids that the payment option offered. It may be missing, for example
   * where a payment can't be split.
   */
  installmentId?: InputMaybe<Scalars['ID']['input']>;
};

/**
 * Wraps the store in the same PickUpStore type that the search for a store returns, so an order
 * can be shown with the same component.
 */
export type OrderPickUp = {
  store: PickUpStore;
};

/**
 * A product as it was ordered, with its price and quantity stored in the order. Later changes to
 * the catalogue therefore have no place here.
 */
export type OrderProduct = {
  activeIngredient?: Maybe<Scalars['String']['output']>;
  activeNumberIngredient: Array<Scalars['ID']['output']>;
  /** The adherence programme has it. */
  adherence: Scalars['Boolean']['output'];
  brand: Scalars['String']['output'];
  categoria: Scalars['String']['output'];
  cdSubCategoria: Scalars['Int']['output'];
  codTarja: Scalars['Int']['output'];
  dosage?: Maybe<Scalars['String']['output']>;
  image: Scalars['String']['output'];
  name: Scalars['String']['output'];
  packageQty?: Maybe<Scalars['String']['output']>;
  pbm?: Maybe<LaboratoryProgramme>;
  price: Price;
  qty: Scalars['Int']['output'];
  seller: Seller;
  sku: Scalars['Int']['output'];
  skuString: Scalars['String']['output'];
  subCategoria: Scalars['String']['output'];
};

/**
 * How the order travels, with the full address instead of an id. That keeps it readable when the
 * customer removes the address from the list.
 */
export type OrderShipping = {
  address: Address;
  clientType?: Maybe<Scalars['String']['output']>;
  deadline: Scalars['Int']['output'];
  deliveryForecast?: Maybe<Scalars['String']['output']>;
  price: Price;
  shippingCompany?: Maybe<Scalars['String']['output']>;
};

/**
 * Chooses one of the quotes by id and says where it goes. Every field is optional, so an address
 * and a quote have to be looked for before they are used.
 */
export type OrderShippingInput = {
  addressId?: InputMaybe<Scalars['Int']['input']>;
  addressIdString?: InputMaybe<Scalars['String']['input']>;
  id?: InputMaybe<Scalars['ID']['input']>;
  schedule?: InputMaybe<ScheduleInput>;
};

/**
 * Separate flags and no single state: the type would permit isCanceled together with isPaid, and a
 * client should test for cancellation first.
 */
export type OrderStatus = {
  isCanceled: Scalars['Boolean']['output'];
  isComplete: Scalars['Boolean']['output'];
  isPaid: Scalars['Boolean']['output'];
  title: Scalars['String']['output'];
};

export type OrderStatusStep = {
  /** 0 done, 1 current, 2 to come */
  position: Scalars['Int']['output'];
  title: Scalars['String']['output'];
};

/**
 * signedItems names the products of the order that will come again, so an order can mix them with
 * others that are bought just once.
 */
export type OrderSubscriptionInput = {
  signedItems: Array<Scalars['ID']['input']>;
  subscriptionAddressId?: InputMaybe<Scalars['ID']['input']>;
  subscriptionTokenCart?: InputMaybe<Scalars['String']['input']>;
};

export type OrderTimelineEntry = {
  /** Date, a blank, time */
  date?: Maybe<Scalars['String']['output']>;
  /**
   * Marks the entry where the order stands now. status speaks of the entry itself, so a current
   * one can be pending as well as an error.
   */
  isCurrentStatus: Scalars['Boolean']['output'];
  /** pending, success or error */
  status: Scalars['String']['output'];
  title: Scalars['String']['output'];
};

/**
 * Works in pages counted from 0. With 25 entries and a window of 10 there are 3 pages, and
 * hasNextPage is true on pages 0 and 1 and false on page 2.
 */
export type Pagination = {
  hasNextPage: Scalars['Boolean']['output'];
  page: Scalars['Int']['output'];
  total: Scalars['Int']['output'];
  totalPages: Scalars['Int']['output'];
  window: Scalars['Int']['output'];
};

export type PaginationInput = {
  /** From 0 */
  page: Scalars['Int']['input'];
  /**
   * How many entries make a page. Entry number page * window is the first one: page 2 with a
   * window of 10 starts after 20 entries.
   */
  window: Scalars['Int']['input'];
};

/**
 * expirationDate is a text whose format isn't fixed by the type. linkStatus says how the link
 * stands, so an address alone doesn't prove that it can still be used.
 */
export type PaymentLink = {
  expirationDate: Scalars['String']['output'];
  linkStatus: Scalars['String']['output'];
  url: Scalars['String']['output'];
};

/** What an order can be paid with */
export type PaymentOption = {
  /** It doesn't suit this cart; the message says why. */
  disable: Scalars['Boolean']['output'];
  /**
   * Required even where nothing can be split; such an option has an empty list.
   */
  installments: Array<Installment>;
  message?: Maybe<Scalars['String']['output']>;
  /** A word in its favour */
  tag?: Maybe<Scalars['String']['output']>;
  title: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

/**
 * The part of a chosen quote that can decide how an order may be paid. listPaymentV3 takes a list
 * of them, optional as a whole and in every field.
 */
export type PaymentShippingInput = {
  deliveryMode?: InputMaybe<Scalars['String']['input']>;
  deliveryType?: InputMaybe<Scalars['String']['input']>;
  sellerId?: InputMaybe<Scalars['String']['input']>;
  sku?: InputMaybe<Scalars['Int']['input']>;
};

/** What a step with a programme came to */
export type PbmActivationResult = {
  /**
   * The patient's number with the programme. PbmSignUpInput accepts it under the same name, so a
   * client can carry it over from this answer to the registration.
   */
  idPatient?: Maybe<Scalars['String']['output']>;
  message?: Maybe<Scalars['String']['output']>;
  /** The product's programme; with a conflict, the one that the cart has */
  pbm?: Maybe<LaboratoryProgramme>;
  /** Stands for the discount in further requests */
  pbmToken?: Maybe<Scalars['String']['output']>;
  product?: Maybe<Product>;
  /** sucesso, conflito, dadosReceita, dadosMedico, cadastro, acceptLgpd or error */
  status: Scalars['String']['output'];
  urlTerms?: Maybe<Scalars['String']['output']>;
};

/** A laboratory's discount programme */
export type PbmProgram = {
  /**
   * The logo may be missing, so a client needs the name as a fallback.
   */
  logoUrl?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
  programId: Scalars['ID']['output'];
};

/**
 * doctorRegister and registerType are numbers and required with doctorUf, since a register number
 * alone doesn't tell the state or the kind of register. The name and the date may be missing.
 */
export type PbmRecipeDataInput = {
  doctorName?: InputMaybe<Scalars['String']['input']>;
  doctorRegister: Scalars['Int']['input'];
  doctorUf: Scalars['String']['input'];
  recipeDate?: InputMaybe<Scalars['String']['input']>;
  registerType: Scalars['Int']['input'];
};

/**
 * A form whose contents vary by programme: everything but the CPF is optional. What a given
 * programme really asks for can't be seen here and has to be checked when the form is handled.
 */
export type PbmSignUpInput = {
  acceptEmail?: InputMaybe<Scalars['Boolean']['input']>;
  acceptMail?: InputMaybe<Scalars['Boolean']['input']>;
  acceptPhone?: InputMaybe<Scalars['Boolean']['input']>;
  acceptSMS?: InputMaybe<Scalars['Boolean']['input']>;
  acceptTerm?: InputMaybe<Scalars['Boolean']['input']>;
  addressNumber?: InputMaybe<Scalars['String']['input']>;
  birthdate?: InputMaybe<Scalars['String']['input']>;
  boardNumber?: InputMaybe<Scalars['String']['input']>;
  boardType?: InputMaybe<Scalars['String']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  complement?: InputMaybe<Scalars['String']['input']>;
  cpf: Scalars['String']['input'];
  district?: InputMaybe<Scalars['String']['input']>;
  doctorName?: InputMaybe<Scalars['String']['input']>;
  doctorState?: InputMaybe<Scalars['String']['input']>;
  email?: InputMaybe<Scalars['String']['input']>;
  /**
   * Comes as 1 or "1", so compare it after conversion. User.gender is a plain number.
   */
  gender?: InputMaybe<Scalars['Gender']['input']>;
  idPatient?: InputMaybe<Scalars['String']['input']>;
  name?: InputMaybe<Scalars['String']['input']>;
  phoneMobile?: InputMaybe<Scalars['String']['input']>;
  sku?: InputMaybe<Scalars['Int']['input']>;
  skuString?: InputMaybe<Scalars['String']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  street?: InputMaybe<Scalars['String']['input']>;
  zipCode?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Its status is a text without a list of values in the type, and there is no message beside it to
 * show to the customer.
 */
export type PbmSignUpResult = {
  status: Scalars['String']['output'];
};

/**
 * label is ready for display, value is for comparing. Keep in mind that value is a number with its
 * own scale and that formatting it again could contradict the label.
 */
export type Percentage = {
  label: Scalars['String']['output'];
  value: Scalars['Float']['output'];
};

/**
 * A store as the checkout sees it, with stock for the requested products. Store and ScheduleStore
 * overlap with it but allow more to be missing, and this one has a single phone.
 */
export type PickUpStore = {
  address: StoreAddress;
  distanceKMFromSearch?: Maybe<Scalars['Float']['output']>;
  fullTime: Scalars['Boolean']['output'];
  /**
   * Answers for the requested products as a whole. When it is false, listIdItemsWithoutStock names
   * those that are lacking, if the list is given.
   */
  hasCompleteStock: Scalars['Boolean']['output'];
  id: Scalars['ID']['output'];
  /**
   * Phrased in the negative: true means that the store is shown but can't be chosen. A client
   * disables it and needn't hide it.
   */
  isStoreNotSelectable: Scalars['Boolean']['output'];
  listIdItemsWithoutStock?: Maybe<Array<Scalars['Int']['output']>>;
  location?: Maybe<StoreLocation>;
  name: Scalars['String']['output'];
  phone?: Maybe<Scalars['String']['output']>;
  priceRange: Scalars['Float']['output'];
  schedule: StoreSchedule;
  stocks?: Maybe<Array<StoreStock>>;
};

/**
 * qrCodeData is the content of the code as text, not a picture, so a client draws the code itself
 * and can offer the same text for copying.
 */
export type Pix = {
  expirationDate: Scalars['String']['output'];
  qrCodeData: Scalars['String']['output'];
};

/** A prescription that is sent before its medicine is in the cart: by one of code, phone and photo */
export type PrescriptionInput = {
  /**
   * Required like the patient's gender, name and document, whichever way the prescription itself
   * is sent. The three ways below are all optional, so the type can't make sure that exactly one
   * is used.
   */
  patientBirth: Scalars['String']['input'];
  patientGender: Scalars['String']['input'];
  patientName: Scalars['String']['input'];
  patientRg: Scalars['String']['input'];
  /** The photo as a data URI */
  recipeBase64Attach?: InputMaybe<Scalars['String']['input']>;
  /** Where a pharmacist calls */
  recipeByPhone?: InputMaybe<Scalars['String']['input']>;
  /** The code of a digital prescription */
  recipeByToken?: InputMaybe<Scalars['String']['input']>;
  recipeDate: Scalars['String']['input'];
  recipeQty: Scalars['Int']['input'];
  sku: Scalars['Int']['input'];
};

/**
 * An amount twice: as text for display and as a number for calculation. Sums should be built from
 * value and then rounded, since adding fractions such as 0.1 and 0.2 isn't exact in JavaScript.
 */
export type Price = {
  label: Scalars['String']['output'];
  /** Reais */
  value: Scalars['Float']['output'];
};

export type PrimeAvailability = {
  isAvailable: Scalars['Boolean']['output'];
};

/**
 * The query that returns this is nullable, and result may be false: a client has to tell no answer
 * from a negative one.
 */
export type PrimeCancellation = {
  result: Scalars['Boolean']['output'];
};

export type PrimeCardChange = {
  status: Scalars['String']['output'];
};

/**
 * customerId and legacyId are both texts here, although other types give customer numbers as Int.
 * Convert before comparing.
 */
export type PrimeOptin = {
  creditCardToken?: Maybe<Scalars['String']['output']>;
  customerId: Scalars['String']['output'];
  legacyId: Scalars['String']['output'];
  logo?: Maybe<Scalars['String']['output']>;
  payment: PrimeOptinPayment;
  plan: Scalars['String']['output'];
  status: Scalars['String']['output'];
};

/**
 * Reduced to the internal status. The record of a charge with its amount and dates is
 * PrimePayment.
 */
export type PrimeOptinPayment = {
  internalStatus: Scalars['String']['output'];
};

/**
 * Two statuses side by side: chargeStatus for the charge and internalStatus for the programme's
 * own view. They can differ, so pick one deliberately.
 */
export type PrimePayment = {
  amount: Scalars['Float']['output'];
  cardId?: Maybe<Scalars['String']['output']>;
  chargeStatus: Scalars['String']['output'];
  creationDate: Scalars['String']['output'];
  externalId: Scalars['String']['output'];
  externalUrl?: Maybe<Scalars['String']['output']>;
  internalStatus: Scalars['String']['output'];
};

/**
 * The entries are called transactions and the page pageNumber, unlike in Pagination.
 * listPrimePayments takes page and size as texts, so a client turns the numbers back into strings
 * for the next page.
 */
export type PrimePayments = {
  pageNumber: Scalars['Int']['output'];
  totalPages: Scalars['Int']['output'];
  transactions: Array<PrimePayment>;
};

/**
 * Just planName and value are certain. The dates are texts that may be null, so a client can't
 * count on a start or an end when it describes the plan.
 */
export type PrimePlanData = {
  cartToken?: Maybe<Scalars['String']['output']>;
  chargeplanId?: Maybe<Scalars['String']['output']>;
  clientId?: Maybe<Scalars['String']['output']>;
  createAt?: Maybe<Scalars['String']['output']>;
  dtAccession?: Maybe<Scalars['String']['output']>;
  dtEnd?: Maybe<Scalars['String']['output']>;
  dtStart?: Maybe<Scalars['String']['output']>;
  dtValidity?: Maybe<Scalars['String']['output']>;
  legacyId?: Maybe<Scalars['String']['output']>;
  logo?: Maybe<Scalars['String']['output']>;
  planName: Scalars['String']['output'];
  serviceId?: Maybe<Scalars['String']['output']>;
  status?: Maybe<Scalars['String']['output']>;
  updateAt?: Maybe<Scalars['String']['output']>;
  value: Scalars['Float']['output'];
  vuc?: Maybe<Scalars['String']['output']>;
};

/**
 * Three separate answers: whether the customer has access, the plan itself, and whether to offer
 * cancelling. data may be null while the flags are still given.
 */
export type PrimePlanInfo = {
  access: Scalars['Boolean']['output'];
  data?: Maybe<PrimePlanData>;
  showCancellation: Scalars['Boolean']['output'];
};

/**
 * The catalogue's full record, used by lists, searches and the product page alike. Many fields may
 * be null, prices and availability among them, so a list has to be able to show a product without
 * a price.
 */
export type Product = {
  activeIngredient?: Maybe<Scalars['String']['output']>;
  activeNumberIngredient: Array<Scalars['ID']['output']>;
  /** The adherence programme has it. */
  adherence: Scalars['Boolean']['output'];
  availability?: Maybe<Availability>;
  bestPrice?: Maybe<BestPrice>;
  brand?: Maybe<Scalars['String']['output']>;
  categoria: Scalars['String']['output'];
  /** 573 marks products that need cooling */
  cdSubCategoria: Scalars['Int']['output'];
  clickUrl?: Maybe<Scalars['String']['output']>;
  /** 2 to 4 need a prescription, 3 and 4 are controlled */
  codTarja: Scalars['Int']['output'];
  /** HTML */
  description?: Maybe<Scalars['String']['output']>;
  discountRulesPbm?: Maybe<Array<DiscountRuleGroup>>;
  dosage?: Maybe<Scalars['String']['output']>;
  /**
   * The list is required, while the single image above may be null. A page with neither shows a
   * list of length 0 and has to bring a placeholder.
   */
  gallery: Array<Scalars['String']['output']>;
  image?: Maybe<Scalars['String']['output']>;
  isBenvira: Scalars['Boolean']['output'];
  isBlackFriday: Scalars['Boolean']['output'];
  leafletUrl?: Maybe<Scalars['String']['output']>;
  /**
   * The price from a quantity on, independent of oldPrice and savingPercentage, which describe the
   * price of a single unit.
   */
  lmpm?: Maybe<BulkOffer>;
  manufacturer?: Maybe<Scalars['String']['output']>;
  maxQty: Scalars['Int']['output'];
  ms?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
  nrp?: Maybe<Scalars['String']['output']>;
  oldPrice?: Maybe<Price>;
  packageQty?: Maybe<Scalars['String']['output']>;
  pbm?: Maybe<LaboratoryProgramme>;
  /**
   * Where a programme is joined outside the app. If it is null, a registration goes through
   * signUpPbm.
   */
  pbmExternalSignUpUrl?: Maybe<Scalars['String']['output']>;
  /**
   * Optional here and required in CartProduct. Test it before reading price.value; a product
   * without a price isn't one that costs 0.
   */
  price?: Maybe<Price>;
  qty?: Maybe<Scalars['Int']['output']>;
  ratings?: Maybe<Ratings>;
  ratingsHistogram?: Maybe<RatingsHistogram>;
  savingPercentage?: Maybe<Percentage>;
  savingPrice?: Maybe<Price>;
  seller?: Maybe<Seller>;
  signable: Scalars['Boolean']['output'];
  sku: Scalars['Int']['output'];
  skuString: Scalars['String']['output'];
  subCategoria: Scalars['String']['output'];
  subscriptionDiscountExpirationDate?: Maybe<Scalars['String']['output']>;
  /** What its subscription saves, in percent, and until when */
  subscriptionDiscountPercent?: Maybe<Scalars['Float']['output']>;
  trackingUrl?: Maybe<Scalars['String']['output']>;
};

/**
 * One answer for each product that was asked about. The order isn't promised, so match entries by
 * sku, which is text in this type.
 */
export type ProductAvailability = {
  available: Scalars['Boolean']['output'];
  /** The product's skuString */
  sku: Scalars['String']['output'];
};

export type ProductOpinion = {
  /** DD/MM/YYYY */
  createdAt: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  opinion: Scalars['String']['output'];
  /**
   * A whole number of stars; Ratings.average can have fractions because it sums up many of these.
   */
  rate: Scalars['Int']['output'];
};

export type ProductOpinions = {
  opinions: Array<ProductOpinion>;
  pagination: Pagination;
};

/**
 * What the brand's own coupon does for a single product. In the cart it appears on the line as
 * well as on the whole, with a different shape for each.
 */
export type ProductOwnCoupon = {
  savingPercentage?: Maybe<Percentage>;
  savingPrice: ProductOwnCouponSaving;
};

/**
 * A level of its own around one price, so the amount is read at savingPrice.priceValue.value.
 */
export type ProductOwnCouponSaving = {
  priceValue: Price;
};

/**
 * A short record for suggestions while somebody types. It has title and marca where Product has
 * name and brand, and its price is required.
 */
export type ProductSuggestion = {
  image: Scalars['String']['output'];
  lmpm?: Maybe<BulkOffer>;
  marca: Scalars['String']['output'];
  oldPrice?: Maybe<Price>;
  price: Price;
  savingPercentage?: Maybe<Percentage>;
  sku: Scalars['Int']['output'];
  skuString: Scalars['String']['output'];
  title: Scalars['String']['output'];
};

/**
 * Operations that read. They are independent fields, so one request can ask for several at once,
 * and GraphQL may resolve them in any order. Those without Maybe must yield a value: a failure
 * there sets the data of the entire request to null.
 */
export type Query = {
  /**
   * The one name here that begins with a capital. GraphQL names are case-sensitive, so it has to
   * be written exactly so.
   */
  CheckProductsAvailability: Array<ProductAvailability>;
  /** The CPF with or without its mask */
  accountAuthGetAvailableChannels: AvailableChannels;
  addressByZipCode?: Maybe<ZipCodeAddress>;
  adherenceCaregiversList: InvitedCaregiverList;
  adherenceCustomer: AdherenceCustomer;
  benefitBalanceCheck?: Maybe<BenefitBalance>;
  benviraDebitCancelEnabled: BenviraDebitCancelEnabled;
  benviraDebitEnabled: BenviraDebitEnabled;
  /** A postal code names the place by itself. */
  branchIdBranchStockIdByLatitudeLongitude?: Maybe<BranchStock>;
  branchIdBranchStockIdByUserAddress?: Maybe<BranchStock>;
  /** The card that saves most on these products */
  calculateBestBenefitCardFromCart?: Maybe<BenviraBestBenefit>;
  cancelSubisribe?: Maybe<PrimeCancellation>;
  /**
   * Returns a CartResult and not a bare Cart, as a token and a message may come along with it.
   */
  cart: CartResult;
  changeCardPrime?: Maybe<PrimeCardChange>;
  /** Whether the programme takes this customer */
  checkCpf?: Maybe<Scalars['Boolean']['output']>;
  checkCustomerIsInCitiesCoverages: Scalars['Boolean']['output'];
  checkEmailCpf: CheckEmailCpfResult;
  checkIfUserIsInB2C: Scalars['Boolean']['output'];
  checkProgressToGetDiscount?: Maybe<CollectionProgress>;
  createCustomerPrimeOptin?: Maybe<PrimeOptin>;
  creditCardToken?: Maybe<Scalars['String']['output']>;
  creditCardType?: Maybe<Scalars['String']['output']>;
  defaultAddress?: Maybe<Address>;
  defaultCreditCard?: Maybe<CreditCard>;
  /** A campaign's page by its address on the brand's site */
  findHotpageByUrl?: Maybe<Hotpage>;
  getBenviraCardInfos?: Maybe<BenviraCardInfos>;
  getBenviraListDiscount: Array<BenviraProductOffer>;
  getBenviraUserInfos?: Maybe<BenviraUserInfos>;
  getCollectionResult?: Maybe<CollectionResult>;
  getCustomerPlanInfo?: Maybe<PrimePlanInfo>;
  getDoctorRegister: DoctorRegister;
  /**
   * The questions about booking, thus ScheduleQuestion entries with title and body. The general
   * help comes from listFaq and that of the loyalty programme from getZoltFaqs.
   */
  getFaq: Array<ScheduleQuestion>;
  getFrequentlyBuyProducts: FrequentlyBuyProducts;
  /**
   * The window without its days. scheduleGetMaxDaysToSchedule gives the same limits for one
   * service and adds the list of days to choose from.
   */
  getMaxDaysToSchedule: ScheduleWindow;
  /** The address that a new card is posted to */
  getMundiPaggToken?: Maybe<Scalars['String']['output']>;
  getNewAccelerators: Array<ZoltAccelerator>;
  /** Nobody has any without a session */
  getPbmAuthorizationsForSubscription: Array<SubscriptionPbmAuthorization>;
  getPbmAuthorizationsForSubscriptionMonorepo: Array<SubscriptionPbmAuthorization>;
  /** The code for partners' tills; none for those who are no members */
  getPinCode?: Maybe<ZoltPinCode>;
  getProductsBySku: Array<Product>;
  getTabloid: TabloidResult;
  getUserById?: Maybe<User>;
  getZipCodeRangesGlobalAddress: Array<ZipCodeRange>;
  getZoltBalance: ZoltBalance;
  getZoltCustomerData?: Maybe<ZoltCustomer>;
  getZoltFaqs: Array<ZoltFaq>;
  getZoltMissions: ZoltMissions;
  hasAccessAvailabilityAllowed: Scalars['Boolean']['output'];
  hasGlobalAddressAllowed: Scalars['Boolean']['output'];
  isAvailablePrime?: Maybe<PrimeAvailability>;
  /**
   * A plain flag that may be null. null means that there is no answer, which isn't the same as
   * knowing that somebody doesn't belong.
   */
  isPrime?: Maybe<Scalars['Boolean']['output']>;
  lastProductOpinion?: Maybe<ProductOpinion>;
  /** What the customer is to hear about their consents */
  lgpdMessage?: Maybe<Message>;
  /** Skus that the cart gets at a programme's price */
  listActivatePbmSkus: Array<Scalars['String']['output']>;
  listAddress: Array<Address>;
  /**
   * Asks by store alone, while scheduleGetAvailableDays takes a period with the day, the service
   * and the number of people. Both deliver AvailableDay entries, but this list may be null.
   */
  listAvailableSchedulesV2?: Maybe<Array<AvailableDay>>;
  listBanners: Array<CampaignBanner>;
  listBlackFridayBanners: Array<Combo>;
  listCare: CarePage;
  listCaregiverMembers: SupportedMemberList;
  listCaregivers: CaregiverList;
  listCategory: Array<Category>;
  listCategoryBanners: Array<CampaignBanner>;
  listCollectionProducts?: Maybe<CollectionProducts>;
  listComboProducts: Array<Product>;
  listComboProductsWithPagination: ComboProducts;
  listCoupons: ListCouponsResult;
  listCreditCard: Array<CreditCard>;
  listDelivery: Array<DeliveryOption>;
  listFaq?: Maybe<Faq>;
  listLgpd: ListLgpdResult;
  listNotifications: DoseList;
  listOrder: ListOrder;
  listPatientsNextRepurchases: NextRepurchases;
  /**
   * Options that don't suit the cart are in the list as well, with disable set, so the length of
   * the list doesn't say how many can be used.
   */
  listPaymentV3: Array<PaymentOption>;
  listPbm: Array<PbmProgram>;
  listPrimePayments: PrimePayments;
  listReminder: Array<Reminder>;
  listServices?: Maybe<ScheduleServices>;
  /** An empty list when nothing is delivered to the code */
  listShipping: Array<Shipping>;
  listShowcase: Array<Showcase>;
  listStore: StoreListResult;
  /** Only stores that have an offers flyer */
  listStoreFlyers: StoreListResult;
  /**
   * Finds stores for a booking. The tests rely on two things: asking for another customer's recent
   * stores gives an empty list, and that is no error.
   */
  listStoresByFilter: Array<ScheduleStore>;
  listSubscriptions: Array<SubscriptionRecord>;
  listSubscriptionsMonorepo: Array<SubscriptionMonorepo>;
  /** The customer's appointments that are still to come, or else those that are over or cancelled */
  listUserSchedules: UserSchedules;
  memberCares: MemberCareList;
  memberCaresPaginated: MemberCarePage;
  memberMedication: MemberMedicationList;
  nearestStores: NearestStores;
  newCheckZoltFlag?: Maybe<ZoltFlag>;
  optInTerms: AdherenceTerms;
  orderInvoice: OrderInvoice;
  /**
   * May be null, unlike listOrder, so a client that opens a single order has to be ready for one
   * that can't be found.
   */
  orderV2?: Maybe<Order>;
  product?: Maybe<Product>;
  /** tab: recent, best or worst */
  productOpinions: ProductOpinions;
  reasonsCancelOrder: Array<CancellationReason>;
  relatedProducts: RelatedProducts;
  reminderOptions: ReminderOptions;
  reminderRebuyDate: Scalars['String']['output'];
  /** Missing for what nobody takes in doses */
  reminderSuggestion?: Maybe<ReminderSuggestion>;
  richSearch: RichSearch;
  /** What an address of the brand's site stands for */
  routes?: Maybe<Route>;
  scheduleGetAvailableDays: Array<AvailableDay>;
  /** Whether several people can be booked at once */
  scheduleGetFeatureFlagMulti: Scalars['Boolean']['output'];
  scheduleGetFeatureFlagNeighborhoodSearch: Scalars['Boolean']['output'];
  scheduleGetHomeBanner: Array<ScheduleBannerCard>;
  scheduleGetMaxDaysToSchedule: ServiceScheduleWindow;
  /** The most people that one booking may hold */
  scheduleGetMaxMulti: Scalars['Int']['output'];
  scheduleGetServices?: Maybe<ScheduleServices>;
  /**
   * The same kind of services as scheduleGetServices, but grouped by type and in the shape of
   * ScheduleCategoryService, which has a price and a duration.
   */
  scheduleGetServicesByCategories: Array<ScheduleCategory>;
  scheduleGetStoresCities: Array<RegionOption>;
  scheduleGetStoresDistricts: Array<RegionOption>;
  scheduleGetStoresStates: Array<RegionOption>;
  search?: Maybe<SearchResult>;
  searchComboById?: Maybe<Combo>;
  sellerDetail?: Maybe<SellerDetail>;
  storesByLocation: StoresByLocation;
  storesByNeighborhood: StoresByNeighborhood;
  subscriptionDetails?: Maybe<SubscriptionRecord>;
  subscriptionDetailsMonorepo?: Maybe<SubscriptionMonorepo>;
  /** Passes an event on to the analytics service; `params` is the body of its measurement protocol */
  tagging: Scalars['Boolean']['output'];
  termsAndPolicy?: Maybe<Scalars['String']['output']>;
  tradeSlots: Array<TradeSlot>;
  treatmentAdherenceId: MemberMedicationResult;
  user?: Maybe<User>;
  /**
   * Returns numbers although the skus go in as IDs. The result is the part of them that qualifies,
   * so test whether a number is contained instead of reading by position.
   */
  verifyZoltTagProduct: Array<Scalars['Int']['output']>;
  zivoSections?: Maybe<Array<ZivoSection>>;
};


/**
 * Products are given as SimpleProductInput, whose fields are all optional, while the answer
 * identifies them by skuString. Send that one, so that the answers can be matched.
 */
export type QueryCheckProductsAvailabilityArgs = {
  products: Array<SimpleProductInput>;
  zipCode: Scalars['String']['input'];
};


/**
 * email is optional and sits beside a required CPF, so the CPF alone is enough to ask.
 */
export type QueryAccountAuthGetAvailableChannelsArgs = {
  cpf: Scalars['String']['input'];
  email?: InputMaybe<Scalars['String']['input']>;
};


export type QueryAddressByZipCodeArgs = {
  zipCode: Scalars['String']['input'];
};


/**
 * Asks with a CPF and a token. They are independent strings as far as the type goes, so whether
 * they belong to the same customer has to be checked in code.
 */
export type QueryAdherenceCaregiversListArgs = {
  cpf: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryAdherenceCustomerArgs = {
  cpf: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * Despite the name of the argument, a postal code can be sent in it instead of coordinates, and is
 * enough by itself.
 */
export type QueryBranchIdBranchStockIdByLatitudeLongitudeArgs = {
  latitudeLongitude: LocationInput;
};


export type QueryBranchIdBranchStockIdByUserAddressArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * benviraCartToken is required here but optional in benviraDebit, so this query can't be asked
 * before there is a benefit session.
 */
export type QueryCalculateBestBenefitCardFromCartArgs = {
  benviraCartToken: Scalars['String']['input'];
  productCart: Array<BenviraCartProduct>;
};


export type QueryCancelSubisribeArgs = {
  flag: Scalars['String']['input'];
  legacyId: Scalars['String']['input'];
};


/**
 * Everything is optional: a call without a cartToken is valid and still has to yield a CartResult
 * with a cart. location and the branch pair both describe the place that prices depend on.
 */
export type QueryCartArgs = {
  branchIdBranchStockIdWhenUserOpenApp?: InputMaybe<BranchStockInput>;
  cartToken?: InputMaybe<Scalars['String']['input']>;
  location?: InputMaybe<LocationInput>;
  pbmToken?: InputMaybe<Scalars['String']['input']>;
  removeCoupon?: InputMaybe<Scalars['Boolean']['input']>;
  removeNRP?: InputMaybe<Scalars['Boolean']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryChangeCardPrimeArgs = {
  creditCardToken: Scalars['String']['input'];
  legacyId: Scalars['String']['input'];
};


export type QueryCheckCpfArgs = {
  cpf: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryCheckCustomerIsInCitiesCoveragesArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * data is a single text for either an e-mail address or a CPF, so the code behind has to tell them
 * apart by their form.
 */
export type QueryCheckEmailCpfArgs = {
  data: Scalars['String']['input'];
};


export type QueryCheckIfUserIsInB2CArgs = {
  username: Scalars['String']['input'];
};


/**
 * cartToken may be missing, which leaves nothing to count; that is one reason why the query can
 * return null.
 */
export type QueryCheckProgressToGetDiscountArgs = {
  cartToken?: InputMaybe<Scalars['String']['input']>;
  collectionId: Scalars['ID']['input'];
};


export type QueryCreateCustomerPrimeOptinArgs = {
  cardId: Scalars['String']['input'];
  creditCardToken: Scalars['String']['input'];
  flag: Scalars['String']['input'];
  legacyId: Scalars['String']['input'];
};


export type QueryCreditCardTokenArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The number is text, which keeps leading zeros and all digits; the longest card numbers exceed
 * what a JavaScript number holds exactly.
 */
export type QueryCreditCardTypeArgs = {
  creditCardNumber: Scalars['String']['input'];
};


export type QueryDefaultAddressArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryDefaultCreditCardArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryFindHotpageByUrlArgs = {
  url: Scalars['String']['input'];
};


/**
 * cardNumber is a Float and clientId an Int, matching cardCode and customerId of BenviraCard.
 */
export type QueryGetBenviraCardInfosArgs = {
  cardNumber: Scalars['Float']['input'];
  clientId: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetBenviraListDiscountArgs = {
  products: Array<BenviraListDiscount>;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetBenviraUserInfosArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetCollectionResultArgs = {
  collectionId: Scalars['ID']['input'];
};


export type QueryGetCustomerPlanInfoArgs = {
  flag: Scalars['String']['input'];
  legacyId: Scalars['String']['input'];
};


/**
 * The register number is text here, while PbmRecipeDataInput.doctorRegister is a number. A client
 * that uses one input for both has to convert it for the second.
 */
export type QueryGetDoctorRegisterArgs = {
  doctorNumber: Scalars['String']['input'];
  statesAbbreviation: Scalars['String']['input'];
};


/**
 * Paging by page and size, both required, instead of a PaginationInput. The customer is known here
 * by vucCode and not by a token.
 */
export type QueryGetFrequentlyBuyProductsArgs = {
  logo: Scalars['String']['input'];
  page: Scalars['Int']['input'];
  size: Scalars['Int']['input'];
  vucCode: Scalars['String']['input'];
};


export type QueryGetMundiPaggTokenArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetNewAcceleratorsArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetPbmAuthorizationsForSubscriptionArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetPbmAuthorizationsForSubscriptionMonorepoArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetPinCodeArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetProductsBySkuArgs = {
  skus: Array<Scalars['ID']['input']>;
};


export type QueryGetTabloidArgs = {
  priceRangeId: Scalars['Int']['input'];
};


export type QueryGetUserByIdArgs = {
  userId: Scalars['Int']['input'];
};


export type QueryGetZoltBalanceArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetZoltCustomerDataArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetZoltFaqsArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * Just the optional token. A failure to find missions is reported inside ZoltMissions by status
 * and error, not as a missing result.
 */
export type QueryGetZoltMissionsArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryHasAccessAvailabilityAllowedArgs = {
  zipcode: Scalars['String']['input'];
};


export type QueryHasGlobalAddressAllowedArgs = {
  zipcode: Scalars['String']['input'];
};


export type QueryIsAvailablePrimeArgs = {
  flag: Scalars['String']['input'];
  legacyId: Scalars['String']['input'];
};


export type QueryIsPrimeArgs = {
  flag: Scalars['String']['input'];
  legacyId: Scalars['String']['input'];
};


export type QueryLastProductOpinionArgs = {
  skuString: Scalars['String']['input'];
};


export type QueryLgpdMessageArgs = {
  idCliente: Scalars['String']['input'];
};


export type QueryListActivatePbmSkusArgs = {
  cartToken?: InputMaybe<Scalars['String']['input']>;
};


/**
 * primaryAddressFirst is about order and doesn't filter: the other addresses are in the list as
 * well.
 */
export type QueryListAddressArgs = {
  primaryAddressFirst?: InputMaybe<Scalars['Boolean']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * storeId is a String here and in SchedulePeriodInput, but an ID in the bookings. Both are text in
 * TypeScript, so the same value fits.
 */
export type QueryListAvailableSchedulesV2Args = {
  storeId: Scalars['String']['input'];
};


export type QueryListBannersArgs = {
  userId?: InputMaybe<Scalars['String']['input']>;
};


/**
 * Without filters the server applies its own limit. To get everything, a client sends the limit
 * "-1" explicitly, as text.
 */
export type QueryListCareArgs = {
  filters?: InputMaybe<FiltersCareInput>;
};


export type QueryListCaregiverMembersArgs = {
  cpf: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryListCaregiversArgs = {
  cpf: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryListCategoryBannersArgs = {
  categoryPageRequest: CategoryPageRequest;
};


/**
 * pagination is required here but optional in listComboProductsWithPagination, so this list has no
 * default page.
 */
export type QueryListCollectionProductsArgs = {
  branchIdBranchStockIdWhenUserOpenApp?: InputMaybe<BranchStockInput>;
  collectionId: Scalars['ID']['input'];
  pagination: PaginationInput;
};


export type QueryListComboProductsArgs = {
  skus: Array<Scalars['ID']['input']>;
};


/**
 * If pagination is left out, the answer still contains a ComboPagination, which tells which page
 * and window were used.
 */
export type QueryListComboProductsWithPaginationArgs = {
  pagination?: InputMaybe<PaginationInput>;
  skus: Array<Scalars['ID']['input']>;
};


export type QueryListCouponsArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryListCreditCardArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryListFaqArgs = {
  flag: Scalars['String']['input'];
};


export type QueryListLgpdArgs = {
  cpf: Scalars['String']['input'];
  idCliente: Scalars['Int']['input'];
};


export type QueryListNotificationsArgs = {
  cpf: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryListOrderArgs = {
  pagination?: InputMaybe<PaginationInput>;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryListPatientsNextRepurchasesArgs = {
  cpf: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * A collection of switches that shape the list of payment options. They are optional Booleans, so
 * undefined has to get a defined meaning for each; shippings lets the options depend on the chosen
 * delivery.
 */
export type QueryListPaymentV3Args = {
  benviraDebitEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  cartToken?: InputMaybe<Scalars['String']['input']>;
  infoMessage?: InputMaybe<Scalars['String']['input']>;
  isBlackFriday?: InputMaybe<Scalars['Boolean']['input']>;
  pixEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  prioritizePix?: InputMaybe<Scalars['Boolean']['input']>;
  removeCoupon?: InputMaybe<Scalars['Boolean']['input']>;
  secondFormPaymentEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  shippings?: InputMaybe<Array<PaymentShippingInput>>;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * page, size and timezone are texts. Number conversion is left to the receiving code, which also
 * has to handle what isn't a number.
 */
export type QueryListPrimePaymentsArgs = {
  flag: Scalars['String']['input'];
  legacyId: Scalars['String']['input'];
  page?: InputMaybe<Scalars['String']['input']>;
  size?: InputMaybe<Scalars['String']['input']>;
  timezone?: InputMaybe<Scalars['String']['input']>;
};


export type QueryListReminderArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * Quotes depend on place and contents, so zipCode and products are required. The cart is an
 * optional addition and doesn't replace the list of products.
 */
export type QueryListShippingArgs = {
  branchIdBranchStockIdWhenUserOpenApp?: InputMaybe<BranchStockInput>;
  cartToken?: InputMaybe<Scalars['String']['input']>;
  clientType?: InputMaybe<Scalars['String']['input']>;
  pbmToken?: InputMaybe<Scalars['String']['input']>;
  products: Array<SimpleProductInput>;
  token?: InputMaybe<Scalars['String']['input']>;
  validateWeight?: InputMaybe<Scalars['Boolean']['input']>;
  zipCode: Scalars['String']['input'];
};


export type QueryListShowcaseArgs = {
  branchIdBranchStockIdWhenUserOpenApp?: InputMaybe<BranchStockInput>;
  page: PaginationInput;
};


/**
 * query is a free text beside the structured filters; both narrow the result, while location and
 * pagination are required.
 */
export type QueryListStoreArgs = {
  filters?: InputMaybe<StoreFiltersInput>;
  location: LocationInput;
  pagination: PaginationInput;
  query?: InputMaybe<Scalars['String']['input']>;
};


export type QueryListStoreFlyersArgs = {
  filters?: InputMaybe<StoreFiltersInput>;
  location: LocationInput;
  pagination: PaginationInput;
  query?: InputMaybe<Scalars['String']['input']>;
};


/**
 * The token belongs to the request and mainID, inside the filter, to the question. The tests send
 * the same filter with two tokens and expect stores for one customer and an empty list for the
 * other.
 */
export type QueryListStoresByFilterArgs = {
  filter: ScheduleStoresInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryListSubscriptionsArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryListSubscriptionsMonorepoArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * futureSchedules switches between two lists, and a cancelled appointment counts among the past
 * ones even if its day is still to come. pagination may be left out, as the tests do for the
 * future list.
 */
export type QueryListUserSchedulesArgs = {
  futureSchedules: Scalars['Boolean']['input'];
  pagination?: InputMaybe<PaginationInput>;
  timezoneOffset?: InputMaybe<Scalars['Int']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryMemberCaresArgs = {
  cpf: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * limit and offset are both required. For the third part of 10 entries each, the offset is 20 and
 * not 2.
 */
export type QueryMemberCaresPaginatedArgs = {
  cpf: Scalars['String']['input'];
  limit: Scalars['Int']['input'];
  offset: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryMemberMedicationArgs = {
  cpf: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryNearestStoresArgs = {
  location: LocationInput;
  products: Array<SimpleProductInput>;
};


export type QueryNewCheckZoltFlagArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryOrderInvoiceArgs = {
  orderId?: InputMaybe<Scalars['Int']['input']>;
  orderIdString?: InputMaybe<Scalars['String']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * Number or text, either of which may be missing. The branch pair comes along since an order's
 * products can be shown with the prices of a region.
 */
export type QueryOrderV2Args = {
  branchIdBranchStockIdWhenUserOpenApp?: InputMaybe<BranchStockInput>;
  orderId?: InputMaybe<Scalars['Int']['input']>;
  orderIdString?: InputMaybe<Scalars['String']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
};


/**
 * A product can be found by sku, skuString or ean, all optional, so the code behind needs an order
 * of preference and an answer for none. The other arguments are about tracking, place and
 * discounts.
 */
export type QueryProductArgs = {
  branchIdBranchStockId?: InputMaybe<BranchStockInput>;
  clickUrl?: InputMaybe<Scalars['String']['input']>;
  deviceId?: InputMaybe<Scalars['String']['input']>;
  ean?: InputMaybe<Scalars['String']['input']>;
  nrp?: InputMaybe<Scalars['String']['input']>;
  pbmToken?: InputMaybe<Scalars['String']['input']>;
  sku?: InputMaybe<Scalars['Int']['input']>;
  skuString?: InputMaybe<Scalars['String']['input']>;
};


/**
 * tab chooses which opinions come and is optional; the count and the pages in the answer belong to
 * that choice.
 */
export type QueryProductOpinionsArgs = {
  pagination: PaginationInput;
  skuString: Scalars['String']['input'];
  tab?: InputMaybe<Scalars['String']['input']>;
};


export type QueryReasonsCancelOrderArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryRelatedProductsArgs = {
  branchIdBranchStockId?: InputMaybe<BranchStockInput>;
  skuString: Scalars['String']['input'];
};


export type QueryReminderRebuyDateArgs = {
  reminderRebuyDate: ReminderRebuyDateInput;
};


export type QueryReminderSuggestionArgs = {
  productId?: InputMaybe<Scalars['Int']['input']>;
  productIdString?: InputMaybe<Scalars['String']['input']>;
};


/**
 * term is required, but nothing forbids an empty text, which is what a search field holds before
 * the first key.
 */
export type QueryRichSearchArgs = {
  branchIdBranchStockId?: InputMaybe<BranchStockInput>;
  deviceId?: InputMaybe<Scalars['String']['input']>;
  enableMarketplace?: InputMaybe<Scalars['Boolean']['input']>;
  searchApiVersion?: InputMaybe<Scalars['String']['input']>;
  term: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryRoutesArgs = {
  url: Scalars['String']['input'];
};


/**
 * What is asked for is wrapped in period, so the store is read from period.storeId.
 */
export type QueryScheduleGetAvailableDaysArgs = {
  period: SchedulePeriodInput;
};


export type QueryScheduleGetMaxDaysToScheduleArgs = {
  serviceId: Scalars['String']['input'];
};


export type QueryScheduleGetStoresCitiesArgs = {
  serviceId: Scalars['String']['input'];
  state: Scalars['String']['input'];
};


/**
 * The third step of narrowing down a region: the service gives the states, service and state give
 * the cities, and all three together give the districts.
 */
export type QueryScheduleGetStoresDistrictsArgs = {
  city: Scalars['String']['input'];
  serviceId: Scalars['String']['input'];
  state: Scalars['String']['input'];
};


export type QueryScheduleGetStoresStatesArgs = {
  serviceId: Scalars['String']['input'];
};


export type QuerySearchArgs = {
  isZoltNewAccelerator?: InputMaybe<Scalars['Boolean']['input']>;
  searchInput: SearchInput;
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QuerySearchComboByIdArgs = {
  id: Scalars['ID']['input'];
};


export type QuerySellerDetailArgs = {
  sellerId: Scalars['ID']['input'];
};


export type QueryStoresByLocationArgs = {
  location: LocationInput;
  products: Array<SimpleProductInput>;
};


/**
 * Without a neighborhood the question is about the whole city. The optionList in the answer then
 * helps to narrow it down further.
 */
export type QueryStoresByNeighborhoodArgs = {
  city: Scalars['String']['input'];
  neighborhood?: InputMaybe<Scalars['String']['input']>;
  products: Array<SimpleProductInput>;
  state: Scalars['String']['input'];
};


export type QuerySubscriptionDetailsArgs = {
  subscriptionId: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QuerySubscriptionDetailsMonorepoArgs = {
  subscriptionId: Scalars['Int']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryTaggingArgs = {
  brand: Scalars['String']['input'];
  origin: Scalars['String']['input'];
  params: Scalars['Json']['input'];
};


export type QueryTermsAndPolicyArgs = {
  name: Scalars['String']['input'];
};


/**
 * platforms is required and a list, while campaign, category and name are optional. With none of
 * those three the question is about a platform alone.
 */
export type QueryTradeSlotsArgs = {
  campaignId?: InputMaybe<Scalars['ID']['input']>;
  categoryId?: InputMaybe<Scalars['ID']['input']>;
  name?: InputMaybe<Scalars['String']['input']>;
  platforms: Array<Scalars['String']['input']>;
};


export type QueryTreatmentAdherenceIdArgs = {
  cpf: Scalars['String']['input'];
  token?: InputMaybe<Scalars['String']['input']>;
  /**
   * May be missing although the query is about one medicine, so the result leaves room for null in
   * member_medication_info.
   */
  treatmentId?: InputMaybe<Scalars['Float']['input']>;
};


export type QueryUserArgs = {
  token?: InputMaybe<Scalars['String']['input']>;
};


export type QueryVerifyZoltTagProductArgs = {
  skus: Array<Scalars['ID']['input']>;
};


/**
 * useCache decides whether stored sections are good enough. It is optional, and cleanZivoCache is
 * the mutation that has the sections made anew.
 */
export type QueryZivoSectionsArgs = {
  isEligibleDevice?: InputMaybe<Scalars['Boolean']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
  useCache?: InputMaybe<Scalars['Boolean']['input']>;
  vucCode?: InputMaybe<Scalars['String']['input']>;
};

/**
 * link may be null, and then the name is all there is to work with.
 */
export type QuickFilter = {
  link?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
};

/**
 * count says how much weight the average has: with a count of 0 the average says nothing and
 * should be hidden instead of shown as 0 stars.
 */
export type Ratings = {
  average: Scalars['Float']['output'];
  count: Scalars['Int']['output'];
};

/**
 * count should equal the sum of the five star counts. To draw a bar as a share, divide by it, and
 * guard against 0 first.
 */
export type RatingsHistogram = {
  count: Scalars['Int']['output'];
  histogram: StarCounts;
};

export type RecoverPasswordResult = {
  /** Where the code went, masked */
  contact?: Maybe<Scalars['String']['output']>;
  success: Scalars['Boolean']['output'];
};

/**
 * label is for display and value goes back in the next request. Use value for state and city when
 * asking for cities and districts, since the two texts may differ.
 */
export type RegionOption = {
  label: Scalars['String']['output'];
  value: Scalars['String']['output'];
};

/**
 * name and cpf at the top belong to the customer who invites; the invited person is described in
 * caregiver_info. Both levels have a name, so mind which one is read.
 */
export type RegisterCaregiverInput = {
  caregiver_info: CaregiverInfoInput;
  cpf: Scalars['String']['input'];
  name: Scalars['String']['input'];
};

/**
 * The counterpart of ListLgpdResult for saving, with a text in either field. The type doesn't
 * exclude that both are filled or both are null.
 */
export type RegisterLgpdResult = {
  error?: Maybe<Message>;
  success?: Maybe<Message>;
};

/**
 * Sets dates for several medicines in one call, all of them of the customer with this CPF.
 */
export type RegisterMultipleRepurchaseInput = {
  cpf: Scalars['String']['input'];
  repurchases_info: Array<RepurchaseInfoInput>;
};

export type RegisterTreatmentInput = {
  channel?: InputMaybe<Scalars['String']['input']>;
  is_caregiver_version?: InputMaybe<Scalars['Boolean']['input']>;
  member_medication_info: RegisteredMedicationInput;
};

export type RegisteredMedication = {
  /**
   * May be null, like the flag below. Unlike status, neither can be compared without a test.
   */
  active_ingredient_status?: Maybe<Scalars['String']['output']>;
  care_info: Care;
  flag?: Maybe<Scalars['String']['output']>;
  id: Scalars['Int']['output'];
  medication_info: MedicationInfo;
  repurchase_date?: Maybe<Scalars['String']['output']>;
  /**
   * The spelling differs from repurchase_frequency_type in MemberMedication. The two hold the same
   * kind of value, so code that maps one record to the other has to name them separately.
   */
  repurchase_frequecy_type?: Maybe<Scalars['String']['output']>;
  status: Scalars['String']['output'];
};

export type RegisteredMedicationInput = {
  /** Without one the medicine goes to the other cares */
  care_id?: InputMaybe<Scalars['ID']['input']>;
  /**
   * The sole required reference to the customer; customer_id, legacy_id and vuc_code are further
   * ones that may be missing.
   */
  cpf: Scalars['String']['input'];
  customer_id?: InputMaybe<Scalars['ID']['input']>;
  flag?: InputMaybe<Scalars['String']['input']>;
  legacy_id?: InputMaybe<Scalars['ID']['input']>;
  medication_info: MedicationInfoInput;
  vuc_code?: InputMaybe<Scalars['String']['input']>;
};

export type RegisteredTreatment = {
  /** Missing when the customer has the medicine already */
  member_medication_info?: Maybe<RegisteredMedication>;
};

/**
 * Sections with a title each, which a client shows one below the other. No sections at all is an
 * empty list, so there is no null to test for.
 */
export type RelatedProducts = {
  relatedSections: Array<RelatedSection>;
};

export type RelatedSection = {
  products: Array<Product>;
  title: Scalars['String']['output'];
};

/** Tells a customer when to take a product, and when to buy it again */
export type Reminder = {
  aspect?: Maybe<ReminderLook>;
  color?: Maybe<ReminderLook>;
  /** How many units make one dose */
  dosage: Scalars['Float']['output'];
  /** When the product runs out, written like the start */
  endDate: Scalars['String']['output'];
  /**
   * Counts in the unit that intervalType names, so the two must be read together: an interval of 2
   * can mean hours or days depending on that record.
   */
  interval: Scalars['Int']['output'];
  intervalType: IntervalType;
  /** Without it the customer still has to complete the reminder */
  isConfirmed: Scalars['Boolean']['output'];
  /**
   * Independent of isUsageReminder: a reminder can be about taking the product, about buying it
   * again, or both.
   */
  isRebuyReminder: Scalars['Boolean']['output'];
  isUsageReminder: Scalars['Boolean']['output'];
  pharmaceuticalForm?: Maybe<Scalars['String']['output']>;
  productBrand?: Maybe<Scalars['String']['output']>;
  /** Missing when the SKU is not a number */
  productId?: Maybe<Scalars['Int']['output']>;
  productIdString: Scalars['String']['output'];
  productName?: Maybe<Scalars['String']['output']>;
  productQuantity?: Maybe<Scalars['String']['output']>;
  /**
   * Several dates, while endDate is just one. They matter when isRebuyReminder is set.
   */
  rebuyDates: Array<Scalars['String']['output']>;
  reminderId: Scalars['Int']['output'];
  /** The customer's clock, written as if it were UTC */
  startDate: Scalars['String']['output'];
  /** By the customer's clock, without a zone */
  usageDates: Array<Scalars['String']['output']>;
};

export type ReminderInput = {
  /** Without one the look stays */
  aspect?: InputMaybe<ReminderLookInput>;
  color?: InputMaybe<ReminderLookInput>;
  dosage: Scalars['Float']['input'];
  interval: Scalars['Int']['input'];
  intervalType: IntervalTypeInput;
  /**
   * A required Boolean, so a client that saves an unfinished reminder has to send false on
   * purpose.
   */
  isConfirmed: Scalars['Boolean']['input'];
  isRebuyReminder: Scalars['Boolean']['input'];
  isUsageReminder: Scalars['Boolean']['input'];
  pharmaceuticalForm?: InputMaybe<Scalars['String']['input']>;
  productId?: InputMaybe<Scalars['Int']['input']>;
  /**
   * The product may be given here as text or in productId as a number. Since both are optional, a
   * SKU that isn't a number can still be sent, and code has to cope with neither.
   */
  productIdString?: InputMaybe<Scalars['String']['input']>;
  startDate: Scalars['String']['input'];
};

export type ReminderLook = {
  label?: Maybe<Scalars['String']['output']>;
  /** A colour, or the address of a picture that takes it */
  value: Scalars['String']['output'];
};

export type ReminderLookInput = {
  label?: InputMaybe<Scalars['String']['input']>;
  value: Scalars['String']['input'];
};

/**
 * An entry to choose from, with an id. The id isn't stored with a reminder: ReminderLookInput
 * takes label and value, so those are what a client copies over.
 */
export type ReminderLookOption = {
  id: Scalars['ID']['output'];
  label: Scalars['String']['output'];
  value: Scalars['String']['output'];
};

/**
 * The choices for the form that creates a reminder. Looks and colours share one type, so the lists
 * are told apart by field name alone.
 */
export type ReminderOptions = {
  aspects: Array<ReminderLookOption>;
  colors: Array<ReminderLookOption>;
  intervalTypes: Array<IntervalType>;
};

/**
 * What is needed to work out when a product runs out: how much is taken, how often and from when.
 * The size of the pack isn't sent, so it has to be found through productId.
 */
export type ReminderRebuyDateInput = {
  dosage: Scalars['Float']['input'];
  interval: Scalars['Int']['input'];
  intervalType: IntervalTypeInput;
  productId: Scalars['ID']['input'];
  startDate: Scalars['String']['input'];
};

/** What a reminder for a product may begin with */
export type ReminderSuggestion = {
  aspect?: Maybe<ReminderLook>;
  color?: Maybe<ReminderLook>;
  dosage: Scalars['Float']['output'];
  interval: Scalars['Int']['output'];
  intervalType: IntervalType;
  isConfirmed: Scalars['Boolean']['output'];
  isRebuyReminder: Scalars['Boolean']['output'];
  isUsageReminder: Scalars['Boolean']['output'];
  pharmaceuticalForm?: Maybe<Scalars['String']['output']>;
  productBrand?: Maybe<Scalars['String']['output']>;
  productId?: Maybe<Scalars['Int']['output']>;
  productIdString: Scalars['String']['output'];
  productName?: Maybe<Scalars['String']['output']>;
  productQuantity?: Maybe<Scalars['String']['output']>;
  /**
   * May be missing, because a suggestion doesn't know when the customer will begin. ReminderInput
   * requires it, so the form has to ask.
   */
  startDate?: Maybe<Scalars['String']['output']>;
};

/**
 * A repurchase date and a treatment are removed by separate mutations. Their inputs differ in the
 * name of the number, which lets the compiler notice a mix-up here.
 */
export type RemoveRepurchaseInput = {
  cpf: Scalars['String']['input'];
  idMemberMedication: Scalars['Float']['input'];
};

export type RemoveScheduleInput = {
  cpf: Scalars['String']['input'];
  idSchedule: Scalars['Float']['input'];
};

export type RemoveTreatmentInput = {
  cpf: Scalars['String']['input'];
  idTreatment: Scalars['Float']['input'];
};

/**
 * Both the date and the frequency may be left out, unlike in RepurchaseInfoInput, which sets them
 * for several medicines and requires both.
 */
export type RepurchaseDateInput = {
  cpf: Scalars['String']['input'];
  repurchase_date?: InputMaybe<Scalars['String']['input']>;
  repurchase_frequency_type?: InputMaybe<Scalars['String']['input']>;
};

export type RepurchaseInfoInput = {
  member_medication_id: Scalars['Int']['input'];
  repurchase_date: Scalars['String']['input'];
  repurchase_frequency_type: Scalars['String']['input'];
};

export type ResendCaregiverTokenInput = {
  cpf: Scalars['String']['input'];
  member_caregiver_id: Scalars['Int']['input'];
};

/**
 * Three kinds of help for one search term: terms with a possible link, plain texts, and products.
 * All lists are required, so nothing found means empty lists.
 */
export type RichSearch = {
  autoComplete: Array<TermSuggestion>;
  autoCompleteSuggestions: Array<Scalars['String']['output']>;
  productSuggestion: Array<ProductSuggestion>;
};

/**
 * type decides which of the other fields matters: a product has a sku, a category an id. All three
 * of them may be null, so test the one that is about to be used.
 */
export type Route = {
  id?: Maybe<Scalars['String']['output']>;
  sku?: Maybe<Scalars['String']['output']>;
  /** product, category, collection or another */
  type: Scalars['String']['output'];
  url?: Maybe<Scalars['String']['output']>;
};

export type ScheduleBannerCard = {
  /**
   * Optional, while the texts that the card shows are all required.
   */
  analyticsLabel?: Maybe<Scalars['String']['output']>;
  color: Scalars['String']['output'];
  description: Scalars['String']['output'];
  imageUrl: Scalars['String']['output'];
  linkTitle: Scalars['String']['output'];
  title: Scalars['String']['output'];
  /** An address outside the app, `dashboard`, or a type of services */
  url: Scalars['String']['output'];
};

/** Services of one type, as the feature package lists them */
export type ScheduleCategory = {
  active?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  message?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
  services: Array<ScheduleCategoryService>;
  type: Scalars['String']['output'];
};

/**
 * Another view of a health service than ScheduleService: id is a number instead of text, and a
 * price and a duration are included, raw and as ready texts.
 */
export type ScheduleCategoryService = {
  description?: Maybe<Scalars['String']['output']>;
  disable_foreign?: Maybe<Scalars['Boolean']['output']>;
  /**
   * The ready text for time; the raw minutes are for sorting or adding. Either can be missing
   * without the other.
   */
  formatTime?: Maybe<Scalars['String']['output']>;
  formatValue?: Maybe<Scalars['String']['output']>;
  id: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  /** In minutes */
  time?: Maybe<Scalars['Int']['output']>;
  /** In reais */
  value?: Maybe<Scalars['Float']['output']>;
};

/**
 * Hour and minute as numbers, made by latestHour from a text: "17:00" becomes 17 and 0. On a day
 * without slots it is 0 and 0, so today can't be chosen any more.
 */
export type ScheduleHour = {
  hour: Scalars['Int']['output'];
  minute: Scalars['Int']['output'];
};

/**
 * Both parts are optional texts. The dates and hours to choose from are in
 * Shipping.scheduleOptions, so this is about deliveries and not about health services.
 */
export type ScheduleInput = {
  date?: InputMaybe<Scalars['String']['input']>;
  hour?: InputMaybe<Scalars['String']['input']>;
};

export type ScheduleNotificationTreatmentInput = {
  channel?: InputMaybe<Scalars['String']['input']>;
  member_medication_id: Scalars['ID']['input'];
  /**
   * Optional, because a reminder for doses can be set without touching the care or the date to buy
   * the medicine again.
   */
  member_medication_info?: InputMaybe<ScheduledMedicationInput>;
  schedule_info: DoseScheduleInput;
};

/**
 * Two separate lists: the type doesn't say which hours belong to which day, so the hours are
 * offered for whichever date is chosen.
 */
export type ScheduleOptions = {
  availableDates: Array<Scalars['String']['output']>;
  availableHours: Array<Scalars['String']['output']>;
};

export type SchedulePeriodInput = {
  /**
   * May be missing, in which case the question isn't limited to one day. The tests send it and
   * still search the answer for the entry with that date.
   */
  date?: InputMaybe<Scalars['String']['input']>;
  /** For how many people */
  multi?: InputMaybe<Scalars['Int']['input']>;
  serviceId?: InputMaybe<Scalars['String']['input']>;
  storeId: Scalars['String']['input'];
};

/**
 * hour is the person's own slot and mainHour the full hour around it: 09:40 lies in 09:00.
 * mainHour may be left out, as findMainHour can look it up from the date and the slot.
 */
export type SchedulePersonHourInput = {
  hour: Scalars['String']['input'];
  mainHour?: InputMaybe<Scalars['String']['input']>;
};

export type SchedulePersonInput = {
  cpf: Scalars['String']['input'];
  email?: InputMaybe<Scalars['String']['input']>;
  /**
   * A nested record, so the time is read at hour.hour. In the single booking scheduleHour is a
   * plain text.
   */
  hour: SchedulePersonHourInput;
  name: Scalars['String']['input'];
  phone?: InputMaybe<Scalars['String']['input']>;
};

export type ScheduleQuestion = {
  body: Scalars['String']['output'];
  title: Scalars['String']['output'];
};

/**
 * The person who answers for the group. The people to be treated are in schedules, so somebody who
 * comes along as well has to appear in both.
 */
export type ScheduleResponsibleInput = {
  cpf: Scalars['String']['input'];
  email?: InputMaybe<Scalars['String']['input']>;
  name: Scalars['String']['input'];
  phone?: InputMaybe<Scalars['String']['input']>;
};

/** A health service that stores offer by appointment */
export type ScheduleService = {
  /** Only those that are `active` can be booked */
  active: Scalars['String']['output'];
  /**
   * Not the id: bookings use id, and toScheduleService takes this number from a separate field of
   * the catalogue.
   */
  code?: Maybe<Scalars['Int']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  /** Not offered everywhere */
  disableForeign?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  /**
   * Null for a service that nobody has described. The short description and the name stand outside
   * it, so a list can be drawn without the details.
   */
  serviceDetails?: Maybe<ScheduleServiceDetails>;
  /** covid_test, rapid_test, vacine, service or combo */
  type: Scalars['String']['output'];
};

export type ScheduleServiceDetails = {
  /** Told to whoever chooses the service */
  alert?: Maybe<Scalars['String']['output']>;
  /**
   * The same code as in ScheduleService, but as text: toScheduleService converts the number.
   */
  code?: Maybe<Scalars['String']['output']>;
  longDescription?: Maybe<Scalars['String']['output']>;
  /** A warning beside the long description */
  message?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  shortDescription?: Maybe<Scalars['String']['output']>;
  /**
   * May be null by type, although the catalogue gives at least an empty list wherever there are
   * details.
   */
  tags?: Maybe<Array<Scalars['String']['output']>>;
};

export type ScheduleServices = {
  services: Array<ScheduleService>;
};

export type ScheduleSlot = {
  /**
   * False for hours that are taken or have passed: isFree tests both. The slot is in the list
   * either way, so a client can show it greyed out.
   */
  available: Scalars['Boolean']['output'];
  hour: Scalars['String']['output'];
  /** The full hour that the slot belongs to */
  mainHour: Scalars['String']['output'];
};

/** A store as bookings show it. Coordinates may have a decimal comma. */
export type ScheduleStore = {
  /**
   * Nearly everything but id and name may be null, unlike in PickUpStore, so a booking screen
   * tests each part before showing it.
   */
  address?: Maybe<StoreAddress>;
  /** "0" where customers can book for somebody else */
  flag_version_api?: Maybe<Scalars['String']['output']>;
  fullTime?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['ID']['output'];
  isStoreNotSelectable?: Maybe<Scalars['Boolean']['output']>;
  location?: Maybe<StoreLocation>;
  name: Scalars['String']['output'];
  schedule?: Maybe<StoreSchedule>;
};

/** By text, by position, by postal code, or the customer's own recent ones */
export type ScheduleStoresInput = {
  /**
   * Narrows the search to a day. Like every other field it is optional, so the kind of search
   * follows from which fields are filled.
   */
  date?: InputMaybe<Scalars['String']['input']>;
  lat?: InputMaybe<Scalars['Float']['input']>;
  lon?: InputMaybe<Scalars['Float']['input']>;
  /** The customer whose recent stores are wanted; only their own are told */
  mainID?: InputMaybe<Scalars['ID']['input']>;
  serviceId?: InputMaybe<Scalars['ID']['input']>;
  textStore?: InputMaybe<Scalars['String']['input']>;
  userCep?: InputMaybe<Scalars['String']['input']>;
};

export type ScheduleWindow = {
  /** Until when today can still be chosen */
  latestHour: ScheduleHour;
  /**
   * The number of days looked at, not of days offered: Sundays and holidays fall out of the list
   * afterwards.
   */
  maxDaysToSchedule: Scalars['Int']['output'];
};

/**
 * A change to the medicine that is made along with its reminder. What is missing here isn't named
 * for a change.
 */
export type ScheduledMedicationInput = {
  care_id?: InputMaybe<Scalars['ID']['input']>;
  repurchase_date?: InputMaybe<Scalars['String']['input']>;
  repurchase_frequency_type?: InputMaybe<Scalars['String']['input']>;
};

/** One person's appointment */
export type ScheduledService = {
  /**
   * One id per person, also within a group, so cancelling one entry leaves the others. It is the
   * scheduleId that cancelScheduling takes.
   */
  id: Scalars['ID']['output'];
  /**
   * The contact data may be missing, as a booking can be made without e-mail and telephone.
   */
  scheduleCustomerEmail?: Maybe<Scalars['String']['output']>;
  scheduleCustomerName?: Maybe<Scalars['String']['output']>;
  scheduleCustomerPhone?: Maybe<Scalars['String']['output']>;
  scheduleCustomerPhoneDdd?: Maybe<Scalars['String']['output']>;
  /** YYYY-MM-DD */
  scheduleDate: Scalars['String']['output'];
  /** HH:mm */
  scheduleHour: Scalars['String']['output'];
  /** The person's own slot, where several were booked together */
  scheduleHourMulti?: Maybe<Scalars['String']['output']>;
  service?: Maybe<ScheduleService>;
  /**
   * A name outside the service record, which lets the visit be labelled even when service is null.
   */
  serviceName?: Maybe<Scalars['String']['output']>;
  /** Missing when the store has closed for good */
  subsidiary?: Maybe<ScheduleStore>;
};

/**
 * The area code and the number of the telephone are separate fields here, while people in a group
 * booking have one phone text.
 */
export type SchedulingInput = {
  customerIdMerfo?: InputMaybe<Scalars['String']['input']>;
  scheduleCustomerCpf: Scalars['String']['input'];
  scheduleCustomerEmail?: InputMaybe<Scalars['String']['input']>;
  scheduleCustomerName: Scalars['String']['input'];
  scheduleCustomerPhone?: InputMaybe<Scalars['String']['input']>;
  scheduleCustomerPhoneDdd?: InputMaybe<Scalars['String']['input']>;
  scheduleDate: Scalars['String']['input'];
  /**
   * Has to be one of the day's slots, such as 09:40. isFree refuses another time, and also one
   * that has passed.
   */
  scheduleHour: Scalars['String']['input'];
  serviceId: Scalars['ID']['input'];
  storeId: Scalars['ID']['input'];
};

/** A refusal says why in its message */
export type SchedulingResult = {
  message?: Maybe<Scalars['String']['output']>;
  success: Scalars['Boolean']['output'];
};

export type SearchCustomData = {
  /**
   * A nullable flag that says something about where the products came from. Treat null like false
   * unless the difference is needed.
   */
  originProductsV2?: Maybe<Scalars['Boolean']['output']>;
  searchId?: Maybe<Scalars['String']['output']>;
  /** An app address that replaces the result */
  urlRedirectApp?: Maybe<Scalars['String']['output']>;
};

/**
 * One input for many kinds of search: by term, category, brand, campaign, product list and more.
 * Nothing is required, so an empty record is valid and the code has to decide what it finds.
 */
export type SearchInput = {
  branchIdBranchStockId?: InputMaybe<BranchStockInput>;
  brandId?: InputMaybe<Scalars['ID']['input']>;
  campaignId?: InputMaybe<Scalars['ID']['input']>;
  categoryId?: InputMaybe<Scalars['ID']['input']>;
  deviceId?: InputMaybe<Scalars['String']['input']>;
  enableMarketplace?: InputMaybe<Scalars['Boolean']['input']>;
  /**
   * Filters as they were chosen, each with its values. They can be copied from the Filter entries
   * of an earlier result.
   */
  filters?: InputMaybe<Array<FilterInput>>;
  grmId?: InputMaybe<Scalars['ID']['input']>;
  groupId?: InputMaybe<Scalars['ID']['input']>;
  isSignable?: InputMaybe<Scalars['Boolean']['input']>;
  link?: InputMaybe<Scalars['String']['input']>;
  pagination?: InputMaybe<PaginationInput>;
  productBrandId?: InputMaybe<Scalars['ID']['input']>;
  /**
   * A list of products to find, beside the single ids for groups of products.
   */
  productIds?: InputMaybe<Array<Scalars['ID']['input']>>;
  programId?: InputMaybe<Scalars['ID']['input']>;
  searchApiVersion?: InputMaybe<Scalars['String']['input']>;
  sort?: InputMaybe<SortInput>;
  subCategoryId?: InputMaybe<Scalars['ID']['input']>;
  subGroupId?: InputMaybe<Scalars['ID']['input']>;
  term?: InputMaybe<Scalars['String']['input']>;
  zivoCode?: InputMaybe<Scalars['String']['input']>;
  zoltAcceleratorId?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * The products of one page with everything needed to refine the search. filters and sorts carry
 * applied flags, so the result describes the request that led to it.
 */
export type SearchResult = {
  customData: SearchCustomData;
  filters: Array<Filter>;
  pagination: Pagination;
  products: Array<Product>;
  quickFilter: Array<QuickFilter>;
  sorts: Array<Sort>;
};

/**
 * Who sells a product. A cart can hold products of several sellers, which is why lines, quotes and
 * orders each carry one.
 */
export type Seller = {
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  /** Delivered by the group's own logistics */
  zqLog: Scalars['Boolean']['output'];
};

export type SellerAddress = {
  complement?: Maybe<Scalars['String']['output']>;
  number?: Maybe<Scalars['String']['output']>;
  street: Scalars['String']['output'];
};

/**
 * The legal data of a seller, asked for separately with sellerDetail. It has no id, so a client
 * has to remember whom it asked about.
 */
export type SellerDetail = {
  address: SellerAddress;
  cnpj: Scalars['String']['output'];
  legalName: Scalars['String']['output'];
};

/**
 * The tests take a day from daysToSchedule and use its date in the later requests. The list skips
 * days without work, so it can be shorter than maxDaysToSchedule.
 */
export type ServiceScheduleWindow = {
  daysToSchedule: Array<DayToSchedule>;
  latestHour: ScheduleHour;
  maxDaysToSchedule: Scalars['Int']['output'];
};

export type Session = {
  /** Milliseconds that the token lasts from now */
  expirationTime: Scalars['Int']['output'];
  /**
   * Kept beside the token to obtain a new Session when that runs out. As an answer contains a new
   * retoken too, the stored one should be replaced along with the token.
   */
  retoken: Scalars['String']['output'];
  token: Scalars['String']['output'];
  user: User;
  /**
   * A separate token that may be null, so a session can be valid without it.
   */
  zoltToken?: Maybe<Scalars['String']['output']>;
};

/**
 * MemberCare without its status and with shorter medicine records. It is what both sides of a
 * shared care see, in Caregiver and in SupportedMember.
 */
export type SharedCare = {
  id: Scalars['ID']['output'];
  member_medications_info: Array<SharedMedication>;
  name: Scalars['String']['output'];
};

/** A medicine that a customer shares with a caregiver */
export type SharedMedication = {
  medication_info: SharedMedicationInfo;
  member_medication_id: Scalars['Int']['output'];
  /** YYYY-MM-DD */
  repurchase_date?: Maybe<Scalars['String']['output']>;
};

/**
 * Lacks the product's code, so a medicine shared with a caregiver can't be looked up in the
 * catalogue from this record.
 */
export type SharedMedicationInfo = {
  dosage?: Maybe<Scalars['String']['output']>;
  medication_name: Scalars['String']['output'];
};

export type Shipping = {
  /** Days */
  deadline: Scalars['Int']['output'];
  deadlineText: Scalars['String']['output'];
  deliveryForecast?: Maybe<Scalars['String']['output']>;
  /**
   * Null is the normal case. When it is filled it gives the reason and the permitted quantities.
   */
  fastDeliveryDisabled?: Maybe<FastDeliveryDisabled>;
  id: Scalars['ID']['output'];
  price: Price;
  /** GEOLOCATION marks fast delivery */
  quoteType?: Maybe<Scalars['String']['output']>;
  /**
   * Null for a quote without a choice of time. Where it is given, the chosen date and hour go into
   * OrderShippingInput.schedule.
   */
  scheduleOptions?: Maybe<ScheduleOptions>;
  /**
   * Quotes for a mixed cart belong to different sellers, so group them by this before the customer
   * picks one for each.
   */
  sellerId: Scalars['ID']['output'];
  title: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

/**
 * A titled row of products. listShowcase pages through them with a required PaginationInput, so
 * page counts rows and not products.
 */
export type Showcase = {
  id: Scalars['ID']['output'];
  products: Array<Product>;
  title: Scalars['String']['output'];
};

/**
 * Covers what a CartItem contains, so the lines of a cart can be sent back as they are. Nothing is
 * required: even the product may be unnamed, and qty may be missing, which code has to handle
 * before calculating.
 */
export type SimpleProductInput = {
  accessAvailability?: InputMaybe<Scalars['Boolean']['input']>;
  cdSubCategoria?: InputMaybe<Scalars['Int']['input']>;
  clickUrl?: InputMaybe<Scalars['String']['input']>;
  deviceId?: InputMaybe<Scalars['String']['input']>;
  idPbm?: InputMaybe<Scalars['ID']['input']>;
  isPbmApplied?: InputMaybe<Scalars['Boolean']['input']>;
  nrp?: InputMaybe<Scalars['String']['input']>;
  programName?: InputMaybe<Scalars['String']['input']>;
  qty?: InputMaybe<Scalars['Int']['input']>;
  sellerId?: InputMaybe<Scalars['ID']['input']>;
  sellerName?: InputMaybe<Scalars['String']['input']>;
  sku?: InputMaybe<Scalars['Int']['input']>;
  skuString?: InputMaybe<Scalars['String']['input']>;
  unitPrice?: InputMaybe<Scalars['Float']['input']>;
};

/**
 * One way to order a result. The same id can occur with ascending true and false, so identify an
 * entry by both.
 */
export type Sort = {
  applied: Scalars['Boolean']['output'];
  ascending: Scalars['Boolean']['output'];
  id: Scalars['String']['output'];
  label: Scalars['String']['output'];
};

/**
 * What a Sort contains can be sent back. Every field is optional, so a client that leaves out
 * ascending leaves the direction to the server.
 */
export type SortInput = {
  applied?: InputMaybe<Scalars['Boolean']['input']>;
  ascending?: InputMaybe<Scalars['Boolean']['input']>;
  /** relevance, price, sales, rating or discount */
  id?: InputMaybe<Scalars['String']['input']>;
  label?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Separate fields and not a list, so a client that draws five bars names them in order, from five
 * down to one.
 */
export type StarCounts = {
  five: Scalars['Int']['output'];
  four: Scalars['Int']['output'];
  one: Scalars['Int']['output'];
  three: Scalars['Int']['output'];
  two: Scalars['Int']['output'];
};

/** A store as the store locator shows it */
export type Store = {
  address?: Maybe<StoreAddress>;
  distanceKMFromSearch?: Maybe<Scalars['Float']['output']>;
  email?: Maybe<Scalars['String']['output']>;
  flag_version_api?: Maybe<Scalars['String']['output']>;
  /** Open 24 hours every day, whatever the schedule says */
  fullTime?: Maybe<Scalars['Boolean']['output']>;
  hasCompleteStock?: Maybe<Scalars['Boolean']['output']>;
  hasParking?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['ID']['output'];
  isStoreNotSelectable?: Maybe<Scalars['Boolean']['output']>;
  listIdItemsWithoutStock?: Maybe<Array<Scalars['Int']['output']>>;
  location?: Maybe<StoreLocation>;
  /**
   * Lists for mobile and other phones, where PickUpStore has one number. A list may be null as
   * well as empty.
   */
  mobilePhone?: Maybe<Array<Scalars['String']['output']>>;
  name: Scalars['String']['output'];
  phones?: Maybe<Array<Scalars['String']['output']>>;
  popularPharmacy?: Maybe<Scalars['Boolean']['output']>;
  /** Its offers flyer; 0 for none */
  priceRange?: Maybe<Scalars['Int']['output']>;
  schedule?: Maybe<StoreSchedule>;
  /**
   * How many of which product are there. Null means that nothing was asked, which differs from a
   * store with nothing in stock.
   */
  stocks?: Maybe<Array<StoreStock>>;
};

/**
 * Has no uf beside state, unlike Address, and number is text, which leaves room for forms such as
 * "12A".
 */
export type StoreAddress = {
  city: Scalars['String']['output'];
  complement?: Maybe<Scalars['String']['output']>;
  district: Scalars['String']['output'];
  number: Scalars['String']['output'];
  state: Scalars['String']['output'];
  street: Scalars['String']['output'];
  zipCode: Scalars['String']['output'];
};

/**
 * A filter that is there is chosen. The times are a weekday from 0 for Sunday, the hour and the minute: "3:09:05";
 * without one, the server's clock counts.
 */
export type StoreFiltersInput = {
  /**
   * Optional like the other filters. Leaving it out means that the filter isn't used, so absence
   * must not be read as a wish for stores without this feature.
   */
  farmPopular?: InputMaybe<Scalars['Boolean']['input']>;
  open24h?: InputMaybe<Scalars['Boolean']['input']>;
  openNow?: InputMaybe<Scalars['String']['input']>;
  openToday24h?: InputMaybe<Scalars['String']['input']>;
  parking?: InputMaybe<Scalars['Boolean']['input']>;
  tabloid?: InputMaybe<Scalars['Boolean']['input']>;
  whatsapp?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * listStore and listStoreFlyers share it, so the two lists can be drawn and paged by the same
 * code.
 */
export type StoreListResult = {
  pagination: Pagination;
  stores: Array<Store>;
};

export type StoreLocation = {
  /**
   * Text, while the input side takes coordinates as numbers or text. ScheduleStore allows a
   * decimal comma, and Number("-23,55") is NaN, so replace the comma before converting.
   */
  latitude: Scalars['String']['output'];
  longitude: Scalars['String']['output'];
  zipCode?: Maybe<Scalars['String']['output']>;
};

/** Times are HH:MM:SS. */
export type StoreSchedule = {
  /**
   * Monday to Friday share one pair of times. A missing pair gives no opening hours for those
   * days, and Store.fullTime overrides the schedule altogether.
   */
  mondayFridayEnd?: Maybe<Scalars['String']['output']>;
  mondayFridayStart?: Maybe<Scalars['String']['output']>;
  saturdayEnd?: Maybe<Scalars['String']['output']>;
  saturdayStart?: Maybe<Scalars['String']['output']>;
  sundayEnd?: Maybe<Scalars['String']['output']>;
  sundayStart?: Maybe<Scalars['String']['output']>;
};

/**
 * quantity 0 can be stated outright, so an entry in the list doesn't prove that the product is
 * there.
 */
export type StoreStock = {
  idProduct: Scalars['Int']['output'];
  quantity: Scalars['Int']['output'];
};

/**
 * A wrapper with a single list, searched by place. storesByNeighborhood gives the same stores by
 * region and adds options for narrowing it down.
 */
export type StoresByLocation = {
  nearZipCodeStores: Array<PickUpStore>;
};

export type StoresByNeighborhood = {
  nearRegionStores: Array<PickUpStore>;
  /** Cities of a state, or districts of a city */
  optionList: Array<Scalars['String']['output']>;
};

export type SubCategory = {
  id: Scalars['Int']['output'];
  label: Scalars['String']['output'];
  subsubcategories: Array<SubSubCategory>;
};

/**
 * The last level of the tree: it has no children and no list to test.
 */
export type SubSubCategory = {
  id: Scalars['Int']['output'];
  label: Scalars['String']['output'];
};

/**
 * result is the outcome and message the text to show with it. Both are required, so a message
 * alone doesn't point to a failure.
 */
export type SubscribeProductResult = {
  message: Scalars['String']['output'];
  result: Scalars['Boolean']['output'];
};

/**
 * Just a token. It goes into the next saveSubscriptionCart and into OrderSubscriptionInput, which
 * ties the subscription to an order.
 */
export type SubscriptionCart = {
  subscriptionTokenCart: Scalars['ID']['output'];
};

/** What is to come again, and when. */
export type SubscriptionCartItemInput = {
  /** Whom the laboratory's discount is registered to */
  cpfPbm?: InputMaybe<Scalars['String']['input']>;
  /** Days between two deliveries */
  frequency: Scalars['Int']['input'];
  /** Week of the month, 1 to 4 */
  period: Scalars['Int']['input'];
  /**
   * Units per delivery. With a quantity of 2 and a frequency of 30, two units come every 30 days.
   */
  quantity: Scalars['Int']['input'];
  sku: Scalars['ID']['input'];
};

/**
 * Turns an order into subscriptions: orderId and items are required. Address, wallet and customer
 * are optional references, given as IDs.
 */
export type SubscriptionCreateAndCheckoutMonorepoInputType = {
  addressId?: InputMaybe<Scalars['ID']['input']>;
  cpf?: InputMaybe<Scalars['String']['input']>;
  customerId?: InputMaybe<Scalars['ID']['input']>;
  items: Array<SubscriptionItemMonorepoInputType>;
  orderId: Scalars['ID']['input'];
  walletId?: InputMaybe<Scalars['ID']['input']>;
};

export type SubscriptionCreditCard = {
  lastNumbers: Scalars['String']['output'];
  type: Scalars['String']['output'];
  /** The card's idString */
  walletIdMSWallet: Scalars['String']['output'];
};

/** One change at a time */
export type SubscriptionDataInput = {
  /**
   * A text reference to an address. As the record stands for one change at a time, a request that
   * fills this one leaves the others out.
   */
  addressIdMSCustomers?: InputMaybe<Scalars['String']['input']>;
  frequency?: InputMaybe<Scalars['Int']['input']>;
  period?: InputMaybe<Scalars['Int']['input']>;
  subscriptionName?: InputMaybe<Scalars['String']['input']>;
  walletIdMSWallet?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The pair that SubscriptionRecord also has directly as frequency and period. Code that builds a
 * record has to give both places the same values.
 */
export type SubscriptionDeliveryFrequency = {
  frequency: Scalars['Int']['output'];
  period: Scalars['Int']['output'];
};

/**
 * The rating is the only required part, so a customer can leave without giving a reason or a
 * category.
 */
export type SubscriptionFeedbackInput = {
  category?: InputMaybe<Scalars['String']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  device?: InputMaybe<Scalars['String']['input']>;
  feedbackReason?: InputMaybe<Scalars['String']['input']>;
  originScreen?: InputMaybe<Scalars['String']['input']>;
  os?: InputMaybe<Scalars['String']['input']>;
  /** From 1 to 5 */
  rating: Scalars['Int']['input'];
  state?: InputMaybe<Scalars['String']['input']>;
  version?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Like SubscriptionCartItemInput with one flag more: isPbm says whether a laboratory's discount is
 * meant, and cpfPbm whose it is.
 */
export type SubscriptionItemMonorepoInputType = {
  cpfPbm?: InputMaybe<Scalars['String']['input']>;
  frequency: Scalars['Int']['input'];
  isPbm?: InputMaybe<Scalars['Boolean']['input']>;
  period: Scalars['Int']['input'];
  quantity: Scalars['Int']['input'];
  sku: Scalars['ID']['input'];
};

/** A subscription as the subscription package asks for it */
export type SubscriptionMonorepo = {
  /**
   * Null where the subscription has no address, which is one of the reasons for an error.
   * addressId may be missing separately.
   */
  address?: Maybe<Address>;
  addressId?: Maybe<Scalars['ID']['output']>;
  createdAt?: Maybe<Scalars['String']['output']>;
  creditCard?: Maybe<SubscriptionCreditCard>;
  /** Why no order can be made */
  error?: Maybe<Scalars['String']['output']>;
  frequency?: Maybe<Scalars['Int']['output']>;
  /**
   * Called subscriptionId in SubscriptionRecord. Frequency and period stand directly in this
   * record and are nullable here.
   */
  id: Scalars['Int']['output'];
  period?: Maybe<Scalars['Int']['output']>;
  products: Array<SubscriptionProduct>;
  quantityProducts?: Maybe<Scalars['Int']['output']>;
  subscriptionName?: Maybe<Scalars['String']['output']>;
  subscriptionTotalFormatted?: Maybe<Scalars['String']['output']>;
  tracking?: Maybe<SubscriptionTracking>;
  /** The card's idString */
  walletId?: Maybe<Scalars['ID']['output']>;
};

/** A product for which a laboratory gives the customer a discount */
export type SubscriptionPbmAuthorization = {
  /** Registered with the laboratory */
  cpf: Scalars['String']['output'];
  /**
   * Text, while SubscriptionProduct identifies a product by the number productId. Convert one of
   * them before matching an authorization to a product.
   */
  sku: Scalars['String']['output'];
};

export type SubscriptionProduct = {
  brand?: Maybe<Scalars['String']['output']>;
  /** Who gets the laboratory's discount */
  cpfPbm?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  image?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
  /** Price of one unit, now and before any offer */
  priceAt: Scalars['Float']['output'];
  /**
   * Null when there is no earlier price to strike out; priceAt is the one that counts. With a
   * priceAt of 8 and a quantity of 3, the line costs 24.
   */
  priceFrom?: Maybe<Scalars['Float']['output']>;
  productId: Scalars['Int']['output'];
  quantity: Scalars['Int']['output'];
  /**
   * A number whose values the type doesn't list, so don't confuse it with the scenary of the
   * tracking.
   */
  status: Scalars['Int']['output'];
};

/**
 * Carries product and quantity, without frequency and period: those belong to the whole
 * subscription and are changed through another mutation.
 */
export type SubscriptionProductInput = {
  cpfPbm?: InputMaybe<Scalars['String']['input']>;
  productId: Scalars['Int']['input'];
  quantity: Scalars['Int']['input'];
};

/** A purchase that comes again and again */
export type SubscriptionRecord = {
  /**
   * May be null, as may the card below. A subscription can therefore exist that nothing can be
   * ordered with, and error then tells why.
   */
  address?: Maybe<Address>;
  createdAt?: Maybe<Scalars['String']['output']>;
  creditCard?: Maybe<SubscriptionCreditCard>;
  deliveryFrequency: SubscriptionDeliveryFrequency;
  /** Why no order can be made: PAYMENT_PROBLEM, ADDRESS_PROBLEM, ADDRESS_PAYMENT_PROBLEM, GENERIC_ERROR or a newer code */
  error?: Maybe<Scalars['String']['output']>;
  /** Days from one delivery to the next: 30, 60 or 90 */
  frequency: Scalars['Int']['output'];
  /** Week of the month in which it comes, from 1 to 4 */
  period: Scalars['Int']['output'];
  products: Array<SubscriptionProduct>;
  /**
   * Optional, although products is required beside it. When it is null, the list has to be counted
   * instead.
   */
  quantityProducts?: Maybe<Scalars['Int']['output']>;
  subscriptionId: Scalars['Int']['output'];
  subscriptionName: Scalars['String']['output'];
  subscriptionTotalFormatted?: Maybe<Scalars['String']['output']>;
  tracking?: Maybe<SubscriptionTracking>;
};

/** How the order under way stands, or when the next one comes */
export type SubscriptionTracking = {
  /** What ends the sentence */
  append?: Maybe<Scalars['String']['output']>;
  /**
   * The sentence comes in two parts, this one and append, so that a client can set the ending
   * apart. Either may be missing.
   */
  description?: Maybe<Scalars['String']['output']>;
  /** Steps that are reached, up to 3 */
  progress?: Maybe<Scalars['Int']['output']>;
  /** 1 in preparation, 2 invoice issued, 3 in transport, 4 delivered, 5 failure, 6 waiting for the next delivery */
  scenary: Scalars['Int']['output'];
};

/**
 * One flag, returned by subscriptionUpdateProducts and updateSubscriptionData alike. The changed
 * subscription isn't included and has to be read again.
 */
export type SubscriptionUpdate = {
  hasBeenUpdated: Scalars['Boolean']['output'];
};

/** An empty text takes the address, or the card, away. */
export type SubscriptionUpdateMonorepoInputType = {
  /**
   * Three states matter here: left out keeps the address, an empty text takes it away, another
   * text sets it. A truth test would confuse the first two, so compare with undefined.
   */
  addressIdMSCustomers?: InputMaybe<Scalars['String']['input']>;
  frequency?: InputMaybe<Scalars['Int']['input']>;
  period?: InputMaybe<Scalars['Int']['input']>;
  subscriptionName?: InputMaybe<Scalars['String']['input']>;
  walletIdMSWallet?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The shared answer of mutations that have nothing else to report, from devices to password
 * recovery. SchedulingResult adds a message for the case of a refusal.
 */
export type Success = {
  success: Scalars['Boolean']['output'];
};

/** Somebody whom a customer supports */
export type SupportedMember = {
  /**
   * The caregiver's view of the link that Caregiver shows to the customer. There is no status
   * here, so an invitation that is still open shows in the missing accepted_at.
   */
  accepted_at?: Maybe<Scalars['String']['output']>;
  cares_info: Array<SharedCare>;
  expiration_date?: Maybe<Scalars['String']['output']>;
  member_caregiver_id: Scalars['Int']['output'];
  member_name: Scalars['String']['output'];
  phone: Scalars['String']['output'];
  resend_token_attempts: Scalars['Int']['output'];
};

/**
 * The list is called caregivers although its entries are the people being supported. It differs
 * from CaregiverList in the type of the entries, not in the name of the field.
 */
export type SupportedMemberList = {
  caregivers: Array<SupportedMember>;
};

export type Tabloid = {
  /** A PDF file in base64 */
  docTabloide: Scalars['String']['output'];
};

/**
 * A wrapper that is there even without a flyer: test tabloid for null before decoding its
 * document.
 */
export type TabloidResult = {
  tabloid?: Maybe<Tabloid>;
};

/**
 * query is the term to search for; a link, when there is one, leads to a place directly.
 */
export type TermSuggestion = {
  link?: Maybe<Scalars['String']['output']>;
  query: Scalars['String']['output'];
};

/**
 * A place for an advertisement. order says where it stands among the others, and targets holds the
 * pairs that are passed on when the advertisement is requested.
 */
export type TradeSlot = {
  format?: Maybe<Scalars['String']['output']>;
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  order: Scalars['Int']['output'];
  pages: Array<Scalars['String']['output']>;
  position?: Maybe<Scalars['String']['output']>;
  /**
   * Texts and not pairs of numbers, so width and height have to be parsed out where they are
   * needed.
   */
  sizes: Array<Scalars['String']['output']>;
  /** Ad unit path */
  slot: Scalars['String']['output'];
  targets: Array<TradeTarget>;
  /** Template id */
  type?: Maybe<Scalars['String']['output']>;
};

/**
 * name may be null while value is required. An unnamed target can't be used as a key and should be
 * skipped or treated separately.
 */
export type TradeTarget = {
  name?: Maybe<Scalars['String']['output']>;
  value: Scalars['String']['output'];
};

/**
 * Used for setting a date and for removing treatments, schedules and dates. No field is required,
 * so an empty record is a valid answer.
 */
export type TreatmentChange = {
  description?: Maybe<Scalars['String']['output']>;
  message?: Maybe<Scalars['String']['output']>;
  trace?: Maybe<Scalars['String']['output']>;
  traceId?: Maybe<Scalars['String']['output']>;
};

/**
 * RegisterCaregiverInput plus the number of the link. The name at the top is again the customer's
 * and not the caregiver's.
 */
export type UpdateCaregiverInput = {
  caregiver_info: CaregiverInfoInput;
  cpf: Scalars['String']['input'];
  member_caregiver_id: Scalars['Int']['input'];
  name: Scalars['String']['input'];
};

/**
 * Moves a medicine to another care: care_id is all that can change. The medicine is named outside
 * this record, by medicationId.
 */
export type UpdateMedicationInput = {
  care_id: Scalars['ID']['input'];
  cpf: Scalars['String']['input'];
};

/**
 * Both records are required and sent whole. A client that changes a time has to repeat the rest,
 * or the reminder to buy again is lost along with its date.
 */
export type UpdateScheduleInput = {
  member_medication_info: UpdatedMedicationInput;
  schedule_info: DoseScheduleInput;
};

/** What is null or missing stays as it is. */
export type UpdateUserInput = {
  /** YYYY-MM-DD or DD/MM/YYYY */
  birthdate?: InputMaybe<Scalars['String']['input']>;
  /**
   * Undefined and null both mean no change here, so a field can't be emptied by sending null.
   */
  email?: InputMaybe<Scalars['String']['input']>;
  gender?: InputMaybe<Scalars['Gender']['input']>;
  name?: InputMaybe<Scalars['String']['input']>;
  /**
   * The former number can be sent along with the new one, which tells a change from a first entry.
   */
  oldPhoneMobile?: InputMaybe<Scalars['String']['input']>;
  oldPhoneResidential?: InputMaybe<Scalars['String']['input']>;
  phoneMobile?: InputMaybe<Scalars['String']['input']>;
  phoneResidential?: InputMaybe<Scalars['String']['input']>;
  subscriber?: InputMaybe<Scalars['Boolean']['input']>;
};

/** Without a date and how often, there is no reminder to buy again */
export type UpdatedMedicationInput = {
  care_id?: InputMaybe<Scalars['ID']['input']>;
  cpf: Scalars['String']['input'];
  /**
   * Goes with repurchase_frequency_type: both are needed for the reminder, so a client sends the
   * current values even if it wants to change something else.
   */
  repurchase_date?: InputMaybe<Scalars['String']['input']>;
  repurchase_frequency_type?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The schedule's own fields as in DoseSchedule, plus the medicine and ended_at. It isn't wrapped
 * in schedule_info, so it can't take the place of a ChangedSchedule.
 */
export type UpdatedSchedule = {
  days_interval?: Maybe<Scalars['Int']['output']>;
  end_date?: Maybe<Scalars['String']['output']>;
  ended_at?: Maybe<Scalars['String']['output']>;
  id: Scalars['Int']['output'];
  is_fixed_time: Scalars['Boolean']['output'];
  member_medication_info: RegisteredMedication;
  schedule_id: Scalars['Int']['output'];
  schedule_times_info: Array<DoseTime>;
  schedule_type: Scalars['String']['output'];
  schedule_week_days_info: Array<Scalars['String']['output']>;
  start_date: Scalars['String']['output'];
};

export type User = {
  /** YYYY-MM-DD */
  birthdate?: Maybe<Scalars['String']['output']>;
  cpf: Scalars['String']['output'];
  email: Scalars['String']['output'];
  /**
   * A number, while inputs accept 1 or "1". Null when the customer hasn't said.
   */
  gender?: Maybe<Scalars['Int']['output']>;
  /**
   * Numeric, as are the userId arguments of getUserById and others. legacyId is a second number
   * that may be missing, so don't use it as a key.
   */
  id: Scalars['Int']['output'];
  legacyId?: Maybe<Scalars['Int']['output']>;
  name: Scalars['String']['output'];
  phoneMobile?: Maybe<Scalars['String']['output']>;
  phoneResidential?: Maybe<Scalars['String']['output']>;
  subscriber?: Maybe<Scalars['Boolean']['output']>;
  vucCode?: Maybe<Scalars['String']['output']>;
};

/**
 * The pagination is present in each answer, even when the request didn't ask for pages. The tests
 * read hasNextPage from it.
 */
export type UserSchedules = {
  pagination: Pagination;
  scheduledServices: Array<ScheduledService>;
};

/**
 * Sent by the invited person: the token proves the invitation, and the caregiver fields say who
 * accepts it. Just the three further customer references may be left out.
 */
export type ValidateCaregiverTokenInput = {
  caregiver_cpf: Scalars['String']['input'];
  caregiver_customer_id?: InputMaybe<Scalars['String']['input']>;
  caregiver_legacy_id?: InputMaybe<Scalars['String']['input']>;
  caregiver_name: Scalars['String']['input'];
  caregiver_phone: Scalars['String']['input'];
  caregiver_vuc_code?: InputMaybe<Scalars['String']['input']>;
  token: Scalars['String']['input'];
};

export type WalletCoupon = {
  /**
   * The coupon's code, which newActivateCoupon takes as its cds argument.
   */
  cds: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  /** C for members of the club only */
  dsFator?: Maybe<Scalars['String']['output']>;
  endDate?: Maybe<Scalars['String']['output']>;
  /**
   * A coupon can be in the wallet without being activated, so being listed isn't enough for it to
   * have an effect.
   */
  isActivated: Scalars['Boolean']['output'];
  isOnlyApp: Scalars['Boolean']['output'];
  /**
   * Filled for a coupon that holds for one product, thus with the types 2 and 3. The product's
   * number in it may still be null.
   */
  itemLevel?: Maybe<CouponProduct>;
  rules?: Maybe<Array<Scalars['String']['output']>>;
  /**
   * Goes with the types 1 and 3, savingPrice with 0 and 2. Choose by type, since both fields may
   * be null.
   */
  savingPercentage?: Maybe<Percentage>;
  savingPrice?: Maybe<CouponSaving>;
  /** 0 and 1 hold for the whole purchase, 2 and 3 for a product; 0 and 2 save an amount, 1 and 3 a percentage */
  type: Scalars['Int']['output'];
};

/**
 * What a postal code reveals: no house number, and no id, because it isn't one of the customer's
 * addresses. It can fill in a form for AddressInput.
 */
export type ZipCodeAddress = {
  city: Scalars['String']['output'];
  district: Scalars['String']['output'];
  state: Scalars['String']['output'];
  street: Scalars['String']['output'];
  uf: Scalars['String']['output'];
  zipCode: Scalars['String']['output'];
};

/**
 * Both ends are texts. Comparing them as text is sound as long as all codes have the same length
 * and the same punctuation, so strip a hyphen first.
 */
export type ZipCodeRange = {
  end: Scalars['String']['output'];
  start: Scalars['String']['output'];
};

export type Zivo = {
  brands?: Maybe<Array<Scalars['String']['output']>>;
  categoryName?: Maybe<Scalars['String']['output']>;
  /** The code, of a coupon */
  cds?: Maybe<Scalars['String']['output']>;
  /** Leads with the number of its kind: 3_2101 */
  code: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  /** DD/MM/YYYY, the last day on which it can be activated */
  endDate?: Maybe<Scalars['String']['output']>;
  images?: Maybe<Array<Scalars['String']['output']>>;
  /**
   * May be null, and a truth test treats that like an offer that isn't activated yet.
   */
  isActivated?: Maybe<Scalars['Boolean']['output']>;
  lmpm?: Maybe<BulkOffer>;
  oldPrice?: Maybe<Price>;
  price?: Maybe<Price>;
  /**
   * A short record with name and picture, beside productName at the top. Neither is certain, so
   * use one as the fallback for the other.
   */
  product?: Maybe<ZivoProduct>;
  productName?: Maybe<Scalars['String']['output']>;
  qtyProducts?: Maybe<Scalars['Int']['output']>;
  savingPercentage?: Maybe<Percentage>;
  /**
   * A minimum, not a saving, despite the name of the field: the type holds nothing but minPrice.
   */
  savingPriceV2?: Maybe<ZivoMinimum>;
  /** 28 for the customer, 27 highlighted, 29 suggestions */
  sectionId?: Maybe<Scalars['Int']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  type: Scalars['String']['output'];
  typeDescription?: Maybe<Scalars['String']['output']>;
};

/**
 * The wrapper and the price in it may both be missing, so read it with optional chaining at both
 * steps.
 */
export type ZivoMinimum = {
  minPrice?: Maybe<Price>;
};

export type ZivoProduct = {
  imgUrl?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
};

export type ZivoSection = {
  /** Whether the customer allows the use of their data for offers */
  agreement?: Maybe<Scalars['Boolean']['output']>;
  title: Scalars['String']['output'];
  /** OFERTAS_PERSONALIZADAS, EM_DESTAQUE, O_QUE_VOCE_PODE_GOSTAR or UNKNOWN */
  type: Scalars['String']['output'];
  /**
   * May be null instead of empty. With agreement false or unknown, a client asks for consent in
   * place of the offers.
   */
  zivoList?: Maybe<Array<Zivo>>;
};

/** More points for so much spent on some products, which the ids name */
export type ZoltAccelerator = {
  /**
   * The amount to be spent, with points as the reward. Both may be null, so a progress display
   * needs a test before dividing.
   */
  amountValue?: Maybe<Scalars['Float']['output']>;
  backgroundBlackFridayUrl?: Maybe<Scalars['String']['output']>;
  brandId?: Maybe<Scalars['ID']['output']>;
  categoryId?: Maybe<Scalars['ID']['output']>;
  /** A title and an explanation, parted by a semicolon */
  complementaryText?: Maybe<Scalars['String']['output']>;
  grmId?: Maybe<Scalars['ID']['output']>;
  groupId?: Maybe<Scalars['ID']['output']>;
  hierarchyId?: Maybe<Scalars['ID']['output']>;
  id?: Maybe<Scalars['Int']['output']>;
  image?: Maybe<Array<ZoltPicture>>;
  order?: Maybe<Scalars['Int']['output']>;
  points?: Maybe<Scalars['Int']['output']>;
  productBrandId?: Maybe<Scalars['ID']['output']>;
  productId?: Maybe<Scalars['ID']['output']>;
  /**
   * A list beside the single productId. An accelerator can name products one by one or by brand,
   * category or group, so several of these ids may be null.
   */
  productIds?: Maybe<Array<Scalars['ID']['output']>>;
  subCategoryId?: Maybe<Scalars['ID']['output']>;
  subGroupId?: Maybe<Scalars['ID']['output']>;
  subtitle?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
  /**
   * Text that may be missing; an accelerator without it has no stated end.
   */
  validityEndDate?: Maybe<Scalars['String']['output']>;
};

/**
 * The flag as it stands after updateZoltFlag, in the same two fields that were sent.
 */
export type ZoltAppFlag = {
  name: Scalars['String']['output'];
  value: Scalars['Boolean']['output'];
};

/**
 * The balance is a required whole number, so a customer without points has 0 and not null.
 */
export type ZoltBalance = {
  score: Scalars['Int']['output'];
};

/** What the programme knows of a customer who may join with one tap */
export type ZoltCustomer = {
  /**
   * Everything here may be missing. InputZoltOneClick requires names and gender, which this record
   * doesn't contain, so it can't fill that form completely.
   */
  dateOfBirth?: Maybe<Scalars['String']['output']>;
  email?: Maybe<Scalars['String']['output']>;
  idWeb?: Maybe<Scalars['String']['output']>;
  phone?: Maybe<Scalars['String']['output']>;
  registerDate?: Maybe<Scalars['String']['output']>;
  zipcode?: Maybe<Scalars['String']['output']>;
};

export type ZoltFaq = {
  answer: Scalars['String']['output'];
  id: Scalars['Int']['output'];
  /**
   * May be null, so sorting needs a rule for entries without a position. id identifies the
   * question for createZoltFaqUseful.
   */
  order?: Maybe<Scalars['Int']['output']>;
  question: Scalars['String']['output'];
};

/**
 * The vote needs both parts: false is a real answer here, so a truth test on isUseful would drop
 * it.
 */
export type ZoltFaqUsefulInput = {
  faqId: Scalars['Int']['input'];
  isUseful: Scalars['Boolean']['input'];
};

/** Where a customer stands in the loyalty programme */
export type ZoltFlag = {
  /** Of the request to join with one tap: 60 received, 61 concluded, 62 refused; null without one */
  oneclickStatusCode?: Maybe<Scalars['Int']['output']>;
  /**
   * Text for the code above. Decide by the code, since the wording can change and may be null.
   */
  oneclickStatusDescription?: Maybe<Scalars['String']['output']>;
  /** Has joined the programme in the app */
  optInFlag?: Maybe<Scalars['Boolean']['output']>;
  /** An active member */
  zoltFlag?: Maybe<Scalars['Boolean']['output']>;
};

/** Points for so much spent within the month, in reais */
export type ZoltMission = {
  /**
   * What has been spent so far. With 150 spent and a goal of 100, the percentage is 150, so limit
   * it to 100 before it sets the width of a bar.
   */
  accumulatedValue?: Maybe<Scalars['Float']['output']>;
  amountPoints?: Maybe<Scalars['Int']['output']>;
  dateEndTerm?: Maybe<Scalars['String']['output']>;
  dateStartTerm?: Maybe<Scalars['String']['output']>;
  id: Scalars['Int']['output'];
  /**
   * A mission can be listed before it is started; activateMission starts the missions of the
   * month.
   */
  isStarted?: Maybe<Scalars['Boolean']['output']>;
  /** Goes beyond 100 */
  percent?: Maybe<Scalars['Float']['output']>;
  purchaseValue?: Maybe<Scalars['Float']['output']>;
  /**
   * What is still to be spent. Once the goal is reached, nothing remains, while percent can go on
   * rising.
   */
  remainingAmount?: Maybe<Scalars['Float']['output']>;
  /** disabled, enabled or concluded */
  status?: Maybe<Scalars['String']['output']>;
};

/**
 * Repeats the missions' ids with one flag for all of them, so a partial success can't be
 * expressed.
 */
export type ZoltMissionActivation = {
  ids: Array<Scalars['Float']['output']>;
  isActive: Scalars['Boolean']['output'];
};

/**
 * Speaks for the month as a whole. Single missions have their own dates and their own isStarted.
 */
export type ZoltMissionInfo = {
  dateEndTerm?: Maybe<Scalars['String']['output']>;
  dateStartTerm?: Maybe<Scalars['String']['output']>;
  daysToEnd?: Maybe<Scalars['Int']['output']>;
  isStarted?: Maybe<Scalars['Boolean']['output']>;
};

/**
 * Problems are reported inside the answer: status and error are filled, and the lists may be null.
 * A successful response therefore still has to be tested for these two.
 */
export type ZoltMissions = {
  error?: Maybe<Scalars['String']['output']>;
  /** 404 for a member without missions */
  status?: Maybe<Scalars['Int']['output']>;
  zoltMissionInfo?: Maybe<ZoltMissionInfo>;
  /** One after the other */
  zoltMissions?: Maybe<Array<ZoltMission>>;
};

/**
 * Just the code of the request. Its meaning is the same as in ZoltFlag, where a description can
 * accompany it.
 */
export type ZoltOneClick = {
  oneclickStatusCode: Scalars['Int']['output'];
};

/**
 * Both fields may be null, so pick a picture by type and then test its url before loading it.
 */
export type ZoltPicture = {
  type?: Maybe<Scalars['String']['output']>;
  url?: Maybe<Scalars['String']['output']>;
};

/**
 * The code is wrapped and nullable on both levels: getPinCode may be null, and so may pinCode
 * within it. It is text, which keeps leading zeros.
 */
export type ZoltPinCode = {
  pinCode?: Maybe<Scalars['String']['output']>;
};
