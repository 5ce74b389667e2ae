import { TextInput } from 'react-native';
import { revealField, windowEdges } from './revealField';

const box = (top: number, height: number) => () => ({ top, height, bottom: top + height });
const scrollTo = jest.fn();

/** A page's list from 100 to 400, whose 900 points of content are scrolled by 200, with a row that moves sideways in it. */
function focusFieldAt(top: number, isInWindow = false): void {
  const list = {
    getBoundingClientRect: box(100, 300),
    getInnerViewRef: () => ({ getBoundingClientRect: box(-100, 900) }),
    scrollTo,
    parentElement: null,
  };
  const row = {
    getBoundingClientRect: box(top, 48),
    getInnerViewRef: () => ({ getBoundingClientRect: box(top, 48) }),
    scrollTo: () => {
      throw new Error('The row has nothing below its end');
    },
    parentElement: list,
  };
  const frame = { parentElement: row };
  if (isInWindow) windowEdges.add(frame);
  const field = { getBoundingClientRect: box(top, 48), parentElement: frame };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
}

test.each([
  ['in sight stays where it is', 300, false, undefined],
  ['behind the bar at the foot comes up with its error', 380, false, { y: 260 }],
  ['above the list comes down with its name', 40, false, { y: 108 }],
  ['in a window leaves the page below alone', 380, true, undefined],
])('a field that is %s', (_, top, isInWindow, expected) => {
  scrollTo.mockClear();
  focusFieldAt(top, isInWindow);
  revealField();
  expect(scrollTo.mock.calls[0]?.[0]).toEqual(expected);
});
