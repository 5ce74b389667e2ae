import {
  type ConsentRecord,
  type DataPrivacyRepository,
  toStoredConsents,
} from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { UserProvider } from '~/app/core/session';
import { LgpdProvider, ZivoProvider } from '~/app/offers';

/** Tells the host what the customer allowed in the package, and loads the offers that follow from it. */
export class DataPrivacyRepositoryDecorator implements DataPrivacyRepository {
  private readonly consents = Container.get(LgpdProvider);
  private readonly offers = Container.get(ZivoProvider);
  private readonly session = Container.get(UserProvider);

  constructor(private readonly repository: DataPrivacyRepository) {}

  async registryLgpd(consents: Partial<ConsentRecord>): Promise<unknown> {
    const customer = this.session.getCustomerId();
    const answer = await this.repository.registryLgpd(consents);
    // They are saved, also when nobody can read them back.
    const stored = await this.getUserLgpd().catch(() => consents);
    if (customer !== this.session.getCustomerId()) return answer;
    const record = toStoredConsents({ ...stored, email: stored.email ?? '' });
    this.consents.setState({
      ...record,
      hasAcceptedLgpd: record.site_app_farmacia === 'S',
      resultLGPD: { error: '', success: record },
      loading: false,
    });
    this.offers.renew().catch(captureException);
    return answer;
  }

  getUserLgpd(): Promise<Partial<ConsentRecord>> {
    return this.repository.getUserLgpd();
  }
}
