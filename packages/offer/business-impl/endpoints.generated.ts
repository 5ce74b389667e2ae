/*
 * Describes three GraphQL operations, two for offers and one for their sections: the variables
 * each takes, the data it gives and the text that is sent. `Endpoints` and `documents` use the
 * same keys, and the type of `documents` ties them together, so a key missing from one fails to
 * compile. The types vanish at run time and check no answer; only `documents` remains. A field has
 * to stand in both the text and the type to be of use.
 */
import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Both numbers are required, so a search names the branch and its stock together or leaves the
 * whole pair out.
 */
export type BranchStockInput = {
  branchId: number;
  branchStockId: number;
};

/**
 * A filter carries its values as a list that must be present but may be empty.
 */
export type FilterInput = {
  id: string | number;
  label?: string | null | undefined;
  values: Array<FilterValueInput>;
};

/**
 * Only the id is required; label, count and the applied mark may be left out or `null`.
 */
export type FilterValueInput = {
  applied?: boolean | null | undefined;
  count?: number | null | undefined;
  id: string | number;
  label?: string | null | undefined;
};

export type PaginationInput = {
  /** From 0 */
  page: number;
  window: number;
};

/**
 * Every field is optional, so the compiler accepts even an empty object; what narrows the search
 * is up to the caller.
 */
export type SearchInput = {
  branchIdBranchStockId?: BranchStockInput | null | undefined;
  brandId?: string | number | null | undefined;
  campaignId?: string | number | null | undefined;
  categoryId?: string | number | null | undefined;
  deviceId?: string | null | undefined;
  enableMarketplace?: boolean | null | undefined;
  filters?: Array<FilterInput> | null | undefined;
  grmId?: string | number | null | undefined;
  groupId?: string | number | null | undefined;
  isSignable?: boolean | null | undefined;
  link?: string | null | undefined;
  pagination?: PaginationInput | null | undefined;
  productBrandId?: string | number | null | undefined;
  productIds?: Array<string | number> | null | undefined;
  programId?: string | number | null | undefined;
  searchApiVersion?: string | null | undefined;
  sort?: SortInput | null | undefined;
  subCategoryId?: string | number | null | undefined;
  subGroupId?: string | number | null | undefined;
  term?: string | null | undefined;
  zivoCode?: string | null | undefined;
  zoltAcceleratorId?: number | null | undefined;
};

/**
 * Nothing is required here, not even the id, so a direction without a criterion also passes the
 * type check.
 */
export type SortInput = {
  applied?: boolean | null | undefined;
  ascending?: boolean | null | undefined;
  /** relevance, price, sales, rating or discount */
  id?: string | null | undefined;
  label?: string | null | undefined;
};

/**
 * The variable is called `offerCode`, but the document passes it on as the argument `zivoCode`.
 * The token may be absent or `null`.
 */
export type activateZivoMutationVariables = Exact<{
  offerCode: string;
  token?: string | null | undefined;
}>;


export type activateZivoMutation = { activateZivo: { code: string } };

export type SearchQueryVariables = Exact<{
  searchInput: SearchInput;
  token?: string | null | undefined;
}>;


/**
 * `search` can be `null` and `products` can be empty, so a first product isn't assured. The sku is
 * a number here, while `OfferRepository` in the contracts promises a string.
 */
export type SearchQuery = { search: { products: Array<{ sku: number }> } | null };

/**
 * Both variables are optional, so the sections can be asked for without a token or a code.
 */
export type getOfferSectionsQueryVariables = Exact<{
  token?: string | null | undefined;
  vucCode?: string | null | undefined;
}>;


/**
 * `null` may stand at several levels: for all sections, for a section's list and for many fields
 * of an offer. The contracts are stricter, with `isActivated` a plain boolean and `images` always
 * a list, so this shape can't be handed on as it is. Names differ too: `agreement` here is
 * `agreements` there, and `qty` is `amount`.
 */
export type getOfferSectionsQuery = { zivoSections: Array<{ title: string, type: string, agreement: boolean | null, zivoList: Array<{ type: string, title: string | null, sectionId: number | null, code: string, qtyProducts: number | null, images: Array<string> | null, categoryName: string | null, description: string | null, productName: string | null, brands: Array<string> | null, endDate: string | null, isActivated: boolean | null, savingPercentage: { value: number, label: string } | null, lmpm: { qty: number, price: { value: number, label: string }, savingPercentage: { value: number, label: string } } | null }> | null }> | null };

/**
 * The keys are what a request is addressed by. The first reads `activeOfferByCode`, unlike the
 * repository's method `activateOfferByCode`, so it can't be derived from the method's name.
 */
export type Endpoints = {
  'OfferRepository.activeOfferByCode': { variables: activateZivoMutationVariables; data: activateZivoMutation };
  'OfferRepository.getSkuByOfferCode': { variables: SearchQueryVariables; data: SearchQuery };
  'OfferSectionRepository.findSections': { variables: getOfferSectionsQueryVariables; data: getOfferSectionsQuery };
};

export type Operations = OperationsOf<Endpoints>;

/**
 * Each text declares its variables with `$` and maps them to the arguments of the field. In the
 * sections query `isEligibleDevice:true` and `useCache:false` are fixed in the text, so no caller
 * can change them through the variables.
 */
export const documents: EndpointDocuments<Endpoints> = {
  'OfferRepository.activeOfferByCode': "mutation activateZivo($offerCode:String!$token:String){activateZivo(zivoCode:$offerCode token:$token){code}}",
  'OfferRepository.getSkuByOfferCode': "query Search($searchInput:SearchInput!$token:String){search(searchInput:$searchInput token:$token){products{sku}}}",
  'OfferSectionRepository.findSections': "query getOfferSections($token:String$vucCode:String){zivoSections(token:$token vucCode:$vucCode isEligibleDevice:true useCache:false){title type agreement zivoList{type title sectionId savingPercentage{value label}lmpm{price{value label}qty savingPercentage{value label}}code qtyProducts images categoryName description productName brands endDate isActivated}}}",
};
