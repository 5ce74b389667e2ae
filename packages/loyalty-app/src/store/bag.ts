import type { ChosenOption } from '../core/variantText';
import { creatorOf, reducerOf } from './slice';

/** A reward in the bag, as the programme gives it. */
export interface CartItem {
  commerceItemId: string;
  /** The SKU's number */
  catRefId: string;
  displayName: string;
  partnerName: string;
  primaryThumbImageURL: string;
  /** A whole number, which may come as a text */
  quantity: number | string;
  unitPrice: number;
  /** The points for all of them */
  amount: number;
  available?: boolean;
  variant?: ChosenOption[] | null;
  variantText: string;
  additionalInfo?: { phone?: string } | null;
}

export interface Cart {
  items: CartItem[];
  zoltSaleAmount: number;
  numberOfItems: number;
}

export interface NewCartItem {
  productId: string;
  catRefId: string;
  quantity: string;
  /** For rewards that go to a phone, such as a top-up. */
  phone: string | null;
}

/** How many there are of the same reward, for the same phone */
export const countInBag = (items: readonly CartItem[], { catRefId, phone }: NewCartItem): number =>
  items
    .filter(item => item.catRefId === catRefId && (item.additionalInfo?.phone ?? null) === phone)
    .reduce((sum, { quantity }) => sum + Number(quantity), 0);

export interface CardPaymentOptions {
  options: Record<string, unknown>[];
  minimumPurchaseValue: number;
  difference: number;
}

const initial = {
  /** The latest first. */
  data: [] as CartItem[],
  error: false,
  loading: false,
  /** The total in points; `cartAmount` is the same. */
  amount: 0,
  cartAmount: 0,
  numbersOfItems: 0,
  isDeleting: false,
  isUpdating: false,
  idItemUpdated: null as string | null,
  loadingCardOptions: false,
  /** For paying a part of the bag by card. */
  cashPoint: {
    cardPaymentOptions: [] as Record<string, unknown>[],
    minimumPurchaseValue: 0,
    difference: 0,
  },
};

type BagState = typeof initial;

export const BagTypes = {
  LOAD_CART: '@bag/LOAD_CART',
  LOAD_CART_SUCCESS: '@bag/LOAD_CART_SUCCESS',
  LOAD_CART_FAILURE: '@bag/LOAD_CART_FAILURE',
  ADD_ITEM_TO_CART: '@bag/ADD_ITEM_TO_CART',
  ADD_ITEM_TO_CART_SUCCESS: '@bag/ADD_ITEM_TO_CART_SUCCESS',
  ADD_ITEM_TO_CART_FAILURE: '@bag/ADD_ITEM_TO_CART_FAILURE',
  REMOVE_ITEM_FROM_CART: '@bag/REMOVE_ITEM_FROM_CART',
  REMOVE_ITEM_FROM_CART_SUCCESS: '@bag/REMOVE_ITEM_FROM_CART_SUCCESS',
  REMOVE_ITEM_FROM_CART_FAILURE: '@bag/REMOVE_ITEM_FROM_CART_FAILURE',
  UPDATE_ITEM_FROM_CART: '@bag/UPDATE_ITEM_FROM_CART',
  UPDATE_ITEM_FROM_CART_SUCCESS: '@bag/UPDATE_ITEM_FROM_CART_SUCCESS',
  UPDATE_ITEM_FROM_CART_FAILURE: '@bag/UPDATE_ITEM_FROM_CART_FAILURE',
  CLEAR_CART: '@bag/CLEAR_CART',
  LOAD_PAYMENT_OPTIONS: '@bag/LOAD_PAYMENT_OPTIONS',
  LOAD_PAYMENT_OPTIONS_SUCCESS: '@bag/LOAD_PAYMENT_OPTIONS_SUCCESS',
  LOAD_PAYMENT_OPTIONS_FAILURE: '@bag/LOAD_PAYMENT_OPTIONS_FAILURE',
} as const;

export interface BagPayloads {
  '@bag/LOAD_CART': undefined;
  '@bag/LOAD_CART_SUCCESS': { data: Cart };
  '@bag/LOAD_CART_FAILURE': undefined;
  '@bag/ADD_ITEM_TO_CART': { data: NewCartItem };
  '@bag/ADD_ITEM_TO_CART_SUCCESS': Cart;
  '@bag/ADD_ITEM_TO_CART_FAILURE': undefined;
  '@bag/REMOVE_ITEM_FROM_CART': { id: string };
  '@bag/REMOVE_ITEM_FROM_CART_SUCCESS': Cart;
  '@bag/REMOVE_ITEM_FROM_CART_FAILURE': undefined;
  '@bag/UPDATE_ITEM_FROM_CART': { id: string; quantity: number };
  '@bag/UPDATE_ITEM_FROM_CART_SUCCESS': Cart;
  '@bag/UPDATE_ITEM_FROM_CART_FAILURE': undefined;
  '@bag/CLEAR_CART': undefined;
  '@bag/LOAD_PAYMENT_OPTIONS': undefined;
  '@bag/LOAD_PAYMENT_OPTIONS_SUCCESS': CardPaymentOptions;
  '@bag/LOAD_PAYMENT_OPTIONS_FAILURE': undefined;
}

