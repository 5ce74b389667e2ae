import { apiClient } from '../core/clients';
import { answerOf } from '../core/failures';
import { createProvider } from './createProvider';
import type { ContentPage } from './ProductOptionsProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

const initial = {
  htmlData: null as string | null,
  loading: false,
  /** Of the last answer; 0 before it. Nothing when nobody answered. */
  statusApi: 0 as number | string | undefined,
};

const createOperations = (self: ProviderState<typeof initial>) => ({
  /** Loads a regulation by the key of its club; "app" is the programme's own. */
  async getRegulation(name: string): Promise<void> {
    await self.load<ContentPage | undefined>({
      what: 'regulation',
      flag: 'loading',
      send: () => apiClient.get(`content/${name}-regulamento`),
      done: ({ status, data }) => ({
        statusApi: status,
        htmlData: data?.regions?.[0]?.components?.[0]?.configuration?.webContent ?? null,
      }),
      // Another club's regulation doesn't stand in for this one.
      failed: failure => ({
        htmlData: null,
        statusApi: answerOf(failure)?.status ?? Object(failure).code,
      }),
    });
  },
});

export const [RegulationProvider, useRegulation] = createProvider(() =>
  useProviderState(initial, createOperations),
);
