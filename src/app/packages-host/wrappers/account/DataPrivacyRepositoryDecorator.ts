import type { ConsentRecord, DataPrivacyRepository } from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { LgpdProvider, ZivoProvider } from '~/app/offers';

/** Tells the host what the customer allowed in the package, and loads the offers that follow from it. */
export class DataPrivacyRepositoryDecorator implements DataPrivacyRepository {
  private readonly consents = Container.get(LgpdProvider);
  private readonly offers = Container.get(ZivoProvider);

  constructor(private readonly repository: DataPrivacyRepository) {}

  async registryLgpd(consents: Partial<ConsentRecord>): Promise<unknown> {
    const answer = await this.repository.registryLgpd(consents);
    const stored = await this.getUserLgpd();
    const record = {
      email: stored.email ?? ('' as const),
      sms: stored.sms,
      notificacao_app: stored.appNotification,
      site_app_farmacia: stored.siteAppPharmacy,
      telefone: stored.phone,
      pbm: stored.pbm,
    };
    this.consents.setState({
      ...record,
      hasAcceptedLgpd: record.site_app_farmacia === 'S',
      resultLGPD: { error: '', success: record },
      loading: false,
    });
    void this.reloadOffers();
    return answer;
  }

  getUserLgpd(): Promise<Partial<ConsentRecord>> {
    return this.repository.getUserLgpd();
  }

  private async reloadOffers(): Promise<void> {
    try {
      await this.offers.cleanZivoCacheMutation();
      await this.offers.fetch();
    } catch (error) {
      console.log('The offers could not be reloaded', error);
    }
  }
}
