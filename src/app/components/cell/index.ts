export { Cell, type CellProps } from './Cell';
export { CellShimmer } from './CellShimmer';
export { HDisplayCell } from './HDisplayCell';
