export { askAhead, askForLastRegion, askForPage } from './askAhead';
export { type Answer, LiveQuery, type LiveQueryOptions } from './LiveQuery';
export { useAsyncData } from './useAsyncData';
export { useOnReturn } from './useOnReturn';
export { useQuery } from './useQuery';
export { useRetryOnReturn } from './useRetryOnReturn';
