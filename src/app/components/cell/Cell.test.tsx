import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderComponent } from '~/testing/renderComponent';
import { Cell, SectionTitleCell } from '.';

test('the icon at the right has a press of its own, also on a row that does nothing', async () => {
  const onTap = jest.fn();
  const rightThumbOnPress = jest.fn();
  const thumb = { rightThumb: 'icon.atomic.close', rightThumbOnPress };
  const { rerender } = await renderComponent(
    <Cell testID="row" onTap={onTap} {...thumb}>
      <Text>Dipirona</Text>
    </Cell>,
  );
  const right = () => screen.getByTestId('cell-component-touchableOpacity-button');
  await userEvent.press(right());
  expect(onTap).not.toHaveBeenCalled();
  await userEvent.press(screen.getByTestId('row'));
  expect(onTap).toHaveBeenCalledTimes(1);

  await rerender(<Cell testID="row" {...thumb} />);
  expect(screen.getByTestId('row')).toBeEnabled();
  await userEvent.press(right());
  expect(rightThumbOnPress).toHaveBeenCalledTimes(2);
});

test('the title of a redesigned list leads on by a link', async () => {
  const onTap = jest.fn();
  await renderComponent(
    <SectionTitleCell isRedesign text="Lojas próximas" linkText="Ver todas" onTap={onTap} />,
  );
  expect(screen.getByRole('heading', { name: 'Lojas próximas' })).toBeVisible();
  await userEvent.press(screen.getByText('Ver todas'));
  expect(onTap).toHaveBeenCalledTimes(1);
});
