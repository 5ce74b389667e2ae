import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type BenviraListDiscount = {
  qty?: number | null | undefined;
  sku: string | number;
  valueFrom?: number | null | undefined;
  valueTo?: number | null | undefined;
};

export type GetBenviraCardInfosQueryVariables = Exact<{
  token: string;
  clientId: number;
  cardNumber: number;
}>;


export type GetBenviraCardInfosQuery = { getBenviraCardInfos: { discounts: { PD: Array<{ TG: number, NG: number, TM: number, NT: number, DI: number }> | null } } | null };

export type ActiveBenviraCardMutationVariables = Exact<{
  token: string;
  clientId: number;
}>;


export type ActiveBenviraCardMutation = { activeBenviraCard: { activeCard: { clientId: number, cardNumber: number } } | null };

export type DisabledBenviraCardMutationVariables = Exact<{
  token: string;
  clientId: number;
}>;


export type DisabledBenviraCardMutation = { disabledBenviraCard: boolean | null };

export type GetBenviraListDiscountQueryVariables = Exact<{
  token: string;
  products: Array<BenviraListDiscount> | BenviraListDiscount;
}>;


export type GetBenviraListDiscountQuery = { getBenviraListDiscount: Array<{ companyName: string | null, customerId: number, name: string | null, cardCode: number, isBenvira: boolean, valueFrom: number, valueTo: number, valueDiscount: number, discountPercentage: number }> };

export type GetBenviraUserInfosQueryVariables = Exact<{
  token: string;
}>;


export type GetBenviraUserInfosQuery = { getBenviraUserInfos: { cards: Array<{ cardDefault: boolean, isCardHolder: boolean, statusCompany: number, companyName: string | null, identificationType: string, isBenvira: boolean, isBenviraCare: boolean, basketValue: number | null, clientId: number, cardNumber: number, cardColor: string | null, clientName: string | null, onlineCheckout: boolean, holderClientId: number, paymentType: number }> | null, activeCard: { clientId: number, cardNumber: number } | null, customerData: { tokenCart: string, useDebit: boolean, creditLimit: number } | null } | null };

export type Endpoints = {
  'BenefitDetailRepository.getBenefitDetail': { variables: GetBenviraCardInfosQueryVariables; data: GetBenviraCardInfosQuery };
  'BenefitRepository.activate': { variables: ActiveBenviraCardMutationVariables; data: ActiveBenviraCardMutation };
  'BenefitRepository.disable': { variables: DisabledBenviraCardMutationVariables; data: DisabledBenviraCardMutation };
  'BenefitRepository.getBenefitListDiscount': { variables: GetBenviraListDiscountQueryVariables; data: GetBenviraListDiscountQuery };
  'BenefitRepository.getBenefits': { variables: GetBenviraUserInfosQueryVariables; data: GetBenviraUserInfosQuery };
};

export type Operations = OperationsOf<Endpoints>;

export const documents: EndpointDocuments<Endpoints> = {
  'BenefitDetailRepository.getBenefitDetail': "query GetBenviraCardInfos($token:String!$clientId:Int!$cardNumber:Float!){getBenviraCardInfos(token:$token clientId:$clientId cardNumber:$cardNumber){discounts{PD{TG NG TM NT DI}}}}",
  'BenefitRepository.activate': "mutation ActiveBenviraCard($token:String!$clientId:Int!){activeBenviraCard(token:$token clientId:$clientId){activeCard:card{clientId:customerId cardNumber:cardCode}}}",
  'BenefitRepository.disable': "mutation DisabledBenviraCard($token:String!$clientId:Int!){disabledBenviraCard(token:$token clientId:$clientId)}",
  'BenefitRepository.getBenefitListDiscount': "query GetBenviraListDiscount($token:String!$products:[BenviraListDiscount!]!){getBenviraListDiscount(token:$token products:$products){companyName customerId name cardCode isBenvira valueFrom valueTo valueDiscount discountPercentage}}",
  'BenefitRepository.getBenefits': "query GetBenviraUserInfos($token:String!){getBenviraUserInfos(token:$token){cards{clientId:customerId cardNumber:cardCode cardColor:cardType clientName:name onlineCheckout:allowsOnlineBuy holderClientId:customerHolderId paymentType:paymentTypePlan cardDefault isCardHolder statusCompany companyName identificationType isBenvira isBenviraCare basketValue}activeCard{clientId:customerId cardNumber:cardCode}customerData{tokenCart useDebit creditLimit}}}",
};
