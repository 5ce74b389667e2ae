import { AnalyticsService } from '~/app/core/analytics';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, mutate, query } from '~/app/core/graphql';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { PbmProvider, type ProgrammeAnswer } from '.';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const CPF = '529.982.247-25';
/** Marina takes part in the first one's programme; the others belong to further ones. */
const [MEMBER, PRESCRIBED, TERMS] = [107100, 110100, 106300];
const codes = (sku: number) => ({ sku, skuString: String(sku) });

const recipeData = { doctorRegister: 1234, registerType: 1, doctorUf: 'SP', recipeDate: '01/12/2026' };

/** Runs one operation and gives what reached its callbacks. */
async function take(operation: 'activatePbm' | 'deactivatePbm' | 'preAuth', variables: object) {
  const heard: (ProgrammeAnswer & { message?: string })[] = [];
  const callbacks = {
    onSuccess: (answer: ProgrammeAnswer) => heard.push(answer),
    onError: (error: Error) => heard.push(error as never),
  };
  await Container.get(PbmProvider)[operation](callbacks, '/produto')(variables as never);
  const [answer = {}] = heard;
  const { activatePbm, deactivatePbm, preAuth, message } = answer;
  return { ...(activatePbm ?? deactivatePbm ?? preAuth), message };
}

const activate = (sku: number, more = {}) =>
  take('activatePbm', { ...codes(sku), cpf: CPF, qty: 1, ...more });
const getToken = () => Container.get(UserProvider).getTokenData()?.pbmToken;

let labels: string[];
beforeEach(async () => {
  await startApp({ customer: marina });
  labels = [];
  jest.spyOn(Container.get(AnalyticsService), 'sendEvent').mockImplementation((_name, params) => {
    labels.push(String((params as { eventLabel?: string })?.eventLabel));
  });
});

test('the price that the product names is the one that the cart charges', async () => {
  const { product } = await activate(MEMBER);
  const isApplied = { pbm: { isApplied: true } };
  expect(product).toMatchObject({ ...isApplied, price: product?.pbm?.minPrice });
  await Container.get(CartProvider).addItems([{ ...codes(MEMBER), qty: 2 }]);
  const answer = await Container.get(CartProvider).queryCart();
  expect(answer?.products).toMatchObject([{ ...isApplied, price: product?.price }]);
  expect(answer?.subtotal.value).toBeCloseTo(2 * (product?.price?.value ?? 0));
  expect(dataOf(await query('product', { sku: MEMBER })).product).toMatchObject(isApplied);
  expect(labels).toEqual(['comprar_sucesso']);
});

test('a refused second programme leaves the first one in force until it is given up', async () => {
  await activate(MEMBER);
  const token = getToken();
  expect(await activate(PRESCRIBED, { recipeData })).toMatchObject({
    status: 'conflito',
    pbm: { name: 'Viva Leve' },
  });
  expect(getToken()).toBe(token);
  expect(await take('deactivatePbm', codes(PRESCRIBED))).toMatchObject({ status: 'sucesso' });
  expect(getToken()).toBeNull();
  expect(await activate(PRESCRIBED, { recipeData })).toMatchObject({ status: 'sucesso' });
  expect(labels).toEqual(['comprar_sucesso', 'comprar_nao_mapeado_', 'cancelar_desconto', 'comprar_sucesso']);
});

test('the price after a discount is that of the customer’s region, wherever they have looked meanwhile', async () => {
  const [RIO, BRASILIA] = [
    { branchId: 2, branchStockId: 201 },
    { branchId: 4, branchStockId: 401 },
  ];
  const ask = async (branchIdBranchStockId: typeof RIO) =>
    dataOf(await query('product', { sku: MEMBER, branchIdBranchStockId }, { fetchPolicy: 'no-cache' }));
  const { product } = await ask(RIO);
  Container.get(PriceProvider).setState({ branchIdBranchStockIdWhenUserOpenApp: RIO });
  Container.get(PbmProvider).setState({ isPbmAppliedFromOtherOptions: true });
  await activate(MEMBER);
  expect(Container.get(PbmProvider).state.isPbmAppliedFromOtherOptions).toBe(false);
  await ask(BRASILIA);
  expect(await take('deactivatePbm', codes(MEMBER))).toMatchObject({ product: { price: product?.price } });
});

test('a product that leaves the cart makes room for another programme', async () => {
  await activate(MEMBER);
  const cart = Container.get(CartProvider);
  await cart.addItems([{ ...codes(MEMBER), qty: 1 }]);
  await cart.setQuantities([{ ...codes(MEMBER), qty: 0 }]);
  expect(await activate(PRESCRIBED, { recipeData })).toMatchObject({ status: 'sucesso' });
});

test('a programme pays for a limited number of units', async () => {
  await activate(MEMBER);
  const token = getToken();
  const ask = (qty: number) => take('preAuth', { ...codes(MEMBER), qty, addCartQty: true });
  expect(await ask(6)).toMatchObject({ status: 'sucesso' });
  expect(getToken()).toBe(token);
  const { message } = await ask(7);
  expect(message).toMatch('até 6 unidades');
  expect(labels.at(-1)).toBe(`comprar_${message}`);
  expect(Container.get(PbmProvider).state.isLoading).toBe(false);
});

test.each([
  [PRESCRIBED, 'dadosReceita', 'comprar_exige_dados_medicos'],
  [TERMS, 'acceptLgpd', 'comprar_nao_mapeado_Aceite os termos do programa Respirar Bem para continuar.'],
])('what %i still asks for is %s', async (sku, status, label) => {
  expect(await activate(sku)).toMatchObject({ status });
  expect(labels).toEqual([label]);
});

test('operations that overlap answer whoever began them', async () => {
  backend.misbehave({ operation: 'activate-pbm', kind: 'late', delay: 30 });
  const [activated, listed] = await Promise.all([
    activate(MEMBER),
    new Promise(resolve => {
      const callbacks = { onSuccess: resolve, onError: resolve };
      void Container.get(PbmProvider).listActivatePbmSkus(callbacks)();
    }),
  ]);
  expect([activated.status, listed]).toEqual(['sucesso', { listActivatePbmSkus: [] }]);
});

test('a discount that comes when its customer has gone is not the next one’s', async () => {
  backend.misbehave({ operation: 'activate-pbm', kind: 'late', delay: 300 });
  const activated = activate(MEMBER);
  const lia = await mutate('login', { username: 'lia@exemplo.com', password: 'lia12345', rcToken: '' });
  await Container.get(UserProvider).login(lia?.login.user as never, lia?.login as never, () => true);
  expect((await activated).status).toBeUndefined();
  expect(getToken()).toBeFalsy();
});

test.each([
  [null, '9', true],
  [{ idPbm: 7 }, '7', true],
  [{ idPbm: '7' }, '9', false],
  [{ idPbm: '7' }, undefined, false],
])('a cart with %j takes a product of programme %s: %s', (cart, idPbm, expected) => {
  const product = { pbm: idPbm ? { idPbm } : null };
  expect(Container.get(PbmProvider).isValidPbmRules(cart, product)).toBe(expected);
  expect(labels).toEqual(expected ? [] : ['comprar_carrinho_misto']);
});
