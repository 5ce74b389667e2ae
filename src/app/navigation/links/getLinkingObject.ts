import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { findPackageService } from '@zq-bc/ports';
import { Navigation } from '~/app/core/navigation';
import type { ScreenGroups } from '~/app/packages-host/navigation/ScreenGroups';
import { getInitialLink, linkPrefixes, onLink } from './linkSources';
import { linkToState, openPath, stateToAction, stateToPath } from './linkState';
import { screenPaths } from './screenPaths';

/** What no page of the host answers to may lead to a package's screen, once the packages have loaded. */
async function openWithPackages(path: string): Promise<void> {
  const packageScreens = await findPackageService('ScreenGroups');
  if (!packageScreens) return;
  Navigation.whenReady(() => openPath(path, { screens: screenPaths(packageScreens) }));
}

/** How the root navigator takes in links, and which screens they open. */
export function getLinkingObject(packageScreens?: ScreenGroups): LinkingOptions<ParamListBase> {
  return {
    prefixes: linkPrefixes,
    config: { screens: screenPaths(packageScreens) },
    getInitialURL: getInitialLink,
    subscribe: onLink,
    getStateFromPath: (path, config) => {
      const state = linkToState(path, config);
      if (!state) void openWithPackages(path);
      return state;
    },
    getActionFromState: stateToAction,
    getPathFromState: stateToPath,
  };
}
