export { PageStart } from './PageStart';
export { usePageStart } from './usePageStart';
export { useStablePlace } from './useStablePlace';
