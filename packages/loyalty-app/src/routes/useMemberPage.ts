import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAnalytics } from '../providers/AnalyticsProvider';
import { useMembersOnly } from './useMembersOnly';

/** For screens about the member. Visitors are sent on; each time it comes to the front, `path` has been viewed. */
export function useMemberPage(path: string): void {
  const { trackScreenView } = useAnalytics();
  useMembersOnly();
  useFocusEffect(useCallback(() => void trackScreenView('page_view', path), [trackScreenView, path]));
}
