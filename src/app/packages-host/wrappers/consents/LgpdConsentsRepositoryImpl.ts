import type { LgpdConsents, LgpdConsentsRepository, Networking } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';

const REGISTER_LGPD = `
  mutation RegisterLgpd($idCliente: Int!, $cpf: String!, $consents: LgpdConsents!) {
    registerLgpd(idCliente: $idCliente, cpf: $cpf, consents: $consents) {
      error { message }
      success { message }
    }
  }
`;

interface Recorded {
  registerLgpd?: { error?: { message?: string | null } | null };
}

const answer = (isGiven: boolean) => (isGiven ? 'S' : 'N');

/** Records what the customer allows. */
export class LgpdConsentsRepositoryImpl implements LgpdConsentsRepository {
  constructor(
    private readonly networking: Networking,
    private readonly users: UserRepository,
  ) {}

  async setConsents(consents: LgpdConsents): Promise<boolean> {
    const { id, cpf } = await this.users.getCurrentUser();
    try {
      const { registerLgpd } = await this.networking.fetch<Recorded>('', {
        path: REGISTER_LGPD,
        method: 'POST',
        body: { idCliente: Number(id), cpf, consents: this.consentsMapper(consents) },
        mapResponse: ({ data }) => data,
      });
      return !registerLgpd?.error?.message;
    } catch (error) {
      console.log('LgpdConsentsRepository.setConsents', error);
      return false;
    }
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
