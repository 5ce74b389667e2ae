import { CustomerError, type Observed, type Observer } from '@zq-bc/ports';

/** Where something can be sent to. What the back end is sent has the state's two letters in `state`. */
export interface Address {
  zipCode: string;
  street: string;
  number: string;
  district: string;
  city: string;
  state: string;
  uf: string;
  complement?: string | null;
}

/** An address of the customer's address book. */
export interface AddressRecord extends Address {
  id: string;
  name: string;
  streetType?: string | null;
  phone?: string | null;
  isDefault: boolean;
  isInActiveSubscription: boolean;
}

export type AddressInput = Partial<Omit<AddressRecord, 'id'>>;
export type CreatedAddress = Pick<
  AddressRecord,
  'id' | 'street' | 'district' | 'city' | 'state' | 'zipCode' | 'isDefault'
>;

/** What a postal code says of an address; empty for a code that stands for none. */
export type ZipCodeAddress = Partial<Pick<Address, 'street' | 'district' | 'city' | 'state' | 'zipCode'>>;

export class ZipCodeNotFoundException extends CustomerError {
  override name = 'ZipCodeNotFoundException';

  constructor() {
    super('CEP não encontrado');
  }
}

export interface AddressRepository {
  createAddress(address: AddressInput): Promise<CreatedAddress>;
  getAddresses(): Promise<AddressRecord[]>;
  /** This and `isDuplicated` look at the addresses as they were last loaded. */
  getCachedAddressById(id: string): Promise<AddressRecord | undefined>;
  getAddressById(id: string): Promise<AddressRecord | undefined>;
  getDefaultAddress(): Promise<AddressRecord | undefined>;
  /**
   * Sends what was changed of the address, and leaves the rest as the back end has it by now. `known`: as it was opened, and
   * what was sent since without an answer (`knownAfter`)
   */
  updateAddress(id: string, address: AddressInput, known?: readonly AddressInput[]): Promise<void>;
  deleteAddress(id: string): Promise<void>;
  setAsDefault(id: string): Promise<void>;
  /** The id of the customer's first address with exactly this postal code. */
  isDuplicated(zipCode: string): Promise<string | undefined>;
}

export interface ZipCodeRepository {
  /** Fails with `ZipCodeNotFoundException` when the back end doesn't know the code. */
  findByZipCode(zipCode: string): Promise<ZipCodeAddress>;
}

/** Where a choice leads: to whoever asked for it, once, and otherwise to the list that it was made from. */
export interface ChoiceStrategy<Choice> {
  add(callback: (choice: Choice, screen?: string) => void): void;
  /** The choice was made on the screen of this key. Once that has closed, it is nobody's any more. */
  execute(choice: Choice, screen?: string): void;
  /** Whether somebody waits for the next choice. */
  isCustom(): boolean;
  /** Forgets whoever waits: the customer has given that choice up. */
  reset(): void;
  defaultNavigation(screen?: string): void;
}

/** Takes the id of the address that the customer chose or created. */
export interface CallbackNavigationStrategy extends ChoiceStrategy<string> {
  execute(addressId?: string, screen?: string): void;
}

/** The address book. What is done to one address is told to the observer of the options. */
export interface AddressesController extends Observed<AddressRecord[]> {
  getAddresses(): Promise<void>;
  getAddressById(id: string): Promise<AddressRecord | undefined>;
  deleteAddress(id: string): Promise<void>;
  setAsDefault(id: string): Promise<void>;
  navigateToSearchByZipCodeScreen(): void;
  navigateToAddressEditScreen(addressId: string): void;
  subscribeOptions(observer: Observer<string>): () => void;
  unsubscribeOptions(): void;
}

/** Has the customer choose an address for whoever asked. */
export interface AddressSelectorController extends Observed<AddressRecord[]> {
  getAddresses(): Promise<void>;
  selectAddress(addressId: string): void;
  navigateToSearchByZipCodeScreen(): void;
}

/** The first step of a new address. */
export interface SearchByZipCodeController extends Observed<ZipCodeAddress> {
  getAddressByZipCode(zipCode: string): Promise<void>;
  /** Goes on with the address, or asks what to do when the customer has one with that postal code. */
  add(address: ZipCodeAddress): Promise<void>;
}

/** What to do with an address whose postal code is in the address book already. */
export interface DuplicatedAddressController {
  keepExistingAddress(addressId: string): void;
  exitWithoutSaving(): void;
  continueRegister(address: ZipCodeAddress): void;
}

export interface AddressCreationController extends Observed<CreatedAddress> {
  createAddress(address: AddressInput, screen: string): Promise<void>;
  getAddressByZipCode(zipCode: string): Promise<void>;
  navigate(addressId: string): void;
  subscribeZipCode(observer: Observer<ZipCodeAddress>): () => void;
  unsubscribeZipCode(): void;
}

export interface AddressEditController extends Observed<AddressInput> {
  getAddressById(id: string): Promise<void>;
  getAddressByZipCode(zipCode: string): Promise<void>;
  /** Gives the failure, if there was one. */
  updateAddress(id: string, address: AddressInput, known?: readonly AddressInput[]): Promise<unknown>;
  navigateToAddressesScreen(): void;
  navigateGoBack(): void;
  subscribeGetAddress(observer: Observer<AddressRecord>): () => void;
  unsubscribeGetAddress(): void;
  subscribeGetZipCode(observer: Observer<ZipCodeAddress>): () => void;
  unsubscribeGetZipCode(): void;
}

/**
 * Opens a screen on which the customer chooses or creates an address. The callback gets its id, and closes that screen
 * by going back.
 */
export interface AddressNavigation {
  navigate(callback: (addressId: string) => void, selectedAddressId?: string): void;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'account/address/addresses-screen': undefined;
    'account/address/search-by-zip-code-screen': undefined;
    'account/address/address-creation-screen': ZipCodeAddress;
    'account/address/address-edition-screen': { addressId: string };
    'account/address/addresses-selection-screen': { selectedAddressId?: string };
    'account/address/duplicated-address-screen': { zipCodeAddress: ZipCodeAddress; addressId: string };
  }

  interface Registrations {
    AddressCreationController: AddressCreationController;
    AddressEditController: AddressEditController;
    AddressOptionsController: AddressesController;
    AddressRepository: AddressRepository;
    AddressSelectionNavigation: AddressNavigation;
    AddressSelectorController: AddressSelectorController;
    AddressesController: AddressesController;
    AddressesNavigation: { navigate(): void };
    CallbackNavigationStrategy: CallbackNavigationStrategy;
    DefaultAddressController: AddressesController;
    DuplicatedAddressController: DuplicatedAddressController;
    SearchByZipCodeController: SearchByZipCodeController;
    /** Begins with the postal code of a new address. */
    ZipCodeNavigationImpl: AddressNavigation;
    ZipCodeRepository: ZipCodeRepository;
  }
}
