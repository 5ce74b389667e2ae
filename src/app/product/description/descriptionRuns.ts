import { getDescriptionParts, hasHeadings, removeRestOfTags } from '~/app/core/format/descriptions';

interface Run {
  text: string;
  isBold: boolean;
}

/** A description as the runs of one text: headings in bold, each followed by what it is about. */
export function descriptionRuns(description: string): Run[] {
  if (!hasHeadings(description) && !description.includes(':')) {
    return [{ text: removeRestOfTags(description), isBold: false }];
  }
  const parts = getDescriptionParts(description);
  return parts.map((part, index) => {
    const isBold = index % 2 === 0;
    const isLast = index === parts.length - 1;
    const afterHeading = isLast || part.endsWith('?') ? ' ' : ': ';
    const afterContent = isLast ? '' : '\n\n';
    return { text: part + (isBold ? afterHeading : afterContent), isBold };
  });
}

/** The same on one line, for a preview. */
export const descriptionStart = (description: string): string =>
  descriptionRuns(description)
    .map(({ text }) => text)
    .join('')
    .replace(/\s+/g, ' ')
    .trim();
