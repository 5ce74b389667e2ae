import { type EndpointConfig, FetchConfig } from '@zq-bc/ports';

const getCurrentUser = `
  query User($token: String!) {
    user(token: $token) {
      name email birthdate cpf phoneMobile phoneResidential gender subscriber vucCode id legacyId
    }
  }`;

const updateUser = `
  mutation UpdateUser($user: UpdateUserInput!, $token: String!) {
    updateUser(user: $user, token: $token) {
      email birthdate cpf name phoneMobile phoneResidential gender
    }
  }`;

const mapResponse = (answer: unknown) => answer;

export function fileUserEndpoints(endpoints: EndpointConfig): void {
  endpoints
    .addEndpoint(
      'UserRepository.getCurrentUser',
      new FetchConfig({ path: getCurrentUser, method: 'GET', mapResponse }),
    )
    .addEndpoint(
      'UserRepository.updateUser',
      new FetchConfig({ path: updateUser, method: 'POST', mapResponse }),
    );
}
