import type { RouteArguments, RouteName } from '@zq-bc/ports';
import type { SubscriptionCustomizeEvent } from './analyticsContracts';

/** Where a new subscription begins. */
export type SubscriptionOrigin = 'PDP' | 'CART';

/** What a product's price profits from. */
export type SubscriptionBenefit = 'pbm' | 'benvira' | 'default';

/** A product in the words of the analytics events. */
export interface ProductAnalytics {
  name: string;
  category: string;
  subCategory: string;
  brand?: string | null;
  hasStock?: boolean;
  sellerId?: string | null;
  sellerName?: string | null;
}

/** A product that the order will turn into a subscription. */
export interface SubscriptionItem {
  sku: string;
  quantity: number;
  /** Days between two deliveries */
  frequency: number;
  /** Week of the month */
  period: number;
  /** With a laboratory's discount, for which the CPF is registered */
  isPbm: boolean;
  cpfPbm: string;
}

/** What the screens of a new subscription are told. For a product of the cart it is the cart's own item. */
export interface SubscriptionFlowData extends Partial<SubscriptionItem> {
  sku: string;
  quantity: number;
  isPbm: boolean;
  isBenvira?: boolean;
  /** The customer's benefit counts for the product. */
  activeBenefit?: boolean;
  analytics?: ProductAnalytics;
  /** Where customers join the laboratory's programme, when it has a site of its own. */
  pbmExternalSignUpUrl?: string | null;
}

/** Told when the flow ends, or why it didn't begin. */
export type SubscriptionCallback = (outcome: { ok: boolean; message: string }) => void;

export interface SubscriptionFlow {
  data: SubscriptionFlowData;
  origin: SubscriptionOrigin;
  callback: SubscriptionCallback;
}

type FlowArguments = [data: SubscriptionFlowData, origin: SubscriptionOrigin, callback: SubscriptionCallback];

/** Opens the package's screens. */
export interface ISubscriptionNavigationController {
  navigate<Route extends RouteName>(route: Route, ...params: RouteArguments<Route>): void;
  goBack(): void;
  /** The message shows on the list. */
  navigateToListSubscription(flashMessage?: string, screen?: string): void;
  /** From a subscription that was cancelled elsewhere, to the others. */
  leaveCancelled(screen?: string): void;
  navigateToSubscriptionDetails(id: number, flashMessage?: string, screen?: string): void;
  navigateToSubscriptionPersonalization(params: { id: number; name: string }): void;
  navigateToSubscriptionDeliveryFrequency(params: { id: number }): void;
  navigateToNeedHelp(id: number): void;
  navigateToAddProducts(): void;
  navigateToEditProducts(params: { id: number }): void;
  navigateToSubscriptionCancel(id: number): void;
  navigateToSubscriptionOnboarding(...flow: FlowArguments): void;
  /** These two open the plain introduction while their switch is off. */
  navigateToSubscriptionOnboardingPBM(...flow: FlowArguments): void;
  navigateToSubscriptionOnboardingBenvira(...flow: FlowArguments): void;
  navigateToCustomizeSubscription(...flow: FlowArguments): void;
  /** Back to where the new subscription began. */
  leaveFlow(): void;
}

/**
 * Keeps the products that the next order subscribes, one item for each sku. The host has a place of its own for them,
 * which its cart and its checkout read.
 */
export interface SubscriptionCartStorage {
  /** Settled once the items of an earlier run are there. */
  readonly restored: Promise<void>;
  getItems(): readonly SubscriptionItem[];
  save(item: SubscriptionItem): Promise<void>;
  remove(sku: string): Promise<void>;
  clear(): Promise<void>;
}

export interface SubscriptionOrder {
  orderId: string;
  cpf: string;
  customerId: string;
  addressId: string;
  walletId: string;
  items: SubscriptionItem[];
}

type AddItem = (
  sku: string,
  benefit: SubscriptionBenefit,
  isBenefitActive: boolean,
  quantity: number,
  analytics: ProductAnalytics | undefined,
  callback: SubscriptionCallback,
  pbmExternalSignUpUrl?: string | null,
) => Promise<void>;

