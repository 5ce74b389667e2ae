export { Bag } from './Bag';
export { CreditCard } from './card/CreditCard';
export { ExchangeMultiItems } from './ExchangeMultiItems';
export { ExchangeNoCart } from './ExchangeNoCart';
export { NoCartBag } from './NoCartBag';
export { SuccessExchangeMultiItems } from './SuccessExchangeMultiItems';
export { SuccessExchangeNoCart } from './SuccessExchangeNoCart';