/** What a cart answer sets, whichever request it came to. Nothing runs any more then. */
const fromCart = ({ items, zoltSaleAmount, numberOfItems }: Cart): Partial<BagState> => ({
  data: [...items].reverse(),
  amount: zoltSaleAmount,
  cartAmount: zoltSaleAmount,
  numbersOfItems: numberOfItems,
  error: false,
  loading: false,
});

export const bag = reducerOf<BagState, BagPayloads>({
  '@bag/LOAD_CART': () => ({ loading: true }),
  '@bag/LOAD_CART_SUCCESS': ({ data }) => fromCart(data),
  '@bag/LOAD_CART_FAILURE': () => ({ loading: false, error: true }),
  '@bag/ADD_ITEM_TO_CART': () => ({ loading: true }),
  '@bag/ADD_ITEM_TO_CART_SUCCESS': fromCart,
  '@bag/ADD_ITEM_TO_CART_FAILURE': () => ({ error: true, loading: false, isDeleting: false }),
  '@bag/REMOVE_ITEM_FROM_CART': () => ({ isDeleting: true }),
  '@bag/REMOVE_ITEM_FROM_CART_SUCCESS': cart => ({ ...fromCart(cart), isDeleting: false }),
  '@bag/REMOVE_ITEM_FROM_CART_FAILURE': () => ({ error: true, isDeleting: false }),
  '@bag/UPDATE_ITEM_FROM_CART': ({ id }) => ({
    error: false,
    isUpdating: true,
    loading: false,
    idItemUpdated: id,
  }),
  '@bag/UPDATE_ITEM_FROM_CART_SUCCESS': cart => ({ ...fromCart(cart), isUpdating: false }),
  '@bag/UPDATE_ITEM_FROM_CART_FAILURE': () => ({ isUpdating: false, error: true }),
  '@bag/CLEAR_CART': () => initial,
  '@bag/LOAD_PAYMENT_OPTIONS': () => ({ loadingCardOptions: true, error: false }),
  '@bag/LOAD_PAYMENT_OPTIONS_SUCCESS': ({ options, minimumPurchaseValue, difference }, { cashPoint }) => ({
    loadingCardOptions: false,
    error: false,
    cashPoint: { ...cashPoint, cardPaymentOptions: [...options], minimumPurchaseValue, difference },
  }),
  '@bag/LOAD_PAYMENT_OPTIONS_FAILURE': () => ({ loadingCardOptions: false, error: true }),
});

export const emptyBag: BagState = initial;

const create = creatorOf<BagPayloads>();
const none = undefined;

export const loadItemsBag = () => create(BagTypes.LOAD_CART)(none);
export const loadItemsBagSuccess = (data: Cart) => create(BagTypes.LOAD_CART_SUCCESS)({ data });
export const loadItemsBagFailure = () => create(BagTypes.LOAD_CART_FAILURE)(none);
export const addItemToCart = (data: NewCartItem) => create(BagTypes.ADD_ITEM_TO_CART)({ data });
export const addItemToCartSuccess = create(BagTypes.ADD_ITEM_TO_CART_SUCCESS);
export const addItemToCartFailure = () => create(BagTypes.ADD_ITEM_TO_CART_FAILURE)(none);
export const removeItemFromCart = (id: string) => create(BagTypes.REMOVE_ITEM_FROM_CART)({ id });
export const removeItemFromCartSuccess = create(BagTypes.REMOVE_ITEM_FROM_CART_SUCCESS);
export const removeItemFromCartFailure = () => create(BagTypes.REMOVE_ITEM_FROM_CART_FAILURE)(none);
export const updateItemsFromCart = create(BagTypes.UPDATE_ITEM_FROM_CART);
export const updateItemsFromCartSuccess = create(BagTypes.UPDATE_ITEM_FROM_CART_SUCCESS);
export const updateItemsFromCartFailure = () => create(BagTypes.UPDATE_ITEM_FROM_CART_FAILURE)(none);
export const clearCart = () => create(BagTypes.CLEAR_CART)(none);
export const loadCartPaymentOptions = () => create(BagTypes.LOAD_PAYMENT_OPTIONS)(none);
export const loadCardPaymentOptionsSuccess = create(BagTypes.LOAD_PAYMENT_OPTIONS_SUCCESS);
export const loadCardPaymentOptionsFailure = () => create(BagTypes.LOAD_PAYMENT_OPTIONS_FAILURE)(none);
