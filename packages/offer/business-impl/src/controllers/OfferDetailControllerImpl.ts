import type { CatalogNavigationController } from '@zq-bc/ports';
import type {
  ActivatedOffersController,
  Offer,
  OfferDetailController,
  OfferRepository,
} from '../../contracts';

export class OfferDetailControllerImpl implements OfferDetailController {
  constructor(
    private readonly catalogue: CatalogNavigationController,
    private readonly offers: OfferRepository,
  ) {}

  async start({ code, type, productAmount, ...offer }: Offer): Promise<void> {
    if (productAmount === 1 || type === 'ITEM_PORCENTAGEM') {
      this.catalogue.navigateBySku(await this.offers.getSkuByOfferCode(code));
      return;
    }
    this.catalogue.navigateByOfferOnlyForLegacy(
      code,
      String(offer.sectionId ?? ''),
      offer.sectionName,
      offer.title,
      offer.savingPercentage.label,
    );
  }
}

export class ActivatedOffersControllerImpl implements ActivatedOffersController {
  constructor(private readonly detail: OfferDetailController) {}

  onShowOfferDetail = (offer: Offer): Promise<void> => this.detail.start(offer);
}
