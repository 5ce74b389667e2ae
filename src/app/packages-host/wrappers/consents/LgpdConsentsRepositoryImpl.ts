import type { LgpdConsents, LgpdConsentsRepository } from '@zq-bc/ports';
import {
  fromStoredConsents,
  toStoredConsents,
  type UserRepository,
} from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { showError } from '~/app/core/messages';
import { LgpdProvider, ZivoProvider } from '~/app/offers';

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
    const answers = fromStoredConsents(provider.state);
    const isGiven = (name: keyof LgpdConsents) => answers[name] === 'S';
    return {
      email: isGiven('email'),
      appNotification: isGiven('appNotification'),
      pbm: isGiven('pbm'),
      siteAppPharmacy: isGiven('siteAppPharmacy'),
      sms: isGiven('sms'),
      phone: isGiven('phone'),
    };
  }

  /** The host knows the consents, and its offers follow from them. */
  private async tellHost(): Promise<void> {
    await Container.get(LgpdProvider).getClientLgpd();
    Container.get(ZivoProvider).renew().catch(captureException);
  }

  consentsMapper(consents: Partial<LgpdConsents>) {
    const answers = Object.entries(toStoredConsents(consents));
    return Object.fromEntries(answers.map(([name, isGiven]) => [name, isGiven ? 'S' : 'N']));
  }
}
