import type { DocumentNode } from 'graphql';
import { firstDocuments } from './firstDocuments.generated';

type Texts = typeof import('./documentText');

let texts: Texts | undefined;

export function addDocuments(all: Texts): void {
  texts = all;
}

/** Most documents, and what reads them, come after the first screen. Who asks before waits for them. */
export async function loadDocuments(key: string): Promise<void> {
  if (!texts && !firstDocuments[key]) addDocuments(await import('./documentText'));
}

/** Nothing before the documents have been loaded. */
export const findDocumentText = (key: string): string | undefined => texts?.documentText(key);

export const findDocument = (key: string): DocumentNode | undefined =>
  firstDocuments[key] ?? texts?.parseDocument(key);
