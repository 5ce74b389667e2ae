import type { LgpdConsents, LgpdConsentsRepository } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import { mutate } from '~/app/core/graphql';

const answer = (isGiven: boolean) => (isGiven ? 'S' : 'N');

/** Records what the customer allows. */
export class LgpdConsentsRepositoryImpl implements LgpdConsentsRepository {
  constructor(private readonly users: UserRepository) {}

  async setConsents(consents: LgpdConsents): Promise<boolean> {
    const { id, cpf } = await this.users.getCurrentUser();
    const variables = { idCliente: Number(id), cpf, consents: this.consentsMapper(consents) };
    const recorded = await mutate('register-lgpd', variables);
    return Boolean(recorded && !recorded.registerLgpd.error?.message);
  }

  consentsMapper(consents: LgpdConsents) {
    return {
      email: answer(consents.email),
      notificacao_app: answer(consents.appNotification),
      pbm: answer(consents.pbm),
      site_app_farmacia: answer(consents.siteAppPharmacy),
      sms: answer(consents.sms),
      telefone: answer(consents.phone),
    };
  }
}
