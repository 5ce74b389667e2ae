import type { TopBarOptions } from '~/app/core/page';

type Id = number | string;

/** What a results page can be opened with. One of the first seven says what is listed. */
export interface SearchResultsParams {
  term?: string | null;
  categoryId?: Id | null;
  campaignId?: Id | null;
  /** A laboratory's discount programme. */
  programId?: Id;
  /** A personalised offer. */
  zivoCode?: string;
  /** Certain products, such as those of a showcase. */
  productIds?: readonly Id[];
  /** A loyalty accelerator. */
  zoltAcceleratorId?: Id | null;

  /** Filters and sort of a link: "1:20,1:21,3:9001" and "price:asc". */
  facets?: string;
  order?: string;

  categoryName?: string;
  fatherCategoryName?: string;
  /** The category is one of the third level. */
  showBanner?: boolean;
  /** The category's path in analytics. */
  breadCrumb?: string;
  /** Searches look inside the offer. */
  isZivo?: boolean;
  zivoTitle?: string;
  /** The section of the offers that it stands in. */
  zivoSectionId?: Id | null;
  sectionName?: string;
  isVoiceSearch?: boolean;
  isZolt?: boolean;
  /** When the offer that led here ends. */
  expiration?: string;
  /** The page serves to choose a product for a medication reminder. */
  onTapGoToReminder?: boolean;

  hidePrice?: boolean;
  hideBrand?: boolean;
  hideSearchBar?: boolean;
  hideFiltersButton?: boolean;
  disableProductTap?: boolean;
  searchPlaceholder?: string;
  pageOrigin?: string;
  /** A bar with the title of `topBar` stands over the page. */
  hasSimpleHeader?: boolean;
  topBar?: TopBarOptions;
}
