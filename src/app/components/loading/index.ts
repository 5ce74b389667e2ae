export { Loading, SmallLoading } from './Loading';
export { LoadingView } from './LoadingView';
export { OverlayLoading, PaginatedLoading } from './OverlayLoading';
