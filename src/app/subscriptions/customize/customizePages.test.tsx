import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { CartProvider, findCartItem } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, query } from '~/app/core/graphql';
import { FlashMessageService } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { SubscriptionCartProvider, SubscriptionFlags, type SubscriptionFlowParams } from '..';
import { CustomizeSubscriptionPage } from './CustomizeSubscriptionPage';
import { CustomizeSubscriptionPbmPage } from './CustomizeSubscriptionPbmPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
/** Marina takes part in its laboratory's programme. */
const MEMBER = 107100;
/** Its programme asks for a prescription first. */
const PRESCRIBED = 110100;
const CPF = '52998224725';

const subscribed = () => Container.get(SubscriptionCartProvider);
const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirmar assinatura' }));

async function open(
  Page: typeof CustomizeSubscriptionPage,
  sku = MEMBER,
  { from = 'PDP', qty = 1 }: { from?: SubscriptionFlowParams['from']; qty?: number } = {},
) {
  const { product } = dataOf(await query('product', { sku }));
  if (!product) throw new Error('The product is gone');
  const params: SubscriptionFlowParams = {
    product: { ...product, qty },
    from,
    navigationPage: jest.fn(),
    successMessage: jest.fn(),
  };
  const route = { key: 'customize', name: 'CustomizeSubscriptionPage', params } as const;
  await renderComponent(<Page route={route} />);
  return params;
}

beforeEach(async () => {
  await startApp({ customer });
  Container.get(SubscriptionFlags).setState({ showPdpSubscriptionPrice: true });
  jest.spyOn(Navigation, 'isOpen').mockReturnValue(true);
  jest.spyOn(Navigation, 'navigate').mockReturnValue();
});
afterEach(() => jest.restoreAllMocks());

test('the address on show is the one that the order sends', async () => {
  Container.get(UserProvider).setDefaultAddress(null);
  const { navigationPage } = await open(CustomizeSubscriptionPage);
  expect(await screen.findByText(/^Avenida Paulista/)).toBeTruthy();
  expect(subscribed().getAddress()).toBeUndefined();
  await fireEvent.press(screen.getByText('60 Dias'));
  await confirm();
  await waitFor(() => expect(navigationPage).toHaveBeenCalledTimes(1));
  expect(subscribed().getAddress()?.id).toBe('10011');
  expect(subscribed().getItem(String(MEMBER))).toMatchObject({ quantity: 1, frequency: 60 });
});

test('another week leaves as many units as were subscribed, though the cart has more', async () => {
  await subscribed().saveItem({ sku: String(MEMBER), quantity: 1, period: 1, frequency: 30 });
  const { successMessage } = await open(CustomizeSubscriptionPage, MEMBER, { from: 'CartPage', qty: 3 });
  expect(screen.getByText('1 unidade por entrega')).toBeTruthy();
  await fireEvent.press(screen.getByText('60 Dias'));
  await confirm();
  await waitFor(() => expect(successMessage).toHaveBeenCalledTimes(1));
  expect(subscribed().state.items).toMatchObject([{ quantity: 1, frequency: 60 }]);
});

async function openWithCpf(cpf = CPF, sku = MEMBER) {
  const params = await open(CustomizeSubscriptionPbmPage, sku);
  await fireEvent.changeText(screen.getByLabelText('Informe o CPF'), cpf);
  return params;
}

test('the laboratory is asked for all units, and the subscription keeps the CPF', async () => {
  const product = { sku: MEMBER, skuString: String(MEMBER) };
  await Container.get(CartProvider).addItems([{ ...product, qty: 2 }]);
  const { successMessage } = await openWithCpf();
  await confirm();
  await waitFor(() => expect(successMessage).toHaveBeenCalledTimes(1));
  const { variables } = backend.operations.find(({ name }) => name === 'ActivatePbm') ?? {};
  expect(variables).toMatchObject({ qty: 3, cpf: CPF });
  expect(subscribed().state.items).toMatchObject([{ quantity: 1, cpfPbm: CPF }]);
  expect(findCartItem(Container.get(CartProvider).state.simpleProductList, product)?.qty).toBe(3);
});

test('a refused discount leads back to the product, and nothing is subscribed', async () => {
  const show = jest.spyOn(FlashMessageService, 'show');
  await openWithCpf(CPF, PRESCRIBED);
  await confirm();
  // The page that opens is the one that tells it.
  await waitFor(() => expect(show).toHaveBeenCalledWith(expect.anything(), true));
  const product = { sku: PRESCRIBED, skuString: String(PRESCRIBED) };
  expect(Navigation.navigate).toHaveBeenCalledWith('ProductDetailPage', product);
  expect(subscribed().isEmpty()).toBe(true);
});

test('whoever isn’t in the programme is led to it, and then subscribes what was chosen', async () => {
  const push = jest.spyOn(Navigation, 'push').mockReturnValue();
  const other = '11144477735';
  const { successMessage } = await openWithCpf(other);
  await fireEvent.press(screen.getByText('60 Dias'));
  await confirm();
  await waitFor(() => expect(push).toHaveBeenCalledWith('PbmSignUpPage', expect.anything()));
  expect(Navigation.navigate).not.toHaveBeenCalled();

  backend.state.programmeMembers.add(`1 ${other}`);
  const [, signUp] = push.mock.lastCall as unknown as [string, { onSuccess: () => void }];
  await act(async () => signUp.onSuccess());
  await waitFor(() => expect(successMessage).toHaveBeenCalledTimes(1));
  expect(subscribed().state.items).toMatchObject([{ frequency: 60, cpfPbm: other }]);
});

test('a laboratory that doesn’t answer is asked three times more, then the way goes on without it', async () => {
  const sheets: { children?: ReactElement; handlerClose?: () => void }[] = [];
  jest.spyOn(Navigation, 'showModal').mockImplementation((_page: unknown, params?: object) => {
    sheets.push(params ?? {});
  });
  const dismiss = jest.spyOn(Navigation, 'dismissModal').mockReturnValue();
  backend.misbehave({ operation: 'activate-pbm', kind: 'error', times: 4 });
  await openWithCpf();
  await confirm();
  for (const count of [1, 2, 3, 4]) {
    await waitFor(() => expect(sheets).toHaveLength(count));
    await act(async () => sheets.at(-1)?.handlerClose?.());
  }
  expect(dismiss).toHaveBeenCalledTimes(4);
  expect(Navigation.navigate).toHaveBeenCalledWith('CustomizeSubscriptionPage', expect.anything());
});
