import { screen } from '@testing-library/react-native';
import { renderApp } from '.';

test('the app opens on its first tab', async () => {
  await renderApp();
  expect(screen.getByRole('button', { name: 'Início', selected: true })).toBeOnTheScreen();
});
