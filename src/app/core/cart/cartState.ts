import type { QueryData } from '~/app/core/graphql';
import type { PickUpStoreFragment, SimpleProductInput } from '~/app/data/graphql/operations.generated';

/** A product with its quantity, as the cart is told of it and as it keeps it. */
export type CartItem = Omit<SimpleProductInput, 'qty'> & { qty: number };

/** The store where the own sellers' products wait, with the units that the cart held when it was chosen. */
export type ChosenStore = PickUpStoreFragment & {
  products: readonly Pick<CartItem, 'sku' | 'skuString' | 'qty'>[];
};

export type Delivery = QueryData<'list-delivery'>['listDelivery'][number];
export type ShippingOption = QueryData<'list-shipping'>['listShipping'][number];

/** A seller's quote that the customer has taken, with the units and prices that it is for. */
export type ChosenShipping = ShippingOption & { products: readonly CartItem[] };

/** The cart as the back end tells it: products, prices, totals, coupons. */
export type CartRecord = QueryData<'cart'>['cart']['cart'];

/** What the customer has decided about the record that they want to see. Place and region come on top. */
export interface CartQuestion {
  /** Without the brand's own coupon, which applies by itself. */
  removeCoupon?: boolean;
}

/** The laboratory programme whose discount the cart has. A cart takes one. */
export interface PbmData {
  idPbm: CartItem['idPbm'];
  programs: string[];
  skus: number[];
}

export interface CartState {
  /** The whole record; undefined until a page has asked for it. */
  cart?: CartRecord;
  /** What the back end said with the record, such as what has sold out. The customer has been told. */
  message?: string | null;
  /** Something has changed since: the record's prices and totals don't hold until the next one is there. */
  isCartStale: boolean;
  /** The last attempt to get the record failed. */
  hasCartFailed: boolean;
  simpleProductList: CartItem[];
  /** Names and pictures of the products that the last "cart" answer had. */
  shorterProductList: { sku: number; name: string; qty: number; image: string }[];
  productQuantity: number;
  pbmData: PbmData | null;
  appliedCoupons: CartRecord['appliedCoupons'];
  benviraDebit: CartRecord['benviraDebit'];
  /** The postal code in force, or an empty text. */
  zipCode: string;
  /** Choices of the checkout: a seller's kind of delivery, its shipping option, and the store for pick-up. */
  deliveries: { id: string; delivery: Delivery }[];
  shippings: ChosenShipping[];
  store?: ChosenStore;
  /** The cart was adjusted to what the chosen store has. */
  isStockPartial: boolean;
  isUpdateCart?: boolean;
  /** A product or a coupon is on its way into the cart: nothing else may be added. */
  loading: boolean;
  /** A quantity is being changed: no other may be. */
  isSomeProductQuantityAboutToChange: boolean;
  isChoosePharmacy: boolean;
  showAllDeliveryOptions: boolean;
}

/** What a new cart starts from; the postal code is not the cart's own. */
export const emptyCart: Omit<CartState, 'zipCode'> = {
  cart: undefined,
  message: undefined,
  isCartStale: false,
  hasCartFailed: false,
  simpleProductList: [],
  shorterProductList: [],
  productQuantity: 0,
  pbmData: null,
  appliedCoupons: [],
  benviraDebit: null,
  deliveries: [],
  shippings: [],
  store: undefined,
  isStockPartial: false,
  isUpdateCart: undefined,
  loading: false,
  isSomeProductQuantityAboutToChange: false,
  isChoosePharmacy: false,
  showAllDeliveryOptions: false,
};
