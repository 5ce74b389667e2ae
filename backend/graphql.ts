import { readFileSync } from 'node:fs';
import {
  buildSchema,
  type DocumentNode,
  execute,
  type GraphQLSchema,
  getOperationAST,
  parse,
  validate,
} from 'graphql';
import type { Context } from './resolvers/Context.ts';
import { mutations, queries } from './resolvers/index.ts';

export interface GraphQLRequest {
  query: string;
  operationName?: string;
  variables?: Record<string, unknown>;
}

let schema: GraphQLSchema | undefined;
const documents = new Map<string, DocumentNode>();

/** The project's folder is the working directory of the server and of tests alike. */
function getSchema() {
  schema ??= buildSchema(readFileSync('backend/schema.graphql', 'utf8'));
  return schema;
}

export async function answerGraphQL({ query, operationName, variables }: GraphQLRequest, context: Context) {
  let document = documents.get(query);
  if (!document) {
    try {
      document = parse(query);
    } catch (error) {
      return { errors: [error] };
    }
    const errors = validate(getSchema(), document);
    if (errors.length > 0) return { errors };
    documents.set(query, document);
  }

  const kind = getOperationAST(document, operationName)?.operation;
  return execute({
    schema: getSchema(),
    document,
    operationName,
    variableValues: variables,
    rootValue: kind === 'mutation' ? mutations : queries,
    contextValue: context,
  });
}
