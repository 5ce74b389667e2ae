import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { InDoubtError, NoConnectionError, type PackageMain } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-subscription/business-impl';
import type { PbmDiscountSubscriber, SubscriptionFlow } from '@zq-bc-subscription/business-impl/contracts';
import { AccessibilityInfo } from 'react-native';
import screens from '.';

const dipirona = { productId: 7, name: 'Dipirona', quantity: 2, priceAt: 10, cpfPbm: null };
const casa = {
  id: 1,
  subscriptionName: 'Casa',
  quantityProducts: 1,
  period: 2,
  frequency: 30,
  addressId: 'a',
  tracking: { scenary: 6, description: 'Próxima entrega em', append: '12 de maio' },
  products: [dipirona],
};

/** The back end with one subscription, and what the app does for the package. */
function start(subscription: object = casa) {
  let chooseAddress = (_id: string) => {};
  let subscriber: PbmDiscountSubscriber | undefined;
  const host: PackageMain = container => {
    container
      .single('LoginFirst', () => Screen => Screen)
      .single('KeyboardAvoidingViewFactory', () => ({ create: content => <>{content}</> }))
      .single('CacheStore', () => ({ get: async () => undefined, set: async () => {} }) as never)
      .single('UserRepository', () => ({ getCurrentUser: async () => ({ name: 'Marina Teles' }) }) as never)
      .single('BenefitsRepository', () => ({ getBenefits: async () => ({ cards: [] }) }) as never)
      .single('AccountDevice', () => ({ getId: async () => 'phone' }))
      .single('PaymentCardSelectionNavigation', () => ({ navigate() {} }))
      .single('AddressSelectionNavigation', () => ({
        navigate(callback) {
          chooseAddress = callback;
        },
      }))
      .single('IPBMDiscountController', () => ({
        subscribe(given) {
          subscriber = given;
        },
        unsubscribe() {},
        activatePbm() {},
      }));
  };
  const app = startPackages('Calmitov', business, host, screens);
  app.navigator.endFlow.mockReturnValue(false);
  app.getFlag.mockReturnValue({ asBoolean: true, asNumber: 0, asString: '' });
  const answers: Record<string, unknown> = {
    getSubscriptions: { listSubscriptionsMonorepo: [subscription] },
    getSubscriptionById: { subscriptionDetailsMonorepo: subscription },
    pbmAuthorizationsForSubscription: { getPbmAuthorizationsForSubscriptionMonorepo: [] },
  };
  app.ask.mockImplementation(async key => {
    const answer = answers[String(key).replace('SubscriptionRepository.', '')];
    if (answer instanceof Error) throw answer;
    return answer;
  });
  return {
    ...app,
    answers,
    ...app.navigator,
    chooseAddress: (id: string) => act(async () => chooseAddress(id)),
    laboratory: () => subscriber,
  };
}

const button = (name: string | RegExp) => screen.findByRole('button', { name });

it.each([
  ['PAYMENT_PROBLEM', 'Revise a forma de pagamento da sua assinatura.', 'Revisar pagamento'],
  ['STOCK_PROBLEM', 'Falha na assinatura.', undefined],
])('lists a subscription that %s holds up', async (error, text, action) => {
  const { open, navigate } = start({ ...casa, error });
  await open('subscription/home');
  expect(await screen.findByText(text)).toBeOnTheScreen();
  if (!action) return;
  await fireEvent.press(await button(action));
  expect(navigate).toHaveBeenCalledWith('subscription/details', { id: 1 });
});

it('moves a subscription to another address, and says so when that could not be', async () => {
  const { open, answers, chooseAddress, ask, goBack } = start();
  await open('subscription/details', { id: 1 });
  await fireEvent.press(await screen.findByText('Endereço de entrega'));
  answers.updateSubscription = { updateSubscriptionMonorepo: false };
  await chooseAddress('b');
  expect(ask).toHaveBeenCalledWith('SubscriptionRepository.updateSubscription', {
    id: 1,
    data: { addressIdMSCustomers: 'b' },
    token: '',
  });
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(await screen.findByText(/Não foi possível alterar o endereço/)).toBeOnTheScreen();
});

it('shows no old address under the word that there is a new one', async () => {
  const at = (street: string) => ({ street, number: '1', district: 'Centro', city: 'Santos', uf: 'SP' });
  const { open, answers, chooseAddress } = start({ ...casa, address: at('Rua A') });
  await open('subscription/details', { id: 1 });
  await fireEvent.press(await screen.findByText(/^Rua A/));
  answers.updateSubscription = { updateSubscriptionMonorepo: true };
  let answer = (_subscription: object) => {};
  answers.getSubscriptionById = new Promise(resolve => {
    answer = address => resolve({ subscriptionDetailsMonorepo: { ...casa, address } });
  });
  await chooseAddress('b');
  expect(await screen.findByText('Você alterou o endereço da sua assinatura')).toBeOnTheScreen();
  expect(screen.queryByText(/^Rua A/)).toBeNull();
  await act(async () => answer(at('Rua B')));
  expect(screen.getByText(/^Rua B/)).toBeOnTheScreen();
});

