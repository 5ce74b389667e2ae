import { isCartWeighed } from '@zq-bc-delivery/business-impl/contracts';
import { BenviraProvider } from '~/app/benefits';
import { CartProvider, findCartItem, toCartItem } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import type { QueryData, QueryVariables } from '~/app/core/graphql';
import { askAhead, LiveQuery } from '~/app/core/query';
import { PlaceProvider, PriceProvider } from '~/app/core/region';
import { freightEvents } from '../../freightEvents';
import { AccessAvailabilityProvider, type RegionalProduct } from '../../region';
import { FastDeliveryProvider, getClientType } from '../../shipping';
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

/** What it costs to deliver the cart to the place that counts. */
export class CartQuotesProvider extends CustomerContainer<CartQuotesState> {
  state: CartQuotesState = noQuotes;
  /** Nothing of the cart is said or opened over the page that the customer has gone to. */
  isOnScreen = false;
  private readonly place = Container.get(PlaceProvider);
  private readonly question = new LiveQuery('list-shipping', { fetchPolicy: 'no-cache' });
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

    if (!this.question.isAbout(this.getVariables(zipCode))) {
      freightEvents.zipCodeAsked();
      this.request = Promise.all([this.ask(), this.checkRegion(products)]);
    }
    await this.request;
  }

  /** Asks for quotes while the cart is still on its way; they hold if its products and their prices are as before. */
  askAhead(): void {
    const { zipCode } = this.place.state;
    const { cart, simpleProductList } = Container.get(CartProvider).state;
    if (!zipCode || !cart) return;
    const products = cart.products.flatMap(product => {
      const qty = findCartItem(simpleProductList, product)?.qty;
      return qty ? { ...toCartItem(product), qty } : [];
    });
    const question = this.getVariables(zipCode, products);
    const isOther = products.length < simpleProductList.length;
    if (products.length === 0 || isOther || this.question.isAbout(question)) return;
    const region = question.branchIdBranchStockIdWhenUserOpenApp ?? null;
    void askAhead('list-shipping', question, region, 'no-cache');
  }

  /** Asks once more for what failed. */
  async retry(products: readonly RegionalProduct[]): Promise<void> {
    this.question.reset();
    await this.getShippingListAndSellersMarketplace(products);
  }

  /** Forgets the quotes, and those that are on their way. */
  override reset(): void {
    this.question.reset();
    this.setState(noQuotes);
  }

  private getVariables(
    zipCode: string,
    products = Container.get(CartProvider).state.simpleProductList,
  ): QueryVariables<'list-shipping'> {
    const isWeighed =
      Container.get(FastDeliveryProvider).isValidateWeightEnabled() && isCartWeighed(products);
    return {
      products,
      zipCode,
      validateWeight: isWeighed || undefined,
      clientType: getClientType(Container.get(BenviraProvider).generateClientType()),
      branchIdBranchStockIdWhenUserOpenApp:
        Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp,
    };
  }

  private async ask(): Promise<void> {
    this.setState({ loadingCep: true });
    const answer = await this.question.ask(() => this.getVariables(this.place.state.zipCode));
    if (!answer) return;
    const shippings = answer.error ? undefined : answer.data;
    this.setState({ shippings, loadingCep: false, hasFailed: !shippings });
    if (shippings) freightEvents.cartQuoted(shippings);
  }

  private async checkRegion(products: readonly RegionalProduct[]): Promise<void> {
    const region = Container.get(AccessAvailabilityProvider);
    if (!(await region.shouldValidateCart(products))) return;
    await region.checkProductsAvailability(products);
    freightEvents.regionChanged();
    if (this.isOnScreen && region.hasUnavailableProductsOnCart()) {
      freightEvents.unavailableProductsShown();
      showRemoveUnavailableMessage();
    }
  }
}
