import type { User } from '@zq-bc-account/business-impl/contracts';
import type { OfferRepository } from '@zq-bc-offer/business-impl/contracts';
import { Container } from '~/app/core/container';
import { ZivoProvider } from '~/app/offers';

/** An offer that is activated in the package is active for the host too. */
export class OfferRepositoryDecorator implements OfferRepository {
  constructor(private readonly offers: OfferRepository) {}

  async activateOfferByCode(code: string, user: User): Promise<void> {
    await this.offers.activateOfferByCode(code, user);
    Container.get(ZivoProvider).updateZivoLists({ activateZivo: { code } });
  }

  getSkuByOfferCode(code: string): Promise<string> {
    return this.offers.getSkuByOfferCode(code);
  }
}
