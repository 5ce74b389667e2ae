import type {
  ListSubscriptionsMonorepoQuery,
  SearchInput,
  SearchSubscriptionProductsQuery,
  SubscriptionDetailsMonorepoQuery,
  SubscriptionUpdateMonorepoInputType,
  subscriptionCancelMonorepoMutationVariables,
} from './endpoints.generated';
import type { PbmAuthorization, SubscriptionFlow, SubscriptionOrder } from './flowContracts';

export * from './analyticsContracts';
export * from './flowContracts';
export { Helper } from './helper';
export { SubscriptionRouteEnum } from './routes';
export * from './rules';

/** "ERROR_UPDATE": the back end answered, but changed nothing. */
export type ResultCode = 'SUCCESS' | 'EMPTY_LIST' | 'ERROR' | 'ERROR_UPDATE';
type ChangeResult = Exclude<ResultCode, 'EMPTY_LIST'>;

/** Links bring it as text. */
type SubscriptionId = number | string;

interface Named {
  name: string;
  /** Of its products */
  quantity: number;
}

export type Subscription = ListSubscriptionsMonorepoQuery['listSubscriptionsMonorepo'][number] & Named;

type Details = NonNullable<SubscriptionDetailsMonorepoQuery['subscriptionDetailsMonorepo']>;
export type SubscriptionProduct = Details['products'][number] & { id: number };

export interface SubscriptionDetails extends Omit<Details, 'products'>, Named {
  products: SubscriptionProduct[];
  isCreditCardValid: boolean;
  isAddressValid: boolean;
  isValid: boolean;
}

export type SubscriptionChange = SubscriptionUpdateMonorepoInputType;
export type CancellationFeedback = NonNullable<subscriptionCancelMonorepoMutationVariables['data']>;

export type ProductSearch = NonNullable<SearchSubscriptionProductsQuery['search']>;
export type FoundProduct = ProductSearch['products'][number];
export type ProductSearchInput = SearchInput;
export interface RichSearchInput {
  term: string;
  searchApiVersion?: string;
  enableMarketplace?: boolean;
}

interface Removal {
  ok: boolean;
  message: string;
}

export interface ISubscriptionRepository {
  getSubscriptions(): Promise<Subscription[]>;
  getSubscriptionById(subscriptionId: number): Promise<SubscriptionDetails>;
  /** This and the next two tell whether the back end made the change. */
  update(id: number, data: SubscriptionChange): Promise<boolean | null>;
  cancel(id: number, data?: CancellationFeedback): Promise<boolean | null>;
  updateProducts(subscriptionId: number, products: readonly SubscriptionProduct[]): Promise<boolean | null>;
  /** Only products that can be subscribed. */
  searchProducts(input: ProductSearchInput): Promise<ProductSearch | null>;
  richSearch(input: RichSearchInput): Promise<{ autoCompleteSuggestions: string[] }>;
  /** Makes subscriptions of an order's products; false when that didn't work. */
  createSubscriptionWithCart(order: SubscriptionOrder): Promise<boolean | null>;
  /** Takes an address, or a card, out of all subscriptions that use it. */
  removeSubscriptionAddress(addressId: string): Promise<Removal>;
  removeSubscriptionCreditCard(walletId: string): Promise<Removal>;
  pbmAuthorizationsForSubscription(): Promise<PbmAuthorization[]>;
  /** The token of a session without a customer; empty when there is none. */
  doLogin(): Promise<string>;
}

export interface IListSubscriptionProvider {
  setSubscriptions(subscriptions: readonly Subscription[]): void;
  getSubscriptions(): readonly Subscription[];
  getSubscriptionsNames(): readonly string[];
  updateSubscriptionNames(oldName: string, newName: string): void;
}

/** The subscription that was opened last. */
export interface ISubscriptionDetailsProvider {
  setSubscription(subscription: SubscriptionDetails | null): void;
  getSubscription(): SubscriptionDetails | null;
}

/** Its products as the customer is changing them. */
export interface IEditProductsProvider {
  setProducts(products: readonly SubscriptionProduct[]): void;
  getProducts(): readonly SubscriptionProduct[];
  setFlags(flags: Flags): void;
  getFlags(): Flags;
}

