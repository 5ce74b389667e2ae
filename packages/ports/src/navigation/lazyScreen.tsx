import { lazy, Suspense, useState } from 'react';
import { StyleSheet } from 'react-native';
import { untilLoaded } from '../loading/untilLoaded';
import { Waiting } from '../loading/Waiting';
import type { ScreenComponent } from './ScreenInfo';

interface Source {
  load: () => Promise<ScreenComponent>;
  screen?: ScreenComponent;
}

/** React's `lazy` keeps a failure, so the next try gets another one. */
function begin(source: Source): ScreenComponent {
  const load = async () => {
    try {
      return { default: await untilLoaded(source.load) };
    } catch (error) {
      source.screen = undefined;
      throw error;
    }
  };
  source.screen ??= lazy(load);
  return source.screen;
}

function LazyScreen({ source, screenProps }: { source: Source; screenProps: object }) {
  const [Screen] = useState(() => begin(source));
  return (
    <Suspense fallback={<Waiting style={styles.wait} />}>
      <Screen {...screenProps} />
    </Suspense>
  );
}

/**
 * A screen whose code loads when it is first opened, so that the app's start doesn't wait for it. Code that can't run is
 * a screen that can't be drawn: the app offers another try in its place.
 */
export function lazyScreen(load: Source['load']): ScreenComponent {
  const source: Source = { load };
  return (props: object) => <LazyScreen source={source} screenProps={props} />;
}

const styles = StyleSheet.create({ wait: { flex: 1 } });
