import { removeAccents } from '~/app/core/format';

export interface FrequentQuestion {
  id: string;
  title: string;
  /** The answer, with markup. */
  content: string;
  preview?: string;
}

export const removeMarkup = (text: string): string => text.replace(/<[^>]+>/g, '');

/** Capitals, accents and markup make no difference. */
const normalize = (text: string): string => removeMarkup(removeAccents(text.toLowerCase()));

/** The questions with this text in themselves or in their answer. */
export function findQuestions(questions: readonly FrequentQuestion[], text: string): FrequentQuestion[] {
  const wanted = normalize(text);
  return questions.filter(({ title, content }) =>
    [title, content].some(part => normalize(part).includes(wanted)),
  );
}
