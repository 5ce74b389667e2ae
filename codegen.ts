import { globSync } from 'node:fs';
import { basename, dirname } from 'node:path';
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

const suffixes = { query: 'Query', mutation: 'Mutation', subscription: '' };

/** Types of operations, by file name. */
function operationTypes(name: string, all: ReturnType<typeof operations>) {
  const lines = all.map(({ file, definition }) => {
    const type = `${definition.name?.value}${suffixes[definition.operation]}`;
    return `  '${file}': { variables: ${type}Variables; data: ${type} };`;
  });
  return `export type ${name} = {\n${lines.join('\n')}\n};\n`;
}

function operationMap(documents: Documents, kind: 'query' | 'mutation') {
  const ofKind = operations(documents).filter(({ definition }) => definition.operation === kind);
  return operationTypes(`${suffixes[kind]}Operations`, ofKind);
}

function textRecord(
  name: string,
  entries: [key: string, definition: DefinitionNode | DocumentNode][],
  type = 'Record<string, string>',
) {
  const lines = entries.map(
    ([key, definition]) => `  '${key}': ${JSON.stringify(stripIgnoredCharacters(print(definition)))},`,
  );
  return `export const ${name}: ${type} = {\n${lines.join('\n')}\n};\n`;
}

/** An operation together with the fragments that it needs. */
function withFragments(operation: OperationDefinitionNode, documents: Documents): DocumentNode {
  const definitions: DefinitionNode[] = [operation];
  for (const definition of definitions) {
    const text = print(definition);
    const named = fragments(documents).filter(({ name }) => text.includes(`...${name.value}\n`));
    definitions.push(...named.filter(fragment => !definitions.includes(fragment)));
  }
  return { kind: Kind.DOCUMENT, definitions };
}

type Plugin = (schema: unknown, documents: Documents) => string | { prepend: string[]; content: string };

const plugins: Record<string, Plugin> = {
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

  // Ready to be asked, before what reads texts is there.
  'document-trees': (_, documents) => {
    const trees = operations(documents).map(({ file, definition }) => [
      `${file}.${definition.operation}`,
      { kind: Kind.DOCUMENT, definitions: [definition] },
    ]);
    const text = JSON.stringify(Object.fromEntries(trees), (key, value) =>
      key === 'loc' ? undefined : value,
    );
    return {
      prepend: ["import type { DocumentNode } from 'graphql';\n"],
      content: `export const firstDocuments = ${text} as unknown as Record<string, DocumentNode>;\n`,
    };
  },

  'package-endpoints': (_, documents) => ({
    prepend: ["import type { EndpointDocuments, Operations as OperationsOf } from '@zq-bc/ports';\n"],
    content: [
      operationTypes('Endpoints', operations(documents)),
      'export type Operations = OperationsOf<Endpoints>;\n',
      textRecord(
        'documents',
        operations(documents).map(({ file, definition }) => [file, withFragments(definition, documents)]),
        'EndpointDocuments<Endpoints>',
      ),
    ].join('\n'),
  }),
};

const scalars = {
  Amount: 'string | number',
  Coordinate: 'string | number',
  Gender: 'string | number',
  Json: 'unknown',
};

const operationConfig = {
  inlineFragmentTypes: 'combine',
  skipTypename: true,
  namingConvention: 'keep',
  scalars: { ID: { input: 'string | number', output: 'string' }, ...scalars },
};

/** A package's documents stand in a folder of their own, each named after its endpoint's key. */
const packageEndpoints: CodegenConfig['generates'] = Object.fromEntries(
  globSync('packages/*/business-impl/endpoints').map(endpoints => [
    `${dirname(endpoints)}/endpoints.generated.ts`,
    {
      documents: `${endpoints}/*.graphql`,
      plugins: ['typescript-operations', 'package-endpoints'],
      config: operationConfig,
    },
  ]),
);

const config: CodegenConfig = {
  schema: 'backend/schema/*.graphql',
  generates: {
    ...packageEndpoints,
    [`${folder}/operations.generated.ts`]: {
      documents: `${folder}/*/*.graphql`,
      plugins: ['typescript-operations', 'operation-maps'],
      config: operationConfig,
    },
    'backend/schema.generated.ts': {
      plugins: ['typescript'],
      config: {
        inputMaybeValue: 'T | null | undefined',
        skipTypename: true,
        scalars: { ID: 'string', ...scalars },
      },
    },
    // What is asked while the first screen is being drawn.
    [`${folder}/firstDocuments.generated.ts`]: {
      documents: `${folder}/query/branch-id-branch-stock-id-*.graphql`,
      plugins: ['document-trees'],
    },
    [`${folder}/documents.generated.ts`]: {
      documents: `${folder}/*/*.graphql`,
      plugins: ['document-texts'],
    },
  },
  pluginLoader: async (name: string) => {
    const plugin = plugins[name];
    return plugin ? { plugin } : import(name);
  },
};

export default config;
