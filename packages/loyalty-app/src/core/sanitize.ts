/** A text without accents and signs, in lower case, for searches and reports: "Café & Cia!" is "cafe e cia". */
export const sanitize = (text: unknown): string =>
  String(text ?? '')
    .trim()
    .replace(/[!|?,.]/g, '')
    .replaceAll('&', 'e')
    .replaceAll('$', 's')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('_', '-')
    .replaceAll('--', '-')
    .replace(/[()]/g, '')
    .toLowerCase();
