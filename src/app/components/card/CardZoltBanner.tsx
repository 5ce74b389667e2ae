import { View } from 'react-native';
import { hues, styled } from '~/app/core/theme';

/** The card of the loyalty programme on the home page; dark while Black Friday lasts. */
export const CardZoltBanner = styled(View)<{ isBlackFriday?: boolean }>(
  ({ border, color, cssShadow, spacing }, { isBlackFriday }) => ({
    gap: spacing.gutter,
    marginHorizontal: spacing.gutter,
    padding: spacing.gutter,
    borderRadius: border.radiusLarge,
    backgroundColor: isBlackFriday ? hues.season : color.white,
    ...cssShadow.default.both,
  }),
);
