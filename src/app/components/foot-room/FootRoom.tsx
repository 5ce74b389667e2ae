import { useIsKeyboardShown } from '@zq-bc/design-system';
import { PageGroundContext } from '@zq-bc/ports';
import { type ReactNode, useState } from 'react';
import { Platform, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

/** Ends a page above the phone's own buttons, so that nothing in it need think of them. Its colour goes on behind them. */
export function FootRoom({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const [ground, setGround] = useState<string>();
  // Android's keyboard covers those buttons and lifts the whole app.
  const isLifted = useIsKeyboardShown() && Platform.OS === 'android';
  const foot = {
    borderBottomWidth: isLifted ? 0 : insets.bottom,
    borderBottomColor: ground ?? 'transparent',
  };
  return (
    <View style={[{ flex: 1, overflow: 'hidden' }, foot]}>
      <PageGroundContext value={setGround}>
        <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>
      </PageGroundContext>
    </View>
  );
}
