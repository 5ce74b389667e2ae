import { catalogueParts } from '../CatalogueParts';
import type { Product } from '../Product';
import { formatItemListName } from './formatItemListName';
import { toProductItem, toSeenItem } from './productItems';
import { resultsEvents } from './resultsEvents';
import { getOfferScreenName, getResultsScreenName, toCategorySlug } from './screenNames';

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
  private newArrayProducts: readonly Product[] = [];

  constructor(private readonly context: () => ResultsContext) {}

  getScreenName = (): string => getResultsScreenName(this.context().fatherCategoryName);

  /** The views of the page that a customer's visit counts as. */
  sendAnalytics(): void {
    const { onTapGoToReminder, hidePrice, isZivo, zivoCode, fatherCategoryName } = this.context();
    if (!onTapGoToReminder) {
      if (hidePrice) resultsEvents.reminderSearchViewed();
      else if (isZivo && zivoCode) resultsEvents.offerViewed(zivoCode);
      else resultsEvents.searchViewed();
    }
    if (fatherCategoryName) resultsEvents.categoryViewed(fatherCategoryName);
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
    const list = {
      screenName: zivoResultTerm ? getOfferScreenName(zivoCode) : this.getScreenName(),
      items: this.toItems(products, positions).map((item, index) => ({
        ...item,
        item_id: products[index]?.sku,
      })),
      item_list: isZivo ? `Resultado de Busca Zivo - ${zivoResultTerm ?? ''}` : `${kind} - ${term ?? ''}`,
    };
    resultsEvents.productsFound(list, products, pageTerm);
  }

  handleViewItemListAnalytics(products: readonly Product[], positions?: readonly string[]): void {
    const { fatherCategoryName, isZivo, zivoCode } = this.context();
    const category = fatherCategoryName && toCategorySlug(fatherCategoryName);
    const offerScreen = isZivo ? getOfferScreenName(zivoCode) : '/produtos';
    resultsEvents.productsListed({
      items: this.toItems(products, positions),
      item_list: category || (isZivo ? 'ZIVO' : this.getScreenName()),
      screenName: category ? `/${category}/produtos` : offerScreen,
    });
  }

  /** The customer opens a product; `index` is its card's position. */
  handleProductTap(product: Product, index = 0): void {
    const { term, isZivo, zivoResultTerm, isZolt, zoltAcceleratorId } = this.context();
    const screenName = this.getScreenName();
    const item = { ...toSeenItem(product, index - ROWS_BEFORE_PRODUCTS), dimension3: product.subCategoria };
    const item_list = formatItemListName(screenName, term, '', '', isZivo, zivoResultTerm);
    const list = { screenName, items: [item], item_list };
    resultsEvents.productOpened(product, list, isZolt ? { zoltAcceleratorId } : undefined);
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
    resultsEvents.productViewed({ ...toProductItem(product), dimension12 });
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
}
