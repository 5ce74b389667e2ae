import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { navigationRef } from '../core/navigation';
import { formatNumber } from './formatNumber';
import { scaleSizes } from './HTMLRender';
import { ModalView } from './ModalView';
import { StatusBarProvider, useStatusBar, useStatusBarColor } from './StatusBarProvider';
import { Swiper, type SwiperHandle } from './Swiper';
import { renderInKit } from './testing/renderInKit';

test('a sheet closes by its arrow and by a press above it, never by one on it', async () => {
  const onClose = jest.fn();
  const sheet = <Text>Escolha outro parceiro</Text>;
  const { rerender } = await renderInKit(
    <ModalView visible closeOutsideModal onClose={onClose}>
      {sheet}
    </ModalView>,
  );
  await fireEvent.press(screen.getByText('Escolha outro parceiro'));
  expect(onClose).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId('outside', { includeHiddenElements: true }));
  await fireEvent.press(screen.getByTestId('btn Voltar'));
  expect(onClose.mock.calls).toEqual([[], []]);

  await rerender(
    <ModalView visible hasBackButton={false} onClose={onClose}>
      {sheet}
    </ModalView>,
  );
  expect(screen.queryByTestId('outside', { includeHiddenElements: true })).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});

const Stack = createStackNavigator();
const held = {} as { bar: ReturnType<typeof useStatusBar> };

function Held() {
  held.bar = useStatusBar();
  return null;
}
function White() {
  useStatusBarColor('white');
  return null;
}
function Red() {
  useStatusBarColor('red', 'light-content');
  return null;
}

test('the status bar has the colour of the screen in front', async () => {
  await render(
    <StatusBarProvider>
      <Held />
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="White" component={White} />
          <Stack.Screen name="Red" component={Red} />
        </Stack.Navigator>
      </NavigationContainer>
    </StatusBarProvider>,
  );
  const shown = () => [held.bar.color, held.bar.contentStyle];
  expect(shown()).toEqual(['white', 'dark-content']);
  await act(() => navigationRef.navigate('Red' as never));
  expect(shown()).toEqual(['red', 'light-content']);
  await act(() => navigationRef.goBack());
  expect(shown()).toEqual(['white', 'dark-content']);

  // A screen that closes gives back its colour late, when another has come already.
  const giveBack = await act(() => held.bar.lendStatusBarColor('green'));
  await act(() => held.bar.setStatusBarColor('blue'));
  await act(() => giveBack());
  expect(shown()).toEqual(['blue', 'dark-content']);
  // The next screen comes before the one that it replaces has gone.
  const giveBackFirst = await act(() => held.bar.lendStatusBarColor('red'));
  const giveBackNext = await act(() => held.bar.lendStatusBarColor('white'));
  await act(() => giveBackFirst());
  expect(held.bar.color).toBe('white');
  await act(() => giveBackNext());
  expect(await held.bar.setStatusBarColor('')).toEqual(new Error('Color cannot be empty'));
  expect(shown()).toEqual(['blue', 'dark-content']);
});

test('pages follow a swipe and their handle', async () => {
  const handle = createRef<SwiperHandle>();
  const onIndexChanged = jest.fn();
  await renderInKit(
    <Swiper ref={handle} showsButtons loop={false} onIndexChanged={onIndexChanged}>
      <Text>Um</Text>
      <Text>Dois</Text>
    </Swiper>,
  );
  const pages = screen.getByTestId('pages');
  await fireEvent(pages, 'layout', { nativeEvent: { layout: { width: 360 } } });
  expect(screen.queryByLabelText('anterior')).toBeNull();
  const swipe = (x: number) => fireEvent.scroll(pages, { nativeEvent: { contentOffset: { x } } });
  await swipe(100);
  await swipe(300);
  await swipe(360);
  expect(onIndexChanged.mock.calls).toEqual([[1]]);
  expect(screen.getByLabelText('anterior')).toBeTruthy();
  expect(screen.queryByLabelText('próximo')).toBeNull();
});

test.each([
  [1234.5, 'R$ 1.234,50'],
  [-1234.5, 'R$ -1.234,50'],
  [1_000_000, 'R$ 1.000.000,00'],
  [1.005, 'R$ 1,00'],
  ['12', ''],
  [undefined, ''],
])('the amount %p reads %p', (amount, text) => {
  expect(formatNumber(amount)).toBe(text);
});

jest.mock('./theme', () => ({ ...jest.requireActual('./theme'), ValuePx: (length: number) => length * 2 }));

test.each([
  ['margin: 10px 20px;', 'margin: 20px 40px;'],
  ['width:2px;height:2px', 'width:4px;height:2px'],
  ['05px 1.5px px', '10px 1.5px px'],
  ['<p style="top: 12px">12px</p>', '<p style="top: 12px">12px</p>'],
])('the sizes in %p are scaled', (html, scaled) => {
  expect(scaleSizes(html)).toBe(scaled);
});
