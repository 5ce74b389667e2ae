import { decodeEntities } from '@zq-bc/design-system';

/** "<" begins a tag only before a letter, "/" or "!": descriptions also say "peso < 30 kg". */
const tag = /<[a-z/!][^<>]*(>|$)/gi;
/** A stray ">"; before a number it compares. */
const strayEnd = />(?!=?\s*\d)/g;
const lineEnds = /(\s*<(br|\/?(p|div|ul|ol|table|tr|h\d)|\/li)\b[^<>]*>)+\s*/gi;
const listItem = /\s*<li\b[^<>]*>\s*/gi;

/** The text of a piece of HTML, with its line breaks and lists. */
export function removeRestOfTags(text: string): string;
export function removeRestOfTags(text?: string | null): string | undefined;
export function removeRestOfTags(text?: string | null): string | undefined {
  if (text == null) return undefined;
  const plain = text
    .replace(lineEnds, run => (/\n\s*\n/.test(run) ? '\n\n' : '\n'))
    .replace(listItem, '\n• ')
    .replace(tag, '')
    .replace(strayEnd, '');
  return decodeEntities(plain).trim();
}

const nutritionTable = /\btable\b|tabela nutricional|informaç(ão|õe)s? nutriciona(l|is)/i;
const blankLines = /((?:\r?\n){2,})/;

export const hasHeadings = (description: string): boolean => /<h2\b[^<>]*>/i.test(description);

/** A product's description as plain texts that alternate between titles and paragraphs. */
export function getDescriptionParts(description: string): string[] {
  const separator = hasHeadings(description) ? /<\/?h2\b[^<>]*>(?:\\.\\.)?/i : /\s*<p\b[^<>]*>|([^:]*):(.*)/;
  const parts = description
    .replace(/(\s*<br\b[^<>]*>)+\s*/gi, '\n')
    .split(separator)
    .map(part => part?.trim())
    .filter(part => part && !nutritionTable.test(part))
    .map(part => removeRestOfTags((part as string).replace(/<\/p>\s*<p\b[^<>]*>/i, '\n\n')))
    .filter(Boolean);

  // What follows the last paragraph is a notice of its own.
  const [last = '', , ...notice] = (parts.at(-1) ?? '').split(blankLines);
  return notice.length === 0 ? parts : [...parts.slice(0, -1), last, notice.join('')];
}
