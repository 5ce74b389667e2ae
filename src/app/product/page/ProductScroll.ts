import { createRef, type RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { StateContainer } from '~/app/core/StateContainer';
import type { ProductDetail } from '../ProductDetail';
import { productEvents } from '../productEvents';

const RELATED_PRODUCTS_AFTER = 400;

interface ScrollState {
  /** The footer has been needed once. */
  showFooter: boolean;
  /** The footer stands in for the buy box. */
  isFooterNeeded: boolean;
  /** The customer's scrolling has made it so. */
  hasScrolled: boolean;
}

const rectOf = ({ current }: RefObject<HostInstance | null>) => current?.getBoundingClientRect();

/** What depends on how far the customer has scrolled a product's page. */
export class ProductScroll extends StateContainer<ScrollState> {
  state: ScrollState = { showFooter: false, isFooterNeeded: false, hasScrolled: false };
  /** The part of the screen in which the page scrolls. */
  readonly frame = createRef<HostInstance>();
  /** What stands above the ways to buy. */
  readonly head = createRef<HostInstance>();
  readonly buyBox = createRef<HostInstance>();
  private readonly buyButtons = new Set<HostInstance>();
  private y = 0;
  private frameHeight = 0;
  /** The customer has seen where the buttons are, and may be about to press one. */
  private isSettled = false;
  private relatedProductsSku?: readonly number[];
  private sentAfListViewEvent = false;

  constructor(private readonly getProduct: () => Pick<ProductDetail, 'pbm'> | undefined) {
    super();
  }

  handleRelatedProductResult = (skus: readonly number[]): void => {
    this.relatedProductsSku ??= skus;
  };

  followBuyButton = (button: HostInstance) => {
    this.buyButtons.add(button);
    this.isSettled = false;
    this.updateFooter();
    return () => void this.buyButtons.delete(button);
  };

  handleScroll(y: number, category: string): void {
    // iPhones let the page be pulled down beyond its top.
    this.y = Math.max(y, 0);
    this.isSettled = false;
    this.updateFooter(true);
    if (y <= RELATED_PRODUCTS_AFTER || this.sentAfListViewEvent || !this.relatedProductsSku) return;
    this.sentAfListViewEvent = true;
    productEvents.relatedSeen(this.relatedProductsSku, category);
  }

  /** Called before the page shows, and when a part of it has got another size. */
  handleLayout = (): void => this.updateFooter();

  /**
   * A button that buys is always in reach. The footer's has the plain price, so it waits until the customer has been
   * past a laboratory's lower one. What moves by itself takes no button from under a finger: the footer comes then only
   * when none of the page's is in sight, and goes when the customer scrolls.
   */
  private updateFooter(hasScrolled = false): void {
    const [frame, head, buyBox] = [this.frame, this.head, this.buyBox].map(rectOf);
    if (!frame?.height || !head || !buyBox?.height) return;
    // Unlike the rectangles it stays the same while the page grows into view, as it does on some phones.
    const frameHeight = this.frame.current?.offsetHeight ?? 0;
    const isSettled = this.isSettled && frameHeight === this.frameHeight;
    this.isSettled = true;
    this.frameHeight = frameHeight;

    // All of them scroll together.
    const top = head.top + this.y;
    const bottom = top + frame.height;
    const buttons = [...this.buyButtons].map(button => button.getBoundingClientRect());
    const isInReach = isSettled
      ? buttons.some(button => button.bottom > top && button.top < bottom)
      : buttons.some(button => button.top >= top && button.bottom <= bottom);
    const hasLowerPrice = this.getProduct()?.pbm?.isApplied === false;
    const { state } = this;
    const isFooterNeeded =
      (isSettled && state.isFooterNeeded) || (hasLowerPrice ? buyBox.bottom <= top : !isInReach);
    if (isFooterNeeded !== state.isFooterNeeded)
      this.setState({ isFooterNeeded, hasScrolled, showFooter: state.showFooter || isFooterNeeded });
  }
}
