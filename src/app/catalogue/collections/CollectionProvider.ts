import { Container } from '~/app/core/container';
import { type QueryData, type QueryVariables, queryLoosely, rethrow } from '~/app/core/graphql';
import { PriceProvider } from '~/app/core/region';

type Pagination = QueryVariables<'search-products-by-collection'>['pagination'];
export type CollectionProducts = NonNullable<
  QueryData<'search-products-by-collection'>['listCollectionProducts']
>;
/** Every question fails with what went wrong; the customer has been told by then. */
const options = { fetchPolicy: 'network-only', onError: rethrow } as const;

/** Asks for the products of a collection, and for what they come to. */
export class CollectionProvider {
  async searchProductsByCollection(
    collectionId: number,
    pagination: Pagination,
  ): Promise<CollectionProducts | null> {
    const { branchIdBranchStockIdWhenUserOpenApp } = Container.get(PriceProvider).state;
    const variables = { collectionId, pagination, branchIdBranchStockIdWhenUserOpenApp };
    const answer = await queryLoosely('search-products-by-collection', variables, options);
    return answer?.listCollectionProducts ?? null;
  }

  async getCollectionResult(collectionId: number) {
    const answer = await queryLoosely('get-collection-result', { collectionId }, options);
    return answer?.getCollectionResult ?? null;
  }
}
