import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';

jest.mock('../loading/Waiting', () => ({ Waiting: () => null }));

test('a screen whose code was out of reach at first comes by itself', async () => {
  jest.useFakeTimers();
  const load = jest
    .fn(async () => () => <Text>Ajuda</Text>)
    .mockRejectedValueOnce(Object.assign(new Error(), { name: 'AsyncRequireError' }));
  const Screen = lazyScreen(load);
  await render(<Screen />);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(await screen.findByText('Ajuda')).toBeTruthy();
});
