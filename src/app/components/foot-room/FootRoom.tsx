import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardTop } from '../keyboard-area';

/** Ends a page above the phone's own buttons, so that nothing in it need think of them. */
export function FootRoom({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  // Android's keyboard covers those buttons and lifts the whole app.
  const isLifted = useKeyboardTop() < Number.POSITIVE_INFINITY && Platform.OS === 'android';
  return (
    <View style={{ flex: 1, overflow: 'hidden', marginBottom: isLifted ? 0 : insets.bottom }}>
      <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>
    </View>
  );
}
