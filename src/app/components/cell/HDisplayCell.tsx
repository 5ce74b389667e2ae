import { styled } from '~/app/core/theme';
import { HDisplay } from '../typography';

/** A display heading as a white band. */
export const HDisplayCell = styled(HDisplay)(({ color, spacing }) => ({
  backgroundColor: color.white,
  paddingVertical: spacing.large,
  paddingHorizontal: spacing.gutter,
}));
