import { QUOR_TOKENS } from '@zq-bc/design-system';
import { Text } from 'react-native';
import { styled } from '~/app/core/theme';

/** The line with the points of a programme. */
export const PbmPricePointsText = styled(Text)({
  color: QUOR_TOKENS.colorBackground700,
  fontFamily: QUOR_TOKENS.fontFamilyGlobal,
  fontSize: QUOR_TOKENS.fontSizeNano,
  fontWeight: QUOR_TOKENS.fontWeightMedium,
});
