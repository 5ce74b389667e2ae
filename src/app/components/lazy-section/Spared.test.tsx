import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { FlatList, Text } from 'react-native';
import { findNearness } from './findNearness';
import { LazyScrollView } from './LazyScrollView';
import { SparedCell, SparedCells } from './Spared';

jest.mock('./findNearness');

const heard: Record<string, () => void> = {};
const navigation = {
  getParent: () => undefined,
  isFocused: jest.fn(() => true),
  addListener: (name: string, listener: () => void) => {
    heard[name] = listener;
    return () => {};
  },
};
const standAt = (screensAway: number) =>
  jest.mocked(findNearness).mockImplementation((_place, screens, tell) => tell(screensAway < screens));

function change(event: 'blur' | 'focus'): void {
  navigation.isFocused.mockReturnValue(event === 'focus');
  heard[event]?.();
  jest.runOnlyPendingTimers();
}

test("a covered page's cards go where the customer has scrolled past them, keep their room, and come back in time", async () => {
  jest.useFakeTimers();
  await render(
    <NavigationContext value={navigation as never as ComponentProps<typeof NavigationContext>['value']}>
      <LazyScrollView testID="page">
        <SparedCells>
          <FlatList
            data={['Dorvilan']}
            CellRendererComponent={SparedCell}
            renderItem={({ item }) => <Text>{item}</Text>}
          />
        </SparedCells>
      </LazyScrollView>
    </NavigationContext>,
  );
  const cell = screen.getByText('Dorvilan').parent;
  if (!cell) throw new Error('The card lies in no cell');
  await fireEvent(cell, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 160, height: 400 } } });

  standAt(0.5);
  await act(async () => change('blur'));
  expect(screen.queryByText('Dorvilan')).toBeNull();
  expect(cell).toHaveStyle({ width: 160, height: 400 });
  await act(async () => change('focus'));
  expect(screen.getByText('Dorvilan')).toBeTruthy();

  standAt(3);
  await act(async () => change('blur'));
  await act(async () => change('focus'));
  expect(screen.queryByText('Dorvilan')).toBeNull();
  standAt(0.5);
  await fireEvent.scroll(screen.getByTestId('page'), { nativeEvent: { contentOffset: { y: 0 } } });
  expect(screen.getByText('Dorvilan')).toBeTruthy();
});
