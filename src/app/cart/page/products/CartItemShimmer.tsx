/*
 * Draws a still shape of a product's row: a box for the picture and four lines of differing widths
 * for the texts.
 */
import { View } from 'react-native';
import { Cell } from '~/app/components/cell';
import { Shimmer } from '~/app/components/shimmer';
import { styled } from '~/app/core/theme';

/** The outline of a product's row. */
export const CartItemShimmer = () => (
  <Cell hideDivider>
    <Row>
      <Shimmer.Box width={50} height={50} />
      <Texts>
        <Shimmer.Text maxWidth="50%" />
        <Shimmer.Text maxWidth="70%" />
        <Shimmer.Text maxWidth="70%" />
        <Shimmer.Text maxWidth="50%" />
      </Texts>
    </Row>
  </Cell>
);

/**
 * Built on Shimmer, not View, so the box and lines share one parent Shimmer.
 */
const Row = styled(Shimmer)({ flexDirection: 'row', gap: 16 });
const Texts = styled(View)({ flex: 1, gap: 8 });
