export { addedText } from './addedText';
export { CartProvider } from './CartProvider';
export { findCartItem, toCartItem } from './cartItems';
export type {
  CartItem,
  CartQuestion,
  CartRecord,
  CartState,
  ChosenShipping,
  ChosenStore,
  Delivery,
  PbmData,
  ShippingOption,
} from './cartState';
export { goToCart } from './goToCart';
