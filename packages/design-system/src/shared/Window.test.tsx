import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { InFrontContext } from './InFrontContext';
import { Window } from './Window';

const page = (isInFront: boolean) => (
  <InFrontContext value={isInFront}>
    <Window>
      <Text>Filtros</Text>
    </Window>
  </InFrontContext>
);

test('a window makes way for the page that a link opens, and is there again afterwards', async () => {
  await render(page(true));
  expect(screen.getByText('Filtros')).toBeVisible();
  await screen.rerender(page(false));
  expect(screen.queryByText('Filtros')).toBeNull();
  await screen.rerender(page(true));
  expect(screen.getByText('Filtros')).toBeVisible();
});
