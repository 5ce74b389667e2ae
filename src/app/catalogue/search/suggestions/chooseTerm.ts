import { AnalyticsService, setTagifyOptions } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { SearchProvider, setSearchEventOptions } from '~/app/core/search';
import { validString } from '~/app/core/validation';

/** What led to a term: a suggestion, which may carry a link, or the customer's own history. */
export type TermOrigin = { link?: string | null } | 'history';

/** Hands a chosen term to the host, and notes for analytics how the search began. */
export function chooseTerm(term: string, origin: TermOrigin, search: (term: string) => void): void {
  const analytics = Container.get(AnalyticsService);
  const isFromHistory = origin === 'history';
  setSearchEventOptions({ search_category: isFromHistory ? 'search_history' : 'suggested_terms' });
  analytics.sendEvent('historico_de_busca', {
    screenName: '/busca',
    eventCategory: 'busca_historico',
    eventAction: 'clicou',
    eventLabel: term,
  });
  Container.get(SearchProvider).setLink(isFromHistory ? undefined : origin.link, term);
  setTagifyOptions({ itemListNameEventSearch: validString({ value: `search - ${term}` }) });
  search(term);
  analytics.sendEvent('interaction', {
    screenName: '/home',
    eventCategory: 'busca',
    eventAction: 'clicou',
    eventLabel: term,
  });
}
