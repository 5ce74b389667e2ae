import { CustomerError } from '@zq-bc/ports';
import {
  type ConsentRecord,
  type DataPrivacyRepository,
  fromStoredConsents,
  toStoredConsents,
  type UserRepository,
} from '../../contracts';
import type { Operations } from '../../endpoints.generated';

/** What the customer allows the group to do with their data. */
export class DataPrivacyRepositoryImpl implements DataPrivacyRepository {
  constructor(
    private readonly operations: Operations,
    private readonly users: UserRepository,
  ) {}

  /** Only a plain yes is one. What the record lacks stays as it is. */
  async registryLgpd(record: Partial<ConsentRecord>): Promise<unknown> {
    const { id, cpf } = await this.users.getUser();
    const given = Object.entries(toStoredConsents(record)).map(([name, answer]) => [
      name,
      answer === 'S' ? 'S' : 'N',
    ]);
    const variables = { idCliente: Number(id), cpf, consents: Object.fromEntries(given) };
    const answer = await this.operations.change('LgpdAccountRepository.acceptLgpd', variables, 'repeat');
    const refusal = answer.registerLgpd.error?.message;
    if (refusal) throw new CustomerError(refusal);
    return answer;
  }

  async getUserLgpd(): Promise<Partial<ConsentRecord>> {
    const { id, cpf } = await this.users.getUser();
    const { listLgpd } = await this.operations.run('LgpdAccountRepository.getUserLgpd', {
      idCliente: Number(id),
      cpf,
    });
    return fromStoredConsents(listLgpd.success ?? {}) as Partial<ConsentRecord>;
  }
}
