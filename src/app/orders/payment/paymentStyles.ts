import { Text, View } from 'react-native';
import { styledText } from '~/app/components/typography';
import { hues, styled } from '~/app/core/theme';

export const PaymentBox = styled(View)<{ hasGround?: boolean }>(({ color, spacing }, { hasGround }) => ({
  padding: hasGround ? spacing.gutter : 0,
  backgroundColor: hasGround ? color.white : undefined,
}));

export const Step = styledText('small', 'regular', ({ fontHeight }) => ({
  color: hues.ink,
  lineHeight: fontHeight.large,
}));

/** What is to be copied or opened. */
export const CodeBox = styled(View)(({ redesignTheme, spacing }) => ({
  marginVertical: 8,
  padding: spacing.large,
  borderWidth: 1,
  borderRadius: 4,
  borderColor: redesignTheme.color.neutral.light,
}));
export const Code = styled(Text)<{ isLink?: boolean }>(({ color, fontFamily, fontSize }, { isLink }) => ({
  textAlign: isLink ? 'left' : 'center',
  color: isLink ? color.black : color.grayDark,
  fontFamily: fontFamily.primary.regular,
  fontSize: fontSize.small,
}));

export const InfoBox = styled(View)(({ spacing }) => ({
  padding: spacing.large,
  backgroundColor: hues.note,
}));
export const InfoText = styledText('small', 'regular', { color: hues.ink });
