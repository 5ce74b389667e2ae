import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform } from 'react-native';
import { renderComponent } from '~/testing/renderComponent';
import { type FieldStore, Form, Validators } from '../form';
import { PickerField } from '.';

jest.mock('@react-native-picker/picker', () => {
  const { View } = require('react-native');
  const Picker = (props: object) => {
    // What the compiler adds would lie outside of this function, where a stand-in must not reach.
    'use no memo';
    return <View accessible {...props} testID="system-picker" />;
  };
  return { Picker: Object.assign(Picker, { Item: () => null }) };
});

const items = (...values: (string | number)[]) => values.map(value => ({ value, label: `Opção ${value}` }));
const choose = (value: unknown) => fireEvent(screen.getByTestId('system-picker'), 'valueChange', value);
const open = () => fireEvent.press(screen.getByTestId('field'));

function picker(values: (string | number)[], initialValue?: string | number) {
  const field = createRef<FieldStore>();
  const onValueChange = jest.fn();
  const draw = (offered: (string | number)[]) => (
    <Form.Field
      fieldRef={field}
      initialValue={initialValue}
      validators={[Validators.Required('Escolha uma opção')]}
    >
      <PickerField
        testID="field"
        placeholder="Selecione"
        items={items(...offered)}
        onValueChange={onValueChange}
      />
    </Form.Field>
  );
  return { element: draw(values), draw, onValueChange, state: () => field.current?.state };
}

describe('the drop-down of Android and browsers', () => {
  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', 'web');
  });
  afterEach(() => jest.restoreAllMocks());

  test('a choice is final at once and validates the field', async () => {
    const { element, state, onValueChange } = picker([1, 2]);
    await renderComponent(element);
    await choose('2');
    expect(state()).toMatchObject({ value: 2, other: 'Opção 2', touched: true, focus: false, errors: [] });
    expect(onValueChange).toHaveBeenCalledWith(2);
  });

  test('the blank entry changes nothing, and a saved text finds its number', async () => {
    const { element, state, onValueChange } = picker([1, 2], '1');
    await renderComponent(element);
    expect(screen.getByTestId('system-picker')).toHaveProp('selectedValue', 1);
    await choose('');
    expect(state()?.value).toBe('1');
    expect(onValueChange).not.toHaveBeenCalled();
  });
});

test('Android reads what was chosen, which only the label can say', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const field = (initialValue?: number) => (
    <Form.Field
      key={initialValue}
      initialValue={initialValue}
      validators={[Validators.Required('Escolha uma opção')]}
    >
      <PickerField accessibilityLabel="Parcelas" placeholder="Selecione" items={items(1, 2)} />
    </Form.Field>
  );
  const { rerender } = await renderComponent(field());
  expect(screen.getByTestId('system-picker')).toHaveProp('accessibilityLabel', 'Parcelas, Selecione');
  await rerender(field(2));
  expect(screen.getByTestId('system-picker')).toHaveProp('accessibilityLabel', 'Parcelas, Opção 2');
  jest.restoreAllMocks();
});

describe("iOS's wheel", () => {
  test('"OK" keeps the value that was chosen before', async () => {
    const { element, state } = picker(['AC', 'SP'], 'SP');
    await renderComponent(element);
    await open();
    await fireEvent.press(screen.getByText('OK'));
    expect(state()).toMatchObject({ value: 'SP', focus: false });
  });

  test('"OK" takes the first entry while none is chosen, also after an earlier choice was emptied', async () => {
    const { element, draw, state } = picker(['08h', '09h']);
    const { rerender } = await renderComponent(element);
    await open();
    await choose('09h');
    await fireEvent.press(screen.getByText('OK'));
    await rerender(draw(['10h', '11h']));
    expect(state()?.value).toBe('');
    await open();
    await fireEvent.press(screen.getByText('OK'));
    expect(state()).toMatchObject({ value: '10h', other: 'Opção 10h' });
  });
});

test.each([
  [
    'lacks the chosen entry but ends the same',
    [
      ['08h', '09h', '10h'],
      ['09h', '10h'],
    ],
    '',
  ],
  ['comes after an empty one and lacks it', [['08h', '09h'], [], ['09h']], ''],
  ['comes after an empty one and has it', [['08h', '09h'], [], ['08h']], '08h'],
  [
    'is the same again',
    [
      ['08h', '09h'],
      ['08h', '09h'],
    ],
    '08h',
  ],
  [
    'is the same again, without the saved entry',
    [
      ['09h', '10h'],
      ['09h', '10h'],
    ],
    '08h',
  ],
])('a new list that %s', async (_case, [first = [], ...later], expected) => {
  const { draw, state } = picker(first, '08h');
  const { rerender } = await renderComponent(draw(first));
  await act(async () => state()?.onFocusChange(false));
  for (const list of later) await rerender(draw(list));
  expect(state()).toMatchObject({ value: expected, errors: [] });
});
