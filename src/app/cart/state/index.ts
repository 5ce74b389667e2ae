export { type CartCallbacks, CartProvider } from './CartProvider';
export { findCartItem } from './cartItems';
export type { CartItem, CartRecord, CartState, Delivery, PbmData, ShippingOption } from './cartState';
