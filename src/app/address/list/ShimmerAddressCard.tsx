import { View } from 'react-native';
import { Shimmer } from '~/app/components/shimmer';
import { styled } from '~/app/core/theme';

/** The outline of an address that is still loading. */
export const ShimmerAddressCard = () => (
  <Frame>
    <Shimmer.Text maxWidth={80} />
    <Shimmer.Text maxWidth={200} />
    <Shimmer.Text maxWidth={180} />
    <Shimmer.Text maxWidth={120} />
  </Frame>
);

const Frame = styled(View)(({ border, color, spacing }) => ({
  rowGap: spacing.small,
  marginBottom: spacing.medium,
  padding: spacing.medium,
  borderWidth: 1,
  borderColor: color.grayLight,
  borderRadius: border.radiusMedium,
}));
