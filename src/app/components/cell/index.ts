export { Cell, type CellProps } from './Cell';
export { CellShimmer } from './CellShimmer';
export { HDisplayCell } from './HDisplayCell';
export { ListCell } from './ListCell';
export { SectionTitleCell } from './SectionTitleCell';
export { SwitchCell } from './SwitchCell';
