import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { renderInTheme } from '../testing/renderInTheme';
import { InputToken, type InputTokenProps } from './InputToken';

const inputsProps = Array.from({ length: 6 }, (_, place) => ({ testID: `input-test-${place}` }));
const digit = (place: number) => screen.getByTestId(`input-test-${place}`);
const shown = () => inputsProps.map((_, place) => digit(place).props.value || '_').join('');

async function draw(props: InputTokenProps = {}) {
  const onChangeText = jest.fn();
  await renderInTheme(<InputToken inputsProps={inputsProps} onChangeText={onChangeText} {...props} />);
  return onChangeText;
}

test('six digits, one a field, are told as one text; deleting the last leaves five', async () => {
  const onChangeText = await draw();
  for (const place of inputsProps.keys()) await userEvent.type(digit(place), String(place + 1));
  expect(shown()).toBe('123456');
  expect(onChangeText).toHaveBeenLastCalledWith('123456');

  await fireEvent.changeText(digit(5), '');
  expect(onChangeText).toHaveBeenLastCalledWith('12345');

  await fireEvent(digit(5), 'keyPress', { nativeEvent: { key: 'Backspace' } });
  expect(onChangeText).toHaveBeenLastCalledWith('1234');
});

test.each([
  ['a pasted code', 2, '987654', '987654'],
  ['a pasted code with signs between', 0, '98-76 54', '987654'],
  ['part of a code', 3, '12', '___12_'],
  ['letters', 0, 'ab', '______'],
])('%s', async (_, place, text, expected) => {
  await draw();
  await fireEvent.changeText(digit(place), text);
  expect(shown()).toBe(expected);
});

test.each(['37', '73', '77'])('a digit typed beside the old one replaces it (%s)', async text => {
  await draw();
  await fireEvent.changeText(digit(0), '7');
  await fireEvent.changeText(digit(0), text);
  expect(shown()).toBe(text === '77' ? '7_____' : '3_____');
});

test.each(['7987654', '9876547'])('a code pasted over another comes out as pasted (%s)', async text => {
  await draw();
  await fireEvent.changeText(digit(0), '123789');
  await fireEvent.changeText(digit(3), text);
  expect(shown()).toBe('987654');
});

function Refusing({ onChangeText }: Pick<InputTokenProps, 'onChangeText'>) {
  const [code, setCode] = useState('');
  const change = (next: string) => {
    onChangeText?.(next);
    setCode(next);
  };
  return <InputToken inputsProps={inputsProps} error={code === '111111'} onChangeText={change} />;
}

test('a refused code is typed anew from the chosen field on, and is whole only with its last digit', async () => {
  const told: string[] = [];
  await renderInTheme(<Refusing onChangeText={code => told.push(code)} />);
  await fireEvent.changeText(digit(0), '111111');
  for (const [place, typed] of [...'2345'].entries()) {
    await fireEvent(digit(place + 2), 'focus');
    await fireEvent.changeText(digit(place + 2), typed);
  }
  expect(told).toEqual(['111111', '11', '112', '1123', '11234', '112345']);
});

test('only the first field takes the focus at first show; read-only fields take no digit', async () => {
  await draw({ autoFocus: true, disableInputs: true });
  expect(inputsProps.map((_, place) => digit(place).props.autoFocus)).toEqual([
    true,
    ...Array(5).fill(false),
  ]);
  await userEvent.type(digit(0), '1');
  expect(shown()).toBe('______');
});
