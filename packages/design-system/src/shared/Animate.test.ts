import { AccessibilityInfo, Animated } from 'react-native';
import { Animate } from './Animate';

const [, setReduced] = jest
  .mocked(AccessibilityInfo.addEventListener)
  .mock.calls.find(([event]) => event === 'reduceMotionChanged') as unknown as [
  string,
  (isOn: boolean) => void,
];
const value = new Animated.Value(0);
const useNativeDriver = false;

afterEach(() => {
  setReduced(false);
  jest.restoreAllMocks();
});

test('who asked the phone for less motion sees the end at once', () => {
  // Tests have no motion of their own, so what the toolkit is asked for tells.
  const timing = jest.spyOn(Animated, 'timing');
  Animate.timing(value, { toValue: 1, duration: 300, useNativeDriver });
  expect(timing).toHaveBeenLastCalledWith(value, expect.objectContaining({ duration: 300 }));

  setReduced(true);
  Animate.timing(value, { toValue: 1, duration: 300, delay: 100, useNativeDriver });
  expect(timing).toHaveBeenLastCalledWith(value, expect.objectContaining({ duration: 0, delay: 0 }));
  Animate.spring(value, { toValue: 2, useNativeDriver });
  expect(timing).toHaveBeenLastCalledWith(value, expect.objectContaining({ toValue: 2, duration: 0 }));
});

test('what turns without end stands still then, also when it was made before', () => {
  const start = jest.fn();
  jest.spyOn(Animated, 'loop').mockReturnValue({ start, stop: jest.fn(), reset: jest.fn() });
  const turning = Animate.loop(Animate.timing(value, { toValue: 1, useNativeDriver }));
  setReduced(true);
  turning.start();
  expect(start).not.toHaveBeenCalled();

  setReduced(false);
  turning.start();
  expect(start).toHaveBeenCalled();
});
