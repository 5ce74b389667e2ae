import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type getZoltBalanceQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type getZoltBalanceQuery = { getZoltBalance: { score: number } };

export type newCheckZoltFlagQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type newCheckZoltFlagQuery = { newCheckZoltFlag: { oneclickStatusDescription: string | null, oneclickStatusCode: number | null, zoltFlag: boolean | null, optInFlag: boolean | null } | null };

export type Endpoints = {
  'BalanceRepository.getBalance': { variables: getZoltBalanceQueryVariables; data: getZoltBalanceQuery };
  'GetStatusFlagRepository.getStatusFlag': { variables: newCheckZoltFlagQueryVariables; data: newCheckZoltFlagQuery };
};

export type Operations = OperationsOf<Endpoints>;

export const documents: EndpointDocuments<Endpoints> = {
  'BalanceRepository.getBalance': "query getZoltBalance($token:String){getZoltBalance(token:$token){score}}",
  'GetStatusFlagRepository.getStatusFlag': "query newCheckZoltFlag($token:String){newCheckZoltFlag(token:$token){oneclickStatusDescription oneclickStatusCode zoltFlag optInFlag}}",
};
