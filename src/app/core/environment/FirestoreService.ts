import type { Reader } from '~/platform/readers';
import { type DocumentData, readDocument, watchDocument } from '~/platform/remoteDocuments';

/** A remote document as it was at one moment. One that doesn't exist has no fields. */
export interface DocumentSnapshot {
  /** The field as it is needed; nothing when it is missing or holds something else. */
  get<T>(field: string, read: Reader<T>): T | undefined;
  data(): DocumentData | undefined;
}

const snapshotOf = (data: DocumentData | undefined): DocumentSnapshot => ({
  get: (field, read) => read(data?.[field]),
  data: () => data,
});

/** The remote documents, read once or followed live. */
export class FirestoreService {
  /** Calls back with the document as it is and after every change. Gives the function that ends it. */
  listen(collection: string, document: string, callback: (snapshot: DocumentSnapshot) => void): () => void {
    return watchDocument(collection, document, data => callback(snapshotOf(data)));
  }

  async get(collection: string, document: string): Promise<DocumentSnapshot> {
    return snapshotOf(await readDocument(collection, document));
  }

  read(collection: string, document: string): Promise<DocumentData | undefined> {
    return readDocument(collection, document);
  }
}
