import type { EndpointConfig } from '@zq-bc/ports';
import { FetchConfigCustom } from './FetchConfigCustom';
import { mutation } from './graphqlEndpoint';

const createUser = `
  mutation CreateUser(
    $name: String!
    $cpf: String!
    $email: String!
    $password: String!
    $phoneMobile: String!
    $subscriber: Boolean!
    $birthdate: String!
  ) {
    createUser(
      user: {
        name: $name
        cpf: $cpf
        email: $email
        password: $password
        phoneMobile: $phoneMobile
        subscriber: $subscriber
        birthdate: $birthdate
      }
    ) {
      user { cpf }
    }
  }`;

const sendConfirmationCode = `
  mutation AccountAuthAuthenticationRequest(
    $service: String!
    $validationField: String!
    $validationValue: String!
    $channel: String!
    $device: String!
  ) {
    accountAuthAuthenticationRequest(
      service: $service
      validationField: $validationField
      validationValue: $validationValue
      channel: $channel
      device: $device
    ) {
      message
      traceId
      description
      trace
    }
  }`;

const validateConfirmationCode = `
  mutation AccountAuthCodeValidation($service: String!, $device: String!, $code: String!) {
    accountAuthCodeValidation(service: $service, device: $device, code: $code) { token traceId }
  }`;

const accountConfirmation = `
  mutation AccountAuthAccountConfirmation($service: String!, $device: String!, $confirmationToken: String!) {
    accountAuthAccountConfirmation(service: $service, device: $device, confirmationToken: $confirmationToken) {
      message
      traceId
    }
  }`;

const getAvailableChannels = `
  query accountAuthGetAvailableChannels($cpf: String!, $email: String!) {
    accountAuthGetAvailableChannels(cpf: $cpf, email: $email) { email telephone }
  }`;

const recoveryPassword = `
  mutation newRecoverPassword(
    $cpf: String!
    $fieldValidation: String
    $identify: String
    $channelCodeRecovery: String
    $device: String
    $rcToken: String
  ) {
    newRecoverPassword(
      cpf: $cpf
      rcToken: $rcToken
      fieldValidation: $fieldValidation
      identify: $identify
      channelCodeRecovery: $channelCodeRecovery
      device: $device
    ) {
      success
      contact
    }
  }`;

const validateCodeRecoverPassword = `
  mutation validateCodeRecoverPassword($code: String, $device: String) {
    validateCodeRecoverPassword(code: $code, device: $device) { success }
  }`;

const resetPassword = `
  mutation ValidateNewPasswordRecoverPassword($code: String!, $device: String!, $newPassword: String!) {
    validateNewPasswordRecoverPassword(code: $code, device: $device, newPassword: $newPassword) { success }
  }`;

const updatePassword = `
  mutation changePassword($oldPassword: String!, $newPassword: String!, $token: String!) {
    changePassword(oldPassword: $oldPassword, newPassword: $newPassword, token: $token)
  }`;

const confirmation = (path: string, method: 'GET' | 'POST' = 'POST') =>
  new FetchConfigCustom({ path, method, mapResponseWithoutStatus: ({ data }) => ({ data }) });

/** Sign-up, the confirmation of an account, and passwords. */
export function fileFlowEndpoints(endpoints: EndpointConfig): void {
  endpoints
    .addEndpoint('AccountCreationRepository.createUser', mutation(createUser))
    .addEndpoint('AccountConfirmationRepository.sendConfirmationCode', confirmation(sendConfirmationCode))
    .addEndpoint(
      'AccountConfirmationRepository.validateConfirmationCode',
      confirmation(validateConfirmationCode),
    )
    .addEndpoint('AccountConfirmationRepository.accountConfirmation', confirmation(accountConfirmation))
    .addEndpoint(
      'AccountConfirmationRepository.getAvailableChannels',
      confirmation(getAvailableChannels, 'GET'),
    )
    .addEndpoint('ForgotPasswordRepository.recoveryPassword', mutation(recoveryPassword))
    .addEndpoint(
      'ForgotPasswordRepository.validateCodeRecoverPassword',
      mutation(validateCodeRecoverPassword),
    )
    .addEndpoint('ForgotPasswordRepository.resetPassword', mutation(resetPassword))
    .addEndpoint('ChangePasswordRepository.updatePassword', mutation(updatePassword));
}
