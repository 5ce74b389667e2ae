import { ScrollView, Text, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';

// What the programme's pages and sheets are made of.

export const SacTitle = styled(Text)(({ color, fontFamily, fontSize, spacing }) => ({
  marginBottom: spacing.small,
  color: color.zolt.neutral.dark,
  fontFamily: fontFamily.primary.bold,
  fontSize: fontSize.zolt.large,
  textAlign: 'center',
}));

export const SacDescription = styled(Text)(({ color, fontFamily, fontSize }) => ({
  color: color.zolt.neutral.dark,
  fontFamily: fontFamily.primary.regular,
  fontSize: fontSize.zolt.medium,
  lineHeight: 24,
}));

export const SacBold = styled(Text)(({ fontFamily }) => ({ fontFamily: fontFamily.primary.bold }));

export const Content = styled(ScrollView)(({ color }) => ({ flex: 1, backgroundColor: color.white }));

export const Greetings = styled(Text)(({ color, fontFamily, fontSize }) => ({
  color: color.zolt.neutral.dark,
  fontFamily: fontFamily.RedHatDisplay.bold,
  fontSize: fontSize.zolt.medium,
  textAlign: 'center',
}));

export const SacTouchable = styled(Touchable)<{ hAlign?: 'center' | 'flex-start' }>(
  (_theme, { hAlign = 'center' }) => ({ alignSelf: hAlign, marginBottom: 32 }),
);

export const SacButton = styled(View)(({ color }) => ({
  minWidth: 160,
  minHeight: 44,
  alignItems: 'center',
  justifyContent: 'center',
  paddingVertical: 8,
  paddingHorizontal: 16,
  borderRadius: 4,
  backgroundColor: color.zolt.highlight.light,
}));

export const SacText = styled(Text)(({ color, fontFamily, fontSize }) => ({
  color: color.zolt.highlight.secondary,
  fontFamily: fontFamily.RedHatDisplay.bold,
  fontSize: fontSize.zolt.medium,
}));

export const ContainerButtonsUseful = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'center',
  columnGap: 16,
  marginBottom: 32,
});

export const InfoTouchable = styled(Touchable)(({ color }) => ({
  width: '100%',
  backgroundColor: color.white,
}));

export const InfoRow = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 8,
  padding: spacing.gutter,
}));

export const InfoText = styled(Text)(({ color, fontFamily, fontSize }) => ({
  flex: 1,
  color: color.zolt.neutral.medium,
  fontFamily: fontFamily.zolt.highlight,
  fontSize: fontSize.zolt.medium,
}));

export const Division = styled(View)({ borderTopWidth: 1, borderBottomWidth: 1, borderColor: '#edeef2' });
