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

test('letters typed quickly are one question, and two letters are none', async () => {
  for (const term of ['d', 'di', 'dip']) source.setTerm(term);
  await wait(200);
  expect(asked()).toEqual([]);
  await wait(250);
  expect(asked()).toEqual(['dip']);
  expect(source.state.productSuggestion.length).toBeGreaterThan(0);
  source.setTerm('di');
  await wait(350);
  expect(asked()).toEqual(['dip']);
});

test('the newest term is asked for while an earlier answer comes, and an answer that is late is dropped', async () => {
  backend.misbehave({ operation: 'rich-search', kind: 'late', delay: 400 });
  source.setTerm('dip');
  await wait(300);
  source.setTerm('vitamina');
  await wait(350);
  expect(asked()).toEqual(['dip', 'vitamina']);
  const newest = terms(source);
  expect(newest.every(term => term.includes('vitamin'))).toBe(true);
  await wait(200);
  expect(terms(source)).toEqual(newest);
  expect(source.state.richSearchLoading).toBe(false);

  source.setTerm('');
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
