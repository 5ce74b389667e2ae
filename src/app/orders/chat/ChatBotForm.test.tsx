import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { ChatBotForm } from './ChatBotForm';

test('who has no order number reaches a person, and a wrong one is refused', async () => {
  const onPress = jest.fn();
  const order = {
    title: 'Pedido',
    validation: true,
    regexpPattern: '^\\d+$',
    errorMessage: 'Só algarismos.',
  };
  const data = [{ title: 'Nome', required: true, errorMessage: 'Quem é você?' }, order];
  await renderComponent(<ChatBotForm form={{ id: 'atendimento', data }} onPress={onPress} />);
  await fireEvent.changeText(screen.getByLabelText('Nome*'), 'Ana');
  await fireEvent.changeText(screen.getByLabelText('Pedido'), 'abc');
  await fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
  await screen.findByText('Só algarismos.');
  expect(onPress).not.toHaveBeenCalled();

  await fireEvent.changeText(screen.getByLabelText('Pedido'), '');
  await fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
  await waitFor(() =>
    expect(onPress).toHaveBeenCalledWith(
      'enviado',
      undefined,
      expect.objectContaining({ key: 'atendimento' }),
    ),
  );
});
