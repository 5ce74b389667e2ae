export { LinxImpulseService } from './LinxImpulseService';
export { type QuickFilterEntry, SearchProvider } from './SearchProvider';
export { sendSearchEvent, setSearchEventOptions } from './searchEvents';
export { relevance, type SearchSort, type Sort, sortOptions, sortParamStrategy } from './sorts';
