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

/** How far a request to join with one tap has come; none without one. */
export enum OneClickStatus {
  RECEIVED = 60,
  CONCLUDED = 61,
  ERROR = 62,
}

export interface LoyaltyStatusFlag {
  oneclickStatusCode?: number | null;
  /** An active member. */
  zoltFlag?: boolean | null;
  optInFlag?: boolean | null;
}

export interface GetStatusFlagRepository {
  /** Nothing for a customer whom the programme doesn't know. */
  getStatusFlag(token?: string | null): Promise<LoyaltyStatusFlag | null>;
}

export interface BalanceRepository {
  /** The customer's points, with dots between the thousands. */
  getBalance(): Promise<string | number | undefined>;
}

export interface RegisterPopUpRepository {
  /** Whether to invite the customer to join; `id` names who asks and for whom. */
  shouldLoyaltyUserRegister(id: string): Promise<boolean>;
}

export interface LoyaltyTaggingController {
  taggingStatusUser(origin: string): Promise<void>;
  taggingPopUpregister(origin: string): Promise<void>;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'loyalty/home': undefined;
  }

  interface Registrations {
    /** Leads to the step of the programme that the customer has come to. */
    GetStatusFlagController: { navigateToLoyalty(): void };
    GetStatusFlagRepository: GetStatusFlagRepository;
    BalanceRepository: BalanceRepository;
    RegisterPopUpRepository: RegisterPopUpRepository;
    LoyaltyTaggingController: LoyaltyTaggingController;
    AcceleratorsNavigation: AcceleratorsNavigation;
    EmbeddedNavigation: EmbeddedNavigation;
    BannerNavigation: BannerNavigation;
  }
}
