import { TextInput } from 'react-native';
import { revealField } from './revealField';

const box = (top: number, height: number) => () => ({ top, height, bottom: top + height });
const scrollTo = jest.fn();

/** A page's list from 100 to 400, whose 900 points of content are scrolled by 50, with a row that moves sideways in it. */
function focusFieldAt(top: number): void {
  const list = {
    getBoundingClientRect: box(100, 300),
    getInnerViewRef: () => ({ getBoundingClientRect: box(50, 900) }),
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
  const field = { getBoundingClientRect: box(top, 48), parentElement: { parentElement: row } };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
}

test.each([
  ['in sight stays where it is', 300, undefined],
  ['behind the bar at the foot comes up with its error', 380, { y: 110 }],
])('a field that is %s', (_, top, expected) => {
  scrollTo.mockClear();
  focusFieldAt(top);
  revealField();
  expect(scrollTo.mock.calls[0]?.[0]).toEqual(expected);
});
