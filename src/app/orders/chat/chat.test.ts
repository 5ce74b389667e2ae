/*
 * Runs the chat provider against the local back end's assistant and tests the answer and link
 * parsers directly. The socket module is replaced by a double that passes what is emitted straight
 * to the assistant and its answers straight back to the handlers. Tests play the connection's part
 * themselves by calling `receive` with connect or error events on the socket opened last.
 */
import { waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { answerChat } from '../../../../backend/chat/assistant';
import { ChatBotProvider } from './ChatBotProvider';
import { linkFinder } from './chatLinks';
import { ChatMessageKind } from './chatTypes';
import { readAnswer } from './readAnswer';

/** A connection to the local back end's assistant without a network. */
class MockSocket {
  /**
   * Replaced by each construction, so a test has to read it after the step that opens the
   * connection, and keep the old one if it wants to compare.
   */
  static last: MockSocket;
  isClosed = false;
  private readonly handlers = new Map<string, ((data?: unknown) => void)[]>();

  constructor() {
    MockSocket.last = this;
  }
  /**
   * Handlers of an event add up and run in the order of their registration.
   */
  on = (event: string, handler: (data?: unknown) => void) =>
    void this.handlers.set(event, [...(this.handlers.get(event) ?? []), handler]);
  receive(event: string, data?: unknown) {
    for (const handler of this.handlers.get(event) ?? []) handler(data);
  }
  /**
   * Answers synchronously: the handlers have run by the time this returns, so no network delay is
   * imitated.
   */
  emit(_event: string, { message }: { message: string }) {
    const context = { state: backend.state, origin: 'http://localhost' };
    for (const { name, data } of answerChat(message, context)) this.receive(name, data);
  }
  close() {
    this.isClosed = true;
  }
}

// Jest lifts this call above the class, so `MockSocket` may be touched only inside the inner
// arrow, which runs when a chat opens its socket.
jest.mock('~/platform/chatSocket', () => ({ openChatSocket: () => new MockSocket() }));

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
/**
 * The state holds the newest entry first, hence the reversal into reading order; `map` has made a
 * new array by then, so the state itself keeps its order.
 */
const texts = (chat: ChatBotProvider) => chat.state.chatBot.map(({ text }) => JSON.parse(text)).reverse();

async function talk() {
  await startApp({ customer });
  const chat = Container.get(ChatBotProvider);
  const leave = chat.openScreen();
  // Without this event the provider would still be waiting for its connection, since the double
  // doesn't announce one by itself.
  MockSocket.last.receive('connect');
  return { chat, leave };
}

test('the assistant greets, lists the orders and tells of the one that is chosen', async () => {
  const { chat } = await talk();
  expect(texts(chat)[0]).toMatch(/^Olá!/);
  await chat.sendUserMessageToServer('Meus pedidos');
  // The newest entry comes first, and the suggestions are the last thing an order answer adds.
  const [buttons] = chat.state.chatBot;
  const [first] = JSON.parse(buttons?.text ?? '');
  expect(first).toMatchObject({ value: 'Compra 1' });
  // Sends what a press on the first button stands for: the order's number, not its caption.
  await chat.sendUserMessageToServer(first.orderId);
  expect(texts(chat).join()).toContain(`O pedido ${first.orderId} está assim: Aguardando Pagamento.`);
});

test('what is written before the greeting is answered goes out in the session that this begins', async () => {
  await startApp({ customer });
  const chat = Container.get(ChatBotProvider);
  chat.forgetConversation();
  chat.openScreen();
  await chat.sendUserMessageToServer('Meus pedidos');
  // Taken before `connect`, because the spy has to be in place when the greeting goes out.
  const { last: socket } = MockSocket;
  // The first greeting gets lost.
  const greet = jest.spyOn(socket, 'emit').mockImplementationOnce(() => {});
  socket.receive('connect');
  // One emit and an empty talk show that the early message is held back until the greeting is
  // answered, rather than following the lost one.
  expect([greet.mock.calls.length, chat.state.chatBot]).toEqual([1, []]);
  // The spy swallows one call only, so this second greeting reaches the assistant.
  socket.receive('connect');
  await waitFor(() =>
    expect(JSON.parse(chat.state.chatBot[0]?.text ?? '')[0]).toMatchObject({ value: 'Compra 1' }),
  );
  // The lost greeting leaves no trace, and sending the held message doesn't greet again.
  expect(texts(chat).filter(text => /^Olá!/.test(text))).toHaveLength(1);
});

test('a customer who logs out takes the talk along; an open screen starts a new one', async () => {
  const { chat, leave } = await talk();
  const { last: first } = MockSocket;
  await Container.get(UserProvider).logout();
  expect(chat.state.chatBot).toEqual([]);
  expect(first.isClosed).toBe(true);
  // The screen is still open at logout, which is why a new socket takes the place of the closed
  // one.
  expect(MockSocket.last).not.toBe(first);

  leave();
  const { last: second } = MockSocket;
  // With the screen left, a reset must not open a further connection.
  chat.reset();
  expect(MockSocket.last).toBe(second);
});

test('each loss of the connection is told once, and to whoever writes meanwhile', async () => {
  const { chat } = await talk();
  const losses = () => texts(chat).filter(text => /^Não consegui me conectar/.test(text)).length;
  const { last: socket } = MockSocket;
  for (const event of ['connect_error', 'connect_error']) socket.receive(event);
  expect(losses()).toBe(1);
  await chat.sendUserMessageToServer('Meus pedidos');
  // Writing while disconnected adds a second notice and must not leave the loading state hanging.
  expect([losses(), chat.state.loading]).toEqual([2, false]);
  // A successful connection in between makes the next error count as a new loss.
  for (const event of ['connect', 'connect_error']) socket.receive(event);
  expect(losses()).toBe(3);
});

test('payloads are taken out of an answer, and one that can’t be read loses nothing else', () => {
  // The action line announces two payloads. The broken line is used up as `stores` and the next as
  // `ordersCard`, so "Tchau" is plain text again.
  const response = ['Oi', '$customAction::stores::ordersCard', '{broken', '[{"orderNumber":7}]', 'Tchau'];
  const entries = readAnswer({ converseResponse: { response } });
  expect(entries.map(({ instanceId, content }) => [instanceId, content])).toMatchObject([
    [ChatMessageKind.MESSAGE, 'Oi'],
    [ChatMessageKind.MESSAGE, 'Tchau'],
    [ChatMessageKind.MESSAGE, expect.stringContaining('último pedido')],
    [ChatMessageKind.MESSAGE, expect.any(String)],
    [ChatMessageKind.SUGGESTIONS, [{ orderId: '7', value: 'Compra 1' }, {}]],
  ]);
});

test('a line with links keeps all its words, each once', () => {
  const link = (text: string) => `<a href="https://www.x.example/${text}">${text}</a>`;
  // Three links are found; the first one's trailing text starts behind the second, so "f" appears
  // there without its markup.
  const [first, second] = linkFinder(`a ${link('b')} c ${link('d')} e ${link('f')} g`) ?? [];
  expect([first?.beforeInnerText, first?.innerText, second?.beforeInnerText, first?.afterInnerText]).toEqual([
    'a ',
    'b',
    ' c ',
    ' e f g',
  ]);
  // A bare "<" is no link, and the result is then undefined rather than an empty list.
  expect(linkFinder('a < b')).toBeUndefined();
});
