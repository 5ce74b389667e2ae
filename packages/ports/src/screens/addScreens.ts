import type { DIContainerImpl } from '../container/DIContainerImpl';
import { lazyScreen } from '../navigation/lazyScreen';
import type { RouteName, RouteParams } from '../navigation/Routes';
import {
  type DeeplinkOptions,
  type ScreenComponent,
  ScreenInfo,
  type ScreenProps,
} from '../navigation/ScreenInfo';

export interface ScreenOptions extends Pick<DeeplinkOptions, 'deeplinkParams' | 'enter' | 'flowStart'> {
  /** Whoever is not logged in gets to do that first. */
  isForCustomers?: boolean;
  /** What was typed outlives the end of a session. The screen must need nothing else that goes with the customer. */
  keepsInput?: boolean;
  /** The screen brings its own in place of the app's header. */
  hasOwnHeader?: boolean;
  /** Lies over the screen before, in the app's "BottomSheet". */
  isSheet?: boolean;
  /** Another of the navigator's groups. */
  groupName?: string;
}

type FlowStart = NonNullable<DeeplinkOptions['flowStart']>;

/** The exported screens that can be opened with what the route brings. */
type ScreenFor<Screens, Route extends RouteName> = {
  [Name in keyof Screens]: Screens[Name] extends (props: ScreenProps<Route>) => unknown ? Name : never;
}[keyof Screens];

/** A screen that can't do without something names its flow's start, for links that don't bring it. */
type OptionsFor<Route extends RouteName, Shared> =
  Record<never, never> extends RouteParams<Route>
    ? [options?: ScreenOptions]
    : Shared extends { flowStart: FlowStart }
      ? [options?: ScreenOptions]
      : [options: ScreenOptions & { flowStart: FlowStart }];

/** A route, which is the screen's deep link too, and the name under which the package exports the screen. */
export type ScreenEntry<Screens, Shared = unknown> = {
  [Route in RouteName]: [
    route: Route,
    name: ScreenFor<Screens, Route>,
    title: string,
    ...options: OptionsFor<Route, Shared>,
  ];
}[RouteName];

/** Registers a package's screens. Their code, in one file, loads when the first of them is opened. */
export function addScreens<Screens extends object, Shared extends ScreenOptions = object>(
  container: DIContainerImpl,
  load: () => Promise<Screens>,
  entries: ScreenEntry<Screens, Shared>[],
  shared?: Shared,
): void {
  const writer = container.inject('NavigationMapWriter');
  for (const [route, name, title, own] of entries) {
    const { isForCustomers, keepsInput, hasOwnHeader, isSheet, groupName, ...links }: ScreenOptions = {
      ...shared,
      ...own,
    };
    const screen = lazyScreen(async () => (await load())[name] as ScreenComponent);
    writer.addScreen(
      new ScreenInfo(
        route,
        isForCustomers ? container.inject('LoginFirst')(screen, keepsInput) : screen,
        title,
        groupName ?? (isSheet ? 'overlay' : 'default'),
        !hasOwnHeader && !isSheet,
        links,
      ),
    );
  }
}
