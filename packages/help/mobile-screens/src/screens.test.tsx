import { fireEvent, screen } from '@testing-library/react-native';
import { NotFoundError } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-help/business-impl';
import { Linking } from 'react-native';
import screens from '.';

function start({ hasChat = true } = {}) {
  const app = startPackages('Calmitov', business, screens);
  const chat = { isOffered: async () => hasChat, navigate: jest.fn() };
  app.container.single('ChatNavigation', () => chat);
  return { ...app, chat };
}

it('leads from the list to a text, the privacy policy and the contact', async () => {
  const { open, navigate, navigator } = start();
  await open('help/help-home');
  for (const text of ['Formas de pagamento', 'Política de privacidade', 'Falar com a gente']) {
    await fireEvent.press(await screen.findByLabelText(text));
  }
  expect(navigate.mock.calls.map(([route]) => route)).toEqual([
    'help/help-webview',
    'help/help-privacy-policy',
  ]);
  expect(navigator.addToStack).toHaveBeenCalledWith('help/contact-page');
});

it('dials the number and opens the privacy policy', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const { open } = start();
  await open('help/contact-page');
  await fireEvent.press(screen.getByLabelText('0800 002-3030'));
  await open('help/help-privacy-policy');
  await fireEvent.press(screen.getByLabelText('Abrir o documento'));
  expect(openURL.mock.calls.flat()).toEqual(['tel:0800002-3030', '%3CPRIVACY_POLICY_URL%3E']);
});

it('leads to the chat where there is one', async () => {
  const { open, chat } = start();
  const { unmount } = await open('help/contact-page');
  await fireEvent.press(await screen.findByLabelText('Iniciar conversa'));
  expect(chat.navigate).toHaveBeenCalledTimes(1);
  await unmount();
  await start({ hasChat: false }).open('help/contact-page');
  await screen.findByText(/^Atendimento/);
  expect(screen.queryByLabelText('Iniciar conversa')).toBeNull();
});

it('lets the customer try again when the exchange conditions do not load', async () => {
  const { open, getFlag } = start();
  getFlag.mockImplementationOnce(() => {
    throw new NotFoundError();
  });
  await open('help/exchange-return-conditions');
  await screen.findByText('Ocorreu um erro ao carregar troca e devolução');
  await fireEvent.press(screen.getByLabelText('Tentar novamente'));
  expect(await screen.findByText(/produto precisa ser a original/)).toBeTruthy();
});
