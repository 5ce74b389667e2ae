import { Container } from '~/app/core/container';
import {
  type DocumentSnapshot,
  EnvironmentService,
  Environments,
  FirestoreService,
} from '~/app/core/environment';

export interface AppUnavailability {
  active: boolean;
  title: string;
  body: string;
  footer: string;
}

/** Reads whether the whole app is switched off, and what to tell the customer then. */
export class AppUnavailableService {
  async onAppUnavailableChange(): Promise<AppUnavailability> {
    const isProduction = Container.get(EnvironmentService).getString('ENVIRONMENT') === Environments.PROD;
    const document = isProduction ? 'production' : 'stage';
    return this.mapFirestoreDocument(await Container.get(FirestoreService).get('app-unavailable', document));
  }

  mapFirestoreDocument(document: DocumentSnapshot): AppUnavailability {
    return {
      active: document.get<boolean>('active') ?? false,
      title: document.get<string>('title') ?? '',
      body: document.get<string>('body') ?? '',
      footer: document.get<string>('footer') ?? '',
    };
  }
}
