/** Products with which a member earns more points. */
export interface AcceleratorItem {
  type?: string;
  id?: string | number;
  complementaryText?: string;
  points?: number;
  amountValue?: number;
  productBrandId?: string | number;
  title?: string;
  brandId?: string | number;
  categoryId?: string | number;
  grmId?: string | number;
  groupId?: string | number;
  hierarchyId?: string | number;
  subCategoryId?: string | number;
  subGroupId?: string | number;
  productIds?: (string | number)[];
  backgroundBlackFridayUrl?: string;
}

export interface AcceleratorsNavigation {
  navigateToAccelerators(item: AcceleratorItem): void;
}

export interface EmbeddedNavigation {
  navigateToZoltEmbedded(): void;
}

export interface BannerNavigation {
  navigateToBanner(route: string): void;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    /** Leads to the step of the programme that the customer has come to. */
    GetStatusFlagController: { navigateToLoyalty(): void };
    AcceleratorsNavigation: AcceleratorsNavigation;
    EmbeddedNavigation: EmbeddedNavigation;
    BannerNavigation: BannerNavigation;
  }
}
