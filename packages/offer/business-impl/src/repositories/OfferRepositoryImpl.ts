import type { User } from '@zq-bc-account/business-impl/contracts';
import type { OfferRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { OfferNotFoundError, orNotFound, UpdateOfferError } from './errors';

export class OfferRepositoryImpl implements OfferRepository {
  constructor(private readonly operations: Operations) {}

  async activateOfferByCode(offerCode: string, { token }: User): Promise<void> {
    await this.operations
      .run('OfferRepository.activeOfferByCode', { offerCode, token })
      .catch(orNotFound(UpdateOfferError));
  }

  async getSkuByOfferCode(offerCode: string): Promise<string> {
    const { search } = await this.operations
      .run('OfferRepository.getSkuByOfferCode', { searchInput: { zivoCode: offerCode } })
      .catch(orNotFound(OfferNotFoundError));
    const sku = search?.products[0]?.sku;
    if (!sku) throw new OfferNotFoundError();
    return String(sku);
  }
}
