import type { EndpointConfig } from '@zq-bc/ports';
import { mutation, query } from './graphqlEndpoint';

const login = `
  mutation Login($password: String!, $username: String!, $rcToken: String, $cartToken: String) {
    login(password: $password, username: $username, rcToken: $rcToken, cartToken: $cartToken) {
      user {
        id vucCode legacyId cpf email name phoneMobile phoneResidential gender birthdate subscriber
      }
      token
      retoken
      zoltToken
      expirationTime
    }
  }`;

const auth = `
  mutation Auth($code: String!, $accessToken: String!) {
    auth(data: { oauth: { code: $code, accessToken: $accessToken } }) {
      user {
        id vucCode legacyId cpf email name phoneMobile phoneResidential gender birthdate subscriber
      }
      token
      retoken
      zoltToken
      expirationTime
    }
  }`;

const refreshToken = `
  mutation RefreshToken($retoken: String!) {
    refreshToken(retoken: $retoken) {
      user {
        id vucCode legacyId cpf email name phoneMobile phoneResidential gender birthdate subscriber
      }
      token
      retoken
      expirationTime
    }
  }`;

const isUserOnAzureWhitelist = `
  query CheckIfUserIsInB2C($username: String!) {
    checkIfUserIsInB2C(username: $username)
  }`;

export function fileSessionEndpoints(endpoints: EndpointConfig): void {
  endpoints
    .addEndpoint('AuthenticationZQStrategy.login', mutation(login))
    .addEndpoint('AuthenticationB2CStrategy.login', mutation(auth))
    .addEndpoint('AuthenticationRepository.refreshToken', mutation(refreshToken))
    .addEndpoint('PreLoginRepository.isUserOnAzureWhitelist', query(isUserOnAzureWhitelist));
}
