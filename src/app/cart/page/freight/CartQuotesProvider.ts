import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { type QueryData, type QueryVariables, query } from '~/app/core/graphql';
import { PlaceProvider, PriceProvider } from '~/app/core/region';
import { AccessAvailabilityProvider, type RegionalProduct } from '../../region';
import { FastDeliveryProvider, getClientType } from '../../shipping';
import { CartProvider } from '../../state';
import { freightEvents } from './freightEvents';
import { showRemoveUnavailableMessage } from './regionalMessages';

interface CartQuotesState {
  /** What the last answer offers. Its list is empty where nothing is delivered. */
  shippings?: QueryData<'list-shipping'>;
  loadingCep: boolean;
  hasFailed: boolean;
  /** The postal code that the customer typed doesn't exist. */
  isInvalidZipCode: boolean;
}

const noQuotes = { shippings: undefined, loadingCep: false, hasFailed: false, isInvalidZipCode: false };
export const COMPLETE_CODE = '00000-000'.length;
/** Of a cart with more products the weight isn't checked. */
const MAX_WEIGHED_LINES = 2;

/** What it costs to deliver the cart. One request runs at a time; the last one has the last postal code and products. */
export class CartQuotesProvider extends CustomerContainer<CartQuotesState> {
  state: CartQuotesState = noQuotes;
  private readonly place = Container.get(PlaceProvider);
  /** What was asked for last, whether it has an answer yet or not. */
  private wanted?: QueryVariables<'list-shipping'>;
  private request?: Promise<unknown>;

  constructor() {
    super();
    // No quote outlives its place.
    this.place.subscribe(() => this.reset());
  }

  /** Asks for quotes where the cart goes, unless they are there. Without a postal code there are none. */
  async getShippingListAndSellersMarketplace(products: readonly RegionalProduct[]): Promise<void> {
    const { zipCode } = this.place.state;
    if (!zipCode) this.reset();
    if (!zipCode || Container.get(CartProvider).state.simpleProductList.length === 0) return;

    const variables = this.getVariables(zipCode);
    if (JSON.stringify(variables) !== JSON.stringify(this.wanted)) {
      this.wanted = variables;
      freightEvents.zipCodeAsked();
      this.request = Promise.all([this.askForLast(), this.checkRegion(products)]);
    }
    await this.request;
  }

  /** Asks once more for what failed. */
  async retry(products: readonly RegionalProduct[]): Promise<void> {
    this.wanted = undefined;
    await this.getShippingListAndSellersMarketplace(products);
  }

  /** Forgets the quotes. A request that runs ends without any, or with those that are asked for meanwhile. */
  override reset(): void {
    this.wanted = undefined;
    this.setState(({ loadingCep }) => ({ ...noQuotes, loadingCep }));
  }

  private getVariables(zipCode: string): QueryVariables<'list-shipping'> {
    const products = Container.get(CartProvider).state.simpleProductList;
    const isWeighed =
      Container.get(FastDeliveryProvider).isValidateWeightEnabled() && products.length <= MAX_WEIGHED_LINES;
    return {
      products,
      zipCode,
      validateWeight: isWeighed || undefined,
      clientType: getClientType(Container.get(BenviraProvider).generateClientType()),
      branchIdBranchStockIdWhenUserOpenApp:
        Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp,
    };
  }

  /** Whoever changes the question while a request runs gets the answer after it. */
  private async askForLast(): Promise<void> {
    if (this.state.loadingCep) return;
    this.setState({ loadingCep: true });
    let asked: typeof this.wanted;
    let shippings: CartQuotesState['shippings'];
    do {
      asked = this.wanted;
      shippings = asked && (await query('list-shipping', asked, { fetchPolicy: 'no-cache' }));
    } while (asked !== this.wanted);
    this.setState({ shippings, loadingCep: false, hasFailed: Boolean(asked && !shippings) });
    if (shippings) freightEvents.quoted(shippings);
  }

  private async checkRegion(products: readonly RegionalProduct[]): Promise<void> {
    const region = Container.get(AccessAvailabilityProvider);
    if (!(await region.shouldValidateCart(products))) return;
    await region.checkProductsAvailability(products);
    freightEvents.regionChanged();
    if (region.hasUnavailableProductsOnCart()) {
      freightEvents.unavailableProductsShown();
      showRemoveUnavailableMessage();
    }
  }
}
