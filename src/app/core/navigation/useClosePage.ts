import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { Navigation } from './Navigation';

/** Names the page that the component stands on. */
export const usePageKey = (): string | undefined => use(NavigationRouteContext)?.key;

/** Closes the page that the component stands on, and no other, however often and late it is called. */
export function useClosePage(): () => boolean {
  const key = usePageKey();
  return () => key !== undefined && Navigation.close(key);
}
