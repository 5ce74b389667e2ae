import { renderHook } from '@testing-library/react-native';
import { InFrontContext } from '@zq-bc/design-system';
import { BackHandler } from 'react-native';
import { useCloseOnBack } from './useCloseOnBack';

test('a sheet leaves the back button to the page that a link has opened over it', async () => {
  const listeners = new Set<() => unknown>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener as () => unknown);
    return { remove: () => void listeners.delete(listener as () => unknown) };
  });
  const close = jest.fn();
  let isInFront = true;
  const { rerender } = await renderHook(() => useCloseOnBack(true, close), {
    wrapper: ({ children }) => <InFrontContext value={isInFront}>{children}</InFrontContext>,
  });
  isInFront = false;
  await rerender({});
  expect(listeners.size).toBe(0);

  isInFront = true;
  await rerender({});
  expect([...listeners].map(press => press())).toEqual([true]);
  expect(close).toHaveBeenCalledTimes(1);
});
