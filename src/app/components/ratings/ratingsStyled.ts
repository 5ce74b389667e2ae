import { BRAND_TOKENS } from '@zq-bc/design-system';
import { Text, type TextStyle, View } from 'react-native';
import { type AppTheme, hues, styled } from '~/app/core/theme';
import { styledText } from '../typography';

const sans = (
  { fontFamily }: AppTheme,
  weight: 'regular' | 'medium' | 'bold',
  fontSize: number,
  color: string,
): TextStyle => ({ fontFamily: fontFamily.OpenSans[weight], fontSize, lineHeight: 20, color });

export const RatingsTitle = styledText('xMedium', 'bold', { lineHeight: 28 });

export const RatingsBoxGradeValue = styled(Text)(theme => ({
  ...sans(theme, 'bold', 48, BRAND_TOKENS.colorContent900),
  lineHeight: 66,
  letterSpacing: -2,
}));

export const RatingsBoxGradeText = styled(Text)(theme => ({
  ...sans(theme, 'regular', theme.fontSize.small, BRAND_TOKENS.colorContent900),
  textAlign: 'center',
}));

export const FewRatingsText = styled(Text)(theme =>
  sans(theme, 'regular', theme.fontSize.medium, BRAND_TOKENS.colorContent500),
);

export const FewRatingsBox = styled(View)<{ paddingTop?: boolean }>((_theme, { paddingTop }) => ({
  flexGrow: 1,
  paddingTop: paddingTop ? 24 : 0,
}));

export const ProgressTitle = styled(Text)(theme =>
  sans(theme, 'bold', theme.fontSize.small, BRAND_TOKENS.colorContent700),
);

export const ProgressContainer = styled(View)({
  flex: 1,
  height: 8,
  marginHorizontal: 16,
  borderRadius: 3,
  backgroundColor: hues.quiet,
});

export const Progress = styled(View)({ height: 8, borderRadius: 100, backgroundColor: hues.rating });

export const ProgressTextContainer = styled(View)({ alignItems: 'center' });

export const ProgressText = styled(Text)(theme => ({
  ...sans(theme, 'regular', theme.fontSize.small, theme.color.zolt.neutral.medium),
  marginLeft: theme.spacing.small,
}));

export const RatingContainer = styled(View)({ paddingVertical: 16 });

export const NameText = styled(Text)(theme => ({
  ...sans(theme, 'bold', 16, BRAND_TOKENS.colorContent900),
  marginRight: 16,
  textTransform: 'capitalize',
}));

export const DateText = styled(Text)(theme => sans(theme, 'regular', 14, BRAND_TOKENS.colorContent500));
export const DescriptionRating = styled(Text)(theme =>
  sans(theme, 'regular', 14, BRAND_TOKENS.colorContent500),
);

export const RatingsWrapper = styled(View)({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' });

export const RatingValue = styled(Text)(theme => ({
  ...sans(theme, 'medium', 14, BRAND_TOKENS.colorContent700),
  marginLeft: 8,
  marginRight: 4,
}));

export const CountRatingsText = styled(Text)<{ center?: boolean }>((theme, { center }) => ({
  ...sans(theme, 'regular', 14, BRAND_TOKENS.colorContent500),
  alignSelf: center ? 'center' : undefined,
}));
