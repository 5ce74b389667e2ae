import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { ChatBotDisplayConversation } from './ChatBotDisplayConversation';
import { ChatBotForm } from './ChatBotForm';
import { ChatBotProvider } from './ChatBotProvider';
import { ChatMessageKind } from './chatTypes';

const mockHandlers = new Map<string, () => void>();
jest.mock('~/platform/chatSocket', () => ({
  openChatSocket: () => ({ on: mockHandlers.set.bind(mockHandlers), once() {}, emit() {}, close() {} }),
}));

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

test('a form stays, with what was typed, while the service is out of reach', async () => {
  await startApp();
  const chat = Container.get(ChatBotProvider);
  chat.openScreen();
  chat.addMessageToChatBotLocalArray(ChatMessageKind.FORM, { id: 'nome', data: [{ title: 'Nome' }] }, {});
  const [message] = chat.state.chatBot;
  const onPress = jest.fn();
  await renderComponent(<ChatBotDisplayConversation message={message as never} onPress={onPress} />);
  await fireEvent.changeText(screen.getByLabelText('Nome'), 'Ana');

  mockHandlers.get('connect_error')?.();
  await fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
  expect(onPress).not.toHaveBeenCalled();
  expect(chat.state.chatBot).toContain(message);
  expect(screen.getByLabelText('Nome').props.value).toBe('Ana');

  mockHandlers.get('connect')?.();
  await fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
  await waitFor(() => expect(onPress).toHaveBeenCalled());
  expect(chat.state.chatBot).not.toContain(message);
});
