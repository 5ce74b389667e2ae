import { screen } from '@testing-library/react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { ListItem } from './ListItem';

test('a disabled row disables the controls in it', async () => {
  await renderInTheme(
    <ListItem
      disabled
      label="Cartão"
      checkboxProps={{ disabled: false }}
      radioProps={{}}
      switchProps={{}}
      tagProps={{ label: 'Principal' }}
      buttonProps={{ accessibilityLabel: 'Mais' }}
    />,
  );
  for (const role of ['checkbox', 'radio', 'switch'] as const) {
    expect(screen.getByRole(role, { name: 'Cartão' })).toBeDisabled();
  }
  expect(screen.getByRole('button', { name: 'Mais' })).toBeDisabled();
});

test('the second text gives way to the chevron', async () => {
  const { rerender } = await renderInTheme(<ListItem label="Pedidos" secondaryText="3 abertos" />);
  expect(screen.getByText('3 abertos')).toBeOnTheScreen();
  await rerender(<ListItem label="Pedidos" secondaryText="3 abertos" withActionIcon />);
  expect(screen.queryByText('3 abertos')).toBeNull();
});
