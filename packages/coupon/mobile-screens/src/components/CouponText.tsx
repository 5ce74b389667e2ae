import { type ThemePath, useRefInject } from '@zq-bc/ports';
import { Text, type TextProps } from 'react-native';

interface CouponTextProps extends TextProps {
  size?: 12 | 14 | 16 | 20;
  bold?: boolean;
  color?: Extract<ThemePath, `colors.${string}`>;
}

export function CouponText({
  size = 14,
  bold,
  color = 'colors.globalContent900',
  style,
  ...props
}: CouponTextProps) {
  const theme = useRefInject('Theme');
  const look = {
    color: theme.get(color),
    fontFamily: theme.get('fontFamily.openSans'),
    fontSize: size,
    lineHeight: Math.round(size * 1.4),
    fontWeight: bold ? '700' : '400',
  } as const;
  return <Text {...props} style={[look, style]} />;
}
