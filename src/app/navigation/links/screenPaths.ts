import type { PathConfig, PathConfigMap } from '@react-navigation/native';
import { TAB_BAR, type TabName } from '~/app/core/navigation';
import type { PageOptions } from '~/app/core/page';
import type { ScreenGroups } from '~/app/packages-host/navigation/ScreenGroups';
import { AppNavigation } from '../registry';

type ScreenPaths = PathConfigMap<Record<string, undefined>>;

const tabPaths: Record<TabName, string> = {
  NewHomePage: 'home',
  CategoryPage: 'deeplinkcategory',
  offer: 'zivo',
  OrderListPage: 'orderlist',
  MoreMenuPage: 'moremenu',
};

function pagePath({ name, deeplinkingPath }: PageOptions): string {
  return deeplinkingPath ?? name.toLowerCase().replace('page', '');
}

/** Names what a link may hand to a page, each with what reads it. */
function parsers({
  deeplinkingParams = [],
  deeplinkingRequiredParams = [],
  deeplinkingParse,
}: Partial<PageOptions>) {
  const names = [...deeplinkingParams, ...deeplinkingRequiredParams];
  return { ...Object.fromEntries(names.map(name => [name, String])), ...deeplinkingParse };
}

/** Which address opens which screen. A package's screen takes the place of the host page under the same route. */
export function screenPaths(packageScreens?: ScreenGroups): ScreenPaths {
  const pages = AppNavigation.register.map(({ options }): [string, PathConfig<object>] => [
    options.name,
    { path: pagePath(options), parse: parsers(options) },
  ]);
  const tabs = Object.entries(tabPaths).map(([name, path]) => [name, { path, exact: true }]);
  const ofPackages = (packageScreens?.getAllScreens() ?? []).map(
    ([route, screen]): [string, PathConfig<object>] => {
      const { deeplinkPath, deeplinkParams } = screen.getDeeplinkOptions() ?? {};
      return [
        route,
        {
          path: deeplinkPath ?? screen.getRoute(),
          parse: parsers({ deeplinkingParams: [...(deeplinkParams ?? [])] }),
        },
      ];
    },
  );
  const tabBar: [string, PathConfig<object>] = [
    TAB_BAR,
    { path: 'initial', screens: Object.fromEntries(tabs) },
  ];
  return Object.fromEntries([...pages, tabBar, ...ofPackages]);
}
