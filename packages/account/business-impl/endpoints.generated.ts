import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type AddressInput = {
  city?: string | null | undefined;
  complement?: string | null | undefined;
  district?: string | null | undefined;
  hasAdjustment?: boolean | null | undefined;
  id?: string | number | null | undefined;
  isDefault?: boolean | null | undefined;
  isInActiveSubscription?: boolean | null | undefined;
  name?: string | null | undefined;
  number?: string | null | undefined;
  phone?: string | null | undefined;
  state?: string | null | undefined;
  street?: string | null | undefined;
  streetType?: string | null | undefined;
  subscriptions?: unknown;
  uf?: string | null | undefined;
  zipCode?: string | null | undefined;
};

export type CreditCardInput = {
  billingAddress?: unknown;
  cardToken?: string | null | undefined;
  expirationMonth?: string | null | undefined;
  expirationYear?: string | null | undefined;
  ownerName?: string | null | undefined;
  saveCreditCard?: boolean | null | undefined;
  type?: string | null | undefined;
};

export type LgpdConsents = {
  email?: string | null | undefined;
  notificacao_app?: string | null | undefined;
  pbm?: string | null | undefined;
  site_app_farmacia?: string | null | undefined;
  sms?: string | null | undefined;
  telefone?: string | null | undefined;
};

/** What is null or missing stays as it is. */
export type UpdateUserInput = {
  /** YYYY-MM-DD or DD/MM/YYYY */
  birthdate?: string | null | undefined;
  email?: string | null | undefined;
  gender?: string | number | null | undefined;
  name?: string | null | undefined;
  oldPhoneMobile?: string | null | undefined;
  oldPhoneResidential?: string | null | undefined;
  phoneMobile?: string | null | undefined;
  phoneResidential?: string | null | undefined;
  subscriber?: boolean | null | undefined;
};

export type AccountAuthAccountConfirmationMutationVariables = Exact<{
  service: string;
  device: string;
  confirmationToken: string;
}>;


export type AccountAuthAccountConfirmationMutation = { accountAuthAccountConfirmation: { message: string, traceId: string } };

export type accountAuthGetAvailableChannelsQueryVariables = Exact<{
  cpf: string;
  email: string;
}>;


export type accountAuthGetAvailableChannelsQuery = { accountAuthGetAvailableChannels: { email: string | null, telephone: string | null } };

export type AccountAuthAuthenticationRequestMutationVariables = Exact<{
  service: string;
  validationField: string;
  validationValue: string;
  channel: string;
  device: string;
}>;


export type AccountAuthAuthenticationRequestMutation = { accountAuthAuthenticationRequest: { message: string, traceId: string, description: string | null, trace: string | null } };

export type AccountAuthCodeValidationMutationVariables = Exact<{
  service: string;
  device: string;
  code: string;
}>;


export type AccountAuthCodeValidationMutation = { accountAuthCodeValidation: { token: string, traceId: string } };

export type CreateUserMutationVariables = Exact<{
  name: string;
  cpf: string;
  email: string;
  password: string;
  phoneMobile: string;
  subscriber: boolean;
  birthdate: string;
}>;


export type CreateUserMutation = { createUser: { user: { cpf: string } } };

export type updateAddressMutationVariables = Exact<{
  address: AddressInput;
  addressId: string;
  token: string;
}>;


export type updateAddressMutation = { updateAddress: { street: string, district: string, city: string, state: string, zipCode: string, isDefault: boolean } };

export type createAddressMutationVariables = Exact<{
  address: AddressInput;
  token: string;
}>;


export type createAddressMutation = { createAddress: { id: string, street: string, district: string, city: string, state: string, zipCode: string, isDefault: boolean } };

export type RemoveAddressMutationVariables = Exact<{
  token: string;
  addressId?: number | null | undefined;
  addressIdString?: string | null | undefined;
  enableCheckoutAddressEdit?: boolean | null | undefined;
}>;


export type RemoveAddressMutation = { removeAddress: boolean };

export type ListAddressQueryVariables = Exact<{
  token: string;
  primaryAddressFirst?: boolean | null | undefined;
}>;


