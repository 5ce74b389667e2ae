import { descriptionRuns, descriptionStart } from './descriptionRuns';

const show = (description: string) =>
  descriptionRuns(description)
    .map(({ text, isBold }) => (isBold ? `*${text}*` : text))
    .join('');

test.each([
  ['no heading', '<p>Alivia a <b>dor</b></p>', 'Alivia a dor'],
  [
    'headings, one of them a question',
    '<H2>Composição</H2><p>Dipirona</p><H2>Para que serve?</H2><p>Dor</p>',
    '*Composição: *Dipirona\n\n*Para que serve? *Dor',
  ],
  ['a heading at the end', '<h2>Uso</h2><p>Oral</p><h2>Fim</h2>', '*Uso: *Oral\n\n*Fim *'],
])('%s', (_case, description, expected) => {
  expect(show(description)).toBe(expected);
});

test('a preview keeps headings and what follows apart', () => {
  expect(descriptionStart('<h2>Uso</h2><p>Oral</p><h2>Validade</h2><p>2 anos</p>')).toBe(
    'Uso: Oral Validade: 2 anos',
  );
});
