import { H3 } from '../typography';
import { Cell, type CellProps } from './Cell';

/** A row that leads somewhere. */
export const ListCell = ({ children, ...props }: Omit<CellProps, 'rightThumb' | 'rightThumbOnPress'>) => (
  <Cell {...props} rightThumb="icon.atomic.chevronRight">
    <H3>{children}</H3>
  </Cell>
);
