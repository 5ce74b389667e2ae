import { apiClient, BASE_URL, getSubscriptionKey, setMember } from '@zq-bc/loyalty-app/src/services';
import { toOnlyNumbers } from '~/app/core/format';
import { lendPlatform } from '../embedded/lendPlatform';

/** Who asks: the digits of the CPF, the environment's name, and the brand's code with the programme. */
export type Member = [cpf: string, environment: string, partner: string];

const names = ['CPF inválido', 'Ambiente inválido', 'Parceiro inválido'];

/** Asks the programme itself, through the client of its own app: what it is told here holds there, too. */
export class ProgrammeClient {
  constructor() {
    lendPlatform();
  }

  async ask<Data>(authorization: string, member: Member, findPath: (cpf: string) => string): Promise<Data> {
    const missing = names.find((_, index) => !member[index]?.trim());
    if (missing) throw new Error(missing);
    const [cpf, environment, partner] = member;
    setMember(toOnlyNumbers(cpf));
    apiClient.defaults.baseURL = BASE_URL[environment] ?? '';
    Object.assign(apiClient.defaults.headers, {
      'Ocp-Apim-Subscription-Key': getSubscriptionKey(),
      Authorization: authorization,
      OriginApp: partner,
    });
    return (await apiClient.get<Data>(findPath(cpf))).data;
  }
}
