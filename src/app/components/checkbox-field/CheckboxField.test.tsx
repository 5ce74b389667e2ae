import { fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { renderComponent } from '~/testing/renderComponent';
import { type FieldStore, Form } from '../form';
import { CheckboxField } from '.';

const press = (label: string) => fireEvent.press(screen.getByText(label));

test('a group lists the ticked boxes and remembers each', async () => {
  const field = createRef<FieldStore>();
  await renderComponent(
    <Form.Field fieldRef={field} initialValue={['b']}>
      <CheckboxField id="a">Termos</CheckboxField>
      <CheckboxField id="b">SMS</CheckboxField>
    </Form.Field>,
  );
  expect(screen.getByRole('checkbox', { name: 'SMS' })).toBeChecked();
  expect(field.current?.state.other).toEqual({ b: true });
  await press('Termos');
  await press('SMS');
  expect(field.current?.state).toMatchObject({ value: ['a'], other: { a: true, b: false } });
});

test('alone it keeps its own state, unless its owner does', async () => {
  const onValueChange = jest.fn();
  await renderComponent(
    <>
      <CheckboxField initialChecked>Livre</CheckboxField>
      <CheckboxField id={7} checked={false} onValueChange={onValueChange}>
        Guiada
      </CheckboxField>
    </>,
  );
  await press('Livre');
  await press('Guiada');
  expect(onValueChange).toHaveBeenCalledWith(7, true);
  expect(screen.queryAllByRole('checkbox', { checked: true })).toEqual([]);
});
