import { globSync, readFileSync } from 'node:fs';
import { parse, validate } from 'graphql';
import { getSchema } from './schema';

const schema = getSchema();
const documentInCode = /(['"`])\s*((?:query|mutation) \w+(?:(?!\1)[^\\])*\{(?:(?!\1)[^\\])*)\1/g;

const documents = globSync(['src/**/*.ts', 'packages/**/*.ts'], {
  exclude: path => /node_modules|\.generated\.ts|\.test\.ts/.test(path),
}).flatMap(file =>
  [...readFileSync(file, 'utf8').matchAll(documentInCode)].map(([, , text = '']): [string, string] => [
    file,
    text,
  ]),
);

it.each(documents)('%s holds a document that fits the schema', (_, text) => {
  expect(validate(schema, parse(text)).map(({ message }) => message)).toEqual([]);
});
