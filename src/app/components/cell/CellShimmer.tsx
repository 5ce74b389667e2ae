import { Shimmer } from '../shimmer';
import { Cell } from './Cell';

/** The outline of a row while it loads. */
export const CellShimmer = () => (
  <Cell>
    <Shimmer>
      <Shimmer.Text maxWidth="50%" />
      <Shimmer.Separator />
      <Shimmer.Text maxWidth="70%" />
      <Shimmer.Separator />
      <Shimmer.Text maxWidth="70%" />
      <Shimmer.Separator />
      <Shimmer.Text maxWidth="50%" />
    </Shimmer>
  </Cell>
);
