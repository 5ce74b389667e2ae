import { isKnownPlace } from '@zq-bc-delivery/business-impl/contracts';
import { GlobalAddressProvider, ZipCodeProvider } from '~/app/core/address';
import type { CartItem } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { isSameZipCode, toOnlyNumbers } from '~/app/core/format';
import { type Hooks, type QueryData, type QueryVariables, query } from '~/app/core/graphql';
import { LocationProvider } from '~/app/core/location';
import { captureException } from '~/app/core/logging';
import { askAhead, LiveQuery } from '~/app/core/query';
import { type BranchStockPair, PlacedContainer, PriceProvider } from '~/app/core/region';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import { freightEvents } from '../freightEvents';
import { FastDeliveryProvider } from './FastDeliveryProvider';
import { getClientType } from './getClientType';
import { noAnswers, noPlace, type ShippingState } from './shippingState';

type RegionSearch = Hooks<QueryData<'stores-by-neighborhood'>>;
type ShippingChange = Partial<Omit<ShippingState, 'zipCode'>>;
type LoadingMark = 'loadingAddress' | 'loadingShipping' | 'loadingStores';

const zipCodeLength = 8;
const CLIENT_TYPE = 'APP';
const options = { fetchPolicy: 'no-cache' } as const;

/**
 * What delivery costs and where products can be picked up, for the place in force and one set of products at a time.
 * Quotes and stores never outlive the question that they answer.
 */
export class ShippingProvider extends PlacedContainer<ShippingState, 'zipCode'> {
  private readonly addresses = new LiveQuery('address-by-zipcode', options);
  private readonly quotes = new LiveQuery('list-shipping', options);
  private readonly stores = new LiveQuery('stores-by-location', options);
  private readonly running: LoadingMark[] = [];

  state: ShippingState = {
    ...noPlace,
    zipCode: '',
    products: [],
    loadingAddress: false,
    loadingShipping: false,
    loadingStores: false,
    isQueryLoading: false,
    disabledShipping: isOn('disable_zip_code_check_shipping'),
    disabledStore: isOn('disable_zip_code_check_store'),
    showPharmacyPartial: isOn('enable_farmacias_estoque_parcial_feature'),
  };

  constructor() {
    super();
    this.followPlace('zipCode', { ...noAnswers, address: null });
  }

  isDisabledShipping = (): boolean => this.state.disabledShipping;
  isDisabledStore = (): boolean => this.state.disabledStore;
  isValidZipcode = (text: string): boolean => toOnlyNumbers(text).length === zipCodeLength;

  /** Other products, another quantity or another price start without quotes and stores. */
  override setState(change: ShippingChange | ((state: ShippingState) => ShippingChange)): void {
    super.setState(state => {
      const next = typeof change === 'function' ? change(state) : change;
      return next.products && !this.isAbout(next.products) ? { ...noAnswers, ...next } : next;
    });
  }

  isAbout(products: readonly CartItem[]): boolean {
    return JSON.stringify(products) === JSON.stringify(this.state.products);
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

  /** Whether the postal code is that of a street or a town; nothing when it could not be asked for. */
  async isValidAddressByZipCode(zipCode: string): Promise<boolean | undefined> {
    const answer = await Container.get(ZipCodeProvider).findZipCode(zipCode);
    if (answer.error) return undefined;
    return isKnownPlace(answer.data.addressByZipCode);
  }

  /** Finds the address of the postal code in force: the selected one, or what is known of the code. */
  async getAddressByZipCode(): Promise<void> {
    const address = this.findSelectedAddress();
    if (address) {
      this.setState({ address });
      return;
    }
    const answer = await this.during('loadingAddress', () =>
      this.addresses.ask(() => (this.state.zipCode ? { zipCode: this.state.zipCode } : null)),
    );
    if (answer && !answer.error) this.setState({ address: answer.data.addressByZipCode });
  }

  /** False when the question got no answer. */
  async getShippingList(): Promise<boolean> {
    const answer = await this.during('loadingShipping', () =>
      this.quotes.ask(() => (this.state.zipCode ? this.getQuoteQuestion(this.state.products) : null)),
    );
    if (answer && !answer.error) {
      freightEvents.productQuoted(answer.data);
      this.setState({ listShipping: answer.data.listShipping, hasAddress: true, showButtonChange: true });
    }
    return !answer?.error;
  }

  /** False when the question got no answer. */
  async getStoresByLocation(): Promise<boolean> {
    const answer = await this.during('loadingStores', () =>
      this.stores.ask(() => (this.state.zipCode ? this.getStoreQuestion(this.state.products) : null)),
    );
    if (answer && !answer.error)
      this.setState({ listStores: answer.data.storesByLocation.nearZipCodeStores });
    return !answer?.error;
  }

  /** Asks what a product's page will ask once the region is known, for the region that it is likely to be. */
  askAhead(products: readonly CartItem[], region: BranchStockPair): void {
    const { zipCode } = this.state;
    if (!zipCode) return;
    const { fetchPolicy } = options;
    if (!this.findSelectedAddress()) void askAhead('address-by-zipcode', { zipCode }, region, fetchPolicy);
    void askAhead('list-shipping', this.getQuoteQuestion(products, region), region, fetchPolicy);
    void askAhead('stores-by-location', this.getStoreQuestion(products), region, fetchPolicy);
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
    for (const question of [this.addresses, this.quotes, this.stores]) question.reset();
    this.setState(noPlace);
  }

  /** The selected address, where its postal code is the one in force. */
  private findSelectedAddress() {
    const { selectedAddress } = Container.get(GlobalAddressProvider).state;
    return isSameZipCode(selectedAddress?.zipCode, this.state.zipCode) ? selectedAddress : undefined;
  }

  private getStoreQuestion(products: readonly CartItem[]): QueryVariables<'stores-by-location'> {
    const { location, zipCode } = this.state;
    return { products: [...products], location: { ...location, zipCode } };
  }

  private getQuoteQuestion(
    products: readonly CartItem[],
    region = Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp,
  ): QueryVariables<'list-shipping'> {
    return {
      products: [...products],
      zipCode: this.state.zipCode,
      clientType: getClientType(CLIENT_TYPE),
      validateWeight: Container.get(FastDeliveryProvider).isValidateWeightEnabled() || undefined,
      branchIdBranchStockIdWhenUserOpenApp: region,
    };
  }

  /** Each search answers its own caller, whatever else is searched meanwhile. */
  private async searchRegion(
    variables: QueryVariables<'stores-by-neighborhood'>,
    { onSuccess, onError }: RegionSearch,
  ): Promise<void> {
    const answer = await this.during('loadingAddress', () =>
      query('stores-by-neighborhood', variables, options),
    );
    if (answer.error) onError?.(answer.error);
    else onSuccess?.(answer.data);
  }

  /** Marks what is loading until the last work of its kind has ended. */
  private async during<Result>(mark: LoadingMark, work: () => Promise<Result>): Promise<Result> {
    const show = () =>
      this.setState({ [mark]: this.running.includes(mark), isQueryLoading: this.running.length > 0 });
    this.running.push(mark);
    show();
    try {
      return await work();
    } finally {
      this.running.splice(this.running.indexOf(mark), 1);
      show();
    }
  }
}
