import { parse, validate } from 'graphql';
import { getSchema } from '~/../backend/schema';
import { operations } from './documents.generated';
import { documentText } from './documentText';

const schema = getSchema();

it('gives every operation whole, with its fragments and theirs', () => {
  for (const key of Object.keys(operations)) {
    const errors = validate(schema, parse(documentText(key) ?? ''));
    expect({ key, errors: errors.map(error => error.message) }).toEqual({ key, errors: [] });
  }
});

it('gives nothing for an unknown name', () => {
  expect(documentText('cart.mutation')).toBeUndefined();
});
