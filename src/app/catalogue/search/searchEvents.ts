import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent, setTagifyOptions } from '~/app/core/analytics';
import { sendSearchEvent, setSearchEventOptions } from '~/app/core/search';
import { validString } from '~/app/core/validation';

const { BUY, SEARCH } = ANALYTICS_STRINGS;

const tapped = (screenName: string, eventLabel: string, eventCategory = 'busca') => ({
  screenName,
  eventCategory,
  eventAction: 'clicou',
  eventLabel,
});

const nameList = (start: string, term: string) =>
  setTagifyOptions({ itemListNameEventSearch: validString({ value: term && `${start} - ${term}` }) });

/** How a search begins, as analytics hears of it. The results send the search's own event. */
export const searchEvents = {
  /** The customer searches for what they have typed. */
  termTyped(term: string): void {
    setSearchEventOptions({ search_category: 'direct' });
    nameList('direct search', term);
  },

  /** The customer taps a term among the suggestions, or one that they searched for before. */
  termChosen(term: string, isFromHistory: boolean): void {
    setSearchEventOptions({ search_category: isFromHistory ? 'search_history' : 'suggested_terms' });
    sendEvent('historico_de_busca', tapped('/busca', term, 'busca_historico'));
    nameList('search', term);
  },
  /** The chosen term is being searched for. */
  chosenTermSearched: (term: string) => sendEvent('interaction', tapped('/home', term)),

  /** The customer opens a product among the suggestions for what they type. */
  productChosen({ sku }: { sku: number }, { term, isAtHome }: { term: string; isAtHome: boolean }): void {
    setSearchEventOptions({ search_category: 'suggested_products', search_term: term });
    sendSearchEvent();
    sendEvent(isAtHome ? BUY.PRODUCT.HOME_SUGGESTION_CLICK : BUY.PRODUCT.CLICK, {
      sku,
      productDetails_eventOrigin: 'rich_search_result',
    });
  },

  scannerOpened: (screenName = '/busca') =>
    sendEvent('interaction', tapped(screenName, 'busca_codigo_de_barras')),
  /** The same from among the suggestions. */
  scannerChosen(screenName?: string): void {
    sendEvent(SEARCH.OPEN_BAR_CODE_SCANNER);
    searchEvents.scannerOpened(screenName);
  },
  codeRead: (ean: number) => sendEvent(SEARCH.OPEN_BAR_CODE_SCANNER, { ean }),
  codeSearched: () => setSearchEventOptions({ search_category: 'barcode' }),

  voiceOpened: () =>
    sendEvent('busca_por_voz', tapped('/busca', 'busca_por_voz', 'busca_voz'), PriorityLevelEvent.LEVEL_5),
  voiceSearched: () => setSearchEventOptions({ search_category: 'voice_search' }),

  /** The term leads to a page of its own. */
  redirected: () => setSearchEventOptions({ search_category: 'redirect' }, false),
};
