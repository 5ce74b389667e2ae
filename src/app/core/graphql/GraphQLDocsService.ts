import type { DocumentNode } from 'graphql';
import { parse } from 'graphql/language/parser';
import { Source } from 'graphql/language/source';
import { documentText } from '~/app/data/graphql/documentText';

/** The named documents ("cart.query", "relogin.mutation"). Each is parsed when it is first asked for. */
export class GraphQLDocsService {
  private readonly parsed = new Map<string, DocumentNode>();

  getDocument(key: string): DocumentNode {
    let document = this.parsed.get(key);
    if (!document) {
      const text = documentText(key);
      if (!text) throw new Error(`There is no document named "${key}"`);
      document = parse(new Source(text, key));
      this.parsed.set(key, document);
    }
    return document;
  }
}