it('shows the new address whose answer got lost, and calls it no failure', async () => {
  const { open, answers, chooseAddress } = start();
  await open('subscription/details', { id: 1 });
  await fireEvent.press(await screen.findByText('Endereço de entrega'));
  answers.updateSubscription = new InDoubtError();
  const address = { street: 'Rua B', number: '1', district: 'Centro', city: 'Santos', uf: 'SP' };
  answers.getSubscriptionById = { subscriptionDetailsMonorepo: { ...casa, address } };
  await chooseAddress('b');
  expect(await screen.findByText(/^Não recebemos a resposta/)).toBeOnTheScreen();
  expect(await screen.findByText(/^Rua B/)).toBeOnTheScreen();
});

it('takes a name back whose answer got lost', async () => {
  const { open, answers, ask } = start();
  await open('subscription/personalization', { id: 1 });
  const field = await screen.findByLabelText('Sua assinatura será chamada por');
  const rename = async (name: string) => {
    await fireEvent.changeText(field, name);
    await fireEvent.press(await button('Salvar alteração'));
  };
  answers.updateSubscription = { updateSubscriptionMonorepo: false };
  await rename('Mãe');
  expect(await screen.findByText(/^Não foi possível editar o nome/)).toBeOnTheScreen();
  await fireEvent.changeText(field, 'Casa');
  expect(await button('Salvar alteração')).toBeDisabled();

  answers.updateSubscription = new InDoubtError();
  await rename('Mãe');
  expect(await screen.findByText(/^Não recebemos a resposta/)).toBeOnTheScreen();
  answers.updateSubscription = { updateSubscriptionMonorepo: true };
  await rename('Casa');
  expect(ask).toHaveBeenLastCalledWith(
    'SubscriptionRepository.updateSubscription',
    expect.objectContaining({ data: { subscriptionName: 'Casa' } }),
  );
});

it('has readers say the same failure again', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
  const { open, answers } = start();
  await open('subscription/delivery-frequency', { id: 1 });
  await fireEvent.press(await screen.findByRole('radio', { name: /^3ª semana/ }));
  answers.updateSubscription = { updateSubscriptionMonorepo: false };
  const refusal = 'Não foi possível alterar a frequência de entrega da sua assinatura';
  for (const times of [1, 2]) {
    await fireEvent.press(await button('Salvar alterações'));
    const said = () => say.mock.calls.filter(([text]) => text === refusal);
    await waitFor(() => expect(said()).toHaveLength(times), { timeout: 2000 });
    // What is said twice at once counts as one.
    await act(() => new Promise(resolve => setTimeout(resolve, 350)));
  }
});

it("doesn't call a cancellation refused whose answer got lost", async () => {
  const { open, ask, container } = start();
  Object.assign(container.inject('EnvironmentConfig'), { getAppVersion: () => '9.0.0' });
  await open('subscription/cancel', { id: 1 });
  ask.mockImplementation(async key => {
    throw String(key).includes('cancel') ? new InDoubtError() : new NoConnectionError();
  });
  await fireEvent.press(await screen.findByText('Boa'));
  await fireEvent.press(await button('Cancelar assinatura'));
  expect(await screen.findByText(/^Não recebemos a resposta/)).toBeOnTheScreen();
  const data = expect.objectContaining({ rating: 4, device: 'phone' });
  const key = 'SubscriptionRepository.cancelSubscription';
  expect(ask).toHaveBeenCalledWith(key, expect.objectContaining({ id: 1, data }));
});

it('leaves a subscription as it is while an order is on its way', async () => {
  const { open } = start({ ...casa, tracking: { ...casa.tracking, scenary: 3 } });
  await open('subscription/details', { id: 1 });
  expect(await button('Editar produtos')).toBeDisabled();
});

it('saves changed products once, and opens nothing after the customer has left', async () => {
  const { open, answers, ask, navigate } = start();
  let answer = (_value: object) => {};
  answers.updateProducts = new Promise(resolve => {
    answer = resolve;
  });
  const { unmount } = await open('subscription/edit-products', { id: 1 });
  expect(await button('Salvar alterações')).toBeDisabled();
  await fireEvent.press(await button('Mais uma unidade de Dipirona'));
  const save = await button('Salvar alterações');
  await act(async () => {
    void fireEvent.press(save);
    void fireEvent.press(save);
  });
  const saved = ask.mock.calls.filter(([key]) => key === 'SubscriptionRepository.updateProducts');
  expect(saved.map(([, variables]) => variables)).toEqual([
    { subscriptionId: 1, products: [{ productId: 7, quantity: 3, cpfPbm: null }] },
  ]);
  await unmount();
  await act(async () => answer({ subscriptionUpdateProductsMonorepo: true }));
  expect(navigate).not.toHaveBeenCalled();
});

