import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type CancelSubisribeQueryVariables = Exact<{
  legacyId: string;
  flag: string;
}>;


export type CancelSubisribeQuery = { cancelSubisribe: { result: boolean } | null };

export type ChangeCardPrimeQueryVariables = Exact<{
  creditCardToken: string;
  legacyId: string;
}>;


export type ChangeCardPrimeQuery = { changeCardPrime: { status: string } | null };

export type CreateCustomerPrimeOptinQueryVariables = Exact<{
  creditCardToken: string;
  legacyId: string;
  flag: string;
  cardId: string;
}>;


export type CreateCustomerPrimeOptinQuery = { createCustomerPrimeOptin: { customerId: string, legacyId: string, creditCardToken: string | null, status: string, plan: string, logo: string | null, payment: { internalStatus: string } } | null };

export type FindPrimeDataQueryVariables = Exact<{
  legacyId: string;
  flag: string;
}>;


export type FindPrimeDataQuery = { getCustomerPlanInfo: { access: boolean, showCancellation: boolean, data: { value: number, planName: string, cartToken: string | null, createAt: string | null, clientId: string | null, legacyId: string | null, chargeplanId: string | null, serviceId: string | null, dtStart: string | null, dtEnd: string | null, dtAccession: string | null, dtValidity: string | null, status: string | null, updateAt: string | null, logo: string | null, vuc: string | null } | null } | null };

export type IsAvailablePrimeQueryVariables = Exact<{
  legacyId: string;
  flag: string;
}>;


export type IsAvailablePrimeQuery = { isAvailablePrime: { isAvailable: boolean } | null };

export type IsPrimeQueryVariables = Exact<{
  legacyId: string;
  flag: string;
}>;


export type IsPrimeQuery = { isPrime: boolean | null };

export type ListPrimeCardsQueryVariables = Exact<{
  token: string;
}>;


export type ListPrimeCardsQuery = { listCreditCard: Array<{ id: number, lastNumbers: string, idString: string, gatewayId: string | null }> };

export type ListFaqQueryVariables = Exact<{
  flag: string;
}>;


export type ListFaqQuery = { listFaq: { asks: Array<{ slug: string, question: string, answer: string }> } | null };

export type ListPrimePaymentsQueryVariables = Exact<{
  size: string;
  page: string;
  flag: string;
  legacyId: string;
  timezone: string;
}>;


export type ListPrimePaymentsQuery = { listPrimePayments: { totalPages: number, pageNumber: number, transactions: Array<{ amount: number, creationDate: string, chargeStatus: string, externalId: string, externalUrl: string | null, internalStatus: string, cardId: string | null }> } };

export type Endpoints = {
  'CancelSubisribe.cancelSubisribe': { variables: CancelSubisribeQueryVariables; data: CancelSubisribeQuery };
  'ChangeCardPrime.changeCardPrime': { variables: ChangeCardPrimeQueryVariables; data: ChangeCardPrimeQuery };
  'CreateCustomerPrimeOptin.createCustomerPrimeOptin': { variables: CreateCustomerPrimeOptinQueryVariables; data: CreateCustomerPrimeOptinQuery };
  'FindPrimeData.getCustomerPlanInfo': { variables: FindPrimeDataQueryVariables; data: FindPrimeDataQuery };
  'IsAvailable.isAvaiable': { variables: IsAvailablePrimeQueryVariables; data: IsAvailablePrimeQuery };
  'IsPrime.isPrime': { variables: IsPrimeQueryVariables; data: IsPrimeQuery };
  'ListCreditCard.listCreditCard': { variables: ListPrimeCardsQueryVariables; data: ListPrimeCardsQuery };
  'ListFaq.listFaq': { variables: ListFaqQueryVariables; data: ListFaqQuery };
  'PaymentHistoryRepository.getPaymentList': { variables: ListPrimePaymentsQueryVariables; data: ListPrimePaymentsQuery };
};

export type Operations = OperationsOf<Endpoints>;

export const documents: EndpointDocuments<Endpoints> = {
  'CancelSubisribe.cancelSubisribe': "query CancelSubisribe($legacyId:String!$flag:String!){cancelSubisribe(legacyId:$legacyId flag:$flag){result}}",
  'ChangeCardPrime.changeCardPrime': "query ChangeCardPrime($creditCardToken:String!$legacyId:String!){changeCardPrime(creditCardToken:$creditCardToken legacyId:$legacyId){status}}",
  'CreateCustomerPrimeOptin.createCustomerPrimeOptin': "query CreateCustomerPrimeOptin($creditCardToken:String!$legacyId:String!$flag:String!$cardId:String!){createCustomerPrimeOptin(creditCardToken:$creditCardToken legacyId:$legacyId flag:$flag cardId:$cardId){customerId legacyId creditCardToken status plan logo payment{internalStatus}}}",
  'FindPrimeData.getCustomerPlanInfo': "query FindPrimeData($legacyId:String!$flag:String!){getCustomerPlanInfo(legacyId:$legacyId flag:$flag){access showCancellation data{value planName cartToken createAt clientId legacyId chargeplanId serviceId dtStart dtEnd dtAccession dtValidity status updateAt logo vuc}}}",
  'IsAvailable.isAvaiable': "query IsAvailablePrime($legacyId:String!$flag:String!){isAvailablePrime(legacyId:$legacyId flag:$flag){isAvailable}}",
  'IsPrime.isPrime': "query IsPrime($legacyId:String!$flag:String!){isPrime(legacyId:$legacyId flag:$flag)}",
  'ListCreditCard.listCreditCard': "query ListPrimeCards($token:String!){listCreditCard(token:$token){id lastNumbers idString gatewayId}}",
  'ListFaq.listFaq': "query ListFaq($flag:String!){listFaq(flag:$flag){asks{slug question answer}}}",
  'PaymentHistoryRepository.getPaymentList': "query ListPrimePayments($size:String!$page:String!$flag:String!$legacyId:String!$timezone:String!){listPrimePayments(size:$size page:$page flag:$flag legacyId:$legacyId timezone:$timezone){transactions{amount creationDate chargeStatus externalId externalUrl internalStatus cardId}totalPages pageNumber}}",
};
