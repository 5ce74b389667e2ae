import { Text } from 'react-native';
import { styled } from '~/app/core/theme';

export const SheetTitle = styled(Text)(({ fontFamily, fontSize, redesignTheme }) => ({
  marginBottom: 24,
  color: redesignTheme.color.content.shade900,
  fontFamily: fontFamily.OpenSans.bold,
  fontSize: fontSize.xMedium,
  lineHeight: 25,
}));

export const CommentTitle = styled(Text)(({ fontFamily, fontSize, redesignTheme }) => ({
  marginVertical: 24,
  color: redesignTheme.color.content.shade900,
  fontFamily: fontFamily.OpenSans.regular,
  fontSize: fontSize.medium,
  lineHeight: 22,
}));
