/*
 * Asks the operations client about the availability of products for a postal code and unwraps the
 * one field of the answer that callers need. The request and the unwrapping both run inside
 * failAs, so an answer without the expected shape fails under the same message as a lost request.
 */
import type { AccessAvailabilityRepository, ProductAvailability, ProductInput } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { failAs } from '../failAs';

export class AccessAvailabilityRepositoryImpl implements AccessAvailabilityRepository {
  constructor(private readonly operations: Operations) {}

  getProductsAvailability(products: ProductInput[], zipCode: string): Promise<ProductAvailability[]> {
    return failAs('AccessAvailabilityRepositoryImpl.getProductsAvailability', async () => {
      const key = 'AccessAvailabilityRepository.getProductsAvailability';
      return (await this.operations.run(key, { products, zipCode })).CheckProductsAvailability;
    });
  }
}
