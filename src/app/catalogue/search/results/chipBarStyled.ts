import { ScrollView, Text, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { type AppTheme, styled } from '~/app/core/theme';

interface ChipLook {
  isApplied: boolean;
}

const chip = ({ color, redesignTheme }: AppTheme, isApplied: boolean) => ({
  flexDirection: 'row' as const,
  alignItems: 'center' as const,
  justifyContent: 'center' as const,
  gap: 4,
  height: 40,
  paddingHorizontal: 8,
  borderRadius: 20,
  borderWidth: 1,
  borderColor: isApplied ? color.primary : redesignTheme.color.content.shade300,
  backgroundColor: isApplied ? color.brand.lightest : color.white,
});

const chipText = ({ color, fontFamily }: AppTheme, isApplied: boolean) => ({
  fontFamily: fontFamily.primary.regular,
  fontSize: 14,
  lineHeight: 20,
  color: isApplied ? color.primary : color.black,
});

export const ViewBar = styled(ScrollView)({ flexGrow: 0 });

export const ButtonFilter = styled(Touchable)<ChipLook>((theme, { isApplied }) => ({
  ...chip(theme, isApplied),
  minWidth: isApplied ? 103 : 81,
}));

export const ButtonSort = styled(Touchable)<ChipLook>((theme, { isApplied }) => ({
  ...chip(theme, isApplied),
  paddingHorizontal: 12,
}));

export const IndicatorFilter = styled(View)(theme => ({
  minWidth: 20,
  height: 20,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 10,
  backgroundColor: theme.color.primary,
}));

export const TextFilter = styledText('xSmall', 'bold', ({ color }) => ({ color: color.white }));

export const TextButtonFilter = styled(Text)<ChipLook>((theme, { isApplied }) => chipText(theme, isApplied));
export const TextButtonSort = styled(Text)<ChipLook>((theme, { isApplied }) => chipText(theme, isApplied));
