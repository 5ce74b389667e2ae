import type { CatalogNavigationController } from '@zq-bc/ports';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';

export class CatalogNavigationControllerImpl implements CatalogNavigationController {
  navigateBySku(sku: string): void {
    Navigation.navigate('ProductDetailPage', { sku });
  }

  navigateByOfferOnlyForLegacy(
    code: string,
    sectionId: string,
    sectionName: string,
    title: string,
    percentage: string,
  ): void {
    const text = Localized.strings.zivo.activatedZivoList.zivoDetail;
    const params = {
      sectionName,
      zivoSectionId: sectionId,
      zivoCode: code,
      zivoTitle: title,
      isZivo: true,
      hasSimpleHeader: true,
      pageOrigin: ANALYTICS_STRINGS.ZIVO.ZIVO_DETAIL.OPEN_SCREEN,
      hideBrand: true,
      hideSearchBar: false,
      percentage,
      topBar: { title: { text }, isVisible: true, isVisibleCartButton: true, drawBehind: false },
    };
    Navigation.navigate('SearchResultsPage', params);
  }

  /** The host's search takes none of the packages' parameters. */
  navigateBySearchParams(): void {}
}
