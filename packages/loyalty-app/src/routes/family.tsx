import { type ParamListBase, useIsFocused } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { InFrontContext } from '@zq-bc/design-system';
import { untilLoaded } from '@zq-bc/ports';
import { type ComponentType, lazy, Suspense, use, useState } from 'react';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenFocus } from './ScreenFocus';
import { Waiting } from './Waiting';

/** What a screen gets: `ScreenProps<{ id: string }>` for one that is opened with an id. */
export interface ScreenProps<Params extends object | undefined = undefined> {
  route: { key: string; name: string; params: Params };
  navigation: StackNavigationProp<ParamListBase>;
}

// biome-ignore lint/suspicious/noExplicitAny: each screen has params of its own
export type Screen = ComponentType<any>;

interface Source {
  load(): Promise<{ default: Screen }>;
  screen?: Screen;
}

function LazyScreen({ source, screenProps }: { source: Source; screenProps: ScreenProps }) {
  const begin = () => {
    source.screen ??= lazy(source.load);
    return source.screen;
  };
  const [Screen, setScreen] = useState(begin);
  const retry = () => {
    // React's `lazy` keeps a failure, so the next try gets another one.
    source.screen = undefined;
    setScreen(begin);
  };
  return (
    <InFrontContext value={useIsFocused() && use(InFrontContext)}>
      <ScreenFocus>
        <ScreenBoundary onRetry={retry}>
          <Suspense fallback={<Waiting />}>
            <Screen {...screenProps} />
          </Suspense>
        </ScreenBoundary>
      </ScreenFocus>
    </InFrontContext>
  );
}

/** Screens whose code loads together, when the first of them is opened. */
export const family =
  <Screens extends object>(load: () => Promise<Screens>) =>
  (name: keyof Screens): Screen => {
    const source: Source = { load: async () => ({ default: (await untilLoaded(load))[name] as Screen }) };
    return props => <LazyScreen source={source} screenProps={props} />;
  };
