import type { EndpointConfig } from '@zq-bc/ports';
import { mutation, query } from './graphqlEndpoint';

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

export function fileUserEndpoints(endpoints: EndpointConfig): void {
  endpoints
    .addEndpoint('UserRepository.getCurrentUser', query(getCurrentUser))
    .addEndpoint('UserRepository.updateUser', mutation(updateUser));
}
