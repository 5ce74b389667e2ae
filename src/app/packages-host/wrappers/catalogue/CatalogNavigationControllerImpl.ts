import type { CatalogNavigationController } from '@zq-bc/ports';
import { Navigation } from '~/app/core/navigation';
import { offerProductsParams } from '~/app/offers';

export class CatalogNavigationControllerImpl implements CatalogNavigationController {
  navigateBySku(sku: string): void {
    Navigation.navigate('ProductDetailPage', { sku });
  }

  navigateByOfferOnlyForLegacy(
    zivoCode: string,
    zivoSectionId: string,
    sectionName: string,
    zivoTitle: string,
    percentage: string,
  ): void {
    const params = {
      ...offerProductsParams({ zivoCode, zivoSectionId, sectionName, zivoTitle }),
      percentage,
    };
    Navigation.navigate('SearchResultsPage', params);
  }

  /** The host's search takes none of the packages' parameters. */
  navigateBySearchParams(): void {}
}
