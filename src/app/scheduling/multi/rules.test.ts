import { dateNormalized, nameNormalized, normalizeForAnalytics } from '../components/normalizers';

test('names, days and hours become parts of an event', () => {
  expect(nameNormalized('Teste de COVID-19')).toBe('teste_de_covid19');
  expect(normalizeForAnalytics('Teste  Rápido')).toBe('teste__rapido');
  expect(dateNormalized('2024-05-10')).toBe('2024_05_10');
  expect([nameNormalized(undefined), normalizeForAnalytics(null), dateNormalized(undefined)]).toEqual([
    '',
    '',
    '',
  ]);
});
