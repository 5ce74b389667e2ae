/** The text without its HTML tags. */
export function removeRestOfTags(text: string): string;
export function removeRestOfTags(text?: string | null): string | undefined;
export function removeRestOfTags(text?: string | null): string | undefined {
  return text
    ?.replace(/<[^>]*(>|$)/g, '')
    .replaceAll('>', '')
    .trim();
}

const nutritionTable = /\btable\b|tabela nutricional|informaç(ão|õe)s? nutriciona(l|is)/i;
const blankLines = /(?:\r?\n){2,}/;

/** A product's description as plain texts that alternate between titles and paragraphs. */
export function getDescriptionParts(description: string): string[] {
  const separator = /<h2>/i.test(description) ? /<\/?h2>(?:\\.\\.)?/i : /\s*<p>|([^:]*):(.*)/;
  const parts = description
    .split(separator)
    .map(part => part?.trim())
    .filter(part => part && !nutritionTable.test(part))
    .map(part => removeRestOfTags((part as string).replace(/<\/p>\s*<p>/, '\n\n')))
    .filter(Boolean);

  const [last = '', rest] = (parts.at(-1) ?? '').split(blankLines);
  return rest === undefined ? parts : [...parts.slice(0, -1), last, rest];
}
