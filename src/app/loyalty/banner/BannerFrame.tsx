import { View } from 'react-native';
import { styled } from '~/app/core/theme';

/** The card of the programme on the home page; dark while Black Friday lasts. */
export const BannerFrame = styled(View)<{ isBlackFriday?: boolean }>(
  ({ border, color, cssShadow, spacing }, { isBlackFriday }) => ({
    gap: spacing.gutter,
    marginHorizontal: spacing.gutter,
    padding: spacing.gutter,
    borderRadius: border.radiusLarge,
    backgroundColor: isBlackFriday ? '#1E1F26' : color.white,
    ...cssShadow.default.both,
  }),
);
