import { act, renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { usePressLevel } from './usePressLevel';

const touch = {} as GestureResponderEvent;

test('a control that its own press disables looks disabled, though the touch ends later', async () => {
  const { result, rerender } = await renderHook((disabled: boolean) => usePressLevel(disabled, {}), {
    initialProps: false,
  });
  const { level, onPressIn, onPressOut } = result.current;
  await act(() => onPressIn(touch));
  await rerender(true);
  await act(() => onPressOut(touch));
  await act(() => new Promise(done => setTimeout(done, 300)));
  expect(JSON.stringify(level)).toBe('-1');
});
