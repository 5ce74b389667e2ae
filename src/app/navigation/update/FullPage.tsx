import { SafeRoom } from '~/app/components/foot-room';
import { styled } from '~/app/core/theme';

/** Hides the page beneath an overlay. */
export const FullPage = styled(SafeRoom)(theme => ({
  flex: 1,
  padding: theme.spacing.large,
  backgroundColor: theme.color.white,
}));
