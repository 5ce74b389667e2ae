import { createNavigationContainerRef } from '@react-navigation/native';
import { Navigation, type NavigationRef } from './Navigation';

export const legacyNavigationRef: NavigationRef = createNavigationContainerRef();

/** The feature packages' navigator holds on to this one; both drive the same root stack. */
export const packageNavigationRef: NavigationRef = createNavigationContainerRef();

/** Chooses the reference of this launch and hands it to `Navigation`. */
export function getNavigationRef(withPackages: boolean) {
  const navigationRef = withPackages ? packageNavigationRef : legacyNavigationRef;
  Navigation.follow(navigationRef);
  const routes = navigationRef.current?.getRootState()?.routes ?? [];
  return { isNavigationReady: routes.length > 0, navigationRef };
}
