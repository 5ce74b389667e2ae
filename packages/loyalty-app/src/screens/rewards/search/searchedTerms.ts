import { parseJson, storage } from '../../../core/storage';

export interface SearchedTerm {
  /** When it was first searched for */
  timestamp: number;
  text: string;
}

const stored = storage('@SearchabledTexts');

const isTerm = (entry: unknown): entry is SearchedTerm => typeof Object(entry).text === 'string';

/** What the member has searched for, the oldest first */
export async function getItemsSearchabled(): Promise<SearchedTerm[]> {
  const list = parseJson(await stored.getItem());
  return Array.isArray(list) ? list.filter(isTerm) : [];
}

let last: Promise<unknown> = Promise.resolve();

/** One change after the other, so that none undoes another. */
function change(toNext: (terms: SearchedTerm[]) => SearchedTerm[]): Promise<void> {
  const run = async () => {
    const terms = await getItemsSearchabled();
    const next = toNext(terms);
    if (next !== terms) await stored.setItem(JSON.stringify(next));
  };
  const changed = last.then(run, run);
  last = changed;
  return changed;
}

export const addItemToSearchabled = (text: string): Promise<void> =>
  change(terms =>
    !text || terms.some(term => term.text === text) ? terms : [...terms, { timestamp: Date.now(), text }],
  );

export const removeItemFromSearchabled = (text: string): Promise<void> =>
  change(terms => terms.filter(term => term.text !== text));
