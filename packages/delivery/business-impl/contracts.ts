import type { PackageCartProduct } from '@zq-bc/ports';
import type { AddressRecord } from '@zq-bc-account/business-impl/contracts';
import type { Endpoints, SimpleProductInput } from './endpoints.generated';

export * from './rules';

/** An address to deliver to. That of a postal code or a position has no number, and no place in the address book. */
export interface DeliveryAddress extends Partial<AddressRecord> {
  zipCode: string;
}

export type ZipCodeAnswer = NonNullable<
  Endpoints['RetrieveAddressRepository.getAddressByZipCode']['data']['addressByZipCode']
>;

/** The cart's products and the place, as the back end is asked for delivery options. */
export type DeliveryMethodsPayload = Endpoints['DeliveryMethodsRepository.getMethods']['variables'];
export type DeliveryMethod =
  Endpoints['DeliveryMethodsRepository.getMethods']['data']['listShipping'][number];

export type ProductInput = SimpleProductInput;
export interface ProductAvailability {
  sku: string;
  available: boolean;
}

/** What the rules of access-availability delivery read of a product. */
export interface EligibleProduct extends PackageCartProduct {
  availability?: { hasStock?: boolean | null } | null;
}

export interface DeliveryFeatureFlagController {
  /** False when the switch can't be read. */
  isFeatureFlagEnabled(key: string): Promise<boolean>;
  isGlobalAddressEnabled(): Promise<boolean>;
  isAccessAvailabilityEnabled(): Promise<boolean>;
}

/** Keeps the address that the customer chose for the whole app. Who chooses one tells "DeliveryPlace". */
export interface DeliveryAddressController {
  getDeliveryAddress(): Promise<DeliveryAddress | null>;
  /** Without an address the choice is forgotten. */
  setDeliveryAddress(address: DeliveryAddress | null): Promise<void>;
}

export interface GlobalAddressTooltipController {
  setTooltipViewed(): Promise<void>;
  isTooltipViewed(): Promise<boolean>;
}

export interface RetrieveAddressController {
  /** The address where the phone is. */
  getAddressByLocation(): Promise<DeliveryAddress>;
  getAddressByZipCode(zipCode: string): Promise<ZipCodeAnswer>;
  /** Those of the address book, the default one first. */
  getUserAddresses(): Promise<AddressRecord[]>;
}

export interface ZipCodeAllowedController {
  isZipCodeAllowed(zipCode: string): Promise<boolean>;
}

export interface DeliveryMethodsController {
  getMethods(payload: DeliveryMethodsPayload): Promise<DeliveryMethod[]>;
}

/** Rules for products that are sold only where the delivery's postal code gives access to them. */
export interface AccessAvailabilityController {
  isProductEligible(product?: EligibleProduct | null): Promise<boolean>;
  hasThermolabileProduct(products: readonly EligibleProduct[]): boolean;
  hasAccessAvailabilityProduct(products: readonly EligibleProduct[]): boolean;
  isCartEligible(): Promise<boolean>;
  /** False while no delivery address is kept. */
  checkProductsAvailability(products: ProductInput[]): Promise<ProductAvailability[] | false>;
}

export interface DeliveryAnalyticsController {
  sendEvent(name: string, params: object): Promise<void>;
  eventClickGlobalAddressHeader(hasAddress?: boolean): Promise<void>;
  eventSelectedByCurrentLocation(label: string): Promise<void>;
  eventSelectedBySearch(label: string): Promise<void>;
  eventSelectedByRegister(label: string): Promise<void>;
  eventClickConsultZipCode(): Promise<void>;
  eventChangeZipCode(label: string): Promise<void>;
  eventScreenConsultFreight(): Promise<void>;
}

export type DeliveryAddressRepository = DeliveryAddressController;
export type GlobalAddressTooltipRepository = GlobalAddressTooltipController;

export interface RetrieveAddressRepository extends Omit<RetrieveAddressController, 'getAddressByLocation'> {
  getAddressByLocation(latitude: number, longitude: number): Promise<DeliveryAddress>;
}

export interface ZipCodeAllowedRepository {
  checkHasZipCodeAllowed(zipcode: string): Promise<boolean>;
  /** Whether the back end leaves any postal code out. */
  hasZipcodeRanges(): Promise<boolean>;
}

export interface AccessAvailabilityRepository {
  getProductsAvailability(products: ProductInput[], zipCode: string): Promise<ProductAvailability[]>;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'delivery/global-address-bottom-sheet': undefined;
    'delivery/select-zipcode-bottom-sheet': undefined;
  }

  interface Registrations {
    AccessAvailabilityController: AccessAvailabilityController;
    AccessAvailabilityRepository: AccessAvailabilityRepository;
    DeliveryAddressController: DeliveryAddressController;
    DeliveryAddressRepository: DeliveryAddressRepository;
    DeliveryAnalyticsController: DeliveryAnalyticsController;
    DeliveryFeatureFlagController: DeliveryFeatureFlagController;
    DeliveryMethodsController: DeliveryMethodsController;
    DeliveryMethodsRepository: DeliveryMethodsController;
    GlobalAddressNavigation: { navigate(): void };
    GlobalAddressTooltipController: GlobalAddressTooltipController;
    GlobalAddressTooltipRepository: GlobalAddressTooltipRepository;
    RetrieveAddressController: RetrieveAddressController;
    RetrieveAddressRepository: RetrieveAddressRepository;
    SelectZipCodeNavigation: { navigate(): void };
    ZipCodeAllowedController: ZipCodeAllowedController;
    ZipCodeAllowedRepository: ZipCodeAllowedRepository;
  }
}
