import { screen, userEvent } from '@testing-library/react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { Favorite } from './Favorite';

test('a heart of its own turns; a driven one only reports', async () => {
  const told: unknown[] = [];
  const events = { onChange: (on: boolean) => told.push(on), onPress: () => told.push('press') };
  const { unmount } = await renderInTheme(<Favorite defaultEnabled {...events} />);
  await userEvent.press(screen.getByRole('switch'));
  expect(screen.getByRole('switch')).not.toBeChecked();
  expect(told).toEqual([false, 'press']);
  await unmount();

  await renderInTheme(<Favorite enabled={false} {...events} />);
  await userEvent.press(screen.getByRole('switch'));
  expect(screen.getByRole('switch')).not.toBeChecked();
  expect(told.slice(2)).toEqual([true, 'press']);
});
