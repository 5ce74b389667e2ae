/*
 * Chooses a list's name by the first rule that fits, so the order of the checks matters: a term
 * wins over everything, and the Zivo flag wins over the screen.
 */
import { ANALYTICS_STRINGS } from '~/app/core/analytics';

/** The name under which analytics knows the list that a product stands in. */
export function formatItemListName(
  screenName = '',
  term?: string | null,
  showCaseTitle = '',
  relatedTitle = '',
  isZivo = false,
  zivoResultTerm?: string,
): string {
  const { BUY, FREQUENTLY_BUY, HOME, SEARCH } = ANALYTICS_STRINGS;
  if (term) return SEARCH.LIST_NAME + term;
  if (isZivo) return zivoResultTerm ? `Resultado de Busca Zivo - ${zivoResultTerm}` : 'ZIVO';
  // "/categoria/saude" gives "saude"; a screen that no rule knows is its own name.
  if (screenName.includes('/categoria/')) return screenName.replace('/categoria/', '');
  if (screenName === HOME.SCREEN_NAME) return showCaseTitle;
  if (screenName === BUY.PRODUCT.DETAIL.RELATED_PRODUCTS.SCREEN_NAME) return relatedTitle;
  return screenName === FREQUENTLY_BUY.SCREEN_NAME ? FREQUENTLY_BUY.LIST_NAME : screenName;
}