export interface ISubscriptionCartController {
  isEmpty(): boolean;
  getItem(sku: string): SubscriptionItem | undefined;
  hasItem(sku: string): boolean;
  /** Takes the place of an item with the same sku. */
  add(item: SubscriptionItem): Promise<void>;
  deleteItem(sku: string): Promise<boolean>;
  editItem(sku: string, callback: SubscriptionCallback): void;
  updateQuantity(sku: string, quantity: number): Promise<void>;
  removePbmFromItem(sku: string): Promise<void>;
  reset(): Promise<void>;
  /** Has the back end make the subscriptions of an order. */
  create(
    orderId: string,
    cpf: string,
    customerId: string,
    addressId: string,
    walletId: string,
  ): Promise<void>;
  addItemFromPdp: AddItem;
  addItemFromCart: AddItem;
}

interface Choice {
  sku: string;
  period?: number;
  frequency?: number;
  cpfPbm?: string;
  isPbm: boolean;
}

export interface ISubscriptionCustomizeController {
  readonly customizeFlags: { pbmFlag: boolean; benviraFlag: boolean };
  onPageInit(): void;
  validateSubmit(choice: Choice): boolean;
  pbmAuthorizationForSubscription(sku: string | number): Promise<PbmAuthorization | undefined>;
  /** Of the company whose benefit card is active. */
  getBenefitName(): Promise<string | undefined>;
  addSubscriptionCart(item: SubscriptionItem, callback: SubscriptionCallback): Promise<void>;
  isDiscountForCPFAuthorized(data: SubscriptionFlowData, authorization?: PbmAuthorization): boolean;
  /** What to report when the screen opens, when the customer confirms, and when the product is in the cart. */
  getScreenViewOpenScreen(data: SubscriptionFlowData): SubscriptionCustomizeEvent;
  getScreenViewConfirm(data: SubscriptionFlowData, origin: SubscriptionOrigin): SubscriptionCustomizeEvent;
  getScreenViewAddToCart(data: SubscriptionFlowData): SubscriptionCustomizeEvent;
  /** Has the laboratory approve the CPF, where it has to. Tells whether it was asked. */
  checkCPFforPBMApproval(input: PbmActivation): boolean;
}

/** A customer's registration with the programme of a product's laboratory. */
export interface PbmAuthorization {
  sku: string;
  cpf: string | null;
}

export interface PbmActivation extends Pick<SubscriptionFlowData, 'pbmExternalSignUpUrl'> {
  sku: string;
  cpf?: string;
  /** Units that the customer subscribes; from the product's page they come on top of the cart's. */
  quantity: number;
  origin: SubscriptionOrigin;
}

export interface PbmDiscountSubscriber {
  onLoad(): void;
  onSuccess(isActive: true): void;
  onError(message: string): void;
}

/** Activates laboratories' discounts. Only the host can. */
export interface IPBMDiscountController {
  subscribe(subscriber: PbmDiscountSubscriber): void;
  unsubscribe(): void;
  activatePbm(input: PbmActivation): void;
}

/** A box that tells something about a subscription. */
export interface Informative {
  /** `<strong color="…" weight="…">` marks what stands out. */
  content: string[];
  accessibleContent: string[];
  title?: string;
  accessibleTitle?: string;
  icon?: string;
}

export interface ISubscriptionInformativeStrategy {
  getProductInCartInfo(): Informative;
  getCheckoutBuyAndPickup(): Informative;
  getCheckoutAddress(): Informative;
  getCheckoutPayment(): Informative;
  /** For a kind of payment that can't pay subscriptions: "pix", or boleto. */
  getCheckoutUnavailablePayment(kind: string): Informative;
  getBenefitInfo(benefit: string, discount?: number): Informative;
  getOrderSuccessBuyAndPickup(): Informative;
  getOrderSuccess(): Informative;
  getCartBuyAndPickup(): Informative;
  getCartDeliveryInfo(value: string): Informative;
  getLaboratoryBenefitText(benefit: string): string;
  getFreeShippingText(discount?: number): { content: string; accessibility: string };
}

declare module '@zq-bc/ports' {
  interface Registrations {
    ISubscriptionNavigation: ISubscriptionNavigationController;
    ISubscriptionNavigationController: ISubscriptionNavigationController;
    ISubscriptionCartStorage: SubscriptionCartStorage;
    /** One cart under three names. */
    ISubscriptionCart: ISubscriptionCartController;
    ISubscriptionCartController: ISubscriptionCartController;
    ISubscriptionPdp: ISubscriptionCartController;
    ISubscriptionCustomizeController: ISubscriptionCustomizeController;
    ISubscriptionInformativeStrategy: ISubscriptionInformativeStrategy;
    IPBMDiscountController: IPBMDiscountController;
  }
}
