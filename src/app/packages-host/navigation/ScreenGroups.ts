import type { NavigationMapWriter, ScreenInfo } from '@zq-bc/ports';

/** The packages' screens, by route and by group. */
export class ScreenGroups implements NavigationMapWriter {
  private readonly screens = new Map<string, ScreenInfo>();
  private readonly initialRoutes = new Map<string, string>();

  setGroupInitialRoute(group: string, route: string): this {
    this.initialRoutes.set(group, route);
    return this;
  }

  getGroupInitialRoute(group: string): string | undefined {
    return this.initialRoutes.get(group);
  }

  /** A second screen under the same route takes the place of the first. */
  addScreen(screen: ScreenInfo): this {
    this.screens.set(screen.getRoute(), screen);
    return this;
  }

  getScreenByRoute(route: string): ScreenInfo | undefined {
    return this.screens.get(route);
  }

  getAllScreens(): [route: string, screen: ScreenInfo][] {
    return [...this.screens];
  }

  getScreensByGroup(): Map<string, ScreenInfo[]> {
    const groups = new Map<string, ScreenInfo[]>();
    for (const screen of this.screens.values()) {
      const name = screen.getGroupName();
      groups.set(name, [...(groups.get(name) ?? []), screen]);
    }
    return groups;
  }
}
