import { GlobalAddressProvider, SelectedAddressType } from '~/app/core/address';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { toOnlyNumbers } from '~/app/core/format';
import {
  type Hooks,
  type QueryData,
  type QueryName,
  type QueryVariables,
  query,
  type RequestFailure,
} from '~/app/core/graphql';
import { LocationProvider } from '~/app/core/location';
import { captureException } from '~/app/core/logging';
import { RemoteConfigService } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import type { CartItem } from '../state';
import { FastDeliveryProvider } from './FastDeliveryProvider';
import { getClientType, isFastDelivery } from './quoteRules';
import { noPlace, type ShippingState } from './shippingState';

type FoundAddress = NonNullable<QueryData<'address-by-zipcode'>['addressByZipCode']>;
type RegionSearch = Hooks<QueryData<'stores-by-neighborhood'>>;

/** Kinds of question, with what tells screens that one is open. */
const loadingMarks = {
  address: 'loadingAddress',
  region: 'loadingAddress',
  shipping: 'loadingShipping',
  stores: 'loadingStores',
} as const;
type Question = keyof typeof loadingMarks;

const { FAST_DELIVERY } = ANALYTICS_STRINGS.DELIVERY;
const zipCodeLength = 8;
const CLIENT_TYPE = 'APP';

const codesOf = (products: readonly CartItem[]) =>
  products.map(({ sku, skuString }) => sku ?? skuString).join();

const fastDeliveryShown = {
  screenName: '/produto',
  eventCategory: 'delivery_type',
  eventAction: 'exibiu',
  eventLabel: 'fast_delivery_pdp',
};

const isSameCode = (one?: string | null, other?: string | null) =>
  toOnlyNumbers(one) === toOnlyNumbers(other);

/**
 * What delivery costs and where products can be picked up, for one postal code and one set of products at a time.
 * Quotes and stores never outlive the question that they answer.
 */
export class ShippingProvider extends CustomerContainer<ShippingState> {
  private readonly remoteConfig = Container.get(RemoteConfigService);
  private readonly analytics = Container.get(AnalyticsService);
  /** The open questions; answers to any other come too late. */
  private latest: Partial<Record<Question, object>> = {};
  private running = 0;
  /** What the quotes and the stores on show are for. */
  private quotedCode = '';
  private searchedCode = '';

  state: ShippingState = {
    ...noPlace,
    products: [],
    loadingAddress: false,
    loadingShipping: false,
    loadingStores: false,
    isQueryLoading: false,
    disabledShipping: this.remoteConfig.getBoolean('disable_zip_code_check_shipping'),
    disabledStore: this.remoteConfig.getBoolean('disable_zip_code_check_store'),
    showPharmacyPartial: this.remoteConfig.getBoolean('enable_farmacias_estoque_parcial_feature'),
  };

  constructor() {
    super();
    this.updateZipCodeFromGlobalAddress();
  }

  /** Another product starts without quotes and stores. */
  override setState(
    change: Partial<ShippingState> | ((state: ShippingState) => Partial<ShippingState>),
  ): void {
    super.setState(state => {
      const next = typeof change === 'function' ? change(state) : change;
      const isOther = next.products && codesOf(next.products) !== codesOf(state.products);
      return isOther ? { listShipping: [], listStores: [], ...next } : next;
    });
  }

  isDisabledShipping = (): boolean => this.state.disabledShipping;
  isDisabledStore = (): boolean => this.state.disabledStore;
  isValidZipcode = (text: string): boolean => toOnlyNumbers(text).length === zipCodeLength;

  updateZipCodeFromGlobalAddress(): void {
    const zipCode = Container.get(GlobalAddressProvider).getSelectedAddress()?.zipCode;
    if (zipCode) this.setState({ zipCode });
  }

  getLocation(): void {
    const located = Container.get(LocationProvider).getLocation();
    located.then(({ location = null }) => this.setState({ location })).catch(captureException);
  }

  /** Fetches the default address of a customer who is logged in. */
  async defaultAddressQuery(): Promise<void> {
    const session = Container.get(UserProvider);
    if (session.isLogged()) await session.getUserAddress();
  }

  /** Whether the postal code is that of a street or a town. */
  async isValidAddressByZipCode(zipCode: string): Promise<boolean> {
    const answer = await query('address-by-zipcode', { zipCode }, { fetchPolicy: 'no-cache' });
    const { city, district, state, street } = answer?.addressByZipCode ?? {};
    return Boolean(city || district || state || street);
  }

  /**
   * Finds the postal code's address. It becomes the selected delivery address when the customer has just typed the
   * code; else the address that is selected already stays in force.
   */
  async getAddressByZipCode(zipCode = this.state.zipCode): Promise<void> {
    if (!zipCode) return;
    const selection = Container.get(GlobalAddressProvider);
    const { submitZipCode, selectedAddress } = selection.state;
    await this.ask('address', 'address-by-zipcode', { zipCode }, answer => {
      const { address } = this.state;
      if (!answer) return { address: isSameCode(address?.zipCode, zipCode) ? address : null };
      const found = answer.addressByZipCode;
      if (!selection.isZipcodeAllowed()) {
        // The mark was for this code: the next one isn't typed for a selection.
        if (submitZipCode) selection.setState({ submitZipCode: false });
        return { address: found };
      }
      if (found && submitZipCode) this.select(found);
      else if (found && selectedAddress?.zipCode)
        return { address: selectedAddress, zipCode: selectedAddress.zipCode };
      return { address: found ?? address };
    });
  }

