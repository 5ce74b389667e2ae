import { Container } from '~/app/core/container';
import { FlashMessageService } from '~/app/core/messages';
import { UserProvider } from '~/app/core/session';
import { startApp } from '~/testing';
import { validateCheckout } from './validateCheckout';

const error = { name: 'required', message: '' };

test.each([
  [{ schedule: { date: error }, payment: error }, 'payment', 'Escolha a forma de pagamento'],
  [
    { schedule: { date: error }, 'delivery-B20': error },
    'delivery-B20',
    expect.stringContaining('tipo de entrega'),
  ],
  [{ card: { code: error } }, undefined, undefined],
])('the message is about the field that the customer is led to (%o)', async (wrong, field, message) => {
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  await Container.get(UserProvider).getUserAddress();
  const show = jest.spyOn(FlashMessageService, 'show').mockClear();
  const showField = jest.fn();
  expect(validateCheckout({ data: {}, other: {}, error: wrong } as never, showField)).toBe(false);
  expect(showField.mock.calls[0]?.[0]).toBe(field);
  expect(show.mock.calls[0]?.[0].message).toEqual(message);
});
