import { fireEvent, screen } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { DefinitionList } from '.';

test('each row shows its kind of value, and what it says itself wins over the list', async () => {
  const onTap = jest.fn();
  await renderComponent(
    <DefinitionList
      isLoading
      items={[
        { title: 'a'.repeat(24), description: 'hidden' },
        { title: 'b'.repeat(25), description: 'R$ 10,00', isLoading: false },
        { title: 'c'.repeat(25), price: 'R$ 20,00', onTap },
        { title: 'Bula', description: 'Ver bula', onTap },
      ]}
    />,
  );
  expect(screen.getByText('a'.repeat(24))).toBeOnTheScreen();
  expect(screen.queryByText('hidden')).toBeNull();
  expect(screen.getByText(`${'b'.repeat(22)}...`)).toBeOnTheScreen();
  expect(screen.getByText('R$ 10,00')).toBeOnTheScreen();
  expect(screen.getByText('c'.repeat(25))).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('R$ 20,00'));
  expect(onTap).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Ver bula'));
  expect(onTap).toHaveBeenCalledTimes(1);
});
