import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, Text, View } from 'react-native';
import { KeyboardArea } from './KeyboardArea';

type Measured = (x: number, y: number, width: number, height: number) => void;

const room = (text: string) =>
  StyleSheet.flatten(screen.getByText(text).parent?.props.style).paddingBottom as number;

beforeEach(() => {
  // Below a header, down to the screen's end.
  const view = View.prototype as unknown as { measureInWindow: jest.Mock<void, [Measured]> };
  view.measureInWindow.mockImplementation(done => done(0, 100, 390, 700));
});

test('what stands in an area ends above the keyboard, once', async () => {
  await render(
    <KeyboardArea>
      <Text>página</Text>
      <KeyboardArea>
        <Text>formulário</Text>
      </KeyboardArea>
      <KeyboardArea isOwnWindow>
        <Text>janela</Text>
      </KeyboardArea>
    </KeyboardArea>,
  );
  const rooms = () => ['página', 'formulário', 'janela'].map(room);
  expect(rooms()).toEqual([0, 0, 0]);

  const endCoordinates = { screenX: 0, screenY: 500, width: 390, height: 300 };
  await act(async () => DeviceEventEmitter.emit('keyboardWillShow', { duration: 0, endCoordinates }));
  expect(rooms()).toEqual([300, 0, 300]);
  await act(async () => DeviceEventEmitter.emit('keyboardWillHide', { duration: 0, endCoordinates }));
  expect(rooms()).toEqual([0, 0, 0]);
});

test('a phone that is locked while somebody types leaves the page its room', async () => {
  await render(
    <KeyboardArea>
      <Text>página</Text>
    </KeyboardArea>,
  );
  for (const [screenY, height] of [
    [500, 300],
    [0, 0],
  ] as const) {
    const endCoordinates = { screenX: 0, screenY, width: 390, height };
    await act(async () => DeviceEventEmitter.emit('keyboardWillShow', { duration: 0, endCoordinates }));
    expect(room('página')).toBe(300);
  }
  await act(async () => DeviceEventEmitter.emit('keyboardWillHide', { duration: 0 }));
});

test('an area that opens while the keyboard moves knows where it goes', async () => {
  const open = async () => {
    await render(
      <KeyboardArea>
        <Text>página</Text>
      </KeyboardArea>,
    );
    return room('página');
  };
  const endCoordinates = { screenX: 0, screenY: 500, width: 390, height: 300 };
  const tell = (name: string) => DeviceEventEmitter.emit(name, { duration: 0, endCoordinates });
  tell('keyboardWillShow');
  expect(await open()).toBe(300);
  tell('keyboardDidShow');
  await act(async () => tell('keyboardWillHide'));
  expect(await open()).toBe(0);
  tell('keyboardDidHide');
});
