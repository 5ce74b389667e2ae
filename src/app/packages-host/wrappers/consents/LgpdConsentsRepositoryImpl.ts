import type { LgpdConsents, LgpdConsentsRepository } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { showError } from '~/app/core/messages';
import { LgpdProvider, ZivoProvider } from '~/app/offers';

/** The back end's names for the consents. */
const names = {
  email: 'email',
  appNotification: 'notificacao_app',
  pbm: 'pbm',
  siteAppPharmacy: 'site_app_farmacia',
  sms: 'sms',
  phone: 'telefone',
} as const satisfies Record<keyof LgpdConsents, string>;

/** Records what the customer allows. */
export class LgpdConsentsRepositoryImpl implements LgpdConsentsRepository {
  constructor(private readonly users: UserRepository) {}

  async setConsents(given: Partial<LgpdConsents>): Promise<boolean> {
    const { id, cpf } = await this.users.getCurrentUser();
    const consents = await Container.get(LgpdProvider).withOtherAnswers(this.consentsMapper(given));
    if (!consents) return false;
    const variables = { idCliente: Number(id), cpf, consents };
    const recorded = await mutate('register-lgpd', variables, { whenLost: 'repeat' });
    const refusal = recorded?.registerLgpd.error?.message;
    // Whoever sends requests has already told of those that failed.
    if (refusal) showError(refusal);
    if (!recorded || refusal) return false;
    await this.tellHost();
    return true;
  }

  async getConsents(): Promise<LgpdConsents> {
    const provider = Container.get(LgpdProvider);
    await provider.shouldGetClientAgreements();
    const { email, notificacao_app, pbm, site_app_farmacia, sms, telefone } = provider.state;
    return {
      email: email === 'S',
      appNotification: notificacao_app === 'S',
      pbm: pbm === 'S',
      siteAppPharmacy: site_app_farmacia === 'S',
      sms: sms === 'S',
      phone: telefone === 'S',
    };
  }

  /** The host knows the consents, and its offers follow from them. */
  private async tellHost(): Promise<void> {
    await Container.get(LgpdProvider).getClientLgpd();
    Container.get(ZivoProvider).renew().catch(captureException);
  }

  consentsMapper(consents: Partial<LgpdConsents>) {
    const answers = Object.entries(consents) as [keyof LgpdConsents, boolean][];
    return Object.fromEntries(answers.map(([name, isGiven]) => [names[name], isGiven ? 'S' : 'N']));
  }
}
