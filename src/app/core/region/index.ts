export { type BranchStockPair, PriceProvider } from './PriceProvider';
