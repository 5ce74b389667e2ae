import { askForLastRegion } from '~/app/core/query';
import type { BranchStockPair } from '~/app/core/region';

const FIRST_PAGE = { page: 0, window: 10 };

/** The rows of products at a region's prices. */
export const showcaseQuestion = (branchIdBranchStockIdWhenUserOpenApp: BranchStockPair | null) => ({
  page: FIRST_PAGE,
  branchIdBranchStockIdWhenUserOpenApp,
});

/** Asks before the code that shows them is there. */
export const askForShowcases = (): Promise<void> =>
  askForLastRegion('list-showcase', showcaseQuestion, 'no-cache');
