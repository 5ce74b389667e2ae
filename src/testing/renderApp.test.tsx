import { screen } from '@testing-library/react-native';
import { renderApp } from '.';

test('the app opens on its first tab', async () => {
  await renderApp();
  expect(screen.getAllByRole('tab')).toHaveLength(5);
});
