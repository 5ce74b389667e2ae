import { Container } from '~/app/core/container';
import { dataOf, type QueryData, type QueryVariables, query } from '~/app/core/graphql';
import { PriceProvider } from '~/app/core/region';

type Pagination = QueryVariables<'search-products-by-collection'>['pagination'];
export type CollectionProducts = NonNullable<
  QueryData<'search-products-by-collection'>['listCollectionProducts']
>;
const options = { fetchPolicy: 'network-only' } as const;

/** Asks for the products of a collection, and for what they come to. Fails with what went wrong, of which the customer knows. */
export class CollectionProvider {
  async searchProductsByCollection(
    collectionId: number,
    pagination: Pagination,
  ): Promise<CollectionProducts | null> {
    const { branchIdBranchStockIdWhenUserOpenApp } = Container.get(PriceProvider).state;
    const variables = { collectionId, pagination, branchIdBranchStockIdWhenUserOpenApp };
    const answer = await query('search-products-by-collection', variables, options);
    return dataOf(answer).listCollectionProducts;
  }

  /** How far the cart is on the way to the collection's discount. */
  async checkProgressToGetDiscount(collectionId: number, cartToken?: string | null) {
    const answer = await query('check-progress-to-get-discount', { collectionId, cartToken }, options);
    return dataOf(answer).checkProgressToGetDiscount;
  }

  async getCollectionResult(collectionId: number) {
    const answer = await query('get-collection-result', { collectionId }, options);
    return dataOf(answer).getCollectionResult;
  }
}
