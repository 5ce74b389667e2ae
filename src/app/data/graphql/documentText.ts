type Documents = typeof import('./documents.generated');

let documents: Documents | undefined;

export function addDocuments(all: Documents): void {
  documents = all;
}

/** The documents come after the first screen, which asks for nothing. */
export async function loadDocuments(): Promise<void> {
  if (!documents) addDocuments(await import('./documents.generated'));
}

/**
 * A document by its file name and kind ("cart.query"), with the fragments that it uses; nothing when there is none, or
 * before they have been loaded.
 */
export function documentText(key: string): string | undefined {
  const operation = documents?.operations[key];
  if (!operation) return undefined;

  const texts = new Set([operation]);
  for (const text of texts) {
    for (const [, name = ''] of text.matchAll(/\.\.\.(\w+)/g)) texts.add(documents?.fragments[name] ?? '');
  }
  return [...texts].join('\n');
}
