import { Container } from '~/app/core/container';
import { SearchProvider } from '~/app/core/search';
import { searchEvents } from '../searchEvents';

/** What led to a term: a suggestion, which may carry a link, or the customer's own history. */
export type TermOrigin = { link?: string | null } | 'history';

/** Hands a chosen term to the host, and notes for analytics how the search began. */
export function chooseTerm(term: string, origin: TermOrigin, search: (term: string) => void): void {
  const isFromHistory = origin === 'history';
  searchEvents.termChosen(term, isFromHistory);
  Container.get(SearchProvider).setLink(isFromHistory ? undefined : origin.link, term);
  search(term);
  searchEvents.chosenTermSearched(term);
}
