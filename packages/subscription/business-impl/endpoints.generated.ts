import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type BranchStockInput = {
  branchId: number;
  branchStockId: number;
};

export type FeedbackObjectType = {
  category?: string | null | undefined;
  city?: string | null | undefined;
  device?: string | null | undefined;
  feedbackReason?: string | null | undefined;
  originScreen?: string | null | undefined;
  os?: string | null | undefined;
  /** From 1 to 5 */
  rating: number;
  state?: string | null | undefined;
  version?: string | null | undefined;
};

export type FilterInput = {
  id: string | number;
  label?: string | null | undefined;
  values: Array<FilterValueInput>;
};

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

export type SortInput = {
  applied?: boolean | null | undefined;
  ascending?: boolean | null | undefined;
  /** relevance, price, sales, rating or discount */
  id?: string | null | undefined;
  label?: string | null | undefined;
};

export type SubscriptionCreateAndCheckoutMonorepoInputType = {
  addressId?: string | number | null | undefined;
  cpf?: string | null | undefined;
  customerId?: string | number | null | undefined;
  items: Array<SubscriptionItemMonorepoInputType>;
  orderId: string | number;
  walletId?: string | number | null | undefined;
};

export type SubscriptionItemMonorepoInputType = {
  cpfPbm?: string | null | undefined;
  frequency: number;
  isPbm?: boolean | null | undefined;
  period: number;
  quantity: number;
  sku: string | number;
};

export type SubscriptionProductInput = {
  cpfPbm?: string | null | undefined;
  productId: number;
  quantity: number;
};

/** An empty text takes the address, or the card, away. */
export type SubscriptionUpdateMonorepoInputType = {
  addressIdMSCustomers?: string | null | undefined;
  frequency?: number | null | undefined;
  period?: number | null | undefined;
  subscriptionName?: string | null | undefined;
  walletIdMSWallet?: string | null | undefined;
};

export type subscriptionCancelMonorepoMutationVariables = Exact<{
  token?: string | null | undefined;
  id: number;
  data?: FeedbackObjectType | null | undefined;
}>;


export type subscriptionCancelMonorepoMutation = { subscriptionCancelMonorepo: boolean | null };

export type createSubscriptionCartMutationVariables = Exact<{
  token?: string | null | undefined;
  data?: SubscriptionCreateAndCheckoutMonorepoInputType | null | undefined;
}>;


export type createSubscriptionCartMutation = { createSubscriptionCart: boolean | null };

export type disassociateFromSubscriptionMonorepoMutationVariables = Exact<{
  token?: string | null | undefined;
  subscriptionIds: Array<number> | number;
  subscriptionUpdate: SubscriptionUpdateMonorepoInputType;
}>;


export type disassociateFromSubscriptionMonorepoMutation = { disassociateFromSubscriptionMonorepo: boolean | null };

export type LoginMutationVariables = Exact<{
  username: string;
  password: string;
  cartToken?: string | null | undefined;
  rcToken?: string | null | undefined;
}>;


export type LoginMutation = { login: { token: string } };

export type SubscriptionDetailsMonorepoQueryVariables = Exact<{
  token?: string | null | undefined;
  subscriptionId: number;
}>;


export type SubscriptionDetailsMonorepoQuery = { subscriptionDetailsMonorepo: { id: number, subscriptionName: string | null, quantityProducts: number | null, period: number | null, frequency: number | null, error: string | null, addressId: string | null, walletId: string | null, createdAt: string | null, subscriptionTotalFormatted: string | null, tracking: { scenary: number, progress: number | null, description: string | null, append: string | null } | null, products: Array<{ productId: number, name: string, brand: string | null, image: string | null, description: string | null, quantity: number, priceAt: number, priceFrom: number | null, cpfPbm: string | null }>, address: { name: string, street: string, number: string, complement: string | null, district: string, city: string, uf: string, zipCode: string } | null, creditCard: { type: string, lastNumbers: string } | null } | null };

export type ListSubscriptionsMonorepoQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type ListSubscriptionsMonorepoQuery = { listSubscriptionsMonorepo: Array<{ id: number, subscriptionName: string | null, quantityProducts: number | null, period: number | null, frequency: number | null, error: string | null, addressId: string | null, walletId: string | null, tracking: { scenary: number, progress: number | null, description: string | null, append: string | null } | null }> };

export type PbmAuthorizationsForSubscriptionMonorepoQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type PbmAuthorizationsForSubscriptionMonorepoQuery = { getPbmAuthorizationsForSubscriptionMonorepo: Array<{ sku: string, cpf: string }> };

export type RichSearchSubscriptionProductsQueryVariables = Exact<{
  token?: string | null | undefined;
  term: string;
  enableMarketplace?: boolean | null | undefined;
  searchApiVersion?: string | null | undefined;
}>;


export type RichSearchSubscriptionProductsQuery = { richSearch: { autoCompleteSuggestions: Array<string> } };

export type SearchSubscriptionProductsQueryVariables = Exact<{
  token?: string | null | undefined;
  searchInput: SearchInput;
}>;


export type SearchSubscriptionProductsQuery = { search: { pagination: { page: number, hasNextPage: boolean, total: number }, products: Array<{ sku: number, name: string, brand: string | null, image: string | null, packageQty: string | null, price: { value: number, label: string } | null, oldPrice: { value: number, label: string } | null, savingPercentage: { value: number } | null, pbm: { minPrice: { value: number, label: string } } | null }> } | null };

export type subscriptionUpdateProductsMonorepoMutationVariables = Exact<{
  token?: string | null | undefined;
  subscriptionId: number;
  products: Array<SubscriptionProductInput> | SubscriptionProductInput;
}>;


