import { createProvider } from './createProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

export interface SortType {
  name: string;
  /** What the search sends as `orderBy`; the default order has none. */
  value?: string;
}

const initial = { sortType: { name: '', value: '' } as SortType };

const createOperations = (self: ProviderState<typeof initial>) => ({
  setSortType: (sortType: SortType) => self.change({ sortType }),
  cleanSort: () => self.change(initial),
});

/** The order in which the rewards stand */
export const [SortProvider, useSort] = createProvider(() => useProviderState(initial, createOperations));
