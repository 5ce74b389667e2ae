/*
 * Describes the one GraphQL query of the store package: its input types, the shape of its answer
 * and its text. The key 'StoreRepository.getStores' joins the three, and the contracts derive
 * their store types from it. The query text and the answer type must list the same fields.
 */
import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Every part may be left out, so a place can be given by coordinates or by postal code.
 * Coordinates go in as text or number but come back in a store as text.
 */
export type LocationInput = {
  latitude?: string | number | null | undefined;
  longitude?: string | number | null | undefined;
  zipCode?: string | null | undefined;
};

/**
 * Both fields are required, and the answer repeats them next to the totals.
 */
export type PaginationInput = {
  /** From 0 */
  page: number;
  window: number;
};

/**
 * A filter that is there is chosen. The times are a weekday from 0 for Sunday, the hour and the minute: "3:09:05";
 * without one, the server's clock counts.
 */
export type StoreFiltersInput = {
  farmPopular?: boolean | null | undefined;
  open24h?: boolean | null | undefined;
  /**
   * A time as text, not a yes or no like farmPopular: "3:09:05" stands for Wednesday, 9:05.
   */
  openNow?: string | null | undefined;
  openToday24h?: string | null | undefined;
  parking?: boolean | null | undefined;
  tabloid?: boolean | null | undefined;
  whatsapp?: boolean | null | undefined;
};

/**
 * Pagination and location are required, matching the exclamation marks in the query text; the
 * search text and the filters may be missing or null.
 */
export type ListStoreQueryVariables = Exact<{
  pagination: PaginationInput;
  location: LocationInput;
  query?: string | null | undefined;
  filters?: StoreFiltersInput | null | undefined;
}>;


/**
 * Only id and name are certain for a store. Address, location, schedule and the lists may each be
 * null as a whole, and inside a schedule each time may be null too, so readers must check both
 * levels.
 */
export type ListStoreQuery = { listStore: { stores: Array<{ id: string, name: string, distanceKMFromSearch: number | null, email: string | null, flag_version_api: string | null, fullTime: boolean | null, hasCompleteStock: boolean | null, hasParking: boolean | null, isStoreNotSelectable: boolean | null, listIdItemsWithoutStock: Array<number> | null, mobilePhone: Array<string> | null, phones: Array<string> | null, popularPharmacy: boolean | null, priceRange: number | null, address: { city: string, complement: string | null, district: string, number: string, state: string, street: string, zipCode: string } | null, location: { latitude: string, longitude: string, zipCode: string | null } | null, schedule: { mondayFridayEnd: string | null, mondayFridayStart: string | null, saturdayEnd: string | null, saturdayStart: string | null, sundayEnd: string | null, sundayStart: string | null } | null, stocks: Array<{ idProduct: number, quantity: number }> | null }>, pagination: { hasNextPage: boolean, page: number, window: number, total: number, totalPages: number } } };

/**
 * A new query needs an entry here and its text in documents, under the same key.
 */
export type Endpoints = {
  'StoreRepository.getStores': { variables: ListStoreQueryVariables; data: ListStoreQuery };
};

export type Operations = OperationsOf<Endpoints>;

/**
 * The text is what the server sees. A field removed here but kept in ListStoreQuery would be
 * undefined at run time although its type promises a value, so change both together.
 */
export const documents: EndpointDocuments<Endpoints> = {
  'StoreRepository.getStores': "query ListStore($pagination:PaginationInput!$location:LocationInput!$query:String$filters:StoreFiltersInput){listStore(pagination:$pagination location:$location query:$query filters:$filters){stores{id name address{city complement district number state street zipCode}location{latitude longitude zipCode}distanceKMFromSearch email flag_version_api fullTime hasCompleteStock hasParking isStoreNotSelectable listIdItemsWithoutStock mobilePhone phones popularPharmacy priceRange schedule{mondayFridayEnd mondayFridayStart saturdayEnd saturdayStart sundayEnd sundayStart}stocks{idProduct quantity}}pagination{hasNextPage page window total totalPages}}}",
};
