/** Whether a surname follows the first name. */
export const hasSurname = (text?: string | null): boolean => /\S\s+\S/.test(text ?? '');

/** Letters alone, with the marks that stand in names. */
export const isName = (text?: string | null): boolean => /^[\p{L}\p{M}\s.'’-]*$/u.test(text ?? '');

/** What is wrong with the full name that a form asks for. */
export const findNameProblem = (text?: string | null): string | false =>
  hasSurname(text) ? !isName(text) && 'Use apenas letras' : 'Digite nome e sobrenome';

/** A number with its area code, masked or not. Mobile ones have a digit more, a 9. */
export const isPhone = (text?: string | null): boolean =>
  /^[1-9]\d9?\d{8}$/.test((text ?? '').replace(/[\s()-]/g, ''));
