import { CellShimmer } from '~/app/components/cell';
import { VSeparator } from '~/app/components/layout';
import { CartItemShimmer } from './products/CartItemShimmer';

/** The outline of the page while the cart loads. */
export const CartShimmer = () => (
  <>
    <CartItemShimmer />
    <CartItemShimmer />
    <VSeparator />
    <CellShimmer />
    <VSeparator />
    <CellShimmer />
  </>
);
