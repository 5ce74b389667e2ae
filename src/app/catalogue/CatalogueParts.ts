import type { ComponentType } from 'react';
import { StateContainer } from '~/app/core/StateContainer';
import type { Product } from './Product';

/** What a card tells the control that puts its product into the cart. */
export interface AddToCartProps {
  product: Product;
  /** The add button's label. */
  title?: string;
  /** The card shows the price of the product's laboratory programme. */
  isShowPbmPrice?: boolean;
  /** Open the product, where it can't be bought from a list. */
  handleTapProductShowingPbmPrice?: () => void;
  redirectToPdp?: () => void;
  onLinkTapFlashMessage?: () => void;
  stepperWidth?: number;
  noGutter?: boolean;
  isSponsored?: boolean;
  screenName?: string;
  pageOrigin?: string;
  deviceId?: string;
  index?: number;
  /** The position that analytics gets. */
  indexTagify?: number;
  term?: string | null;
  showCaseTitle?: string;
  titleSection?: string;
  isZivo?: boolean;
  zivoResultTerm?: string;
  sectionName?: string;
  zivoTitle?: string;
}

interface Parts {
  AddCartComplete?: ComponentType<AddToCartProps>;
  /** Fetches `availability`; gone once that is here. Until then nobody may say that a product can't be had. */
  loadAvailability?: () => void;
  /** Products that only some regions can get. */
  availability: {
    state: { zipcode: string };
    isProductEligible(product: Product): boolean;
    getDimension12(product: Product, eligibleOnly?: boolean): string;
    checkProductsAvailability(products: (Product & { accessAvailability: boolean })[]): Promise<void>;
  };
}

/**
 * What other features lend the catalogue. They know it, so it may not import them: a feature's index registers its
 * part with `catalogueParts.setState({ AddCartComplete })`. Until then there is no such product, price or button.
 */
class CatalogueParts extends StateContainer<Parts> {
  state: Parts = {
    availability: {
      state: { zipcode: '' },
      isProductEligible: () => false,
      getDimension12: () => 'n/a',
      checkProductsAvailability: async () => {},
    },
  };
}

export const catalogueParts = new CatalogueParts();
