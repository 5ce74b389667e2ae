import { useRefInject } from '@zq-bc/ports';
import { StyleSheet, Text, type TextProps } from 'react-native';

interface SubscriptionTextProps extends TextProps {
  look?: 'title' | 'heading' | 'strong' | 'quiet';
}

export function SubscriptionText({ look, style, ...props }: SubscriptionTextProps) {
  const theme = useRefInject('Theme');
  const paint = {
    color: theme.get(look === 'quiet' ? 'colors.globalContent700' : 'colors.globalContent900'),
    fontFamily: theme.get('fontFamily.openSans'),
  };
  const isHeading = look === 'title' || look === 'heading';
  return (
    <Text
      role={isHeading ? 'heading' : undefined}
      {...props}
      style={[styles.text, paint, look && styles[look], style]}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 24 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '700' },
  heading: { fontWeight: '700' },
  strong: { fontWeight: '700' },
  quiet: { fontSize: 14, lineHeight: 20 },
});
