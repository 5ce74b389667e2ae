export { AddCartComplete } from './AddCartComplete';
export { AddToCart } from './AddToCart';
export { attributeAddition, triggerEventAddToCartTrade } from './addToCartEvents';
export type { AddCartCompleteProps, QuantityChange } from './addToCartTypes';
