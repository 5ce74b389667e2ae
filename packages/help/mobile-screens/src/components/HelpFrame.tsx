import { useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

/** A help screen: its content above the app's tab bar. */
export function HelpFrame({ children }: { children: ReactNode }) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackgroundWhite');
  const bottomBar = useRefInject('BottomBarFactory');
  return (
    <View style={[styles.frame, { backgroundColor }]}>
      <ScrollView style={styles.frame} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {bottomBar.get()}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { paddingVertical: 24 },
});
