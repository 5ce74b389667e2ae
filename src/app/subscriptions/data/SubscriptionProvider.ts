import { Container } from '~/app/core/container';
import {
  mutate,
  type QueryData,
  type QueryName,
  type QueryVariables,
  query,
  type RequestFailure,
} from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import type { SubscriptionDeliveryFrequency } from './SubscriptionRecord';

type OnError = (error: RequestFailure) => void;
type Authorization =
  QueryData<'subscription-pbm-authorization'>['getPbmAuthorizationsForSubscription'][number];

interface Search<Name extends QueryName> {
  term: string;
  /** From 0 */
  page?: number;
  onSuccess: (answer: QueryData<Name>) => void;
  onError: OnError;
}

const SEARCH_API_VERSION = 'LINX';
const ENABLE_MARKETPLACE = true;
const WINDOW_QUANTITY = 25;

/** What a subscription can be made of, and its rhythm. */
export class SubscriptionProvider {
  async updateSupscriptionFrenquencyAndPeriod(
    id: number,
    data: SubscriptionDeliveryFrequency,
    onUpdated: () => void,
    onError: OnError,
    onNotUpdated: () => void,
  ): Promise<void> {
    const { period, frequency } = data;
    await mutate(
      'update-subscription-details',
      { id, data: { period, frequency } },
      {
        onSuccess: answer => (answer?.updateSubscriptionData?.hasBeenUpdated ? onUpdated() : onNotUpdated()),
        onError,
        whenLost: 'repeat',
      },
    );
  }

  /** Finds the laboratory's discount that the customer has on a product; `onFound` hears of none, too. */
  async getPbmAuthorizationForSubscription(
    sku: number | string,
    onFound: (authorization: Authorization | undefined) => void,
    onError: OnError,
  ): Promise<void> {
    const token = Container.get(UserProvider).getToken() ?? '';
    await query(
      'subscription-pbm-authorization',
      { token },
      {
        onSuccess: ({ getPbmAuthorizationsForSubscription: all }) =>
          onFound(all.find(authorization => String(authorization.sku) === String(sku))),
        onError,
      },
    );
  }

  async searchProductsToSubscription({ term, page = 0, ...hooks }: Search<'search'>): Promise<void> {
    await query('search', this.mapQueryVariables(term, page), { fetchPolicy: 'no-cache', ...hooks });
  }

  async getRichSearchProducts({ term, ...hooks }: Search<'rich-search'>): Promise<void> {
    const variables = { term, enableMarketplace: ENABLE_MARKETPLACE, searchApiVersion: SEARCH_API_VERSION };
    await query('rich-search', variables, { fetchPolicy: 'no-cache', ...hooks });
  }

  mapQueryVariables(term: string, page: number): QueryVariables<'search'> {
    return {
      searchInput: {
        term,
        pagination: { page, window: WINDOW_QUANTITY },
        isSignable: true,
        enableMarketplace: ENABLE_MARKETPLACE,
        searchApiVersion: SEARCH_API_VERSION,
      },
    };
  }
}
