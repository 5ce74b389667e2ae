import { useEffect } from 'react';
import { Navigation, TAB_BAR } from '~/app/core/navigation';

/** Stands in place of a page that was opened without what the step before hands on, and leads out of it. */
export function LeaveFlow() {
  useEffect(() => Navigation.navigate(TAB_BAR), []);
  return null;
}
