import { useRefInject } from '@zq-bc/ports';
import { StyleSheet, Text, type TextProps } from 'react-native';

interface BodyTextProps extends TextProps {
  isStrong?: boolean;
  isQuiet?: boolean;
}

export function BodyText({ isStrong, isQuiet, style, ...props }: BodyTextProps) {
  const theme = useRefInject('Theme');
  const look = {
    color: theme.get(isQuiet ? 'colors.globalContent500' : 'colors.globalContent900'),
    fontFamily: theme.get('fontFamily.openSans'),
  };
  return <Text {...props} style={[styles.text, isStrong && styles.strong, look, style]} />;
}

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 24 },
  strong: { fontWeight: '700' },
});
