import { waitFor } from '@testing-library/react-native';
import { backend, startApp } from '~/testing';
import { markTerm } from './markTerm';
import { SuggestionSource } from './SuggestionSource';

const asked = () =>
  backend.operations
    .filter(({ name }) => name === 'RichSearch')
    .map(({ variables }) => (variables as { term: string }).term);
const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));
const terms = (source: SuggestionSource) => source.state.autoCompleteTerms.map(({ text }) => text);

let source: SuggestionSource;
beforeEach(async () => {
  await startApp();
  source = new SuggestionSource();
});

afterEach(() => source.cancel());

test('letters typed quickly are one question, and two letters are none', async () => {
  for (const term of ['d', 'di', 'dip']) source.setTerm(term);
  await wait(200);
  expect(asked()).toEqual([]);
  await waitFor(() => expect(source.state.productSuggestion).not.toHaveLength(0));
  expect(asked()).toEqual(['dip']);
  source.setTerm('di');
  await wait(350);
  expect(asked()).toEqual(['dip']);
});

test('the newest term is asked for while an earlier answer comes, and an answer that is late is dropped', async () => {
  backend.misbehave({ operation: 'rich-search', kind: 'late', delay: 600 });
  source.setTerm('dip');
  await waitFor(() => expect(asked()).toEqual(['dip']));
  source.setTerm('vitamina');
  await waitFor(() => expect(terms(source)).toContain('vitamina c'));
  const newest = terms(source);
  await wait(600);
  expect(terms(source)).toEqual(newest);
  expect(source.state.richSearchLoading).toBe(false);

  source.setTerm('');
  expect(source.state).toMatchObject({ autoCompleteTerms: [], productSuggestion: [] });
});

test('under a new term only what fits it stays until its answer is there', async () => {
  source.setTerm('dip');
  await waitFor(() => expect(terms(source)).toContain('dipirona monoidratada'));
  backend.misbehave({ operation: 'rich-search', kind: 'late', delay: 200, times: 9 });
  source.setTerm('dipirona + c');
  expect(terms(source)).toEqual(['dipirona sódica + cafeína']);
  source.setTerm('shampoo');
  expect(source.state).toMatchObject({ autoCompleteTerms: [], productSuggestion: [] });
});

test.each([
  ['Dipirona Sódica', 'DIP', '*dip*irona sódica'],
  ['banana', 'an', 'b*an**an*a'],
  ['Soro (nasal)', '(', 'soro *(*nasal)'],
  ['Vitamina C', 'zinco', 'Vitamina C'],
  ['Vitamina C', '', 'Vitamina C'],
])('in "%s" the typed "%s" is marked', (text, typed, expected) => {
  const pieces = markTerm(text, typed).map(piece => (piece.isTyped ? `*${piece.text}*` : piece.text));
  expect(pieces.join('')).toBe(expected);
});
