import { Button } from '@zq-bc/design-system';
import { BrandText } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

interface MessageProps {
  text: string;
  action: string;
  onPress: () => void;
}

/** Why there is nothing to see, and what helps. */
export const Message = ({ text, action, onPress }: MessageProps) => (
  <View style={styles.message}>
    <BrandText role="alert" style={styles.text}>
      {text}
    </BrandText>
    <Button label={action} styleType="secondary" onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 24, padding: 32 },
  text: { textAlign: 'center' },
});
