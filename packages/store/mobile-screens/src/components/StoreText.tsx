import { useRefInject } from '@zq-bc/ports';
import { StyleSheet, Text, type TextProps } from 'react-native';

interface StoreTextProps extends TextProps {
  isStrong?: boolean;
  isQuiet?: boolean;
}

export function StoreText({ isStrong, isQuiet, style, ...props }: StoreTextProps) {
  const theme = useRefInject('Theme');
  const look = {
    color: theme.get(isQuiet ? 'colors.globalContent700' : 'colors.globalContent900'),
    fontFamily: theme.get('fontFamily.openSans'),
  };
  return <Text {...props} style={[styles.text, isStrong && styles.strong, look, style]} />;
}

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 24 },
  strong: { fontWeight: '700' },
});
