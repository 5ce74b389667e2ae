/** What the host's own features do for the packages. */
export interface HomeController {
  /** `message`: what the customer has achieved, told there. */
  goToHome(message?: string): Promise<void>;
  goToMoreMenu(): Promise<void>;
}

export interface MoreMenuNavigation {
  navigate(): void;
}

/** Has the customer choose a payment card for the club. */
export interface AccountNavigation {
  navigateToAccount(): void;
  navigateToAccountUpdateCard(): void;
}

export interface OfferController {
  navigate(): void;
  navigateToActivatedOffers(offers: unknown[]): void;
}

export interface CatalogNavigationController {
  navigateBySku(sku: string): void;
  /** Opens the products of an offer. */
  navigateByOfferOnlyForLegacy(
    code: string,
    sectionId: string,
    sectionName: string,
    title: string,
    percentage: string,
  ): void;
  navigateBySearchParams(params: object): void;
}

export interface CarrinhoRepository {
  /** An empty text while there is no cart. */
  getToken(): { token: string };
  getProducts(): never;
}

export interface CartButtonState {
  count: number;
  label: string;
}

export interface CartButtonController {
  /** Reports every change of the cart from now on, until the returned function is called. */
  subscribe(listener: (state: CartButtonState) => void): () => void;
  onLoad(): Promise<void>;
  navigateToCart(): void;
}

export interface CartNavigation {
  navigate(): void;
}

export interface PackageCartProduct {
  sku?: number | null;
  skuString?: string | null;
  qty?: number | null;
  nrp?: string | null;
  seller?: { id?: string | null; name?: string | null } | null;
  price?: { value?: number | null } | null;
  codTarja?: string | number | null;
  cdSubCategoria?: number | null;
  accessAvailability?: boolean | null;
}

export interface PackageCart {
  products: PackageCartProduct[];
  coupon?: unknown;
  total?: unknown;
}

export interface CartController {
  /** The cart as the back end has it, or the last one that could be read. */
  getCart(): Promise<PackageCart | undefined>;
  updateProducts(products: unknown[]): Promise<void>;
}

export interface CartResult {
  cart: { cart: { products: PackageCartProduct[] } };
}

/** Holds what the host's cart page last loaded. */
export interface CartRepository {
  setCart(result: CartResult): void;
  getCart(): CartResult | null;
}

export interface Medication {
  readonly sku: number;
  isControlled(): boolean;
  isPrescriptionOnly(): boolean;
}

export interface CartMedicationRepository {
  getMedications(): Medication[];
}

/** What the customer allows. */
export interface LgpdConsents<Answer = boolean> {
  email: Answer;
  appNotification: Answer;
  pbm: Answer;
  siteAppPharmacy: Answer;
  sms: Answer;
  phone: Answer;
}

export interface LgpdConsentsRepository {
  /** Whether the back end has recorded the consents. */
  setConsents(consents: Partial<LgpdConsents>): Promise<boolean>;
  getConsents(): Promise<LgpdConsents>;
}

/** What a customer can do with a store. */
export interface StoreActions {
  /** Lets the customer choose an app that shows the way. */
  showRoute(place: { latitude: string; longitude: string }): void;
  /** Opens the offers flyer of a price range. */
  showFlyer(priceRange: number): void;
  call(phone: string): void;
  writeTo(mobilePhone: string): void;
}

/** The talk with customer service. */
export interface ChatNavigation {
  isOffered(): Promise<boolean>;
  navigate(): void;
}

/** How the customer named the place where they want to be served. */
export type PlaceOrigin = 'zipCode' | 'position' | 'addressBook';

/** The one place that prices, stock and delivery follow in the whole app. */
export interface DeliveryPlace {
  choose(address: { zipCode: string }, origin: PlaceOrigin): void;
}
