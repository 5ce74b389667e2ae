import * as firstDocuments from './firstDocuments.generated';

type Documents = typeof import('./documents.generated');

let documents: Documents = firstDocuments;

export function addDocuments(all: Documents): void {
  documents = all;
}

/** Most documents come after the first screen. Who asks before waits for them. */
export async function loadDocuments(key: string): Promise<void> {
  if (!documents.operations[key]) addDocuments(await import('./documents.generated'));
}

/**
 * A document by its file name and kind ("cart.query"), with the fragments that it uses; nothing when there is none, or
 * before they have been loaded.
 */
export function documentText(key: string): string | undefined {
  const operation = documents.operations[key];
  if (!operation) return undefined;

  const texts = new Set([operation]);
  for (const text of texts) {
    for (const [, name = ''] of text.matchAll(/\.\.\.(\w+)/g)) texts.add(documents.fragments[name] ?? '');
  }
  return [...texts].join('\n');
}
