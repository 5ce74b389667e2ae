export { Cell, type CellProps } from './Cell';
export { HDisplayCell } from './HDisplayCell';
