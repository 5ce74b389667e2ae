import { type EndpointConfig, FetchConfig } from '@zq-bc/ports';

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

const mapResponse = (answer: unknown) => answer;

export function fileSessionEndpoints(endpoints: EndpointConfig): void {
  endpoints
    .addEndpoint(
      'AuthenticationZQStrategy.login',
      new FetchConfig({ path: login, method: 'POST', mapResponse }),
    )
    .addEndpoint(
      'AuthenticationB2CStrategy.login',
      new FetchConfig({ path: auth, method: 'POST', mapResponse }),
    )
    .addEndpoint(
      'AuthenticationRepository.refreshToken',
      new FetchConfig({ path: refreshToken, method: 'POST', mapResponse }),
    )
    .addEndpoint(
      'PreLoginRepository.isUserOnAzureWhitelist',
      new FetchConfig({ path: isUserOnAzureWhitelist, method: 'GET', mapResponse }),
    );
}
