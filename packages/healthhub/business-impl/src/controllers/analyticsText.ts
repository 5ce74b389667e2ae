/** "teste_covid19" from "Teste (Covid-19)" */
export const analyticsText = (text = ''): string =>
  text
    .trim()
    .replaceAll(' ', '_')
    .normalize('NFD')
    .replace(/[^\w\s]/g, '')
    .toLowerCase();
