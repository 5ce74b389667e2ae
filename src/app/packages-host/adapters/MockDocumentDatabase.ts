import type { DocumentDatabase } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { FirestoreService } from '~/app/core/environment';

/** The packages read each collection's document "staging", in every environment. */
export class MockDocumentDatabase implements DocumentDatabase {
  async getById<Data extends object>(collection: string): Promise<Data | undefined> {
    return (await Container.get(FirestoreService).read(collection, 'staging')) as Data | undefined;
  }
}
