import { apiClient } from '../core/clients';
import { createProvider } from './createProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

export interface Referral {
  ContactName: string;
  StartDate: string;
  FirstRedempBonusEarned_c: number;
}

const initial = {
  contacts: [] as Referral[],
  maxContacts: 0,
  isLoadingContacts: false,
};

const createOperations = (self: ProviderState<typeof initial>) => ({
  /** Gives false when the friends couldn't be loaded. */
  async getMGMContacts(): Promise<false | undefined> {
    const { answer } = await self.load<{ items: Referral[]; MaxBonus_c: number }>({
      what: 'friends',
      flag: 'isLoadingContacts',
      send: () => apiClient.get(`members/${self.memberNumber}/referralsmgm`),
      done: ({ status, data }) =>
        status === 200
          ? {
              contacts: data.items.filter(({ FirstRedempBonusEarned_c: bonus }) => bonus > 0),
              maxContacts: data.MaxBonus_c,
            }
          : {},
    });
    return answer?.status === 200 ? undefined : false;
  },
});

/** Friends who have joined with the member's code and brought points */
export const [MGMProvider, useMGM] = createProvider(() => useProviderState(initial, createOperations));
