import { BRAND_TOKENS } from '@zq-bc/design-system';
import { View } from 'react-native';
import { styled } from '~/app/core/theme';

/** Veils what it lies over, and keeps touches from it, while something is being saved. */
export const SubscriptionOpacityLayer = styled(View)<{ loading: boolean }>((_, { loading }) => ({
  position: 'absolute',
  top: 0,
  left: 0,
  zIndex: 2,
  width: loading ? '100%' : 0,
  height: loading ? '100%' : 0,
  opacity: loading ? 0.4 : 0,
  backgroundColor: BRAND_TOKENS.colorBackgroundWhite,
}));
