import { StateContainer } from '~/app/core/StateContainer';
import { productEvents } from '../productEvents';

const RELATED_PRODUCTS_AFTER = 400;

interface ScrollState {
  /** The footer has been needed once. */
  showFooter: boolean;
  /** The footer stands in for the buy box, which is not, or not whole, on the screen. */
  isFooterNeeded: boolean;
}

/** What depends on how far the customer has scrolled a product's page. */
export class ProductScroll extends StateContainer<ScrollState> {
  state: ScrollState = { showFooter: false, isFooterNeeded: false };
  private y = 0;
  private pageHeight?: number;
  private buyBox?: { y: number; height: number };
  private firstOptionHeight?: number;
  private relatedProductsSku?: readonly number[];
  private sentAfListViewEvent = false;

  handleRelatedProductResult = (skus: readonly number[]): void => {
    this.relatedProductsSku ??= skus;
  };

  handlePageLayout = (height: number): void => {
    this.pageHeight = height;
    this.updateFooter();
  };

  handleBuyBoxLayout = (buyBox: { y: number; height: number }): void => {
    this.buyBox = buyBox;
    this.updateFooter();
  };

  /** The other ways to buy may be off the screen. */
  handleFirstOptionLayout = (height: number): void => {
    this.firstOptionHeight = height;
    this.updateFooter();
  };

  handleScroll(y: number, category: string): void {
    this.y = y;
    this.updateFooter();
    if (y <= RELATED_PRODUCTS_AFTER || this.sentAfListViewEvent || !this.relatedProductsSku) return;
    this.sentAfListViewEvent = true;
    productEvents.relatedSeen(this.relatedProductsSku, category);
  }

  /** Price and button are always in reach. */
  private updateFooter(): void {
    const { buyBox, pageHeight, y, state } = this;
    if (!buyBox || !pageHeight) return;
    const bottom = buyBox.y + (this.firstOptionHeight ?? buyBox.height);
    const isFooterNeeded = buyBox.y < y || bottom > y + pageHeight;
    if (isFooterNeeded !== state.isFooterNeeded)
      this.setState({ isFooterNeeded, showFooter: state.showFooter || isFooterNeeded });
  }
}
