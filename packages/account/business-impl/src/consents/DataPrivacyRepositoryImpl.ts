import { CustomerError } from '@zq-bc/ports';
import type { ConsentAnswer, ConsentRecord, DataPrivacyRepository, UserRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

/** The back end's names for the consents. */
const names = {
  email: 'email',
  sms: 'sms',
  appNotification: 'notificacao_app',
  phone: 'telefone',
  siteAppPharmacy: 'site_app_farmacia',
  pbm: 'pbm',
} as const satisfies Record<keyof ConsentRecord, string>;

const consents = Object.keys(names) as (keyof ConsentRecord)[];

type StoredConsents = Partial<Record<(typeof names)[keyof ConsentRecord], ConsentAnswer | null>>;

/** What the customer allows the group to do with their data. */
export class DataPrivacyRepositoryImpl implements DataPrivacyRepository {
  constructor(
    private readonly operations: Operations,
    private readonly users: UserRepository,
  ) {}

  /** Only a plain yes is one. What the record lacks stays as it is. */
  async registryLgpd(record: Partial<ConsentRecord>): Promise<unknown> {
    const { id, cpf } = await this.users.getUser();
    const given = consents
      .filter(consent => consent in record)
      .map(consent => [names[consent], record[consent] === 'S' ? 'S' : 'N']);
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
    const stored = (listLgpd.success ?? {}) as StoredConsents;
    return Object.fromEntries(consents.map(consent => [consent, stored[names[consent]] ?? undefined]));
  }
}
