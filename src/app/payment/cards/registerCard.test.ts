import { backend, startApp } from '~/testing';
import { registerCard } from './registerCard';

const card = {
  cardNumber: '4111 1111 1111 1111',
  ownerName: 'MARINA TELES',
  expirationMonth: '08',
  expirationYear: '2031',
  code: '123',
};
const countSaved = () => backend.operations.filter(({ name }) => name === 'CreateCreditCard').length;

test('a card is saved once, also when its brand was not known yet or the others could not be asked for', async () => {
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  expect(await registerCard(card, false)).toBe(true);
  expect(await registerCard(card, false)).toBe(false);
  backend.misbehave({ operation: 'list-credit-cards', kind: 'lost' });
  expect(await registerCard({ ...card, type: 'VI' }, false)).toBe(false);
  expect(countSaved()).toBe(1);
});
