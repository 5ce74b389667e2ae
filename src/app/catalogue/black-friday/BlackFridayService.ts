import { Container } from '~/app/core/container';
import { type DocumentSnapshot, Environments, FirestoreService } from '~/app/core/environment';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { text } from '~/platform/readers';

/** Reads what kind of season it is: "heat", "blackfriday" or "cyberweek". */
export class BlackFridayService {
  async onBlackFridayChange(): Promise<{ type: string }> {
    const id = buildEnvironment.ENVIRONMENT === Environments.PROD ? 'production' : 'staging';
    return this.mapFirestoreDocument(await Container.get(FirestoreService).get('black-friday', id));
  }

  mapFirestoreDocument(document: Pick<DocumentSnapshot, 'get'>): { type: string } {
    return { type: document.get('type', text) ?? '' };
  }
}
