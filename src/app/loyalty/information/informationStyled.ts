import { BRAND_TOKENS } from '@zq-bc/design-system';
import { ScrollView, Text, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

// What the programme's pages and sheets are made of.

export const SacTitle = styledText('xxMedium', 'bold', ({ color, spacing }) => ({
  marginBottom: spacing.small,
  color: color.zolt.neutral.dark,
  textAlign: 'center',
}));

export const SacDescription = styledText('small', 'regular', ({ color }) => ({
  color: color.zolt.neutral.dark,
  lineHeight: 24,
}));

export const SacBold = styled(Text)(({ fontFamily }) => ({ fontFamily: fontFamily.primary.bold }));

export const Content = styled(ScrollView)(({ color }) => ({ flex: 1, backgroundColor: color.white }));

export const Greetings = styledText('small', 'bold', ({ color }) => ({
  color: color.zolt.neutral.dark,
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

export const SacText = styledText('small', 'bold', ({ color }) => ({
  color: color.zolt.highlight.secondary,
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

export const InfoText = styledText('small', 'medium', ({ color }) => ({
  flex: 1,
  color: color.zolt.neutral.medium,
}));

export const Division = styled(View)({
  borderTopWidth: 1,
  borderBottomWidth: 1,
  borderColor: BRAND_TOKENS.colorBackground200,
});
