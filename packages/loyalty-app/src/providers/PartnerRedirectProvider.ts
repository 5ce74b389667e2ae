import { apiClient } from '../core/clients';
import { answerOf } from '../core/failures';
import { createProvider } from './createProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

const initial = {
  /** The link, once it is there; nothing after a failure */
  redirectId: '' as string | undefined,
  loading: false,
  /** The number of the last request that failed */
  error: '',
};

const createOperations = (self: ProviderState<typeof initial>) => ({
  /** Gets a link to a partner's shop under which purchases bring points, and gives it when there is one. */
  async createPartnerRedirect(
    memberId: string,
    partner: string,
    zolt: string,
    commissionGroup: string,
  ): Promise<string | undefined> {
    const { answer } = await self.load<string>({
      what: 'link',
      flag: 'loading',
      send: () => apiClient.post('create-partner-redirect', { memberId, partner, zolt, commissionGroup }),
      done: ({ data }) => ({ redirectId: data, error: '' }),
      failed: (failure, { error }) => ({
        redirectId: undefined,
        error: Object(answerOf(failure)?.data).operationID ?? error,
      }),
    });
    return answer?.data;
  },

  /** Whoever leaves empties the link, and then one that is still on its way no longer counts. */
  setRedirectId: (redirectId: string) => (redirectId ? self.change({ redirectId }) : self.reset()),
  setError: (error: string) => self.change({ error }),
});

export const [PartnerRedirectProvider, usePartnerRedirect] = createProvider(() =>
  useProviderState(initial, createOperations),
);
