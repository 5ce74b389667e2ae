import { FlashMessageService } from '~/app/core/messages';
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
  expect(await registerCard(card, false)).toBe('saved');
  expect(await registerCard(card, false)).toBeUndefined();
  backend.misbehave({ operation: 'list-credit-cards', kind: 'lost' });
  expect(await registerCard({ ...card, type: 'VI' }, false)).toBeUndefined();
  expect(countSaved()).toBe(1);
});

test('a card that is saved and could not become the main one is told as that', async () => {
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  backend.misbehave({ operation: 'change-default-credit-card', kind: 'error' });
  const told = jest.spyOn(FlashMessageService, 'show');
  expect(await registerCard(card, true)).toBe('notDefault');
  expect(told).not.toHaveBeenCalled();
});