export type Flags = Readonly<Record<string, boolean>>;

export interface IListSubscriptionController {
  onPageInit(): Promise<ResultCode>;
  getSubscriptions(): readonly Subscription[];
  /** The first name */
  getUserName(): string;
}

export interface ISubscriptionDetailsController {
  onPageInit(subscriptionId: number): Promise<ChangeResult>;
  getSubscription(): SubscriptionDetails | null;
  /** Fails when the back end can't be asked, as the other controllers' changes do. */
  update(request: SubscriptionChange & { subscriptionId: number }): Promise<ChangeResult>;
  /** Changes when the orders come. The back end takes week and days together, so what isn't named stays as it is now. */
  changeRhythm(
    subscriptionId: number,
    changes: Pick<SubscriptionChange, 'period' | 'frequency'>,
  ): Promise<ChangeResult>;
  /** Whether it was cancelled elsewhere. False when nobody can be asked. */
  isGone(subscriptionId: number): Promise<boolean>;
}

export interface ISubscriptionPersonalizationController {
  /** What the subscription is called now. */
  setName(name: string): void;
  setMinimumLength(length: number): void;
  save(subscriptionId: number, subscriptionName: string): Promise<ChangeResult>;
  /** Whether the text is too short for a name. */
  isMinimumLength(text?: string): boolean;
  sameName(text: string): boolean;
  nameAlreadyExists(text: string): boolean;
  validateName(text: string): boolean;
}

export interface ISubscriptionCancelController {
  onPageInit(): Promise<ChangeResult>;
  getUserCity(): string;
  getUserState(): string;
  cancel(request: CancellationFeedback & { subscriptionId: number }): Promise<ChangeResult>;
}

export interface IEditProductController {
  onPageInit(): Promise<ChangeResult>;
  getProducts(): readonly SubscriptionProduct[];
  getFlags(): Flags;
  /** One more unit of a product that is there already. */
  addProduct(product: SubscriptionProduct): ChangeResult;
  removeProduct(productId: number): ChangeResult;
  changeProductQuantity(productId: number, quantity: number): ChangeResult;
  isProductsChanged(): boolean;
  updateProducts(): Promise<ChangeResult>;
  searchProducts(input: ProductSearchInput): Promise<ProductSearch | null>;
  richSearch(input: RichSearchInput): Promise<{ autoCompleteSuggestions: string[] }>;
}

declare module '@zq-bc/ports' {
  interface Routes {
    /** `isRefusal`: the message says what could not be done. */
    'subscription/home': { flashMessageShow?: string; isRefusal?: boolean };
    'subscription/details': { id: SubscriptionId; flashMessageShow?: string };
    'subscription/personalization': { id: SubscriptionId };
    'subscription/delivery-frequency': { id: SubscriptionId };
    'subscription/need-help': { id: SubscriptionId };
    'subscription/add-products': undefined;
    'subscription/edit-products': { id: SubscriptionId };
    'subscription/cancel': { id: SubscriptionId };
    'subscription/onboarding': SubscriptionFlow;
    'subscription/onboarding-pbm': SubscriptionFlow;
    'subscription/onboarding-benvira': SubscriptionFlow;
    'subscription/customize': SubscriptionFlow;
  }

  interface Registrations {
    IListSubscriptionProvider: IListSubscriptionProvider;
    ISubscriptionDetailsProvider: ISubscriptionDetailsProvider;
    IEditProductsProvider: IEditProductsProvider;
    ISubscriptionRepository: ISubscriptionRepository;
    IListSubscriptionController: IListSubscriptionController;
    ISubscriptionDetailsController: ISubscriptionDetailsController;
    ISubscriptionGuardController: { isLoggedIn(): Promise<boolean> };
    ISubscriptionPersonalizationController: ISubscriptionPersonalizationController;
    ISubscriptionCancelController: ISubscriptionCancelController;
    IEditProductController: IEditProductController;
    ISubscriptionFeatureFlagController: { getFlags(keys: readonly string[]): Promise<Flags> };
  }
}
