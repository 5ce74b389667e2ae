import type { DocumentNode } from 'graphql';
import { parse } from 'graphql/language/parser';
import { Source } from 'graphql/language/source';
import { fragments, operations } from './documents.generated';

/** A document by its file name and kind ("cart.query"), with the fragments that it uses; nothing when there is none. */
export function documentText(key: string): string | undefined {
  const operation = operations[key];
  if (!operation) return undefined;

  const texts = new Set([operation]);
  for (const text of texts) {
    for (const [, name = ''] of text.matchAll(/\.\.\.(\w+)/g)) texts.add(fragments[name] ?? '');
  }
  return [...texts].join('\n');
}

export function parseDocument(key: string): DocumentNode | undefined {
  const text = documentText(key);
  return text ? parse(new Source(text, key)) : undefined;
}
