import { Text, View, type ViewProps } from 'react-native';
import { type AppTheme, styled } from '~/app/core/theme';

type TagColor = 'info' | 'success' | 'danger';

const colors = ({ color, redesignTheme }: AppTheme): Record<TagColor, [ground: string, text: string]> => ({
  info: [color.global.neutral.lightest, color.tag.infoText],
  success: [redesignTheme.color.feedback.positive.light, redesignTheme.color.feedback.positive.medium],
  danger: [redesignTheme.color.feedback.negative.light, redesignTheme.color.feedback.negative.medium],
});

const Ground = styled(View)<{ color: TagColor }>((theme, { color }) => ({
  alignSelf: 'flex-start',
  paddingVertical: theme.spacing.xSmall,
  paddingHorizontal: theme.spacing.small,
  borderRadius: theme.border.radiusSmall,
  backgroundColor: colors(theme)[color][0],
}));

const Label = styled(Text)<{ color: TagColor }>((theme, { color }) => ({
  textAlign: 'center',
  color: colors(theme)[color][1],
  fontFamily: theme.fontFamily.OpenSans.medium,
  fontSize: theme.fontSize.xSmall,
}));

/** A status in its colour. */
export const Tag = ({ color, text, ...props }: ViewProps & { color: TagColor; text: string }) => (
  <Ground color={color} {...props}>
    <Label color={color}>{text}</Label>
  </Ground>
);
