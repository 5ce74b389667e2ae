import type { ApolloLink } from '@apollo/client';
import type { DocumentNode } from 'graphql';

const documentTexts = new WeakMap<DocumentNode, string>();

function documentText(document: DocumentNode): string {
  let text = documentTexts.get(document);
  if (!text) {
    text = JSON.stringify(document);
    documentTexts.set(document, text);
  }
  return text;
}

type Request = Pick<ApolloLink.Operation, 'operationName' | 'query' | 'variables'>;

/** One text for a request, in which every name of the document and of the variables stands between double quotes. */
export function toKey({ operationName, query, variables }: Request): string {
  return `{"operationName":${JSON.stringify(operationName)},"query":${documentText(query)},"variables":${JSON.stringify(variables)}}`;
}

/** Whether the request with this key has to do with the session's token. */
export const mentionsToken = (key: string): boolean => key.includes('"token');
