type Id = number | string | null;

/** The products that an accelerator counts. */
export interface AcceleratorScope {
  categoryId?: Id;
  brandId?: Id;
  productBrandId?: Id;
  grmId?: Id;
  groupId?: Id;
  subCategoryId?: Id;
  subGroupId?: Id;
  productIds?: readonly (number | string)[] | null;
  /** Null for the accelerator of a whole category. */
  zoltAcceleratorId?: Id;
  programId?: Id;
  campaignId?: Id;
  zivoCode?: string;
}

/** How an accelerator opens its products. */
export interface LoyaltySelectionParams extends AcceleratorScope {
  title?: string;
  points?: number | string;
  amountValue?: number | string;
  /** A title and an explanation, parted by ";". */
  complementaryText?: string | null;
  isBlackFriday?: boolean;
  hideSearchBar?: boolean;
  hideFiltersButton?: boolean;
  term?: string;
  searchPlaceholder?: string;
  hidePrice?: boolean;
  disableProductTap?: boolean;
  /** The page serves to choose a product for a reminder. */
  onTapGoToReminder?: boolean;
  isZivo?: boolean;
  fatherCategoryName?: string;
}
