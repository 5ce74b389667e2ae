import { Container } from '~/app/core/container';
import { EnvironmentService, Environments, FirestoreService } from '~/app/core/environment';
import { StateContainer } from '~/app/core/StateContainer';

/** Where the privacy policy is. A remote document changes it while the app runs. */
export class DataPrivacyProvider extends StateContainer<{ pdfLink: string | null }> {
  state: { pdfLink: string | null } = { pdfLink: null };

  constructor() {
    super();
    const environment = Container.get(EnvironmentService);
    const isProduction = environment.getString('ENVIRONMENT') === Environments.PROD;
    Container.get(FirestoreService).listen('settings', isProduction ? 'production' : 'staging', document => {
      const pdfLink = document.get('data_privacy_pdf') || environment.getString('PRIVACY_POLICY_URL');
      this.setState({ pdfLink: String(pdfLink) });
    });
  }
}