it('sends a week that was taken back after its answer got lost', async () => {
  const { open, answers, ask } = start();
  await open('subscription/delivery-frequency', { id: 1 });
  answers.updateSubscription = new InDoubtError();
  await fireEvent.press(await screen.findByRole('radio', { name: /^3ª semana/ }));
  await fireEvent.press(await button('Salvar alterações'));
  expect(await screen.findByText(/^Não recebemos a resposta/)).toBeOnTheScreen();
  answers.getSubscriptionById = { subscriptionDetailsMonorepo: { ...casa, period: 3, frequency: 90 } };
  answers.updateSubscription = { updateSubscriptionMonorepo: true };
  await fireEvent.press(screen.getByRole('radio', { name: /^2ª semana/ }));
  await fireEvent.press(await button('Salvar alterações'));
  expect(ask).toHaveBeenCalledWith(
    'SubscriptionRepository.updateSubscription',
    expect.objectContaining({ data: { period: 2, frequency: 90 } }),
  );
});

it('leads back to the others from a subscription that was cancelled elsewhere', async () => {
  const { open, answers, navigate } = start();
  await open('subscription/edit-products', { id: 1 });
  await fireEvent.press(await button('Mais uma unidade de Dipirona'));
  answers.updateProducts = { subscriptionUpdateProductsMonorepo: false };
  answers.getSubscriptions = { listSubscriptionsMonorepo: [] };
  await fireEvent.press(await button('Salvar alterações'));
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith('subscription/home', {
      flashMessageShow: 'Esta assinatura já foi cancelada',
      isRefusal: true,
    }),
  );
  expect(screen.queryByText(/tente novamente/)).toBeNull();
});

it('subscribes a product with a discount, or without when the laboratory refuses', async () => {
  const { open, container, laboratory, removeFromStack } = start();
  const callback = jest.fn();
  const data = { sku: '8', quantity: 1, isPbm: true };
  const flow: SubscriptionFlow = { data, origin: 'PDP', callback };
  await open('subscription/customize', flow);
  expect(await button('Confirmar assinatura')).toBeDisabled();
  await fireEvent.press(screen.getByLabelText('2ª semana, 8 a 14 do mês'));
  await fireEvent.press(screen.getByLabelText('60 dias'));
  await fireEvent.changeText(screen.getByLabelText(/^CPF/), '52998224725');
  await fireEvent.press(await button('Confirmar assinatura'));
  await act(async () => laboratory()?.onError('CPF sem cadastro'));
  expect(screen.getByText('CPF sem cadastro')).toBeOnTheScreen();
  expect(callback).not.toHaveBeenCalled();

  await fireEvent.press(await button('Continuar sem desconto'));
  await fireEvent.press(await button('Confirmar assinatura'));
  expect(callback).toHaveBeenCalledWith({ ok: true, message: 'Cadastrado com sucesso' });
  const item = { sku: '8', quantity: 1, period: 2, frequency: 60, isPbm: false, cpfPbm: '' };
  expect(container.inject('ISubscriptionCart').getItem('8')).toEqual(item);
  expect(removeFromStack).toHaveBeenCalledTimes(1);
});

it('subscribes with the discount once the customer has joined the programme', async () => {
  const { open, container, laboratory, removeFromStack } = start();
  const callback = jest.fn();
  const data = { sku: '8', quantity: 1, period: 2, frequency: 60, isPbm: true };
  await open('subscription/customize', { data, origin: 'CART', callback });
  await fireEvent.changeText(screen.getByLabelText(/^CPF/), '52998224725');
  await fireEvent.press(await button('Confirmar assinatura'));
  await act(async () => laboratory()?.onError('CPF sem cadastro'));
  for (const _ of [1, 2]) await act(async () => laboratory()?.onSuccess(true));
  expect(callback).toHaveBeenCalledTimes(1);
  expect(container.inject('ISubscriptionCart').getItem('8')).toMatchObject({ cpfPbm: '52998224725' });
  expect(removeFromStack).toHaveBeenCalledTimes(1);
});

it('shows what the last search has found, whatever an earlier one still brings', async () => {
  const { open, answers, ask, container, goBack } = start();
  const find = (name: string) => ({
    search: { products: [{ sku: 9, name }], pagination: { total: 1, hasNextPage: false } },
  });
  let answerFirst = (_answer: object) => {};
  answers.search = new Promise(resolve => {
    answerFirst = resolve;
  });
  await open('subscription/add-products');
  const field = screen.getByLabelText('Buscar produtos...');
  await fireEvent.changeText(field, 'dip');
  const isAsked = () => ask.mock.calls.some(([key]) => key === 'SubscriptionRepository.search');
  await waitFor(() => expect(isAsked()).toBe(true), { timeout: 3000 });
  answers.search = find('Dipirona gotas');
  await fireEvent.changeText(field, 'dipirona');
  const add = await screen.findByLabelText(/Adicionar Dipirona gotas/, {}, { timeout: 3000 });
  await act(async () => answerFirst(find('Outro')));
  expect(screen.queryByText('Outro')).toBeNull();

  await act(async () => {
    void fireEvent.press(add);
    void fireEvent.press(add);
  });
  expect(container.inject('IEditProductController').getProducts()).toMatchObject([{ id: 9, quantity: 1 }]);
  expect(goBack).toHaveBeenCalledTimes(1);
});
