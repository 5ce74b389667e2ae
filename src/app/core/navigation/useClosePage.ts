import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { Navigation } from './Navigation';

/** Names the page that the component stands on. */
export const usePageKey = (): string | undefined => use(NavigationRouteContext)?.key;

/**
 * Closes the page that the component stands on, and no other, however often and late it is called. With a count, the
 * pages that led to it close too.
 */
export function useClosePage(count = 1): () => boolean {
  const key = usePageKey();
  return () => key !== undefined && Navigation.close(key, count);
}
