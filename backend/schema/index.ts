import { readdirSync, readFileSync } from 'node:fs';
import { buildSchema, type GraphQLSchema } from 'graphql';

// The project's folder is the working directory of the server and of tests alike.
const folder = 'backend/schema';

let schema: GraphQLSchema | undefined;

export function getSchema(): GraphQLSchema {
  const files = () => readdirSync(folder).filter(name => name.endsWith('.graphql'));
  schema ??= buildSchema(
    files()
      .map(name => readFileSync(`${folder}/${name}`, 'utf8'))
      .join('\n'),
    // `npm run codegen` checks it.
    { assumeValidSDL: true },
  );
  return schema;
}
