import { useContainer } from '../StateContainer';
import { type BranchStockPair, PriceProvider } from './PriceProvider';

/** Whose prices and stock hold; null while nobody knows. What was asked for another region is asked anew. */
export const useRegion = (): BranchStockPair | null =>
  useContainer(PriceProvider, state => state.branchIdBranchStockIdWhenUserOpenApp);
