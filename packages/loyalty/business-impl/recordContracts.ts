type Id = string | number | null;

/** Products with which a member earns more points. */
export interface AcceleratorItem {
  type?: string | null;
  id?: Id;
  title?: string | null;
  subtitle?: string | null;
  complementaryText?: string | null;
  points?: number | null;
  amountValue?: number | null;
  validityEndDate?: string | null;
  image?: { url?: string | null }[] | null;
  backgroundBlackFridayUrl?: string | null;
  productBrandId?: Id;
  brandId?: Id;
  categoryId?: Id;
  grmId?: Id;
  groupId?: Id;
  hierarchyId?: Id;
  subCategoryId?: Id;
  subGroupId?: Id;
  productIds?: (string | number)[] | null;
}

export interface Mission {
  id: number;
  /** "disabled", "enabled" or "concluded". */
  status?: string | null;
  amountPoints?: number | null;
  purchaseValue?: number | null;
  remainingAmount?: number | null;
  /** Can exceed 100. */
  percent?: number | null;
}

/** The month's missions. */
export interface MissionsInfo {
  /** 404 for a member who has none. */
  status?: number | null;
  zoltMissionInfo?: { isStarted?: boolean | null; daysToEnd?: number | null } | null;
  zoltMissions?: Mission[] | null;
}

export interface FaqItem {
  id: Id;
  question: string;
  answer: string;
  order?: number | null;
}

export interface LoyaltyBanner {
  image: string;
  link: string;
  /** "internal" for a page of the app, "external" for an address. */
  origin: string;
}

/** How far a request to join with one tap has come; none without one. */
export enum ONECLICK_STATUS {
  RECEIVED = 60,
  CONCLUDED = 61,
  ERROR = 62,
}

export interface LoyaltyStatusFlag {
  oneclickStatusCode?: number | null;
  /** Active in the programme */
  zoltFlag?: boolean | null;
  optInFlag?: boolean | null;
}

/** What the programme knows of a customer before they join. */
export interface LoyaltyCustomer {
  registerDate?: string | null;
  zipcode?: string | null;
  idWeb?: string | null;
  email?: string | null;
  dateOfBirth?: string | null;
  /** Digits, the area code first. */
  phone?: string | null;
}

export interface OneClickMember extends LoyaltyCustomer {
  name: string;
  /** 0 for a man, as the programme counts. */
  gender: number;
}
