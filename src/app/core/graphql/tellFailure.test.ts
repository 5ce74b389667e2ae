import type { ApolloLink } from '@apollo/client';
import { FlashMessageService } from '../messages';
import { Navigation } from '../navigation';
import { tellLoss, tellRefusal } from './tellFailure';

const show = jest.spyOn(FlashMessageService, 'show').mockImplementation();
const operation = (operationType: string, operationName: string) =>
  ({ operationType, operationName }) as ApolloLink.Operation;

let page: string;
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const current = { getCurrentRoute: () => ({ key: page }) };
  Navigation.ref = { current } as unknown as typeof Navigation.ref;
});

test('all that fails while a page loads is told once, what the customer does each time', () => {
  const fail = (type: string, name: string) => tellLoss(new Error('503'), operation(type, name));
  page = 'home';
  fail('query', 'ListShowcase');
  fail('query', 'ListCategory');
  tellRefusal({ message: 'Loja fechada' }, operation('query', 'Stores'));
  expect(show).toHaveBeenCalledTimes(1);
  fail('mutation', 'AddCartProducts');
  fail('mutation', 'AddCartProducts');
  expect(show).toHaveBeenCalledTimes(3);
  page = 'orders';
  fail('query', 'ListOrder');
  expect(show).toHaveBeenCalledTimes(4);
  // Another try, after the message has gone.
  jest.advanceTimersByTime(5000);
  fail('query', 'ListOrder');
  expect(show).toHaveBeenCalledTimes(5);
});
