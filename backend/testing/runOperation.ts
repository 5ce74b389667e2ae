import { documentText } from '../../src/app/data/graphql/documentText';
import type { MutationOperations, QueryOperations } from '../../src/app/data/graphql/operations.generated';
import { type Backend, createBackend } from '../createBackend';

type Operations = {
  [Name in keyof QueryOperations as `${Name}.query`]: QueryOperations[Name];
} & { [Name in keyof MutationOperations as `${Name}.mutation`]: MutationOperations[Name] };

export const backend: Backend = createBackend();

/** Runs one of the app's documents, straight against the server. */
export async function run<Name extends keyof Operations>(
  name: Name,
  variables: Operations[Name]['variables'],
): Promise<Operations[Name]['data']> {
  const query = documentText(name) ?? '';
  const [, operationName] = /^\w+ (\w+)/.exec(query) ?? [];
  const body = JSON.stringify({ operationName, query, variables });
  const response = await backend.fetch('/graphql', { method: 'POST', body });
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  const { data, errors } = await response.json();
  if (errors) throw new Error(errors[0].message);
  return data;
}
