import { useRefInject } from '@zq-bc/ports';
import { StyleSheet, Text, type TextProps } from 'react-native';

interface BenefitTextProps extends TextProps {
  look?: 'title' | 'heading' | 'strong';
}

export function BenefitText({ look, style, ...props }: BenefitTextProps) {
  const theme = useRefInject('Theme');
  const paint = {
    color: theme.get('colors.globalContent900'),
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
});
