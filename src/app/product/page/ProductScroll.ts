import { createRef } from 'react';
import type { HostInstance } from 'react-native';
import { StateContainer } from '~/app/core/StateContainer';
import type { ProductDetail } from '../ProductDetail';
import { productEvents } from '../productEvents';

const RELATED_PRODUCTS_AFTER = 400;

interface Extent {
  y: number;
  height: number;
}

interface ScrollState {
  /** The footer has been needed once. */
  showFooter: boolean;
  /** The footer stands in for the buy box. */
  isFooterNeeded: boolean;
}

/** What depends on how far the customer has scrolled a product's page. */
export class ProductScroll extends StateContainer<ScrollState> {
  state: ScrollState = { showFooter: false, isFooterNeeded: false };
  readonly buyBox = createRef<HostInstance>();
  private y = 0;
  private pageHeight = 0;
  private headHeight = 0;
  private buyBoxHeight = 0;
  /** Where each lies in the buy box, once that is known. */
  private readonly buyButtons = new Map<HostInstance, Extent | undefined>();
  private relatedProductsSku?: readonly number[];
  private sentAfListViewEvent = false;

  constructor(private readonly getProduct: () => Pick<ProductDetail, 'pbm'> | undefined) {
    super();
  }

  handleRelatedProductResult = (skus: readonly number[]): void => {
    this.relatedProductsSku ??= skus;
  };

  handlePageLayout = (height: number): void => {
    this.pageHeight = height;
    this.updateFooter();
  };

  /** What stands above the ways to buy, and moves them when it grows: browsers tell that only of a view's own size. */
  handleHeadLayout = (height: number): void => {
    this.headHeight = height;
    this.updateFooter();
  };

  handleBuyBoxLayout = (height: number): void => {
    this.buyBoxHeight = height;
    this.measureBuyButtons();
  };

  followBuyButton = (button: HostInstance) => {
    this.buyButtons.set(button, undefined);
    return () => void this.buyButtons.delete(button);
  };

  measureBuyButtons = (): void => {
    const { current: buyBox } = this.buyBox;
    if (!buyBox) return;
    for (const button of this.buyButtons.keys()) {
      button.measureLayout(buyBox, (_x, y, _width, height) => {
        this.buyButtons.set(button, { y, height });
        this.updateFooter();
      });
    }
    this.updateFooter();
  };

  handleScroll(y: number, category: string): void {
    // iPhones let the page be pulled down beyond its top.
    this.y = Math.max(y, 0);
    this.updateFooter();
    if (y <= RELATED_PRODUCTS_AFTER || this.sentAfListViewEvent || !this.relatedProductsSku) return;
    this.sentAfListViewEvent = true;
    productEvents.relatedSeen(this.relatedProductsSku, category);
  }

  /**
   * A button that buys is always in reach. The footer's has the plain price, so it waits until the customer has been
   * past a laboratory's lower one.
   */
  private updateFooter(): void {
    const { headHeight, buyBoxHeight, pageHeight, state } = this;
    const buttons = [...this.buyButtons.values()];
    if (!headHeight || !buyBoxHeight || !pageHeight || buttons.includes(undefined)) return;
    const top = this.y - headHeight;
    const isWhole = (button?: Extent) =>
      button && button.y >= top && button.y + button.height <= top + pageHeight;
    const hasLowerPrice = this.getProduct()?.pbm?.isApplied === false;
    const isFooterNeeded = hasLowerPrice ? buyBoxHeight <= top : !buttons.some(isWhole);
    if (isFooterNeeded !== state.isFooterNeeded)
      this.setState({ isFooterNeeded, showFooter: state.showFooter || isFooterNeeded });
  }
}
