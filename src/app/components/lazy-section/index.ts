export { LazyScrollView, WaitingSections } from './LazyScrollView';
export { LazySection } from './LazySection';
export { Spared, SparedCell, SparedCells } from './Spared';
