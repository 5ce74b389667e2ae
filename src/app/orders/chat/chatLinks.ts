/** A link of a message line, with the text around it that is shown with it. */
export interface ChatMessageLink {
  beforeInnerText: string;
  innerText: string;
  innerUrl: string;
  afterInnerText: string;
}

const anchor = /<a\s[^>]*?href=["']([^"']*)["'][^>]*>(.*?)<\/a>/gi;

/** The line without its link markup. */
export const stringCleaner = (line: string): string => line.replace(anchor, '$2');

/**
 * The links of a line in their order, or nothing. The text that follows the second link belongs to the first one's
 * `afterInnerText`; there the words of further links are plain text.
 */
export function linkFinder(line: string): ChatMessageLink[] | undefined {
  const matches = [...line.matchAll(anchor)];
  if (matches.length === 0) return undefined;
  const endOf = (match?: RegExpExecArray | RegExpMatchArray) =>
    (match?.index ?? 0) + (match?.[0].length ?? 0);
  const afterShown = stringCleaner(line.slice(endOf(matches[1] ?? matches[0])));
  return matches.map((match, position) => ({
    beforeInnerText: line.slice(position ? endOf(matches[position - 1]) : 0, match.index),
    innerUrl: match[1] ?? '',
    innerText: match[2] ?? '',
    afterInnerText: position === 0 ? afterShown : '',
  }));
}

export const verifyPhone = (text = ''): boolean => /^[\d\s()+-]{8,}$/.test(text);
export const verifyMailto = (address = ''): boolean => /^(mailto:)?[^\s@/]+@[^\s@/]+$/.test(address);
