/*
 * Runs the browser's version against a fake window that hands its popstate listener to the test. A
 * step counts as ignored when its event is stopped before other listeners hear it.
 */
import { ignoreLateSteps } from './ignoreLateSteps.web';

test.each([
  ['one that the navigator waits for', [-1], 200, false],
  ['one that it no longer waits for', [-1], 1500, true],
  ["the customer's own", [], 1500, false],
  ["the customer's own, long after one that never came", [-1], 60_000, false],
])('a step of the browser: %s', (_, asked, wait, isIgnored) => {
  jest.useFakeTimers();
  const history = { go: jest.fn() };
  let hear = (_: object) => {};
  const addEventListener = (_: string, listener: typeof hear) => {
    hear = listener;
  };
  jest.replaceProperty(globalThis, 'window', { history, addEventListener } as never);
  ignoreLateSteps();
  for (const steps of asked) window.history.go(steps);
  // Jest's fake clock moves performance.now as well, by which the age of a step is measured.
  jest.advanceTimersByTime(wait);
  const stopImmediatePropagation = jest.fn();
  hear({ stopImmediatePropagation });
  expect(stopImmediatePropagation).toHaveBeenCalledTimes(isIgnored ? 1 : 0);
});
