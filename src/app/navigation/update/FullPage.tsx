import { SafeAreaView } from 'react-native-safe-area-context';
import { styled } from '~/app/core/theme';

/** Hides the page beneath an overlay. */
export const FullPage = styled(SafeAreaView)(theme => ({
  flex: 1,
  padding: theme.spacing.large,
  backgroundColor: theme.color.white,
}));
