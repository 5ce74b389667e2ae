import { Button } from '@zq-bc/design-system';
import { StyleSheet, View } from 'react-native';
import { HelpText } from './HelpText';

export function LoadFailure({ message, onRetry }: { message: string; onRetry: () => void }) {
  return (
    <View style={styles.container}>
      <HelpText style={styles.message} role="alert">
        {message}
      </HelpText>
      <Button label="Tentar novamente" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', gap: 24, paddingHorizontal: 16, paddingVertical: 40 },
  message: { textAlign: 'center' },
});