  /** False when the question got no answer. */
  async getShippingList(): Promise<boolean> {
    const { zipCode, products } = this.state;
    if (!zipCode) return true;
    const variables = {
      products: [...products],
      zipCode,
      clientType: getClientType(CLIENT_TYPE),
      validateWeight: Container.get(FastDeliveryProvider).isValidateWeightEnabled() || undefined,
    };
    const { error } = await this.ask('shipping', 'list-shipping', variables, answer => {
      if (!this.isAbout(zipCode, products)) return {};
      if (!answer) return isSameCode(this.quotedCode, zipCode) ? {} : { listShipping: [] };
      this.quotedCode = zipCode;
      for (const quote of answer.listShipping) {
        if (isFastDelivery(quote)) this.analytics.sendEvent(FAST_DELIVERY, fastDeliveryShown);
      }
      return { listShipping: answer.listShipping, hasAddress: true, showButtonChange: true };
    });
    return !error;
  }

  /** False when the question got no answer. */
  async getStoresByLocation(): Promise<boolean> {
    const zipCode = this.state.zipCode || Container.get(UserProvider).state.defaultAddress?.zipCode;
    if (!zipCode) return true;
    const { products, location } = this.state;
    const variables = { products: [...products], location: { ...location, zipCode } };
    const { error } = await this.ask('stores', 'stores-by-location', variables, answer => {
      if (!this.isAbout(zipCode, products)) return {};
      if (!answer) return isSameCode(this.searchedCode, zipCode) ? {} : { listStores: [] };
      this.searchedCode = zipCode;
      return { listStores: answer.storesByLocation.nearZipCodeStores };
    });
    return !error;
  }

  /** Cities of the chosen state, and their stores. */
  async getCity(city: string, products: CartItem[], onSuccess: RegionSearch['onSuccess']): Promise<void> {
    const { abbreviationState: state } = this.state;
    if (state) await this.searchRegion({ state, city, products }, { onSuccess });
  }

  async getNeighborhood(
    city: string,
    neighborhood: string,
    products: CartItem[],
    onSuccess: RegionSearch['onSuccess'],
    onError?: RegionSearch['onError'],
  ): Promise<void> {
    const { abbreviationState: state } = this.state;
    if (state) await this.searchRegion({ state, city, neighborhood, products }, { onSuccess, onError });
  }

  async getStoresByNeighborhood(
    state: string,
    city: string,
    neighborhood: string,
    products: CartItem[],
    onSuccess: RegionSearch['onSuccess'],
    onError?: RegionSearch['onError'],
  ): Promise<void> {
    await this.searchRegion({ state, city, neighborhood, products }, { onSuccess, onError });
  }

  /** Forgets the customer's place. */
  override reset(): void {
    this.latest = {};
    this.setState({ ...noPlace, loadingAddress: false, loadingShipping: false, loadingStores: false });
  }

  /** Whether the screens still show this postal code and these products. */
  private isAbout(zipCode: string, products: readonly CartItem[]): boolean {
    const { state } = this;
    return isSameCode(state.zipCode || zipCode, zipCode) && codesOf(state.products) === codesOf(products);
  }

  private select(found: FoundAddress): void {
    const address = {
      ...found,
      uf: found.uf || found.state,
      name: found.street,
      type: SelectedAddressType.ZIPCODE_SEARCH,
    };
    Container.get(GlobalAddressProvider).setSelectedAddress(address).catch(captureException);
  }

  /** Each search answers its own caller, whatever else is searched meanwhile. */
  private async searchRegion(
    variables: QueryVariables<'stores-by-neighborhood'>,
    { onSuccess, onError }: RegionSearch,
  ): Promise<void> {
    const { data, error } = await this.ask('region', 'stores-by-neighborhood', variables, () => ({}));
    if (data) onSuccess?.(data);
    else if (error) onError?.(error);
  }

  /** Asks, and takes the answer, or none after a failure, unless a later question of the kind has overtaken it. */
  private async ask<Name extends QueryName>(
    kind: Question,
    name: Name,
    variables: QueryVariables<Name>,
    take: (answer: QueryData<Name> | undefined) => Partial<ShippingState>,
  ): Promise<{ data?: QueryData<Name>; error?: RequestFailure }> {
    const mark = loadingMarks[kind];
    const question = {};
    this.latest[kind] = question;
    this.running += 1;
    this.setState({ [mark]: true, isQueryLoading: true });
    let error: RequestFailure | undefined;
    const data = await query(name, variables, {
      fetchPolicy: 'no-cache',
      onError: failure => {
        error = failure;
      },
    });
    this.running -= 1;
    const isLatest = this.latest[kind] === question;
    this.setState({ ...(isLatest && { ...take(data), [mark]: false }), isQueryLoading: this.running > 0 });
    return { data, error };
  }
}
