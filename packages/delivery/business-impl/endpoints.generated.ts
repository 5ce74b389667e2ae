/*
 * Ties the delivery repositories' GraphQL calls to their types and their query text. A key such as
 * 'DeliveryMethodsRepository.getMethods' stands both in the endpoint map, with the shapes of its
 * variables and data, and in the documents, with the query to send. The types vanish at run time
 * while the documents remain, so a field added to a query has to be added to its data type too,
 * and the other way round.
 */
import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * No field is required by the type, so `{ sku: 1 }` compiles; whether that is enough for a given
 * query is not checked here.
 */
export type SimpleProductInput = {
  accessAvailability?: boolean | null | undefined;
  cdSubCategoria?: number | null | undefined;
  clickUrl?: string | null | undefined;
  deviceId?: string | null | undefined;
  /**
   * May be a string or a number, as `sellerId` may, so compare it only after converting it to one
   * of them.
   */
  idPbm?: string | number | null | undefined;
  isPbmApplied?: boolean | null | undefined;
  nrp?: string | null | undefined;
  programName?: string | null | undefined;
  qty?: number | null | undefined;
  sellerId?: string | number | null | undefined;
  sellerName?: string | null | undefined;
  sku?: number | null | undefined;
  skuString?: string | null | undefined;
  unitPrice?: number | null | undefined;
};

/**
 * GraphQL takes a lone item where a list is expected, hence one product or an array of them.
 */
export type CheckProductsAvailabilityQueryVariables = Exact<{
  products: Array<SimpleProductInput> | SimpleProductInput;
  zipCode: string;
}>;


/**
 * The `sku` comes back as a string though it is asked as a number: a product sent with 1 is
 * answered as '1', so matching the two needs a conversion.
 */
export type CheckProductsAvailabilityQuery = { CheckProductsAvailability: Array<{ sku: string, available: boolean }> };

/**
 * Only the products and the postal code are required. Without `validateWeight` a quote can't be
 * relied on to tell that the cart is too heavy.
 */
export type ListShippingQueryVariables = Exact<{
  products: Array<SimpleProductInput> | SimpleProductInput;
  zipCode: string;
  token?: string | null | undefined;
  cartToken?: string | null | undefined;
  pbmToken?: string | null | undefined;
  validateWeight?: boolean | null | undefined;
}>;


/**
 * `quoteType` and `fastDeliveryDisabled` may be null, and the rules on fast delivery and weight
 * read just these two. Here the `sku` of an allowed quantity is a number, unlike in the
 * availability answer.
 */
export type ListShippingQuery = { listShipping: Array<{ type: string, id: string, title: string, deadline: number, deadlineText: string, sellerId: string, quoteType: string | null, deliveryForecast: string | null, price: { value: number, label: string }, scheduleOptions: { availableDates: Array<string>, availableHours: Array<string> } | null, fastDeliveryDisabled: { reason: string, productsAllowedQuantity: Array<{ sku: number, allowedQty: number }> } | null }> };

export type AddressByZipCodeQueryVariables = Exact<{
  zipCode: string;
}>;


/**
 * The whole address may be null, so check it before reading a field.
 */
export type AddressByZipCodeQuery = { addressByZipCode: { street: string, district: string, city: string, state: string, zipCode: string } | null };

/**
 * The variable is spelled `zipcode`, unlike `zipCode` in the other queries; it has to match
 * `$zipcode` in the document.
 */
export type HasGlobalAddressAllowedQueryVariables = Exact<{
  zipcode: string;
}>;


export type HasGlobalAddressAllowedQuery = { hasGlobalAddressAllowed: boolean };

/**
 * The query takes no variables: a property of type `never` can't be given a value, so only an
 * empty object fits.
 */
export type getAllZipcodeRangesGlobalAddressQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * An empty list carries meaning: without ranges, any postal code is allowed.
 */
export type getAllZipcodeRangesGlobalAddressQuery = { getZipCodeRangesGlobalAddress: Array<{ start: string, end: string }> };

export type Endpoints = {
  'AccessAvailabilityRepository.getProductsAvailability': { variables: CheckProductsAvailabilityQueryVariables; data: CheckProductsAvailabilityQuery };
  'DeliveryMethodsRepository.getMethods': { variables: ListShippingQueryVariables; data: ListShippingQuery };
  'RetrieveAddressRepository.getAddressByZipCode': { variables: AddressByZipCodeQueryVariables; data: AddressByZipCodeQuery };
  'ZipCodeAllowedRepository.checkHasZipCodeAllowed': { variables: HasGlobalAddressAllowedQueryVariables; data: HasGlobalAddressAllowedQuery };
  'ZipCodeAllowedRepository.hasZipcodeRanges': { variables: getAllZipcodeRangesGlobalAddressQueryVariables; data: getAllZipcodeRangesGlobalAddressQuery };
};

export type Operations = OperationsOf<Endpoints>;

/**
 * GraphQL treats commas as blanks, so the variables can follow one another without them. The
 * operation names and `$variables` have to agree with the types above.
 */
export const documents: EndpointDocuments<Endpoints> = {
  'AccessAvailabilityRepository.getProductsAvailability': "query CheckProductsAvailability($products:[SimpleProductInput!]!$zipCode:String!){CheckProductsAvailability(products:$products zipCode:$zipCode){sku available}}",
  'DeliveryMethodsRepository.getMethods': "query ListShipping($products:[SimpleProductInput!]!$zipCode:String!$token:String$cartToken:String$pbmToken:String$validateWeight:Boolean){listShipping(products:$products zipCode:$zipCode cartToken:$cartToken token:$token pbmToken:$pbmToken validateWeight:$validateWeight){type id title price{value label}deadline deadlineText sellerId quoteType deliveryForecast scheduleOptions{availableDates availableHours}fastDeliveryDisabled{reason productsAllowedQuantity{sku allowedQty}}}}",
  'RetrieveAddressRepository.getAddressByZipCode': "query AddressByZipCode($zipCode:String!){addressByZipCode(zipCode:$zipCode){street district city state zipCode}}",
  'ZipCodeAllowedRepository.checkHasZipCodeAllowed': "query HasGlobalAddressAllowed($zipcode:String!){hasGlobalAddressAllowed(zipcode:$zipcode)}",
  'ZipCodeAllowedRepository.hasZipcodeRanges': "query getAllZipcodeRangesGlobalAddress{getZipCodeRangesGlobalAddress{start end}}",
};
