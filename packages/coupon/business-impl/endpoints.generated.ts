import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type CartCouponInput = {
  coupon: string;
  uf?: string | null | undefined;
  zipCode?: string | null | undefined;
};

export type AddCartCouponNewMutationVariables = Exact<{
  cartCoupon: CartCouponInput;
  token?: string | null | undefined;
  cartToken?: string | null | undefined;
  vucCode?: string | null | undefined;
}>;


export type AddCartCouponNewMutation = { addCartCoupon: boolean };

export type NewActivateCouponMutationVariables = Exact<{
  cds: string;
  token?: string | null | undefined;
  vucCode?: string | null | undefined;
}>;


export type NewActivateCouponMutation = { newActivateCoupon: { coupons: Array<{ cds: string, type: number, endDate: string | null, rules: Array<string> | null, isActivated: boolean, isOnlyApp: boolean, dsFator: string | null, savingPercentage: { label: string } | null, savingPrice: { priceValue: { label: string } | null, minPrice: { label: string } | null } | null, itemLevel: { cdProduto: string | null } | null }> } };

export type AssociateCouponCalmiQuorMutationVariables = Exact<{
  cdCoupon: string;
  token?: string | null | undefined;
  vucCode?: string | null | undefined;
}>;


export type AssociateCouponCalmiQuorMutation = { associateCoupon: { error: Array<{ message: string }> | null } };

export type AssociateCouponCalmitovMutationVariables = Exact<{
  cdCoupon: string;
  token?: string | null | undefined;
  vucCode?: string | null | undefined;
}>;


export type AssociateCouponCalmitovMutation = { associateCoupon: { error: Array<{ message: string }> | null } };

export type ListCouponsQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type ListCouponsQuery = { listCoupons: { isEnableCouponProvider: boolean | null, coupons: Array<{ cds: string, type: number, endDate: string | null, rules: Array<string> | null, isActivated: boolean, isOnlyApp: boolean, dsFator: string | null, savingPercentage: { label: string } | null, savingPrice: { priceValue: { label: string } | null, minPrice: { label: string } | null } | null, itemLevel: { cdProduto: string | null } | null }> } };

export type Endpoints = {
  'CouponMageRepository.addCoupon': { variables: AddCartCouponNewMutationVariables; data: AddCartCouponNewMutation };
  'CouponRepository.ActivateCoupons': { variables: NewActivateCouponMutationVariables; data: NewActivateCouponMutation };
  'CouponRepository.associateCouponCalmiQuor': { variables: AssociateCouponCalmiQuorMutationVariables; data: AssociateCouponCalmiQuorMutation };
  'CouponRepository.associateCouponCalmitov': { variables: AssociateCouponCalmitovMutationVariables; data: AssociateCouponCalmitovMutation };
  'CouponRepository.getCoupons': { variables: ListCouponsQueryVariables; data: ListCouponsQuery };
};

export type Operations = OperationsOf<Endpoints>;

export const documents: EndpointDocuments<Endpoints> = {
  'CouponMageRepository.addCoupon': "mutation AddCartCouponNew($cartCoupon:CartCouponInput!$token:String$cartToken:String$vucCode:String){addCartCoupon(cartCoupon:$cartCoupon token:$token cartToken:$cartToken vucCode:$vucCode)}",
  'CouponRepository.ActivateCoupons': "mutation NewActivateCoupon($cds:String!$token:String$vucCode:String){newActivateCoupon(cds:$cds token:$token vucCode:$vucCode){coupons{cds type savingPercentage{label}savingPrice{priceValue{label}minPrice{label}}endDate rules isActivated isOnlyApp dsFator itemLevel{cdProduto}}}}",
  'CouponRepository.associateCouponCalmiQuor': "mutation AssociateCouponCalmiQuor($cdCoupon:String!$token:String$vucCode:String){associateCoupon(cdCoupon:$cdCoupon token:$token vucCode:$vucCode){error{message}}}",
  'CouponRepository.associateCouponCalmitov': "mutation AssociateCouponCalmitov($cdCoupon:String!$token:String$vucCode:String){associateCoupon(cdCoupon:$cdCoupon token:$token vucCode:$vucCode){error{message}}}",
  'CouponRepository.getCoupons': "query ListCoupons($token:String){listCoupons(token:$token){coupons{cds type savingPercentage{label}savingPrice{priceValue{label}minPrice{label}}endDate rules isActivated isOnlyApp dsFator itemLevel{cdProduto}}isEnableCouponProvider}}",
};
