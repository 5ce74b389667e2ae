export { attributionContent } from './attribution';
export { formatItemListName } from './formatItemListName';
export { sendListEvent, toListItem } from './itemList';
export { formatAnalyticsProductItems, toProductItem } from './productItems';
export { ResultsAnalytics, type ResultsContext } from './ResultsAnalytics';
export { resultsEvents } from './resultsEvents';
export { getOfferScreenName, toCategorySlug } from './screenNames';
export { ViewItemListWrapper } from './ViewItemListWrapper';
