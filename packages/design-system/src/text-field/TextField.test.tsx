import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { Keyboard, Platform, type TextInputInstance } from 'react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { TextField } from './TextField';

test('the message of an error shows only while there is one', async () => {
  const texts = { label: 'CPF', errorMessage: 'Digite um CPF válido', helperText: 'Do titular' };
  const { rerender } = await renderInTheme(<TextField {...texts} />);
  expect(screen.queryByText(texts.errorMessage)).toBeNull();
  expect(screen.getByText(texts.helperText)).toBeOnTheScreen();

  await rerender(<TextField {...texts} error />);
  expect(screen.getByRole('alert')).toHaveTextContent(texts.errorMessage);
});

test('it keeps its own text, or shows that of its caller', async () => {
  const onChangeText = jest.fn();
  const { unmount } = await renderInTheme(
    <TextField label="Nome" initialValue="Ana" onChangeText={onChangeText} />,
  );
  await userEvent.type(screen.getByLabelText('Nome'), ' Lima');
  expect(screen.getByLabelText('Nome')).toHaveDisplayValue('Ana Lima');
  expect(onChangeText).toHaveBeenLastCalledWith('Ana Lima');
  await unmount();

  await renderInTheme(<TextField label="Nome" value="Ana" onChangeText={onChangeText} />);
  await userEvent.type(screen.getByLabelText('Nome'), '!');
  expect(screen.getByLabelText('Nome')).toHaveDisplayValue('Ana');
});

test('what a text input knows reaches it; a disabled field takes no text', async () => {
  await renderInTheme(<TextField label="CEP" keyboardType="numeric" maxLength={9} disabled />);
  const input = screen.getByLabelText('CEP');
  expect(input).toHaveProp('keyboardType', 'numeric');
  expect(input).toHaveProp('maxLength', 9);
  await userEvent.type(input, '01310');
  expect(input).toHaveDisplayValue('');
});

test.each([
  [false, ['blur', 'focus']],
  [true, ['focus']],
])(
  "a tap beside the text brings back what Android's back key has closed (keyboard there: %s)",
  async (isVisible, steps) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.spyOn(Keyboard, 'isVisible').mockReturnValue(isVisible);
    const inputRef = createRef<TextInputInstance>();
    await renderInTheme(<TextField label="Nome" inputRef={inputRef} />);
    const input = inputRef.current as TextInputInstance;
    const done: string[] = [];
    jest.spyOn(input, 'isFocused').mockReturnValue(true);
    jest.spyOn(input, 'blur').mockImplementation(() => done.push('blur'));
    jest.spyOn(input, 'focus').mockImplementation(() => done.push('focus'));
    await fireEvent.press(screen.getByText('Nome', { includeHiddenElements: true }));
    expect(done).toEqual(steps);
    jest.restoreAllMocks();
  },
);
