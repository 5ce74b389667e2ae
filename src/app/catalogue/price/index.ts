export { describePrice, findShownPrice } from './findShownPrice';
export { PriceComponent } from './PriceComponent';
export { PriceNotSellable } from './PriceNotSellable';
export { PriceDiscount, PriceLmpm } from './PriceParts';
export * from './priceTexts';
export { getWesiteID } from './subscribeToProduct';
export { useNotifyMe } from './useNotifyMe';
