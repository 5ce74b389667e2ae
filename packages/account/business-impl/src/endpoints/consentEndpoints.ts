import type { EndpointConfig } from '@zq-bc/ports';
import { mutation, query } from './graphqlEndpoint';

const acceptLgpd = `
  mutation RegisterLgpd($idCliente: Int!, $cpf: String!, $consents: LgpdConsents!) {
    registerLgpd(idCliente: $idCliente, cpf: $cpf, consents: $consents) {
      error { message }
      success { message }
    }
  }`;

const getUserLgpd = `
  query LgpdResult($idCliente: Int!, $cpf: String!) {
    listLgpd(idCliente: $idCliente, cpf: $cpf) {
      error { message }
      success { email sms notificacao_app telefone site_app_farmacia pbm }
    }
  }`;

/** Customers are named by number here, not by their session's token. */
const mapRequestBody = ({ id, ...body }: { id: string | number }) => ({ idCliente: Number(id), ...body });

export function fileConsentEndpoints(endpoints: EndpointConfig): void {
  endpoints
    .addEndpoint('LgpdAccountRepository.acceptLgpd', mutation(acceptLgpd, { mapRequestBody }))
    .addEndpoint('LgpdAccountRepository.getUserLgpd', query(getUserLgpd, { mapRequestBody }));
}
