import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Form, type FormHandle } from '~/app/components/form';
import { renderComponent } from '~/testing/renderComponent';
import { CardCodeField } from './CardCodeField';

test('a refused code, which nobody keeps, is asked for again in the words of the bank', async () => {
  const form = createRef<FormHandle>();
  const onRetype = jest.fn();
  const field = (refusal?: string) => (
    <Form ref={form} onSubmit={() => {}}>
      <CardCodeField brand="VI" refusal={refusal} onRetype={onRetype} />
    </Form>
  );
  const { rerender } = await renderComponent(field());
  const code = screen.getByLabelText('Código de segurança');
  await fireEvent.changeText(code, '123');
  await fireEvent(code, 'blur');
  await act(async () => form.current?.setState({ card: { code: '' } }));
  await rerender(field('O código não confere.'));
  expect(screen.getByText('O código não confere.')).toBeOnTheScreen();
  expect(screen.queryByText('Digite o código de segurança')).toBeNull();
  expect(onRetype).toHaveBeenCalledTimes(1);
});
