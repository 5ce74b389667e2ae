/*
 * Draws text in the app's font and theme colours, with flags for a heading, strong text or quiet
 * text. A heading is also strong and announces its role to screen readers.
 */
import { useRefInject } from '@zq-bc/ports';
import { StyleSheet, Text, type TextProps } from 'react-native';

interface DeliveryTextProps extends TextProps {
  isHeading?: boolean;
  isStrong?: boolean;
  isQuiet?: boolean;
}

export function DeliveryText({ isHeading, isStrong, isQuiet, style, ...props }: DeliveryTextProps) {
  const theme = useRefInject('Theme');
  // These come after the static styles but before the caller's style, which therefore wins over
  // both.
  const look = {
    color: theme.get(isQuiet ? 'colors.globalContent700' : 'colors.globalContent900'),
    fontFamily: theme.get('fontFamily.openSans'),
  };
  return (
    <Text
      role={isHeading ? 'heading' : undefined}
      {...props}
      style={[styles.text, (isHeading || isStrong) && styles.strong, look, style]}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 24 },
  strong: { fontWeight: '700' },
});
