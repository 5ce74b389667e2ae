import type { QueryData } from '~/app/core/graphql';
import type { PickUpStoreFragment, SimpleProductInput } from '~/app/data/graphql/operations.generated';

/** A product with its quantity, as the cart is told of it and as it keeps it. */
export type CartItem = Omit<SimpleProductInput, 'qty'> & { qty: number };

export type Delivery = QueryData<'list-delivery'>['listDelivery'][number];
export type ShippingOption = QueryData<'list-shipping'>['listShipping'][number];

type CartRecord = QueryData<'cart'>['cart']['cart'];

/** The laboratory programme whose discount the cart has. A cart takes one. */
export interface PbmData {
  idPbm: CartItem['idPbm'];
  programs: string[];
  skus: number[];
}

export interface CartState {
  simpleProductList: CartItem[];
  /** Names and pictures of the products that the last "cart" answer had. */
  shorterProductList: { sku: number; name: string; qty: number; image: string }[];
  productQuantity: number;
  pbmData: PbmData | null;
  appliedCoupons: CartRecord['appliedCoupons'];
  benviraDebit: CartRecord['benviraDebit'];
  /** Where the shipping quotes are for. */
  zipCode?: string;
  /** Choices of the checkout: a seller's kind of delivery, its shipping option, and the store for pick-up. */
  deliveries: { id: string; delivery: Delivery }[];
  shippings: ShippingOption[];
  store?: PickUpStoreFragment;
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

export const initialCart: CartState = {
  simpleProductList: [],
  shorterProductList: [],
  productQuantity: 0,
  pbmData: null,
  appliedCoupons: [],
  benviraDebit: null,
  zipCode: undefined,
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
