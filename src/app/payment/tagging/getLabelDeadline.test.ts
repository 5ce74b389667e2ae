import { getLabelDeadline } from './getLabelDeadline';

test.each([
  [2, 'Em até 2 dias', '2 dias'],
  [1, 'hora', '1 hora'],
  ['30', 'minutos', '30 minutos'],
  [2, 'horas do dia', '2 horas'],
  ['hoje', 'dia', 'hoje dia'],
  [2, 'Entrega padrão', null],
  [2, undefined, null],
])('%s with "%s" reads "%s"', (deadline, label, text) => {
  expect(getLabelDeadline({ deadline, label })).toBe(text);
});
