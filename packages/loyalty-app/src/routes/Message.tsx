import { Announced } from '@zq-bc/design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../kit/Button';
import { Text } from '../kit/Text';

interface MessageProps {
  title: string;
  text?: string;
  /** What the member can do, the most likely first. */
  actions: [label: string, onPress: () => void][];
}

/** Stands in place of a screen's content, and always names a way on. */
export const Message = ({ title, text, actions }: MessageProps) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Announced>
      <View style={styles.texts}>
        <Text accessibilityRole="header" align="center" bold type="h3">
          {title}
        </Text>
        {text && <Text align="center">{text}</Text>}
      </View>
    </Announced>
    {actions.map(([label, onPress], index) => (
      <Button key={label} cancelButton={index > 0} onPress={onPress} text={label} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24 },
  texts: { gap: 8, marginBottom: 8 },
});
