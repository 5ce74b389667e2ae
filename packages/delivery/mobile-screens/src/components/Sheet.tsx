/*
 * Puts the content of a screen in the app's bottom sheet, evenly spaced, and has the sheet's close
 * button leave the page. Both the sheet component and the closing come from the container.
 */
import { useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export function Sheet({ title, children }: { title: string; children: ReactNode }) {
  const BottomSheet = useRefInject('BottomSheet');
  // A hook reached through the container is still a hook, so it has to be called on every render.
  const close = useRefInject('ScreenNavHook').useClosePage();
  return (
    <BottomSheet title={title} onClose={close}>
      <View style={styles.content}>{children}</View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
});
