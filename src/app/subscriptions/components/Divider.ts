import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { styled } from '~/app/core/theme';

/** A line between the rows of a list. */
export const Divider = styled(View)({ width: '100%', height: 1, backgroundColor: tokens.colorBackground300 });
