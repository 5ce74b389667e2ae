import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { SearchField } from './SearchField';
import { SelectList } from './SelectList';
import { TextField, type TextFieldProps } from './TextField';
import { renderInKit } from './testing/renderInKit';

test.each<[TextFieldProps, string, unknown[]]>([
  [{ type: 'cpf' }, '52998224725', ['529.982.247-25']],
  [{ type: 'zip-code' }, '01310100', ['01310-100']],
  [{ type: 'datetime', options: { format: 'MM/YY' } }, '1230', ['12/30']],
  [{ type: 'custom', options: { mask: '9999' } }, '12345', ['1234']],
  [{ type: 'money' }, '1500', ['1.500']],
  [{ type: 'money', includeRawValueInChangeText: true }, '1500', ['1.500', 1500]],
  [{ type: 'money', includeRawValueInChangeText: true }, '', ['', undefined]],
])('%j tells %s as %j', async (props, typed, told) => {
  const onChangeText = jest.fn();
  await renderInKit(<TextField {...props} label="Campo" onChangeText={onChangeText} />);
  await fireEvent.changeText(screen.getByLabelText('Campo'), typed);
  expect(onChangeText.mock.calls).toEqual([told]);
});

test('a field tells what is wrong only while something is', async () => {
  const { rerender } = await renderInKit(<TextField message="CPF inválido" />);
  expect(screen.queryByText('CPF inválido')).toBeNull();
  await rerender(<TextField message="CPF inválido" status="error" />);
  expect(screen.getByText('CPF inválido')).toBeOnTheScreen();
});

function Search({ onReport }: { onReport: (text: string) => void }) {
  const [value, setValue] = useState('');
  const report = (text: string) => {
    onReport(text);
    setValue(text);
  };
  return (
    <SearchField value={value} changeDebounce={300} onChangeText={report} iconRightPress={() => report('')} />
  );
}

test('a search shows what is typed at once, tells of it after a pause, and stays empty once cleared', async () => {
  jest.useFakeTimers();
  const onReport = jest.fn();
  await renderInKit(<Search onReport={onReport} />);
  const input = screen.getByLabelText('pesquisa');
  for (const text of ['v', 'vi', 'vin']) {
    await fireEvent.changeText(input, text);
    expect(input).toHaveDisplayValue(text);
    await act(() => jest.advanceTimersByTime(100));
  }
  expect(onReport).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(200));
  expect(onReport.mock.calls).toEqual([['vin']]);

  await fireEvent.changeText(input, 'vinho');
  await fireEvent.press(screen.getByLabelText(/limpar campo/));
  await act(() => jest.runAllTimers());
  expect(onReport.mock.calls).toEqual([['vin'], ['vinho'], ['']]);
  expect(input).toHaveDisplayValue('');
  jest.useRealTimers();
});

const items = [
  { id: 1, name: 'Calmitov', site: 'a', selected: true },
  { id: 2, name: 'Calmiquor', site: 'b' },
];

test.each([
  [true, 'Calmitov Calmiquor'],
  [false, 'Calmiquor'],
])('a list with several choices: %s', async (multiSelect, chosen) => {
  const onChangeText = jest.fn();
  await renderInKit(
    <SelectList items={items} id="id" name="name" multiSelect={multiSelect} onChangeText={onChangeText} />,
  );
  const selected = () =>
    screen
      .getAllByRole('option')
      .filter(option => option.props.accessibilityState?.selected)
      .map(option => option.props.accessibilityLabel)
      .join(' ');
  expect(selected()).toBe('Calmitov');

  await userEvent.press(screen.getByTestId(' Calmiquor'));
  expect(onChangeText.mock.calls).toEqual([[items[1]]]);
  expect(selected()).toBe(chosen);

  await userEvent.press(screen.getByText('Todos (2)'));
  expect(selected()).toBe('Filtrar por todos os parceiros');
  expect(onChangeText).toHaveBeenCalledTimes(1);
});
