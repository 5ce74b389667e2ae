import { fireEvent, screen } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { RadioButtonGroup } from '.';

const items = {
  title: 'Frequência',
  data: [
    { value: 1, text: 'Mensal' },
    { value: 2, text: 'Bimestral' },
  ],
};

test('only another option is a choice, and a text is not its number', async () => {
  const onSelect = jest.fn();
  const draw = (value: unknown) => (
    <RadioButtonGroup.Provider testID="frequency" items={items} value={value as number} onSelect={onSelect} />
  );
  const { rerender } = await renderComponent(draw(1));
  await fireEvent.press(screen.getByText('Mensal'));
  expect(onSelect).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Bimestral'));
  expect(onSelect).toHaveBeenCalledWith(2);
  await rerender(draw('1'));
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);
  expect(screen.getAllByTestId('frequency-items-selector')).toHaveLength(2);
});
