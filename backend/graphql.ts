/*
 * Answers GraphQL requests: a query text is parsed and validated once, kept, and then executed
 * with the caller's context and the root resolvers that fit its kind of operation.
 */
import { type DocumentNode, execute, getOperationAST, parse, validate } from 'graphql';
import type { Context } from './resolvers/Context.ts';
import { mutations, queries } from './resolvers/index.ts';
import { getSchema } from './schema/index.ts';

export interface GraphQLRequest {
  query: string;
  operationName?: string;
  variables?: Record<string, unknown>;
}

/**
 * Keyed by the exact query text. Only documents that passed validation get in, so a hit skips both
 * steps.
 */
const documents = new Map<string, DocumentNode>();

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

  // Undefined when no operation can be singled out; execute then reports the error itself.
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
