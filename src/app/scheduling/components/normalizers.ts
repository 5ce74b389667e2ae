type Text = string | null | undefined;

const withoutAccents = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

/** "Teste de COVID-19" without accents and signs, its words joined */
export const joinWords = (text: Text): string =>
  withoutAccents(text ?? '')
    .replace(/[^a-zA-Z0-9\s]/g, '')
    .replace(/\s+/g, '_');

/** "teste_de_covid19" */
export const nameNormalized = (text: Text): string => joinWords(text).toLowerCase();

/** Each blank counts: "teste__rapido" of two. */
export const normalizeForAnalytics = (text: Text): string =>
  withoutAccents((text ?? '').toLowerCase().trim().replaceAll(' ', '_'))
    .replace(/[^a-zA-Z0-9\s_]/g, '')
    .toLowerCase();

/** "2024_05_10" */
export const dateNormalized = (text: Text): string => (text ?? '').replace(/[^a-zA-Z0-9_]+/g, '_');

/** "09_30" */
export const hourNormalized = dateNormalized;
