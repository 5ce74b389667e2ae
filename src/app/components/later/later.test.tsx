import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { later } from '.';

const Greeting = ({ name }: { name: string }) => <Text>{`Olá, ${name}`}</Text>;

test('a part of a page comes later, also when its code was out of reach at first, and then stands at once', async () => {
  jest.useFakeTimers();
  const load = jest.fn(async () => Greeting).mockRejectedValueOnce(new Error('offline'));
  const Later = later(load, <Text>…</Text>);

  const { unmount } = await render(<Later name="Marina" />);
  expect(screen.getByText('…')).toBeTruthy();
  // On phones it would run before the first screen is shown.
  expect(load).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(3000);
  expect(await screen.findByText('Olá, Marina')).toBeTruthy();
  await unmount();

  await render(<Later name="Beto" />);
  expect(screen.getByText('Olá, Beto')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});
