import { Container } from '~/app/core/container';
import { type DocumentSnapshot, EnvironmentService, FirestoreService } from '~/app/core/environment';
import { text } from '~/platform/readers';

/** Reads what kind of season it is: "heat", "blackfriday" or "cyberweek". */
export class BlackFridayService {
  async onBlackFridayChange(): Promise<{ type: string }> {
    const isProduction = Container.get(EnvironmentService).getString('ENVIRONMENT') === 'production';
    const id = isProduction ? 'production' : 'staging';
    return this.mapFirestoreDocument(await Container.get(FirestoreService).get('black-friday', id));
  }

  mapFirestoreDocument(document: Pick<DocumentSnapshot, 'get'>): { type: string } {
    return { type: document.get('type', text) ?? '' };
  }
}
