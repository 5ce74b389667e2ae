export { LazyScrollView, WaitingSections } from './LazyScrollView';
export { LazySection } from './LazySection';
