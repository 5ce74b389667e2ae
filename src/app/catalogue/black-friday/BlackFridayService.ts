import { Container } from '~/app/core/container';
import { type DocumentSnapshot, EnvironmentService, FirestoreService } from '~/app/core/environment';
import { text } from '~/platform/readers';

/** Reads what kind of season it is: "heat", "blackfriday" or "cyberweek". */
export class BlackFridayService {
  async onBlackFridayChange(): Promise<{ type: string }> {
    const { remoteDocument } = Container.get(EnvironmentService);
    return this.mapFirestoreDocument(
      await Container.get(FirestoreService).get('black-friday', remoteDocument),
    );
  }

  mapFirestoreDocument(document: Pick<DocumentSnapshot, 'get'>): { type: string } {
    return { type: document.get('type', text) ?? '' };
  }
}
