import { findQuestions } from './findQuestions';

const questions = [
  { id: 'price', title: 'Qual é o preço?', content: '<p>O mesmo da <strong>loja</strong>.</p>' },
  { id: 'change', title: 'Posso mudar a frequência?', content: '<p>Sim.</p>', preview: 'Claro' },
];

test.each([
  ['preco', ['price']],
  ['FREQUENCIA', ['change']],
  ['loja', ['price']],
  ['strong', []],
  ['Claro', []],
  ['', ['price', 'change']],
])('"%s" finds %j', (text, found) => {
  expect(findQuestions(questions, text).map(({ id }) => id)).toEqual(found);
});
