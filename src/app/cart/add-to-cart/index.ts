export { AddCartComplete } from './AddCartComplete';
export { AddToCart } from './AddToCart';
export type { AddCartCompleteProps, QuantityChange } from './addToCartTypes';
export { attributeAddition } from './attributeAddition';
export { triggerEventAddToCartTrade } from './tradeEvents';