export type ListAddressQuery = { addresses: Array<{ id: string, name: string, zipCode: string, street: string, streetType: string | null, number: string, district: string, city: string, state: string, uf: string, complement: string | null, phone: string | null, isDefault: boolean, isInActiveSubscription: boolean }> };

export type AuthMutationVariables = Exact<{
  code: string;
  accessToken: string;
}>;


export type AuthMutation = { auth: { token: string, retoken: string, zoltToken: string | null, expirationTime: number, user: { id: number, vucCode: string | null, legacyId: number | null, cpf: string, email: string, name: string, phoneMobile: string | null, phoneResidential: string | null, gender: number | null, birthdate: string | null, subscriber: boolean | null } } };

export type RefreshTokenMutationVariables = Exact<{
  retoken: string;
}>;


export type RefreshTokenMutation = { refreshToken: { token: string, retoken: string, expirationTime: number, user: { id: number, vucCode: string | null, legacyId: number | null, cpf: string, email: string, name: string, phoneMobile: string | null, phoneResidential: string | null, gender: number | null, birthdate: string | null, subscriber: boolean | null } } };

export type LoginMutationVariables = Exact<{
  password: string;
  username: string;
  rcToken?: string | null | undefined;
  cartToken?: string | null | undefined;
}>;


export type LoginMutation = { login: { token: string, retoken: string, zoltToken: string | null, expirationTime: number, user: { id: number, vucCode: string | null, legacyId: number | null, cpf: string, email: string, name: string, phoneMobile: string | null, phoneResidential: string | null, gender: number | null, birthdate: string | null, subscriber: boolean | null } } };

export type changePasswordMutationVariables = Exact<{
  oldPassword: string;
  newPassword: string;
  token: string;
}>;


export type changePasswordMutation = { changePassword: boolean | null };

export type getMundiPaggTokenQueryVariables = Exact<{
  token: string;
}>;


export type getMundiPaggTokenQuery = { getMundiPaggToken: string | null };

export type CreateCreditCardMutationVariables = Exact<{
  creditCard: CreditCardInput;
  token: string;
}>;


export type CreateCreditCardMutation = { createCreditCard: boolean | null };

export type newRecoverPasswordMutationVariables = Exact<{
  cpf: string;
  fieldValidation?: string | null | undefined;
  identify?: string | null | undefined;
  channelCodeRecovery?: string | null | undefined;
  device?: string | null | undefined;
  rcToken?: string | null | undefined;
}>;


export type newRecoverPasswordMutation = { newRecoverPassword: { success: boolean, contact: string | null } };

export type ValidateNewPasswordRecoverPasswordMutationVariables = Exact<{
  code: string;
  device: string;
  newPassword: string;
}>;


export type ValidateNewPasswordRecoverPasswordMutation = { validateNewPasswordRecoverPassword: { success: boolean } };

export type validateCodeRecoverPasswordMutationVariables = Exact<{
  code?: string | null | undefined;
  device?: string | null | undefined;
}>;


export type validateCodeRecoverPasswordMutation = { validateCodeRecoverPassword: { success: boolean } };

export type RegisterLgpdMutationVariables = Exact<{
  idCliente: number;
  cpf: string;
  consents: LgpdConsents;
}>;


export type RegisterLgpdMutation = { registerLgpd: { error: { message: string } | null, success: { message: string } | null } };

export type LgpdResultQueryVariables = Exact<{
  idCliente: number;
  cpf: string;
}>;


export type LgpdResultQuery = { listLgpd: { error: { message: string } | null, success: { email: string | null, sms: string | null, notificacao_app: string | null, telefone: string | null, site_app_farmacia: string | null, pbm: string | null } | null } };

export type creditCardTypeQueryVariables = Exact<{
  creditCardNumber: string;
}>;


export type creditCardTypeQuery = { creditCardType: string | null };

export type RemoveCreditCardMutationVariables = Exact<{
  token: string;
  cardId: string;
}>;


export type RemoveCreditCardMutation = { removeCreditCard: boolean | null };

export type listCreditCardQueryVariables = Exact<{
  token: string;
}>;


