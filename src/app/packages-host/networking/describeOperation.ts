import type { RequestContext } from '@zq-bc/ports';

/** What interceptors learn about a document: its operation's name, and every name in it in double quotes. */
export function describeOperation(
  document: string,
): Pick<RequestContext, 'operationName' | 'documentParams'> {
  const [, operationName = ''] = document.match(/\b(?:query|mutation)\s+(\w+)/) ?? [];
  const names = document.match(/[a-z_]\w*/gi) ?? [];
  return { operationName, documentParams: JSON.stringify([...new Set(names)]) };
}
