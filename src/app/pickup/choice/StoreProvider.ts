import { type Hooks, type QueryData, type QueryVariables, query } from '~/app/core/graphql';

type Found = QueryData<'nearest-stores'>;
type Question = QueryVariables<'nearest-stores'>;

/** Finds the stores near a place that can hand products out. */
export class StoreProvider {
  async getNearestStores(
    location: Question['location'],
    products: Question['products'],
    onSuccess?: Hooks<Found>['onSuccess'],
    onError?: Hooks<Found>['onError'],
  ): Promise<void> {
    await query(
      'nearest-stores',
      { location, products },
      { fetchPolicy: 'network-only', onSuccess, onError },
    );
  }
}
