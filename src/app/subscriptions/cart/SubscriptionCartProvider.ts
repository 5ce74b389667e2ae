import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import {
  type Answered,
  type MutationData,
  mutateOrThrow,
  RequestFailure,
  withCallbacks,
} from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import type { Address } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';

/** A product that comes again and again. */
export interface SubscriptionCartItem {
  /** The product's, as text */
  sku: string;
  quantity: number;
  /** Week of the month in which it comes, 1 to 4 */
  period: number;
  /** Days between two deliveries */
  frequency: number;
  /** Whom the laboratory's discount is registered to; only digits */
  cpfPbm?: string;
}

interface SubscriptionCart {
  /** One for each sku */
  items: readonly SubscriptionCartItem[];
  subscriptionCartToken?: string;
  /** Where the subscription is delivered */
  address?: Address;
  /** The back end has yet to hear of the last change. */
  isUnsent?: boolean;
}

type Callback = () => void;
type Edit = (items: readonly SubscriptionCartItem[]) => readonly SubscriptionCartItem[];

const STORED = 'subscription-cart';

const without = (items: readonly SubscriptionCartItem[], sku: string) =>
  items.filter(item => item.sku !== sku);

const dropped = () => ({ error: new RequestFailure(new Error('The subscription cart has another owner')) });

/**
 * What of the cart comes again and again. The back end gets the whole list each time, one change after the other, so
 * that an answer that got lost does no harm.
 */
export class SubscriptionCartProvider extends CustomerContainer<SubscriptionCart> {
  state: SubscriptionCart = { items: [] };
  private readonly store = Container.get(LocalDataSource);
  /** Replaced with each reset: what was asked for before it counts no more. */
  private owner = {};
  private lastChange: Promise<unknown> = this.restore();

  isEmpty = (): boolean => this.state.items.length === 0;
  getItem = (sku: string): SubscriptionCartItem | undefined =>
    this.state.items.find(item => item.sku === sku);
  hasItem = (sku: string, callback: (hasItem: boolean) => void): void =>
    callback(this.getItem(sku) !== undefined);
  wasProductRemoved = (sku: string): boolean => !this.getItem(sku);

  getAddress = (): Address | undefined => this.state.address;
  setAddress(address?: Address | null): void {
    this.setState({ address: address ?? undefined });
    this.keep();
  }

  /** Takes a product in, or what has changed of one. The first one opens the back end's cart. */
  saveItem(item: SubscriptionCartItem): Promise<Answered<void>> {
    return this.change(items =>
      items.some(({ sku }) => sku === item.sku)
        ? items.map(held => (held.sku === item.sku ? item : held))
        : [...items, item],
    );
  }

  /** The same for those who hand over callbacks. */
  updateSubscriptionCart = (
    item: SubscriptionCartItem,
    onSuccess?: Callback,
    onError?: Callback,
  ): Promise<void> => withCallbacks(() => this.saveItem(item))({ onSuccess, onError })();
  createSubscriptionCart = this.updateSubscriptionCart;

  /** For a product whose units the customer has changed in the cart: as many come each time. */
  updateQuantity(sku: string, quantity: number): Promise<void> {
    return this.follow(items =>
      items.map(item => (item.sku === sku && item.quantity !== quantity ? { ...item, quantity } : item)),
    );
  }

  async deleteItemSubscriptionCart(sku: string): Promise<void> {
    await this.change(items => without(items, sku));
  }

  /** The cart's prices follow a laboratory's discount. */
  handleActivatePbmDiscount = (): void => void Container.get(CartProvider).queryCart();

  handleDeactivatePbmDiscount(sku: string): void {
    void this.follow(items =>
      items.map(item => (item.sku === sku && item.cpfPbm ? { ...item, cpfPbm: undefined } : item)),
    );
  }

  /** Nothing comes again that isn't bought now. A product that is on its way into the cart stays as it is. */
  async revalidateCart(): Promise<void> {
    const cart = Container.get(CartProvider);
    await Promise.all([cart.loadLocalSimpleProductList(), this.lastChange]);
    if (cart.state.loading) return;
    const units = new Map(
      cart.state.simpleProductList.map(({ sku, skuString, qty }) => [String(sku ?? skuString), qty]),
    );
    const checked = this.state.items;
    await this.follow(items =>
      items.flatMap(item => {
        const inCart = units.get(item.sku) ?? 0;
        if (!checked.includes(item) || inCart >= item.quantity) return item;
        return inCart ? { ...item, quantity: inCart } : [];
      }),
    );
  }

  /** Tells the back end before an order what comes again, as the customer last set it. False when it can't be told. */
  async settle(): Promise<boolean> {
    await this.revalidateCart();
    return !this.state.isUnsent;
  }

  resetSubscriptionCart(): void {
    this.reset();
  }

  override reset(): void {
    this.owner = {};
    this.resetState();
    void this.store.remove(STORED);
  }

  /** Sends what `edit` makes of the products. When that fails, they stay as they were. */
  private change(edit: Edit): Promise<Answered<void>> {
    return this.inTurn(() => this.save(edit(this.state.items)));
  }

  /** Follows what has happened to the products elsewhere. It holds even while the back end can't be told. */
  private async follow(edit: Edit): Promise<void> {
    await this.inTurn(() => {
      const items = edit(this.state.items);
      if (!this.isHeld(items)) {
        this.setState({ items, isUnsent: true });
        this.keep();
      }
      return this.save(items);
    });
  }

  private inTurn(run: () => Promise<Answered<void>>): Promise<Answered<void>> {
    const { owner } = this;
    const turn = this.lastChange.then(() => (owner === this.owner ? run() : dropped()));
    this.lastChange = turn.catch(captureException);
    return turn;
  }

  private isHeld(items: readonly SubscriptionCartItem[]): boolean {
    const { items: held } = this.state;
    return items.length === held.length && items.every((item, index) => item === held[index]);
  }

  private async save(items: readonly SubscriptionCartItem[]): Promise<Answered<void>> {
    const { owner } = this;
    const { isUnsent, subscriptionCartToken: subscriptionTokenCart } = this.state;
    if (!isUnsent && this.isHeld(items)) return { data: undefined };
    const variables = { items: [...items], subscriptionTokenCart };
    let answer: MutationData<'save-subscription-cart'>;
    try {
      answer = await mutateOrThrow('save-subscription-cart', variables, { whenLost: 'repeat' });
    } catch (error) {
      return { error: error as RequestFailure };
    }
    if (owner !== this.owner) return dropped();
    const { subscriptionTokenCart: subscriptionCartToken } = answer.saveSubscriptionCart;
    this.setState({ items, subscriptionCartToken, isUnsent: undefined });
    this.keep();
    // What comes again has a price of its own.
    Container.get(CartProvider).refresh();
    return { data: undefined };
  }

  private keep(): void {
    this.store.set(STORED, this.state).catch(captureException);
  }

  /** The cart's products are on the phone too: after a restart they are still subscribed. */
  private async restore(): Promise<void> {
    const { owner } = this;
    const stored = await this.store.get<SubscriptionCart>(STORED);
    if (stored && owner === this.owner) this.setState(stored);
  }
}
