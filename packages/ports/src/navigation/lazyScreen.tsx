import { lazy, Suspense } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenComponent } from './ScreenInfo';
import { untilLoaded } from './untilLoaded';
import { Waiting } from './Waiting';

/** A screen whose code loads when it is first opened, so that the app's start doesn't wait for it. */
export function lazyScreen(load: () => Promise<ScreenComponent>): ScreenComponent {
  const Screen = lazy(async () => ({ default: await untilLoaded(load) }));
  return (props: object) => (
    <Suspense fallback={<Waiting style={styles.wait} />}>
      <Screen {...props} />
    </Suspense>
  );
}

const styles = StyleSheet.create({ wait: { flex: 1 } });
