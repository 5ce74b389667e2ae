import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import type { ScreenGroups } from '~/app/packages-host/navigation/ScreenGroups';
import { getInitialLink, linkPrefixes, onLink } from './linkSources';
import { linkToState, stateToAction, stateToPath } from './linkState';
import { screenPaths } from './screenPaths';

/** How the root navigator takes in links, and which screens they open. */
export function getLinkingObject(packageScreens?: ScreenGroups): LinkingOptions<ParamListBase> {
  return {
    prefixes: linkPrefixes,
    config: { screens: screenPaths(packageScreens) },
    getInitialURL: getInitialLink,
    subscribe: onLink,
    getStateFromPath: linkToState,
    getActionFromState: stateToAction,
    getPathFromState: stateToPath,
  };
}
