import type { User } from '@zq-bc-account/business-impl/contracts';
import type { OfferRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { OfferNotFoundError, orNotFound, UpdateOfferError } from './errors';

export class OfferRepositoryImpl implements OfferRepository {
  constructor(private readonly operations: Operations) {}

  async activateOfferByCode(offerCode: string, { token, vucCode }: User): Promise<void> {
    await this.operations
      .change('OfferRepository.activeOfferByCode', { offerCode, token }, async () => {
        const key = 'OfferSectionRepository.findSections';
        const { zivoSections } = await this.operations.run(key, { token, vucCode });
        const offers = zivoSections?.flatMap(({ zivoList }) => zivoList ?? []);
        const isActive = offers?.some(({ code, isActivated }) => code === offerCode && isActivated);
        return isActive ? { activateZivo: { code: offerCode } } : undefined;
      })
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