export type listCreditCardQuery = { listCreditCard: Array<{ id: number, idString: string, type: string, lastNumbers: string, ownerName: string, isDefault: boolean, gatewayId: string | null, isCardMarketplace: boolean, isInActiveSubscription: boolean, subscriptions: Array<{ id: string, name: string }> }> };

export type ChangeDefaultCreditCardMutationVariables = Exact<{
  token: string;
  cardId: string;
}>;


export type ChangeDefaultCreditCardMutation = { changeDefaultCreditCard: { id: number, ownerName: string, isDefault: boolean } };

export type CheckIfUserIsInB2CQueryVariables = Exact<{
  username: string;
}>;


export type CheckIfUserIsInB2CQuery = { checkIfUserIsInB2C: boolean };

export type UserQueryVariables = Exact<{
  token: string;
}>;


export type UserQuery = { user: { name: string, email: string, birthdate: string | null, cpf: string, phoneMobile: string | null, phoneResidential: string | null, gender: number | null, subscriber: boolean | null, vucCode: string | null, id: number, legacyId: number | null } | null };

export type UpdateUserMutationVariables = Exact<{
  user: UpdateUserInput;
  token: string;
}>;


export type UpdateUserMutation = { updateUser: { email: string, birthdate: string | null, cpf: string, name: string, phoneMobile: string | null, phoneResidential: string | null, gender: number | null } };

export type AddressByZipCodeQueryVariables = Exact<{
  zipCode: string;
}>;


export type AddressByZipCodeQuery = { addressByZipCode: { street: string, district: string, city: string, state: string, zipCode: string } | null };

export type Endpoints = {
  'AccountConfirmationRepository.accountConfirmation': { variables: AccountAuthAccountConfirmationMutationVariables; data: AccountAuthAccountConfirmationMutation };
  'AccountConfirmationRepository.getAvailableChannels': { variables: accountAuthGetAvailableChannelsQueryVariables; data: accountAuthGetAvailableChannelsQuery };
  'AccountConfirmationRepository.sendConfirmationCode': { variables: AccountAuthAuthenticationRequestMutationVariables; data: AccountAuthAuthenticationRequestMutation };
  'AccountConfirmationRepository.validateConfirmationCode': { variables: AccountAuthCodeValidationMutationVariables; data: AccountAuthCodeValidationMutation };
  'AccountCreationRepository.createUser': { variables: CreateUserMutationVariables; data: CreateUserMutation };
  'AddressEditRepository.updateAddress': { variables: updateAddressMutationVariables; data: updateAddressMutation };
  'AddressRepository.createAddress': { variables: createAddressMutationVariables; data: createAddressMutation };
  'AddressRepository.deleteAddress': { variables: RemoveAddressMutationVariables; data: RemoveAddressMutation };
  'AddressRepository.getAddresses': { variables: ListAddressQueryVariables; data: ListAddressQuery };
  'AuthenticationB2CStrategy.login': { variables: AuthMutationVariables; data: AuthMutation };
  'AuthenticationRepository.refreshToken': { variables: RefreshTokenMutationVariables; data: RefreshTokenMutation };
  'AuthenticationZQStrategy.login': { variables: LoginMutationVariables; data: LoginMutation };
  'ChangePasswordRepository.updatePassword': { variables: changePasswordMutationVariables; data: changePasswordMutation };
  'CreditCardRepository.getMundiPaggToken': { variables: getMundiPaggTokenQueryVariables; data: getMundiPaggTokenQuery };
  'CreditCardRepository.registerCard': { variables: CreateCreditCardMutationVariables; data: CreateCreditCardMutation };
  'ForgotPasswordRepository.recoveryPassword': { variables: newRecoverPasswordMutationVariables; data: newRecoverPasswordMutation };
  'ForgotPasswordRepository.resetPassword': { variables: ValidateNewPasswordRecoverPasswordMutationVariables; data: ValidateNewPasswordRecoverPasswordMutation };
  'ForgotPasswordRepository.validateCodeRecoverPassword': { variables: validateCodeRecoverPasswordMutationVariables; data: validateCodeRecoverPasswordMutation };
  'LgpdAccountRepository.acceptLgpd': { variables: RegisterLgpdMutationVariables; data: RegisterLgpdMutation };
  'LgpdAccountRepository.getUserLgpd': { variables: LgpdResultQueryVariables; data: LgpdResultQuery };
  'PaymentCardRepository.creditCardType': { variables: creditCardTypeQueryVariables; data: creditCardTypeQuery };
  'PaymentCardRepository.deleteCard': { variables: RemoveCreditCardMutationVariables; data: RemoveCreditCardMutation };
  'PaymentCardRepository.getCards': { variables: listCreditCardQueryVariables; data: listCreditCardQuery };
  'PaymentCardRepository.setCardAsDefault': { variables: ChangeDefaultCreditCardMutationVariables; data: ChangeDefaultCreditCardMutation };
  'PreLoginRepository.isUserOnAzureWhitelist': { variables: CheckIfUserIsInB2CQueryVariables; data: CheckIfUserIsInB2CQuery };
  'UserRepository.getCurrentUser': { variables: UserQueryVariables; data: UserQuery };
  'UserRepository.updateUser': { variables: UpdateUserMutationVariables; data: UpdateUserMutation };
  'ZipCodeRepository.findByZipCode': { variables: AddressByZipCodeQueryVariables; data: AddressByZipCodeQuery };
};

