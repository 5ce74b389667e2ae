import { lazy, Suspense } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { ScreenComponent } from './ScreenInfo';

/** A screen whose code loads when it is first opened, so that the app's start doesn't wait for it. */
export function lazyScreen(load: () => Promise<ScreenComponent>): ScreenComponent {
  const Screen = lazy(async () => ({ default: await load() }));
  return (props: object) => (
    <Suspense fallback={<ActivityIndicator style={styles.wait} accessibilityLabel="Carregando" />}>
      <Screen {...props} />
    </Suspense>
  );
}

const styles = StyleSheet.create({ wait: { flex: 1 } });
