import { act, renderHook } from '@testing-library/react-native';
import { clock } from './clock';
import { useCountdown } from './useCountdown';
import { useIsPast } from './useIsPast';
import { useNow } from './useNow';

const at = (time: string) => jest.useFakeTimers({ now: new Date(time) });
afterEach(() => jest.useRealTimers());

test('late in the evening it is still today', () => {
  at('2025-03-11T02:30:00Z');
  expect(clock.todayInBrazil()).toBe('2025-03-10');
});

test('a countdown is over when its time has come, though the phone slept meanwhile', async () => {
  at('2025-03-10T12:00:00Z');
  const { result } = await renderHook(() => useCountdown(60));
  await act(async () => jest.advanceTimersByTime(3000));
  expect(result.current[0]).toBe(57);
  // Asleep, timers don't run.
  jest.setSystemTime(new Date('2025-03-10T12:05:00Z'));
  await act(async () => jest.advanceTimersByTime(1000));
  expect(result.current[0]).toBe(0);
  await act(async () => result.current[1]());
  expect(result.current[0]).toBe(60);
  await act(async () => jest.advanceTimersByTime(1000));
  expect(result.current[0]).toBe(59);
});

test('a deadline has passed when its time has come, though the phone slept meanwhile, and not before', async () => {
  at('2025-03-10T12:00:00Z');
  const { result } = await renderHook(() => useIsPast(Date.parse('2025-06-10T12:00:00Z')));
  await act(async () => jest.advanceTimersByTime(3000));
  expect(result.current).toBe(false);
  jest.setSystemTime(new Date('2025-06-10T12:05:00Z'));
  await act(async () => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(true);
});

test('what is read of the clock follows it, and draws anew only for another answer', async () => {
  at('2025-03-10T21:57:30Z');
  const draw = jest.fn();
  const { result } = await renderHook(() => {
    draw();
    return useNow(() => clock.now().getUTCHours() < 22);
  });
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(result.current).toBe(true);
  expect(draw).toHaveBeenCalledTimes(1);
  await act(async () => jest.advanceTimersByTime(120_000));
  expect(result.current).toBe(false);
});
