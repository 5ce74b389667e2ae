import type { DocumentNode } from 'graphql';
import { findDocument } from '~/app/data/graphql/documents';

/** The named documents ("cart.query", "relogin.mutation"). Each is parsed when it is first asked for. */
export class GraphQLDocsService {
  private readonly parsed = new Map<string, DocumentNode>();

  getDocument(key: string): DocumentNode {
    let document = this.parsed.get(key);
    if (!document) {
      document = findDocument(key);
      if (!document) throw new Error(`There is no document named "${key}"`);
      this.parsed.set(key, document);
    }
    return document;
  }
}
