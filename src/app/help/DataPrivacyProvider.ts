import { Container } from '~/app/core/container';
import { EnvironmentService, FirestoreService } from '~/app/core/environment';
import { StateContainer } from '~/app/core/StateContainer';
import { filledText } from '~/platform/readers';

/** Where the privacy policy is. A remote document changes it while the app runs. */
export class DataPrivacyProvider extends StateContainer<{ pdfLink: string | null }> {
  state: { pdfLink: string | null } = { pdfLink: null };

  constructor() {
    super();
    const environment = Container.get(EnvironmentService);
    const documents = Container.get(FirestoreService);
    const id = environment.remoteDocument;
    const follow = (link?: string) =>
      this.setState({ pdfLink: link || environment.getString('PRIVACY_POLICY_URL') });
    documents.listen('settings', id, document => follow(document.get('data_privacy_pdf', filledText)));
    // While the document can't be read, the address of the build holds.
    documents.get('settings', id).catch(() => {
      if (!this.state.pdfLink) follow();
    });
  }
}
