import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { useRefInject } from '../container/DIProvider';
import type { ThemePath } from '../services/theme';

/** With the height of their lines. */
const sizes = { 12: 17, 14: 20, 16: 24, 18: 26, 20: 28 };

export interface BrandTextProps extends ComponentProps<typeof Text> {
  size?: keyof typeof sizes;
  /** Strong, and a heading to screen readers. */
  isHeading?: boolean;
  isStrong?: boolean;
  isQuiet?: boolean;
  color?: Extract<ThemePath, `colors.${string}`>;
}

/** A text of a package's screens, in the brand's font and colours. */
export function BrandText({
  size = 16,
  isHeading = false,
  isStrong = isHeading,
  isQuiet = false,
  color = isQuiet ? 'colors.globalContent700' : 'colors.globalContent900',
  style,
  ...props
}: BrandTextProps) {
  const theme = useRefInject('Theme');
  const look = {
    color: theme.get(color),
    fontFamily: theme.get('fontFamily.openSans'),
    fontSize: size,
    lineHeight: sizes[size],
    fontWeight: isStrong ? '700' : '400',
  } as const;
  return <Text role={isHeading ? 'heading' : undefined} {...props} style={[look, style]} />;
}
