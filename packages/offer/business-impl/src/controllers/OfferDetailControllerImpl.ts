/*
 * Opens the products of an offer: a single product by its SKU, a group through the catalogue's
 * offer listing.
 */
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

  async start({ code, type, productAmount, ...offer }: Offer, isAwaited = () => true): Promise<void> {
    if (productAmount === 1 || type === 'ITEM_PORCENTAGEM') {
      const sku = await this.offers.getSkuByOfferCode(code);
      // Asked after the lookup, so a caller that has moved on meanwhile can still stop the
      // navigation.
      if (isAwaited()) this.catalogue.navigateBySku(sku);
      return;
    }
    // A sectionId of 27 goes as "27", a missing one as an empty string.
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

  /**
   * Passes on every argument, `isAwaited` included.
   */
  onShowOfferDetail: OfferDetailController['start'] = (...asked) => this.detail.start(...asked);
}
