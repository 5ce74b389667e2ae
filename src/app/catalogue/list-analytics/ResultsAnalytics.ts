import {
  ANALYTICS_STRINGS,
  AnalyticsService,
  PriorityLevelEvent,
  sendAttributionEvent,
} from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { catalogueParts } from '../CatalogueParts';
import type { Product } from '../Product';
import { attributionContent } from './attribution';
import { formatItemListName } from './formatItemListName';
import { toProductItem, toSeenItem } from './productItems';
import { getOfferScreenName, toCategorySlug } from './screenNames';

const { BUY, MORE, ZIVO } = ANALYTICS_STRINGS;

/** What the results page shows at the moment of an event. */
export interface ResultsContext {
  term?: string | null;
  /** The term searched inside an offer. */
  zivoResultTerm?: string;
  fatherCategoryName?: string;
  hidePrice?: boolean;
  isVoiceSearch?: boolean;
  isZivo?: boolean;
  zivoCode?: string;
  zivoTitle?: string;
  sectionName?: string;
  isZolt?: boolean;
  zoltAcceleratorId?: number | string | null;
  /** The page serves to choose a product for a reminder. */
  onTapGoToReminder?: boolean;
}

/** Rows that stand before the products on the results page. */
const ROWS_BEFORE_PRODUCTS = 6;

/** What the results page tells analytics of the products that it lists. */
export class ResultsAnalytics {
  private readonly analytics = Container.get(AnalyticsService);
  private newArrayProducts: readonly Product[] = [];

  constructor(private readonly context: () => ResultsContext) {}

  getScreenName = (): string => {
    const { fatherCategoryName } = this.context();
    return fatherCategoryName ? `/categoria/${toCategorySlug(fatherCategoryName)}` : '/busca';
  };

  /** The views of the page that a customer's visit counts as. */
  sendAnalytics(): void {
    const { onTapGoToReminder, hidePrice, isZivo, zivoCode, fatherCategoryName } = this.context();
    if (!onTapGoToReminder) {
      if (hidePrice) this.analytics.sendEvent(MORE.REMINDERS.SEARCH_PRODUCT.OPEN_SCREEN);
      else if (isZivo && zivoCode) {
        this.sendScreenView(getOfferScreenName(zivoCode), PriorityLevelEvent.LEVEL_1);
        this.analytics.sendEvent(ZIVO.ZIVO_DETAIL.OPEN_SCREEN, { zivoCode });
      } else this.sendScreenView('/busca');
    }
    if (fatherCategoryName) {
      const screenName = `/${toCategorySlug(fatherCategoryName)}/produtos`;
      this.sendScreenView(screenName, PriorityLevelEvent.LEVEL_3);
    }
  }

  /** Reports the products of a result that were not reported before, at their places in the whole list. */
  handleArraySearchProductsAnalytics(products: readonly Product[]): void {
    const reported = new Set(this.newArrayProducts.map(({ skuString }) => skuString));
    const codes = products.map(({ skuString }) => skuString);
    if (codes.join() === this.newArrayProducts.map(({ skuString }) => skuString).join()) return;
    const isFirst = reported.size === 0;
    const fresh = isFirst ? products : products.filter(({ skuString }) => !reported.has(skuString));
    this.newArrayProducts = products;
    const { term, zivoResultTerm } = this.context();
    if (term || zivoResultTerm)
      this.handleViewSearchResultsAnalytics(fresh, term, isFirst ? undefined : codes);
    else this.handleViewItemListAnalytics(fresh, isFirst ? undefined : codes);
  }

  handleViewSearchResultsAnalytics(
    products: readonly Product[],
    term?: string | null,
    positions?: readonly string[],
  ): void {
    const { zivoResultTerm, zivoCode, isVoiceSearch, isZivo, term: pageTerm } = this.context();
    const kind = isVoiceSearch ? 'Resultado de Busca por Voz' : 'Resultado de Busca';
    this.analytics.sendEvent('view_search_results', {
      screenName: zivoResultTerm ? getOfferScreenName(zivoCode) : this.getScreenName(),
      items: this.toItems(products, positions).map((item, index) => ({
        ...item,
        item_id: products[index]?.sku,
      })),
      item_list: isZivo ? `Resultado de Busca Zivo - ${zivoResultTerm ?? ''}` : `${kind} - ${term ?? ''}`,
    });
    const { af_content_list, af_content_type } = attributionContent(products);
    const search = { screenName: '/busca', af_search_string: pageTerm, af_content_list };
    void sendAttributionEvent('af_search', search);
    void sendAttributionEvent('af_list_view', { af_content_list, af_content_type, screenName: '/compra' });
  }

  handleViewItemListAnalytics(products: readonly Product[], positions?: readonly string[]): void {
    const { fatherCategoryName, isZivo, zivoCode } = this.context();
    const category = fatherCategoryName && toCategorySlug(fatherCategoryName);
    const offerScreen = isZivo ? getOfferScreenName(zivoCode) : '/produtos';
    const params = {
      items: this.toItems(products, positions),
      item_list: category || (isZivo ? 'ZIVO' : this.getScreenName()),
      screenName: category ? `/${category}/produtos` : offerScreen,
    };
    this.analytics.sendEvent('view_item_list', params, PriorityLevelEvent.LEVEL_5);
  }

  /** The customer opens a product; `index` is its card's position. */
  handleProductTap(product: Product, index = 0): void {
    const { term, isZivo, zivoResultTerm, isZolt, zoltAcceleratorId } = this.context();
    const screenName = this.getScreenName();
    this.analytics.sendEvent(BUY.PRODUCT.CLICK, {
      sku: product.sku || product.skuString,
      productDetails_eventOrigin: isZolt ? 'zolt_accelerator_catalog' : 'search_result',
      ...(isZolt && { zoltAcceleratorId }),
    });
    const item = { ...toSeenItem(product, index - ROWS_BEFORE_PRODUCTS), dimension3: product.subCategoria };
    this.analytics.sendEvent('select_content', {
      screenName,
      items: [item],
      item_list: formatItemListName(screenName, term, '', '', isZivo, zivoResultTerm),
    });
    void this.sendOpenedProduct(product);
  }

  /** Says of a product that only some regions get whether the customer's is among them. */
  async getAccessAvailabilityDimension12(product: Product): Promise<string> {
    const { availability } = catalogueParts.state;
    if (availability.state.zipcode && availability.isProductEligible(product)) {
      await availability.checkProductsAvailability([{ ...product, accessAvailability: true }]);
    }
    return availability.getDimension12(product, false);
  }

  private async sendOpenedProduct(product: Product): Promise<void> {
    const dimension12 = await this.getAccessAvailabilityDimension12(product);
    const items = [{ ...toProductItem(product), dimension12 }];
    this.analytics.sendEvent('view_item', { screenName: '/produto', items });
  }

  private toItems(products: readonly Product[], positions?: readonly string[]) {
    const { isZivo, sectionName = '', zivoTitle = '' } = this.context();
    return products.map((product, index) => {
      const saving = product.savingPercentage?.label;
      return {
        ...toSeenItem(product, positions ? positions.indexOf(product.skuString) : index),
        coupon: isZivo ? `${sectionName}/${zivoTitle}/Desconto de ${saving ?? ''}` : saving || 'n/a',
      };
    });
  }

  private sendScreenView(screenName: string, level?: PriorityLevelEvent): void {
    this.analytics.sendEvent('screenView', { screenName }, level);
  }
}
