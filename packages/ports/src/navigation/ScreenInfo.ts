import type { ComponentType } from 'react';
import type { RouteName, RouteParams } from './Routes';

/** Pages of the app where a package's flow may start */
export type HostFlowStart = 'ScheduleHomePage';

export interface DeeplinkOptions {
  deeplinkPath?: string;
  /** The route parameters that a link may bring, as text. A screen gets no others. */
  deeplinkParams?: readonly string[];
  /** For a step or a result: where its flow starts. Links that don't bring all of `deeplinkParams` lead there. */
  flowStart?: RouteName | HostFlowStart;
  /** Takes customers who come by a link to the screen, or to where they belong instead. */
  enter?: (route: RouteName, isAwaited: () => boolean) => Promise<void>;
}

interface OpenedWith<Params extends object> {
  route: { key: string; name: string; params: Params };
}

/** What the screen of a route receives; `params` is there also when it was opened without any. */
export type ScreenProps<Route extends RouteName | undefined = undefined> = OpenedWith<
  Route extends RouteName ? RouteParams<Route> : Record<never, never>
>;

// biome-ignore lint/suspicious/noExplicitAny: each screen has its own route parameters
export type ScreenComponent = ComponentType<any>;

/** One screen of a package. Without a deep-link path, links reach it on its route. */
export class ScreenInfo {
  constructor(
    private readonly route: string,
    private readonly component: ScreenComponent,
    private readonly title: string | undefined,
    private readonly groupName: string,
    private readonly headerShown: boolean,
    private readonly deeplinkOptions?: DeeplinkOptions,
  ) {}

  getRoute(): string {
    return this.route;
  }

  getComponent(): ScreenComponent {
    return this.component;
  }

  getTitle(): string | undefined {
    return this.title;
  }

  getGroupName(): string {
    return this.groupName;
  }

  isHeaderShown(): boolean {
    return this.headerShown;
  }

  getDeeplinkOptions(): DeeplinkOptions | undefined {
    return this.deeplinkOptions;
  }
}
