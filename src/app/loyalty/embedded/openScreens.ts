import { notePageChange } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { Container } from '~/app/core/container';
import { useScreensWithin } from '~/app/core/page';
import { StateContainer, useContainer } from '~/app/core/StateContainer';

class OpenScreens extends StateContainer<{ count: number }> {
  state = { count: 1 };
}

/** Its members press quickly through screens that have their buttons on one spot. */
const DOUBLE_TAP = 300;

const setCount = (count: number) => Container.get(OpenScreens).setState({ count });

export function noteScreens(count: number, before: number): void {
  // A quick second tap was meant for the screen before.
  if (count !== before) notePageChange(DOUBLE_TAP);
  setCount(count);
}

/** Deep in the programme the shop's pages beneath are out of reach. */
export function useOpenScreens(): void {
  useScreensWithin(useContainer(OpenScreens, ({ count }) => count));
  useEffect(() => () => setCount(1), []);
}
