import { Snackbar } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { SwitchMessage } from './useBenefits';

interface ScreenProps {
  message?: SwitchMessage;
  children: ReactNode;
}

export function Screen({ message, children }: ScreenProps) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackgroundWhite');
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      {message && (
        <View style={styles.message}>
          <Snackbar {...message} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 24, padding: 16, paddingVertical: 24 },
  message: { padding: 16 },
});
