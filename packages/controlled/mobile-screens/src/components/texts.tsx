import { useRefInject } from '@zq-bc/ports';
import { StyleSheet, Text, type TextProps, View } from 'react-native';

/** A text in the brand's font. */
export function BodyText({ style, ...props }: TextProps) {
  const theme = useRefInject('Theme');
  const look = { color: theme.get('colors.globalContent900'), fontFamily: theme.get('fontFamily.openSans') };
  return <Text {...props} style={[styles.body, look, style]} />;
}

export const Heading = ({ style, ...props }: TextProps) => (
  <BodyText role="heading" {...props} style={[styles.heading, style]} />
);

/** An explanation on a light panel. */
export function InfoText(props: TextProps) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackground100');
  return (
    <View style={[styles.panel, { backgroundColor }]}>
      <BodyText {...props} style={[styles.info, props.style]} />
    </View>
  );
}

export function ErrorText({ children }: { children?: string }) {
  const color = useRefInject('Theme').get('colors.NegativePure');
  if (!children) return null;
  return (
    <BodyText role="alert" style={[styles.info, { color }]}>
      {children}
    </BodyText>
  );
}

const styles = StyleSheet.create({
  body: { fontSize: 16, lineHeight: 24 },
  heading: { fontSize: 18, lineHeight: 26, fontWeight: '700' },
  panel: { padding: 12, borderRadius: 8 },
  info: { fontSize: 14, lineHeight: 20 },
});
