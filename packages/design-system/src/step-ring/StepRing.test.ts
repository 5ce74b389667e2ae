import { fillOf } from './StepRing';

test.each([
  [1, 4, 24],
  [3, 4, 74],
  [2, 5, 39],
  [4, 4, 100],
])('step %i of %i fills the ring to %i per cent', (step, steps, percent) => {
  expect(fillOf(step, steps)).toBe(percent);
});
