import { FrequentlyBuyList } from './FrequentlyBuyList';

/** The page's list, which starts anew at each visit. */
export class FrequentlyBuyProvider extends FrequentlyBuyList {
  protected readonly size = 10;
}

/** The home page's row. */
export class FrequentlyBuyCarouselProvider extends FrequentlyBuyList {
  protected readonly size = 14;
}