export type subscriptionUpdateProductsMonorepoMutation = { subscriptionUpdateProductsMonorepo: boolean | null };

export type updateSubscriptionMonorepoMutationVariables = Exact<{
  data: SubscriptionUpdateMonorepoInputType;
  id: number;
  token: string;
}>;


export type updateSubscriptionMonorepoMutation = { updateSubscriptionMonorepo: boolean | null };

export type Endpoints = {
  'SubscriptionRepository.cancelSubscription': { variables: subscriptionCancelMonorepoMutationVariables; data: subscriptionCancelMonorepoMutation };
  'SubscriptionRepository.createSubscriptionAndCart': { variables: createSubscriptionCartMutationVariables; data: createSubscriptionCartMutation };
  'SubscriptionRepository.disassociate': { variables: disassociateFromSubscriptionMonorepoMutationVariables; data: disassociateFromSubscriptionMonorepoMutation };
  'SubscriptionRepository.doLogin': { variables: LoginMutationVariables; data: LoginMutation };
  'SubscriptionRepository.getSubscriptionById': { variables: SubscriptionDetailsMonorepoQueryVariables; data: SubscriptionDetailsMonorepoQuery };
  'SubscriptionRepository.getSubscriptions': { variables: ListSubscriptionsMonorepoQueryVariables; data: ListSubscriptionsMonorepoQuery };
  'SubscriptionRepository.pbmAuthorizationsForSubscription': { variables: PbmAuthorizationsForSubscriptionMonorepoQueryVariables; data: PbmAuthorizationsForSubscriptionMonorepoQuery };
  'SubscriptionRepository.richSearch': { variables: RichSearchSubscriptionProductsQueryVariables; data: RichSearchSubscriptionProductsQuery };
  'SubscriptionRepository.search': { variables: SearchSubscriptionProductsQueryVariables; data: SearchSubscriptionProductsQuery };
  'SubscriptionRepository.updateProducts': { variables: subscriptionUpdateProductsMonorepoMutationVariables; data: subscriptionUpdateProductsMonorepoMutation };
  'SubscriptionRepository.updateSubscription': { variables: updateSubscriptionMonorepoMutationVariables; data: updateSubscriptionMonorepoMutation };
};

export type Operations = OperationsOf<Endpoints>;

export const documents: EndpointDocuments<Endpoints> = {
  'SubscriptionRepository.cancelSubscription': "mutation subscriptionCancelMonorepo($token:String$id:Int!$data:FeedbackObjectType){subscriptionCancelMonorepo(token:$token subscriptionId:$id feedback:$data)}",
  'SubscriptionRepository.createSubscriptionAndCart': "mutation createSubscriptionCart($token:String$data:SubscriptionCreateAndCheckoutMonorepoInputType){createSubscriptionCart(token:$token data:$data)}",
  'SubscriptionRepository.disassociate': "mutation disassociateFromSubscriptionMonorepo($token:String$subscriptionIds:[Int!]!$subscriptionUpdate:SubscriptionUpdateMonorepoInputType!){disassociateFromSubscriptionMonorepo(token:$token subscriptionIds:$subscriptionIds subscriptionUpdate:$subscriptionUpdate)}",
  'SubscriptionRepository.doLogin': "mutation Login($username:String!$password:String!$cartToken:String$rcToken:String){login(username:$username password:$password cartToken:$cartToken rcToken:$rcToken){token}}",
  'SubscriptionRepository.getSubscriptionById': "query SubscriptionDetailsMonorepo($token:String$subscriptionId:Int!){subscriptionDetailsMonorepo(token:$token subscriptionId:$subscriptionId){id subscriptionName quantityProducts period frequency error addressId walletId createdAt subscriptionTotalFormatted tracking{scenary progress description append}products{productId name brand image description quantity priceAt priceFrom cpfPbm}address{name street number complement district city uf zipCode}creditCard{type lastNumbers}}}",
  'SubscriptionRepository.getSubscriptions': "query ListSubscriptionsMonorepo($token:String){listSubscriptionsMonorepo(token:$token){id subscriptionName quantityProducts period frequency error addressId walletId tracking{scenary progress description append}}}",
  'SubscriptionRepository.pbmAuthorizationsForSubscription': "query PbmAuthorizationsForSubscriptionMonorepo($token:String){getPbmAuthorizationsForSubscriptionMonorepo(token:$token){sku cpf}}",
  'SubscriptionRepository.richSearch': "query RichSearchSubscriptionProducts($token:String$term:String!$enableMarketplace:Boolean$searchApiVersion:String){richSearch(token:$token term:$term enableMarketplace:$enableMarketplace searchApiVersion:$searchApiVersion){autoCompleteSuggestions}}",
  'SubscriptionRepository.search': "query SearchSubscriptionProducts($token:String$searchInput:SearchInput!){search(token:$token searchInput:$searchInput){pagination{page hasNextPage total}products{sku name brand image packageQty price{value label}oldPrice{value label}savingPercentage{value}pbm{minPrice{value label}}}}}",
  'SubscriptionRepository.updateProducts': "mutation subscriptionUpdateProductsMonorepo($token:String$subscriptionId:Int!$products:[SubscriptionProductInput!]!){subscriptionUpdateProductsMonorepo(token:$token subscriptionId:$subscriptionId products:$products)}",
  'SubscriptionRepository.updateSubscription': "mutation updateSubscriptionMonorepo($data:SubscriptionUpdateMonorepoInputType!$id:Float!$token:String!){updateSubscriptionMonorepo(subscriptionUpdate:$data subscriptionId:$id token:$token)}",
};
