import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { renderInTheme } from '../testing/renderInTheme';
import { InputSelect, type InputSelectProps, type SelectChange } from './InputSelect';

const options = [
  { label: 'Bahia', value: 'BA' },
  { label: 'São Paulo', value: 'SP' },
];
const empty = { value: '', label: '', name: '' };
const input = () => screen.getByLabelText('Selecione uma opção');

async function draw(props: Partial<InputSelectProps> = {}) {
  const onChange = jest.fn();
  const view = await renderInTheme(
    <InputSelect label="Estado" options={options} onChange={onChange} {...props} />,
  );
  return { ...view, onChange };
}

test('a choice is told, closes the menu and is marked when it opens again', async () => {
  const { onChange } = await draw();
  expect(onChange.mock.calls).toEqual([[empty]]);

  await fireEvent.press(input());
  await userEvent.press(screen.getByLabelText('BA'));
  expect(onChange).toHaveBeenLastCalledWith({ value: 'BA', label: 'Estado', name: 'Bahia' });
  expect(input()).toHaveDisplayValue('Bahia');
  expect(screen.queryByLabelText('BA')).toBeNull();

  await fireEvent.press(input());
  expect(screen.getByLabelText('BA')).toBeSelected();
  expect(screen.queryByLabelText('SP')).toBeNull();
});

test('typing filters whatever the case, but not the accents, and tells nothing until the field is empty', async () => {
  const { onChange } = await draw();
  await fireEvent.press(input());
  await fireEvent.changeText(input(), 'PAULO');
  expect(screen.getByLabelText('SP')).toBeOnTheScreen();
  expect(screen.queryByLabelText('BA')).toBeNull();

  await fireEvent.changeText(input(), 'sao');
  expect(screen.getByText('Não foi encontrado nenhum resultado.')).toBeOnTheScreen();
  expect(onChange).toHaveBeenCalledTimes(1);

  await userEvent.press(screen.getByLabelText('Limpar'));
  expect(onChange).toHaveBeenCalledTimes(2);
  expect(onChange).toHaveBeenLastCalledWith(empty);
});

function StoringCaller({ onChange }: Pick<InputSelectProps, 'onChange'>) {
  const [, store] = useState<SelectChange>();
  return (
    <InputSelect
      options={options}
      onChange={change => {
        onChange?.(change);
        store(change);
      }}
    />
  );
}

test('a caller that stores every change under a new function is told once', async () => {
  const onChange = jest.fn();
  await renderInTheme(<StoringCaller onChange={onChange} />);
  expect(onChange.mock.calls).toEqual([[empty]]);
});

test('disabling empties the field and keeps the menu shut', async () => {
  const { rerender, onChange } = await draw();
  await fireEvent.changeText(input(), 'Bahia');
  await rerender(<InputSelect label="Estado" options={options} onChange={onChange} disabled error />);
  expect(input()).toHaveDisplayValue('');
  expect(onChange).toHaveBeenCalledTimes(2);
  await fireEvent.press(input());
  expect(screen.queryByLabelText('BA')).toBeNull();
  expect(screen.getByText('Error message')).toBeOnTheScreen();
  expect(screen.queryByRole('alert')).toBeNull();
});
