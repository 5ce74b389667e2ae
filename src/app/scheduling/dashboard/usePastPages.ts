import { useTask } from '@zq-bc/ports';
import { useState } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { Container } from '~/app/core/container';
import { ScheduleProvider } from '../state/ScheduleProvider';

const WINDOW = 10;
export const firstPage = { page: 0, window: WINDOW };

/** Less than this of the list is still below the screen. */
const NEAR = 300;

export const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  contentSize.height - layoutMeasurement.height - contentOffset.y < NEAR;

const heldPage = () =>
  Container.get(ScheduleProvider).state.userPreviousSchedules?.listUserSchedules.pagination;

/** Loads the past bookings page by page. After a failure it waits for the customer to ask again. */
export function usePastPages() {
  const [isLoadingMore, start] = useTask();
  const [hasFailed, setFailed] = useState(false);

  async function loadNext() {
    const held = heldPage();
    if (!held?.hasNextPage) return;
    const next = { page: held.page + 1, window: WINDOW };
    await Container.get(ScheduleProvider).fetchUserSchedules(false, next, true);
    setFailed(heldPage() === held);
  }
  const loadMore = () => void start(loadNext);
  return { isLoadingMore, loadMore, followScroll: () => hasFailed || loadMore() };
}
