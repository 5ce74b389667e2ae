import { useRefInject } from '@zq-bc/ports';
import { StyleSheet, Text, type TextProps } from 'react-native';

export function HelpText({ isQuiet = false, ...props }: TextProps & { isQuiet?: boolean }) {
  const theme = useRefInject('Theme');
  const look = {
    fontFamily: theme.get('fontFamily.openSans'),
    color: theme.get(isQuiet ? 'colors.globalContent700' : 'colors.globalContent900'),
  };
  return <Text {...props} style={[styles.text, look, props.style]} />;
}

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 24, marginHorizontal: 16 },
});
