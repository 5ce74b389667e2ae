import { knownAfter } from '@zq-bc/ports';
import { correctProducts } from '@zq-bc-subscription/business-impl/contracts';
import type { Product } from '~/app/catalogue';
import { Container } from '~/app/core/container';
import { StateContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { SubscriptionDetailsProvider } from '../data/SubscriptionDetailsProvider';
import { SubscriptionProvider } from '../data/SubscriptionProvider';
import type { SubscriptionProduct } from '../data/SubscriptionRecord';
import { toNumber } from './toNumber';

interface EditState {
  /** The products as the customer wants them. */
  products: readonly SubscriptionProduct[];
}

const toSubscribed = (product: Product): SubscriptionProduct => ({
  productId: product.sku,
  name: product.name,
  brand: product.brand,
  image: product.image,
  description: product.packageQty,
  quantity: 1,
  priceAt: toNumber(product.price),
  priceFrom: toNumber(product.oldPrice),
  status: 1,
  cpfPbm: null,
});

/** What a customer changes of a subscription's products, until it goes out in one piece. */
export class SubscriptionEdit extends StateContainer<EditState> {
  state: EditState;
  /** Tell of each added product whether it is known if the customer gets the laboratory's price. */
  private readonly registrations = new Map<Product, Promise<boolean>>();
  /** What may hold: the products as they were received, and those that were sent without an answer. */
  private known: readonly (readonly SubscriptionProduct[])[];

  constructor(received: readonly SubscriptionProduct[]) {
    super();
    this.state = { products: received };
    this.known = [received];
  }

  isChanged = (): boolean => {
    const { products } = this.state;
    const differFrom = (others: readonly SubscriptionProduct[]) => {
      const isThere = ({ productId, quantity }: SubscriptionProduct) =>
        others.some(known => known.productId === productId && known.quantity === quantity);
      return products.length !== others.length || !products.every(isThere);
    };
    return this.known.some(differFrom);
  };

  handleChangeItem = (productId: number, quantity: number): void =>
    this.setState(({ products }) => ({
      products: products.map(product =>
        product.productId === productId ? { ...product, quantity } : product,
      ),
    }));

  handleDeleteItem = (productId: number): void =>
    this.setState(({ products }) => ({
      products: products.filter(product => product.productId !== productId),
    }));

  /** Puts a product in, or one more unit of it. False when it has as many as can be. */
  handleAddProduct(product: Product): boolean {
    const { products } = this.state;
    const held = products.find(({ productId }) => productId === product.sku);
    if (!held) {
      this.setState({ products: [...products, toSubscribed(product)] });
      if (product.pbm) this.registrations.set(product, this.takeRegistration(product));
    } else if (held.quantity >= Localized.strings.subscriptions.editProducts.maxQuantityPerProduct)
      return false;
    else this.handleChangeItem(held.productId, held.quantity + 1);
    return true;
  }

  /** Tells whether the back end has taken the products. */
  async save(subscriptionId: number): Promise<boolean> {
    if (!(await this.knowsPrices())) return false;
    const subscriptions = Container.get(SubscriptionDetailsProvider);
    const now = await subscriptions.getSubscriptionDetails(subscriptionId);
    if (!now) return false;
    const wanted = this.state.products;
    const corrected = correctProducts(now.products, wanted, this.known);
    if (corrected.length === 0) return false;
    const products = corrected.map(({ productId, quantity, cpfPbm }) => ({ productId, quantity, cpfPbm }));
    let isSaved = false;
    await subscriptions.updateSubscription(
      { subscriptionId, products },
      answer => {
        isSaved = answer?.hasBeenUpdated ?? false;
      },
      failure => {
        this.known = knownAfter(this.known, wanted, failure);
      },
    );
    return isSaved;
  }

  /** Asks again where there was no answer: without it the customer would pay the ordinary price in each order. */
  private async knowsPrices(): Promise<boolean> {
    const answers = [...this.registrations].map(async ([product, isKnown]) => {
      const isHeld = this.state.products.some(({ productId }) => productId === product.sku);
      if (!isHeld || (await isKnown)) return true;
      const again = this.takeRegistration(product);
      this.registrations.set(product, again);
      return again;
    });
    return (await Promise.all(answers)).every(Boolean);
  }

  /** Who is registered with the product's laboratory gets its price in each order. Gives whether there was an answer. */
  private async takeRegistration({ sku, pbm }: Product): Promise<boolean> {
    let isKnown = true;
    const take = (found?: { cpf: string }) => {
      if (!found) return;
      this.setState(({ products }) => ({
        products: products.map(product =>
          product.productId === sku
            ? { ...product, cpfPbm: found.cpf, priceAt: toNumber(pbm?.minPrice) || product.priceAt }
            : product,
        ),
      }));
    };
    const fail = () => {
      isKnown = false;
    };
    await Container.get(SubscriptionProvider).getPbmAuthorizationForSubscription(sku, take, fail);
    return isKnown;
  }
}
