import { memo } from 'react';
import { Text, View } from 'react-native';
import { type AppTheme, styled } from '~/app/core/theme';
import { TextUpperCase, themeColor } from '../typography';

export interface BadgeProps {
  text?: string;
  /** Key of a theme colour, or "lightest" for the pale brand pill. */
  color?: string;
  /** Ground when `color` is missing. */
  hexColor?: string;
  isDS?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

function groundOf(theme: AppTheme, { color, hexColor }: BadgeProps): string {
  if (color === 'lightest') return theme.color.badge.ground;
  return color ? themeColor(theme, color) : (hexColor ?? theme.color.primary);
}

export const BadgeStyled = styled(View)<BadgeProps>((theme, props) => ({
  maxWidth: 180,
  marginBottom: 5,
  paddingHorizontal: theme.spacing.small,
  paddingVertical: theme.spacing.xSmall,
  alignItems: 'center',
  alignSelf: props.isDS ? 'flex-start' : 'center',
  borderRadius: props.isDS ? theme.border.radiusMedium : theme.border.radiusLarge,
  backgroundColor: groundOf(theme, props),
}));

/** Upper-case text of a badge; without a colour key it is white. */
export const BadgeTextStyled = styled(TextUpperCase)<Pick<BadgeProps, 'color' | 'isDS'>>(
  (theme, { color, isDS }) => ({
    textAlign: 'center',
    fontFamily: isDS ? theme.fontFamily.OpenSans.medium : theme.fontFamily.primary.medium,
    fontSize: theme.fontSize.xxSmall,
    color: color === 'lightest' && !isDS ? theme.color.badge.text : theme.color.white,
  }),
);

/** A short upper-case label in a coloured pill. */
export const Badge = memo(function Badge({ text, accessibilityLabel, testID, ...look }: BadgeProps) {
  return (
    <BadgeStyled {...look}>
      <BadgeTextStyled color={look.color} isDS={look.isDS} {...{ accessibilityLabel, testID }}>
        {text}
      </BadgeTextStyled>
    </BadgeStyled>
  );
});

export type NewBadgeColor = 'defaultAddress' | 'subscription' | 'adjustment';

const newBadgeColors = ({
  color,
  redesignTheme,
}: AppTheme): Record<NewBadgeColor, [ground: string, text: string]> => ({
  // A lighter text can't be read on this ground.
  defaultAddress: [color.global.neutral.lightest, redesignTheme.color.content.shade700],
  subscription: [color.contextual.subscription100, color.contextual.subscription500],
  adjustment: [color.global.feedback.negative100, color.global.feedback.negative500],
});

const BadgeContainer = styled(View)<{ color: NewBadgeColor }>((theme, { color }) => ({
  alignSelf: 'flex-end',
  alignItems: 'baseline',
  marginLeft: 4,
  paddingVertical: 4,
  paddingHorizontal: 8,
  borderRadius: 4,
  backgroundColor: newBadgeColors(theme)[color]?.[0],
}));

const BadgeText = styled(Text)<{ color: NewBadgeColor }>((theme, { color }) => ({
  textAlign: 'center',
  fontFamily: theme.redesignTheme.fontFamily.secondary,
  fontSize: theme.fontSize.xSmall,
  color: newBadgeColors(theme)[color]?.[1],
}));

/** The address card's marks. */
export function NewBadge({ color, children }: { color: NewBadgeColor; children?: string }) {
  return (
    <BadgeContainer color={color}>
      <BadgeText color={color}>{children}</BadgeText>
    </BadgeContainer>
  );
}
