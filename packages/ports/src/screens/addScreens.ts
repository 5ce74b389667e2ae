import type { DIContainerImpl } from '../container/DIContainerImpl';
import { lazyScreen } from '../navigation/lazyScreen';
import { type ScreenComponent, ScreenInfo } from '../navigation/ScreenInfo';

export interface ScreenOptions {
  /** Whoever is not logged in gets to do that first. */
  isForCustomers?: boolean;
  /** The screen brings its own in place of the app's header. */
  hasOwnHeader?: boolean;
  /** Lies over the screen before, in the app's "BottomSheet". */
  isSheet?: boolean;
  /** The route parameters that a link may bring, as text. */
  deeplinkParams?: string[];
}

/** A route, which is the screen's deep link too, and the name under which the package exports the screen. */
export type ScreenEntry<Screens> = [
  route: string,
  name: keyof Screens,
  title: string,
  options?: ScreenOptions,
];

/** Registers a package's screens. Their code, in one file, loads when the first of them is opened. */
export function addScreens<Screens extends Record<keyof Screens, ScreenComponent>>(
  container: DIContainerImpl,
  load: () => Promise<Screens>,
  entries: ScreenEntry<Screens>[],
  shared: ScreenOptions = {},
): void {
  const writer = container.inject('NavigationMapWriter');
  for (const [route, name, title, own] of entries) {
    const { isForCustomers, hasOwnHeader, isSheet, deeplinkParams } = { ...shared, ...own };
    const screen = lazyScreen(async () => (await load())[name]);
    writer.addScreen(
      new ScreenInfo(
        route,
        isForCustomers ? container.inject('LoginFirst')(screen) : screen,
        title,
        isSheet ? 'overlay' : 'default',
        !hasOwnHeader && !isSheet,
        deeplinkParams && { deeplinkParams },
      ),
    );
  }
}
