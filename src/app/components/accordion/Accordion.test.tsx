/*
 * Drives the accordion through presses, layout events and re-renders, and reads the outcome from
 * the header's expanded state and the height of the content area. Nothing is laid out under Jest,
 * so the tests send the layout events themselves. Two of them hold the animation to look at the
 * state in between, and must end it before they expect the final one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Animated, Text } from 'react-native';
import { renderComponent } from '~/testing/renderComponent';
import { Accordion } from '.';

const Header = () => <Text>Descrição</Text>;
const header = () => screen.getByRole('button');
/**
 * Climbs from the text over the wrapper that measures it to the area whose height is animated.
 * Closed content is `aria-hidden`, so the query must include hidden elements; it throws while the
 * content isn't drawn.
 */
const area = () => screen.getByText('Conteúdo', { includeHiddenElements: true }).parent?.parent;
const layOut = (height: number) =>
  fireEvent(area()?.children[0] as never, 'layout', { nativeEvent: { layout: { height } } });

/** Holds an animation until it is told to end. */
function holdAnimations() {
  const ends: (() => void)[] = [];
  jest.spyOn(Animated, 'parallel').mockImplementation(animations => {
    const start = (done?: (result: { finished: boolean }) => void) => {
      ends.push(() => {
        for (const animation of animations) animation.start();
        done?.({ finished: true });
      });
    };
    return { start } as unknown as Animated.CompositeAnimation;
  });
  return () =>
    act(async () => {
      // `splice(0)` empties the list while reading it, so a second call can't end the same
      // animation twice.
      for (const end of ends.splice(0)) end();
    });
}

// Gives `Animated.parallel` back to the tests that hold nothing.
afterEach(() => jest.restoreAllMocks());

test('taps while it opens are told but start nothing', async () => {
  const end = holdAnimations();
  const onHeaderTap = jest.fn();
  await renderComponent(
    <Accordion header={Header} accordionId="about" onHeaderTap={onHeaderTap}>
      <Text>Conteúdo</Text>
    </Accordion>,
  );
  expect(screen.queryByText('Conteúdo', { includeHiddenElements: true })).toBeNull();
  // Draws the content; before this there is nothing that a layout event could be sent to.
  await fireEvent(header(), 'pressIn');
  await layOut(80);
  expect(area()).toHaveStyle({ height: 0 });

  await fireEvent.press(header());
  // `isOpen` changes only when the animation ends, so this tap asks for `true` again, and `toggle`
  // returns early.
  await fireEvent.press(header());
  expect(onHeaderTap.mock.calls).toEqual([
    ['about', true],
    ['about', true],
  ]);
  expect(header()).toBeCollapsed();

  await end();
  expect(header()).toBeExpanded();
  expect(area()).toHaveStyle({ height: 80 });
});

test('a short touch opens it, though its height is told to an earlier drawing', async () => {
  const end = holdAnimations();
  await renderComponent(
    <Accordion header={Header}>
      <Text>Conteúdo</Text>
    </Accordion>,
  );
  await fireEvent(header(), 'pressIn');
  const content = area()?.children[0] as ReturnType<typeof header>;
  // Taken before the press, this handler belongs to a render in which the section was closed, so
  // it gives 80 only by reading the current state from a ref.
  const { onLayout } = content.props;
  await fireEvent.press(header());
  await end();
  await act(async () => onLayout({ nativeEvent: { layout: { height: 80 } } }));
  expect(area()).toHaveStyle({ height: 80 });
});

test('it follows its owner, and its content as long as it is open', async () => {
  const content = <Text>Conteúdo</Text>;
  const { rerender } = await renderComponent(<Accordion isExpanded>{content}</Accordion>);
  await layOut(80);
  await layOut(120);
  expect(area()).toHaveStyle({ height: 120 });
  await rerender(<Accordion isExpanded={false}>{content}</Accordion>);
  expect(area()).toHaveStyle({ height: 0 });
});

test('a row that leads elsewhere does not open', async () => {
  const onHeaderTap = jest.fn();
  await renderComponent(<Accordion chevron header={Header} testID="row" onHeaderTap={onHeaderTap} />);
  // Android would stop at it as a button that is off, and read the link around it without a name.
  expect(screen.getByTestId('row').props).toMatchObject({ accessible: false, focusable: false });
  await fireEvent.press(screen.getByTestId('row'));
  expect(onHeaderTap).not.toHaveBeenCalled();
});
