/*
 * Draws grey placeholders in the same frame as a real card, so that widths, padding and the least
 * height match when the products arrive. The frame is disabled, as there is nothing to open yet.
 */
import { memo } from 'react';
import { View, type ViewStyle } from 'react-native';
import { VSeparator } from '~/app/components/layout';
import { Shimmer } from '~/app/components/shimmer';
import { styled } from '~/app/core/theme';
import { ProductItemStyled } from './ProductItemStyled';

/** A product card that is still loading. */
export const ProductItemShimmer = memo(function ProductItemShimmer({
  customWidth,
}: {
  /**
   * Left out, the width falls back to the frame's own: 160 with two columns, 256 with one.
   */
  customWidth?: ViewStyle['width'];
}) {
  return (
    <ProductItemStyled expanded customItemWidth={customWidth} disabled>
      <Shimmer>
        <Picture>
          <Shimmer.Icon width={72} height={72} />
        </Picture>
        <VSeparator />
        <Lines>
          <Shimmer.Text height={20} minWidth={80} />
          <Shimmer.Text height={20} maxWidth={70} />
          <Shimmer.Separator />
          <Shimmer.Text maxWidth={60} />
          <Shimmer.Text maxWidth={30} />
        </Lines>
        <VSeparator height={32} />
        <Shimmer.Text height={40} minWidth={40} />
      </Shimmer>
    </ProductItemStyled>
  );
});

/** A row of products that are still loading. */
export const ProductsShimmer = memo(function ProductsShimmer() {
  return (
    <Row>
      <ProductItemShimmer />
      <ProductItemShimmer />
      <ProductItemShimmer />
    </Row>
  );
});

const Picture = styled(View)({ alignItems: 'center', paddingTop: 40 });
const Lines = styled(View)({ gap: 4 });
/**
 * Three cards are wider than a phone, and the overflow is cut at the edge. With two columns and a
 * width of 360 each may be (360 - 32) / 2 - 8 = 156 wide, so three take 468 before gaps.
 */
const Row = styled(View)(theme => ({
  flexDirection: 'row',
  gap: theme.spacing.small,
  paddingHorizontal: theme.spacing.large,
  overflow: 'hidden',
}));
