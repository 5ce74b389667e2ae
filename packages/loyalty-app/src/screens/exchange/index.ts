export { Bag } from './Bag';
export { ExchangeMultiItems } from './ExchangeMultiItems';
export { ExchangeNoCart } from './ExchangeNoCart';
export { NoCartBag } from './NoCartBag';
export { SuccessExchangeMultiItems } from './SuccessExchangeMultiItems';
export { SuccessExchangeNoCart } from './SuccessExchangeNoCart';
