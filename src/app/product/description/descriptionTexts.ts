import { Text } from 'react-native';
import { H3 } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

/** The titles of the cards about a product, and of the sections of its description. */
export const Title = styled(H3)(({ color, fontFamily, fontHeight }) => ({
  color: color.store.black,
  fontFamily: fontFamily.Inter.bold,
  letterSpacing: -0.3,
  lineHeight: fontHeight.large,
}));

export const Description = styled(Text)<{ isBold?: boolean }>(
  ({ color, fontFamily, fontHeight, fontSize }, { isBold }) => ({
    color: color.store.gray,
    fontFamily: isBold ? fontFamily.OpenSans.bold : fontFamily.OpenSans.regular,
    fontSize: fontSize.zivo.medium,
    letterSpacing: 0.5,
    lineHeight: fontHeight.medium,
  }),
);
