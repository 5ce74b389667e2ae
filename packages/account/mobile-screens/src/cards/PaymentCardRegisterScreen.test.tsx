import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-account/business-impl';
import screens from '..';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

const saved = { idString: '1', type: 'VI', lastNumbers: '1111' };

async function open(answers: object) {
  const app = startPackages('Calmitov', business, screens);
  app.container.single('CacheStore', () => ({ get: async () => undefined, set: async () => {} }) as never);
  app.container.single('Networking.rest', () => ({ fetch: async () => 'token' }) as never);
  app.ask.mockImplementation(async key => answers[key as never] ?? {});
  await app.open('account/card/payment-card-register-screen');
  return () => app.ask.mock.calls.map(([key]) => key);
}

it('has whoever has no address add one before they type a card', async () => {
  await open({ 'AddressRepository.getAddresses': { addresses: [] } });
  expect(await screen.findByRole('button', { name: 'Novo endereço' })).toBeOnTheScreen();
  expect(screen.queryByLabelText('Número do cartão')).toBeNull();
});

it.each([
  ['a card that is saved already', '4111 1111 1111 1111', false],
  ['another one of its brand', '4111 1111 1111 1129', true],
])('saves %s (%s): %s', async (_, number, isSent) => {
  const asked = await open({
    'AddressRepository.getAddresses': { addresses: [{ id: '1', isDefault: true }] },
    'PaymentCardRepository.getCards': { listCreditCard: [saved] },
    'PaymentCardRepository.creditCardType': { creditCardType: 'VI' },
    'CreditCardRepository.getMundiPaggToken': { getMundiPaggToken: 'https://gateway.example' },
  });
  await fireEvent.changeText(await screen.findByLabelText('Número do cartão'), number);
  await fireEvent.changeText(screen.getByLabelText('Nome impresso no cartão'), 'ANA LIMA');
  await fireEvent.changeText(screen.getByLabelText('Validade'), '08/49');
  await fireEvent.changeText(screen.getByLabelText('CVV'), '123');
  await fireEvent.press(screen.getByLabelText('Salvar cartão'));
  await waitFor(() => expect(screen.getByLabelText('Salvar cartão')).toBeEnabled());
  expect(asked().includes('CreditCardRepository.registerCard')).toBe(isSent);
  expect(Boolean(screen.queryByText('Você já salvou este cartão.'))).toBe(!isSent);
});
