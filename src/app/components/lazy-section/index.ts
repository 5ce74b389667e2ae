export { LazyScrollView, WaitingSections } from './LazyScrollView';
export { LazySection } from './LazySection';
export { RowList } from './RowList';
export { Spared, SparedCell, SparedCells } from './Spared';
