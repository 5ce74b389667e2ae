import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** Joins without one tap: ZOLT_APP is the only flag */
export type InputZoltFlag = {
  name: string;
  value: boolean;
};

export type InputZoltOneClick = {
  dateOfBirth?: string | null | undefined;
  email?: string | null | undefined;
  firstName: string;
  /** MASCULINE or FEMININE */
  gender: string;
  lastName: string;
  phone?: string | null | undefined;
  zipcode?: string | null | undefined;
};

export type getZoltBalanceQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type getZoltBalanceQuery = { getZoltBalance: { score: number } };

export type getZoltFaqsQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type getZoltFaqsQuery = { getZoltFaqs: Array<{ id: number, question: string, answer: string, order: number | null }> };

export type newCheckZoltFlagQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type newCheckZoltFlagQuery = { newCheckZoltFlag: { oneclickStatusDescription: string | null, oneclickStatusCode: number | null, zoltFlag: boolean | null, optInFlag: boolean | null } | null };

export type getZoltCustomerDataQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type getZoltCustomerDataQuery = { getZoltCustomerData: { registerDate: string | null, zipcode: string | null, idWeb: string | null, email: string | null, dateOfBirth: string | null, phone: string | null } | null };

export type getNewAcceleratorsQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type getNewAcceleratorsQuery = { getNewAccelerators: Array<{ id: number | null, title: string | null, subtitle: string | null, subGroupId: string | null, subCategoryId: string | null, brandId: string | null, categoryId: string | null, groupId: string | null, validityEndDate: string | null, amountValue: number | null, points: number | null, order: number | null, backgroundBlackFridayUrl: string | null, type: string | null, hierarchyId: string | null, complementaryText: string | null, productId: string | null, productIds: Array<string> | null, productBrandId: string | null, image: Array<{ type: string | null, url: string | null }> | null }> };

export type getZoltMissionQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


export type getZoltMissionQuery = { getZoltMissions: { error: string | null, status: number | null, zoltMissionInfo: { dateStartTerm: string | null, dateEndTerm: string | null, isStarted: boolean | null, daysToEnd: number | null } | null, zoltMissions: Array<{ id: number, dateStartTerm: string | null, dateEndTerm: string | null, purchaseValue: number | null, amountPoints: number | null, percent: number | null, status: string | null, accumulatedValue: number | null, isStarted: boolean | null, remainingAmount: number | null }> | null } };

export type activateMissionMutationVariables = Exact<{
  token?: string | null | undefined;
  ids: Array<number> | number;
}>;


export type activateMissionMutation = { activateMission: { ids: Array<number>, isActive: boolean } };

export type updateZoltFlagMutationVariables = Exact<{
  token?: string | null | undefined;
  flag: InputZoltFlag;
}>;


export type updateZoltFlagMutation = { updateZoltFlag: { name: string, value: boolean } };

export type updateZoltOneClickMutationVariables = Exact<{
  token?: string | null | undefined;
  user: InputZoltOneClick;
}>;


export type updateZoltOneClickMutation = { updateZoltOneClick: { oneclickStatusCode: number } };

export type OptInTermsQueryVariables = Exact<{ [key: string]: never; }>;


export type OptInTermsQuery = { optInTerms: { content: string } };

export type Endpoints = {
  'BalanceRepository.getBalance': { variables: getZoltBalanceQueryVariables; data: getZoltBalanceQuery };
  'FaqRepository.getFaq': { variables: getZoltFaqsQueryVariables; data: getZoltFaqsQuery };
  'GetStatusFlagRepository.getStatusFlag': { variables: newCheckZoltFlagQueryVariables; data: newCheckZoltFlagQuery };
  'GetUserInfoRepository.getUserInfo': { variables: getZoltCustomerDataQueryVariables; data: getZoltCustomerDataQuery };
  'LoyaltyRepository.getAccelerators': { variables: getNewAcceleratorsQueryVariables; data: getNewAcceleratorsQuery };
  'LoyaltyRepository.getMissionsInfo': { variables: getZoltMissionQueryVariables; data: getZoltMissionQuery };
  'LoyaltyRepository.startMissions': { variables: activateMissionMutationVariables; data: activateMissionMutation };
  'OldRegisterRepository.oldRegisterUser': { variables: updateZoltFlagMutationVariables; data: updateZoltFlagMutation };
  'RegisterOneClickRepository.registerUserOneClick': { variables: updateZoltOneClickMutationVariables; data: updateZoltOneClickMutation };
  'RegulationRepository.getRegulation': { variables: OptInTermsQueryVariables; data: OptInTermsQuery };
};

export type Operations = OperationsOf<Endpoints>;

export const documents: EndpointDocuments<Endpoints> = {
  'BalanceRepository.getBalance': "query getZoltBalance($token:String){getZoltBalance(token:$token){score}}",
  'FaqRepository.getFaq': "query getZoltFaqs($token:String){getZoltFaqs(token:$token){id question answer order}}",
  'GetStatusFlagRepository.getStatusFlag': "query newCheckZoltFlag($token:String){newCheckZoltFlag(token:$token){oneclickStatusDescription oneclickStatusCode zoltFlag optInFlag}}",
  'GetUserInfoRepository.getUserInfo': "query getZoltCustomerData($token:String){getZoltCustomerData(token:$token){registerDate zipcode idWeb email dateOfBirth phone}}",
  'LoyaltyRepository.getAccelerators': "query getNewAccelerators($token:String){getNewAccelerators(token:$token){id title subtitle subGroupId subCategoryId brandId categoryId groupId validityEndDate amountValue points order image{type url}backgroundBlackFridayUrl type hierarchyId complementaryText productId productIds productBrandId}}",
  'LoyaltyRepository.getMissionsInfo': "query getZoltMission($token:String){getZoltMissions(token:$token){zoltMissionInfo{dateStartTerm dateEndTerm isStarted daysToEnd}zoltMissions{id dateStartTerm dateEndTerm purchaseValue amountPoints percent status accumulatedValue isStarted remainingAmount}error status}}",
  'LoyaltyRepository.startMissions': "mutation activateMission($token:String$ids:[Float!]!){activateMission(token:$token ruleIds:$ids){ids isActive}}",
  'OldRegisterRepository.oldRegisterUser': "mutation updateZoltFlag($token:String$flag:InputZoltFlag!){updateZoltFlag(flag:$flag token:$token){name value}}",
  'RegisterOneClickRepository.registerUserOneClick': "mutation updateZoltOneClick($token:String$user:InputZoltOneClick!){updateZoltOneClick(user:$user token:$token){oneclickStatusCode}}",
  'RegulationRepository.getRegulation': "query OptInTerms{optInTerms{content}}",
};
