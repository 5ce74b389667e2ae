export { Loading, SmallLoading } from './Loading';
export { OverlayLoading, PaginatedLoading } from './OverlayLoading';
