import { sendAttributionEvent } from '~/app/core/analytics';
import { StateContainer } from '~/app/core/StateContainer';

/** How far the buy box must be out of sight until the footer takes its place. */
const FOOTER_AFTER = 300;
const RELATED_PRODUCTS_AFTER = 400;
const LONGEST_LIST = 115;

interface ScrollState {
  /** The footer has been needed once. */
  showFooter: boolean;
  scrollPassedFooter: boolean;
}

/** What depends on how far the customer has scrolled a product's page. */
export class ProductScroll extends StateContainer<ScrollState> {
  state: ScrollState = { showFooter: false, scrollPassedFooter: false };
  /** Where the buy box begins. */
  positionFooter = Number.POSITIVE_INFINITY;
  private relatedProductsSku?: readonly number[];
  private sentAfListViewEvent = false;

  handleRelatedProductResult = (skus: readonly number[]): void => {
    this.relatedProductsSku ??= skus;
  };

  handleScroll(y: number, category: string): void {
    const { scrollPassedFooter } = this.state;
    const limit = this.positionFooter + FOOTER_AFTER;
    if (y > limit && !scrollPassedFooter) this.setState({ scrollPassedFooter: true, showFooter: true });
    if (y < limit && scrollPassedFooter) this.setState({ scrollPassedFooter: false });
    if (y <= RELATED_PRODUCTS_AFTER || this.sentAfListViewEvent || !this.relatedProductsSku) return;
    this.sentAfListViewEvent = true;
    void sendAttributionEvent('af_list_view', {
      af_content_list: this.relatedProductsSku.join(', ').slice(0, LONGEST_LIST),
      af_content_type: category,
    });
  }
}
