import { basename } from 'node:path';
import type { CodegenConfig } from '@graphql-codegen/cli';
import {
  type DefinitionNode,
  type DocumentNode,
  type FragmentDefinitionNode,
  Kind,
  type OperationDefinitionNode,
  print,
  stripIgnoredCharacters,
} from 'graphql';

const folder = 'src/app/data/graphql';

type Documents = { location?: string; document?: DocumentNode }[];

/** Each file holds one operation or one fragment, and is named after it. */
function definitions(documents: Documents) {
  return documents.map(({ location = '', document }) => {
    const definition = document?.definitions[0];
    if (document?.definitions.length !== 1 || !definition)
      throw new Error(`${location}: one definition a file`);
    return { file: basename(location, '.graphql'), definition };
  });
}

function operations(documents: Documents): { file: string; definition: OperationDefinitionNode }[] {
  return definitions(documents).flatMap(({ file, definition }) =>
    definition.kind === Kind.OPERATION_DEFINITION ? [{ file, definition }] : [],
  );
}

function fragments(documents: Documents): FragmentDefinitionNode[] {
  return definitions(documents).flatMap(({ definition }) =>
    definition.kind === Kind.FRAGMENT_DEFINITION ? [definition] : [],
  );
}

/** Types of all operations of a kind, by file name. */
function operationMap(documents: Documents, kind: 'query' | 'mutation') {
  const suffix = kind === 'query' ? 'Query' : 'Mutation';
  const lines = operations(documents)
    .filter(({ definition }) => definition.operation === kind)
    .map(({ file, definition }) => {
      const type = `${definition.name?.value}${suffix}`;
      return `  '${file}': { variables: ${type}Variables; data: ${type} };`;
    });
  return `export type ${suffix}Operations = {\n${lines.join('\n')}\n};\n`;
}

function textRecord(name: string, entries: [key: string, definition: DefinitionNode][]) {
  const lines = entries.map(
    ([key, definition]) => `  '${key}': ${JSON.stringify(stripIgnoredCharacters(print(definition)))},`,
  );
  return `export const ${name}: Record<string, string> = {\n${lines.join('\n')}\n};\n`;
}

const plugins: Record<string, (schema: unknown, documents: Documents) => string> = {
  'operation-maps': (_, documents) =>
    [
      ...fragments(documents).map(({ name }) => `export type ${name.value} = ${name.value}Fragment;\n`),
      operationMap(documents, 'query'),
      operationMap(documents, 'mutation'),
    ].join('\n'),

  // Texts, because the app would load parsed trees several times as long.
  'document-texts': (_, documents) =>
    [
      textRecord(
        'operations',
        operations(documents).map(({ file, definition }) => [`${file}.${definition.operation}`, definition]),
      ),
      textRecord(
        'fragments',
        fragments(documents).map(definition => [definition.name.value, definition]),
      ),
    ].join('\n'),
};

const scalars = { Coordinate: 'string | number', Gender: 'string | number', Json: 'unknown' };

const config: CodegenConfig = {
  schema: 'backend/schema/*.graphql',
  documents: `${folder}/*/*.graphql`,
  generates: {
    [`${folder}/operations.generated.ts`]: {
      plugins: ['typescript-operations', 'operation-maps'],
      config: {
        inlineFragmentTypes: 'combine',
        skipTypename: true,
        scalars: {
          ID: { input: 'string | number', output: 'string' },
          ...scalars,
        },
      },
    },
    'backend/schema.generated.ts': {
      plugins: ['typescript'],
      config: {
        inputMaybeValue: 'T | null | undefined',
        skipTypename: true,
        scalars: { ID: 'string', ...scalars },
      },
    },
    [`${folder}/documents.generated.ts`]: { plugins: ['document-texts'] },
  },
  pluginLoader: async (name: string) => {
    const plugin = plugins[name];
    return plugin ? { plugin } : import(name);
  },
};

export default config;
