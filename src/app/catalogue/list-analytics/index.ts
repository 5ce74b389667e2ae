export { attributionContent } from './attributionContent';
export { formatItemListName } from './formatItemListName';
export { toListItem } from './itemList';
export { listEvents } from './listEvents';
export { formatAnalyticsProductItems, toProductItem } from './productItems';
export { ResultsAnalytics, type ResultsContext } from './ResultsAnalytics';
export { resultsEvents } from './resultsEvents';
export { getOfferScreenName, getResultsScreenName, toCategorySlug } from './screenNames';
export { ViewItemListWrapper } from './ViewItemListWrapper';
