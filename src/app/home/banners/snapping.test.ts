/*
 * Pins the stop offsets and the nearest-card search for a width of 360.
 */
import { snapIndex, snapOffset } from './snapping';

test('cards stop in the middle of the screen, the first one at its edge', () => {
  expect([0, 1, 2, 3].map(index => snapOffset(index, 360))).toEqual([0, 292, 600, 908]);
  // 146 is midway between 0 and 292; a midpoint belongs to the earlier card.
  expect([-20, 146, 147, 446, 447, 5000].map(position => snapIndex(position, 4, 360))).toEqual([
    0, 0, 1, 1, 2, 3,
  ]);
});
