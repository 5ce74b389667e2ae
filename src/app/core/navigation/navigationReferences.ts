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

/**
 * A navigator's `ref`. When letters' size or language change, Android makes the window anew, and the old one ends after the new
 * one has begun: its end must not take the new navigator away.
 */
export const follow = (ref: NavigationRef) => (navigator: NavigationRef['current']) => {
  ref.current = navigator;
  return () => {
    if (ref.current === navigator) ref.current = null;
  };
};