export type Operations = OperationsOf<Endpoints>;

export const documents: EndpointDocuments<Endpoints> = {
  'AccountConfirmationRepository.accountConfirmation': "mutation AccountAuthAccountConfirmation($service:String!$device:String!$confirmationToken:String!){accountAuthAccountConfirmation(service:$service device:$device confirmationToken:$confirmationToken){message traceId}}",
  'AccountConfirmationRepository.getAvailableChannels': "query accountAuthGetAvailableChannels($cpf:String!$email:String!){accountAuthGetAvailableChannels(cpf:$cpf email:$email){email telephone}}",
  'AccountConfirmationRepository.sendConfirmationCode': "mutation AccountAuthAuthenticationRequest($service:String!$validationField:String!$validationValue:String!$channel:String!$device:String!){accountAuthAuthenticationRequest(service:$service validationField:$validationField validationValue:$validationValue channel:$channel device:$device){message traceId description trace}}",
  'AccountConfirmationRepository.validateConfirmationCode': "mutation AccountAuthCodeValidation($service:String!$device:String!$code:String!){accountAuthCodeValidation(service:$service device:$device code:$code){token traceId}}",
  'AccountCreationRepository.createUser': "mutation CreateUser($name:String!$cpf:String!$email:String!$password:String!$phoneMobile:String!$subscriber:Boolean!$birthdate:String!){createUser(user:{name:$name cpf:$cpf email:$email password:$password phoneMobile:$phoneMobile subscriber:$subscriber birthdate:$birthdate}){user{cpf}}}",
  'AddressEditRepository.updateAddress': "mutation updateAddress($address:AddressInput!$addressId:String!$token:String!){updateAddress(address:$address addressIdString:$addressId token:$token){street district city state zipCode isDefault}}",
  'AddressRepository.createAddress': "mutation createAddress($address:AddressInput!$token:String!){createAddress(address:$address token:$token){id street district city state zipCode isDefault}}",
  'AddressRepository.deleteAddress': "mutation RemoveAddress($token:String!$addressId:Int$addressIdString:String$enableCheckoutAddressEdit:Boolean){removeAddress(token:$token addressId:$addressId addressIdString:$addressIdString enableCheckoutAddressEdit:$enableCheckoutAddressEdit)}",
  'AddressRepository.getAddresses': "query ListAddress($token:String!$primaryAddressFirst:Boolean){addresses:listAddress(token:$token primaryAddressFirst:$primaryAddressFirst){id name zipCode street streetType number district city state uf complement phone isDefault isInActiveSubscription}}",
  'AuthenticationB2CStrategy.login': "mutation Auth($code:String!$accessToken:String!){auth(data:{oauth:{code:$code accessToken:$accessToken}}){user{id vucCode legacyId cpf email name phoneMobile phoneResidential gender birthdate subscriber}token retoken zoltToken expirationTime}}",
  'AuthenticationRepository.refreshToken': "mutation RefreshToken($retoken:String!){refreshToken(retoken:$retoken){user{id vucCode legacyId cpf email name phoneMobile phoneResidential gender birthdate subscriber}token retoken expirationTime}}",
  'AuthenticationZQStrategy.login': "mutation Login($password:String!$username:String!$rcToken:String$cartToken:String){login(password:$password username:$username rcToken:$rcToken cartToken:$cartToken){user{id vucCode legacyId cpf email name phoneMobile phoneResidential gender birthdate subscriber}token retoken zoltToken expirationTime}}",
  'ChangePasswordRepository.updatePassword': "mutation changePassword($oldPassword:String!$newPassword:String!$token:String!){changePassword(oldPassword:$oldPassword newPassword:$newPassword token:$token)}",
  'CreditCardRepository.getMundiPaggToken': "query getMundiPaggToken($token:String!){getMundiPaggToken(token:$token)}",
  'CreditCardRepository.registerCard': "mutation CreateCreditCard($creditCard:CreditCardInput!$token:String!){createCreditCard(creditCard:$creditCard token:$token)}",
  'ForgotPasswordRepository.recoveryPassword': "mutation newRecoverPassword($cpf:String!$fieldValidation:String$identify:String$channelCodeRecovery:String$device:String$rcToken:String){newRecoverPassword(cpf:$cpf rcToken:$rcToken fieldValidation:$fieldValidation identify:$identify channelCodeRecovery:$channelCodeRecovery device:$device){success contact}}",
  'ForgotPasswordRepository.resetPassword': "mutation ValidateNewPasswordRecoverPassword($code:String!$device:String!$newPassword:String!){validateNewPasswordRecoverPassword(code:$code device:$device newPassword:$newPassword){success}}",
  'ForgotPasswordRepository.validateCodeRecoverPassword': "mutation validateCodeRecoverPassword($code:String$device:String){validateCodeRecoverPassword(code:$code device:$device){success}}",
  'LgpdAccountRepository.acceptLgpd': "mutation RegisterLgpd($idCliente:Int!$cpf:String!$consents:LgpdConsents!){registerLgpd(idCliente:$idCliente cpf:$cpf consents:$consents){error{message}success{message}}}",
  'LgpdAccountRepository.getUserLgpd': "query LgpdResult($idCliente:Int!$cpf:String!){listLgpd(idCliente:$idCliente cpf:$cpf){error{message}success{email sms notificacao_app telefone site_app_farmacia pbm}}}",
  'PaymentCardRepository.creditCardType': "query creditCardType($creditCardNumber:String!){creditCardType(creditCardNumber:$creditCardNumber)}",
  'PaymentCardRepository.deleteCard': "mutation RemoveCreditCard($token:String!$cardId:String!){removeCreditCard(token:$token creditCardIdString:$cardId)}",
  'PaymentCardRepository.getCards': "query listCreditCard($token:String!){listCreditCard(token:$token){id idString type lastNumbers ownerName isDefault gatewayId isCardMarketplace isInActiveSubscription subscriptions{id name}}}",
  'PaymentCardRepository.setCardAsDefault': "mutation ChangeDefaultCreditCard($token:String!$cardId:String!){changeDefaultCreditCard(token:$token creditCardIdString:$cardId){id ownerName isDefault}}",
  'PreLoginRepository.isUserOnAzureWhitelist': "query CheckIfUserIsInB2C($username:String!){checkIfUserIsInB2C(username:$username)}",
  'UserRepository.getCurrentUser': "query User($token:String!){user(token:$token){name email birthdate cpf phoneMobile phoneResidential gender subscriber vucCode id legacyId}}",
  'UserRepository.updateUser': "mutation UpdateUser($user:UpdateUserInput!$token:String!){updateUser(user:$user token:$token){email birthdate cpf name phoneMobile phoneResidential gender}}",
  'ZipCodeRepository.findByZipCode': "query AddressByZipCode($zipCode:String!){addressByZipCode(zipCode:$zipCode){street district city state zipCode}}",
};
