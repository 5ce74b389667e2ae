import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { Localized } from '~/app/core/texts';

interface AskedOffer {
  zivoCode?: string;
  zivoSectionId?: string | number | null;
  /** Its section's path in analytics, or its name. */
  sectionName?: string;
  zivoTitle: string;
}

/** What the search results are opened with to show an offer's products. */
export const offerProductsParams = (offer: AskedOffer) => ({
  ...offer,
  isZivo: true,
  hasSimpleHeader: true,
  pageOrigin: ANALYTICS_STRINGS.ZIVO.ZIVO_DETAIL.OPEN_SCREEN,
  hideBrand: true,
  hideSearchBar: false,
  topBar: {
    hideShadowOnTop: true,
    title: { text: Localized.strings.zivo.activatedZivoList.zivoDetail },
  },
});
