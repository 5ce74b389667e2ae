import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { InFrontContext, TitleFocus } from '@zq-bc/design-system';
import { AccessibilityInfo, Animated, Text } from 'react-native';
import { Container } from '~/app/core/container';
import { DarkenedStripContext, StatusStrip } from '~/app/core/StatusStrip';
import { renderComponent } from '~/testing/renderComponent';
import { BottomSheet, type BottomSheetProps } from '.';

let endSpring: (() => void)[] = [];
let springs: unknown[] = [];

beforeEach(() => {
  endSpring = [];
  springs = [];
  jest.spyOn(Animated, 'spring').mockImplementation((_value, { toValue }) => {
    springs.push(toValue);
    const animation = {
      start: (end?: (result: { finished: boolean }) => void) =>
        endSpring.push(() => end?.({ finished: true })),
    };
    return animation as unknown as Animated.CompositeAnimation;
  });
});
afterEach(() => jest.restoreAllMocks());

async function open(props: Partial<BottomSheetProps> = {}) {
  const onClose = jest.fn();
  await renderComponent(
    <BottomSheet title="Endereço" onClose={onClose} {...props}>
      <Text>Conteúdo</Text>
    </BottomSheet>,
  );
  const sheet = screen.getByTestId('bottom-sheet-drag').parent;
  await fireEvent(sheet as never, 'layout', { nativeEvent: { layout: { height: 400 } } });
  return onClose;
}

const touch = (pageY: number, time: number) => ({
  nativeEvent: { pageX: 0, pageY, touches: [{}] },
  touchHistory: {
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: time,
    touchBank: [
      {
        touchActive: true,
        startPageX: 0,
        startPageY: 0,
        currentPageX: 0,
        currentPageY: pageY,
        currentTimeStamp: time,
        previousPageX: 0,
        previousPageY: 0,
        previousTimeStamp: time - 1,
      },
    ],
  },
});

async function drag(distance: number) {
  const handle = screen.getByTestId('bottom-sheet-drag');
  await fireEvent(handle, 'responderGrant', touch(0, 1));
  await fireEvent(handle, 'responderMove', touch(distance, 2));
  await fireEvent(handle, 'responderRelease', touch(distance, 3));
}

test('a drag of 30% of the height slides the sheet out and then closes it', async () => {
  const onClose = await open();
  await drag(120);
  expect(springs).toEqual([400]);
  expect(onClose).not.toHaveBeenCalled();
  await act(async () => endSpring[0]?.());
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a shorter drag springs back', async () => {
  const onClose = await open();
  await drag(119);
  expect(springs).toEqual([0]);
  expect(onClose).not.toHaveBeenCalled();
});

test('no finger keeps still, so a small move leaves the touch to what is pressed there', async () => {
  await open();
  const { props } = screen.getByTestId('bottom-sheet-drag');
  const takes = (distance: number, time: number) => {
    props.onMoveShouldSetResponderCapture(touch(distance, time));
    return props.onMoveShouldSetResponder(touch(distance, time));
  };
  expect([takes(0, 1), takes(6, 2), takes(12, 3)]).toEqual([false, false, true]);
});

test('a drag that the system takes away springs back too', async () => {
  await open();
  const handle = screen.getByTestId('bottom-sheet-drag');
  await fireEvent(handle, 'responderGrant', touch(0, 1));
  await fireEvent(handle, 'responderMove', touch(200, 2));
  await fireEvent(handle, 'responderTerminate', touch(200, 3));
  expect(springs).toEqual([0]);
});

test('two quick taps beside the sheet close one screen', async () => {
  const onClose = await open();
  const backdrop = screen.getByTestId('bottom-sheet-backdrop');
  await fireEvent.press(backdrop);
  await fireEvent.press(backdrop);
  for (const end of endSpring) await act(async () => end());
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the close button closes at once, and a double tap only once', async () => {
  const onClose = await open({
    hideDragIndicator: true,
    showCloseButton: true,
    accessibilityLabel: 'Fechar endereço',
  });
  await fireEvent.press(screen.getByLabelText('Fechar endereço'));
  await fireEvent.press(screen.getByLabelText('Fechar endereço'));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(springs).toEqual([]);
  await drag(300);
  expect(springs).toEqual([]);
});

test('taps on the dimmed layer can be switched off', async () => {
  await open({ disableOverlayTap: true });
  await fireEvent.press(screen.getByTestId('bottom-sheet-backdrop'));
  expect(springs).toEqual([]);
});

test.each([
  ['its title', 'Endereço', 'Endereço'],
  ['the heading within, where it has no title', undefined, 'Excluir endereço?'],
])('screen readers begin a sheet with %s', async (_, title, expected) => {
  const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  await renderComponent(
    <BottomSheet hideDragIndicator showCloseButton title={title} onClose={jest.fn()}>
      {!title && (
        <TitleFocus>
          <Text>{expected}</Text>
        </TitleFocus>
      )}
    </BottomSheet>,
  );
  await waitFor(() => expect(lead).toHaveBeenCalledTimes(1), { timeout: 2000 });
  expect(lead.mock.lastCall?.[0]).toMatchObject({ props: { children: expected } });
});

test('the strip under the status bar is dark as long as the sheet is in front', async () => {
  const page = (isInFront: boolean) => (
    <InFrontContext value={isInFront}>
      <BottomSheet onClose={jest.fn()} />
    </InFrontContext>
  );
  const isDark = () => Container.get(StatusStrip).state.shades.length > 0;
  const { rerender, unmount } = await renderComponent(page(true));
  expect(isDark()).toBe(true);
  await rerender(page(false));
  expect(isDark()).toBe(false);
  await rerender(page(true));
  await unmount();
  expect(isDark()).toBe(false);
});

test('the strip stays as it is beneath a page that has darkened it already', async () => {
  await renderComponent(
    <InFrontContext value>
      <DarkenedStripContext value>
        <BottomSheet onClose={jest.fn()} />
      </DarkenedStripContext>
    </InFrontContext>,
  );
  expect(Container.get(StatusStrip).state.shades).toEqual([]);
});
