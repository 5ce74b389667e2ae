import { Container } from '~/app/core/container';
import { type DocumentSnapshot, Environments, FirestoreService } from '~/app/core/environment';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { flag, text } from '~/platform/readers';

const COLLECTION = 'app-unavailable';

export interface AppUnavailability {
  active: boolean;
  title: string;
  body: string;
  footer: string;
}

/** Reads whether the whole app is switched off, and what to tell the customer then. */
export class AppUnavailableService {
  private readonly documents = Container.get(FirestoreService);
  private readonly document = buildEnvironment.ENVIRONMENT === Environments.PROD ? 'production' : 'stage';

  async onAppUnavailableChange(): Promise<AppUnavailability> {
    return this.mapFirestoreDocument(await this.documents.get(COLLECTION, this.document));
  }

  /** Tells of an app that is switched off until it is on again. */
  followUntilAvailable(callback: (availability: AppUnavailability) => void): void {
    const stop = this.documents.listen(COLLECTION, this.document, document => {
      const availability = this.mapFirestoreDocument(document);
      if (!availability.active) stop();
      callback(availability);
    });
  }

  mapFirestoreDocument(document: DocumentSnapshot): AppUnavailability {
    return {
      active: document.get('active', flag) ?? false,
      title: document.get('title', text) ?? '',
      body: document.get('body', text) ?? '',
      footer: document.get('footer', text) ?? '',
    };
  }
}
