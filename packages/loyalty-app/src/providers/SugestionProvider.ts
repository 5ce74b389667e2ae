import { apiClient } from '../core/clients';
import type { CatalogProduct } from './CatalogProvider';
import { createProvider } from './createProvider';
import type { ProviderState } from './ProviderState';
import { tierOf } from './searchPath';
import { useUser } from './UserProvider';
import { useProviderState } from './useProviderState';

export interface Sugestion extends Omit<CatalogProduct, 'childSkus'> {
  skuRepositoryId: string;
}

const MOST = 3;

const initial = { sugestions: [] as Sugestion[], isLoadingSugestions: false };

const createOperations = (self: ProviderState<typeof initial, { tier?: string }>) => ({
  async getSugestion(term: string): Promise<void> {
    await self.load<{ resultsList: { records: Sugestion[] } }>({
      what: 'sugestions',
      flag: 'isLoadingSugestions',
      send: () =>
        apiClient.get(
          `search/typehead?searchExpression=${encodeURIComponent(term)}&limit=${MOST}${tierOf(self.inputs.tier)}`,
        ),
      done: ({ data }) => ({ sugestions: data.resultsList.records.slice(0, MOST) }),
      failed: () => ({ sugestions: [] }),
    });
  },
  /** Also of those that are still on their way */
  cleanSugestions: () => self.reset(),
});

function useSugestionValue() {
  const { PartnerTier_c: tier } = useUser().user;
  return useProviderState(initial, createOperations, { tier });
}

/** Rewards for what the member is typing */
export const [SugestionProvider, useSugestion] = createProvider(useSugestionValue);
