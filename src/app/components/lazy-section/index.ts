export { LazyScrollView } from './LazyScrollView';
export { LazySection } from './LazySection';
