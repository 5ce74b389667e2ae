import { useEffect } from 'react';
import { Container } from '~/app/core/container';
import { notePageChange } from '~/app/core/navigation';
import { useScreensWithin } from '~/app/core/page';
import { StateContainer, useContainer } from '~/app/core/StateContainer';

class OpenScreens extends StateContainer<{ count: number }> {
  state = { count: 1 };
}

const setCount = (count: number) => Container.get(OpenScreens).setState({ count });

export function noteScreens(count: number, before: number): void {
  // A quick second tap was meant for the screen before.
  if (count !== before) notePageChange();
  setCount(count);
}

/** Deep in the programme the shop's pages beneath are out of reach. */
export function useOpenScreens(): void {
  useScreensWithin(useContainer(OpenScreens, ({ count }) => count));
  useEffect(() => () => setCount(1), []);
}
