import { waitFor } from '@testing-library/react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { daysUntil } from './offerDays';
import { formatSections, type Zivo } from './offerSections';
import { ZivoProvider } from './ZivoProvider';
import { ZivoUseCase } from './ZivoUseCase';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const caetano = { username: 'caetano@exemplo.com', password: 'caetano123' };

async function load(customer?: typeof marina) {
  await startApp({ customer });
  const offers = Container.get(ZivoProvider);
  await offers.fetch();
  return offers;
}
const titles = ({ state }: ZivoProvider) => state.zivoSectionsFormated.map(({ title }) => title);
const codes = (offers: ZivoProvider) => offers.state.activatedZivo.map(({ code }) => code);

test('without consent the suggestions hold one place for it, and the rest stands in pairs', async () => {
  const section = (title: string, zivoList: Zivo[], agreement: boolean) => ({
    title,
    type: '',
    agreement,
    zivoList,
  });
  const three = [{ code: 'a' }, { code: 'b', type: '1' }, { code: 'c' }, { code: 'd', type: '0' }];
  const all = (agreement: boolean) =>
    formatSections([
      section('Ofertas personalizadas', [{ code: 'x' }], agreement),
      section('Em destaque', three, agreement),
      section('O que você pode gostar', [], agreement),
    ]).map(({ title, data }) => [title, data.map(({ items }) => items.map(({ code }) => code).join('+'))]);

  const pairs = ['a+b', 'c+d'];
  expect(all(false)).toEqual([
    ['Super ofertas', pairs],
    ['Sugestões pra você', ['']],
  ]);
  expect(all(true)).toEqual([
    ['Pra você', ['x']],
    ['Super ofertas', pairs],
    ['Sugestões pra você', []],
  ]);
});

test('an activated offer counts once, though it stands in two sections', async () => {
  const offers = await load(caetano);
  const [first, second] = offers.state.zivoSections;
  if (!first || !second) throw new Error('There are too few sections');
  offers.setState({
    zivoSections: [first, { ...second, zivoList: [...first.zivoList, ...second.zivoList] }],
  });
  offers.updateZivoLists({ activateZivo: { code: '3_2101' } });
  expect(codes(offers)).toEqual(['3_2101']);
});

test.each([
  ['10/05/2025', [2025, 4, 10, 23, 50], 0],
  ['10/05/2025', [2025, 4, 11, 0, 10], -1],
  ['10/05/2025', [2025, 4, 9, 0, 0], 1],
  ['31/02/2025', [2025, 4, 9, 0, 0], undefined],
  [null, [2025, 4, 9, 0, 0], undefined],
] as const)('an offer until %s, seen at %p, has %p days left', (end, [year, month, ...rest], days) => {
  jest.useFakeTimers({ now: new Date(year, month, ...rest) });
  expect(daysUntil(end)).toBe(days);
  jest.useRealTimers();
});

test("an offer's price is that of the customer's region", async () => {
  const offers = await load(marina);
  const price = () => offers.getByCode('27_1103')?.lmpm?.price.label;
  const before = price();
  await Container.get(PriceProvider).getBranchIdByLatitudeLongitude('-22.9068', '-43.1729');
  await waitFor(() => expect(price()).not.toBe(before));
});

test('each activation is kept, also one that an answer under way does not know', async () => {
  const offers = await load(caetano);
  expect(titles(offers)).toEqual(['Pra você', 'Super ofertas', 'Sugestões pra você']);
  backend.misbehave({ operation: 'list-zivo', kind: 'late', delay: 300 });
  const reload = offers.fetch();
  offers.updateZivoLists({ activateZivo: { code: '27_1102' } });
  offers.updateZivoLists({ activateZivo: { code: '3_2101' } });
  expect(codes(offers)).toEqual(['3_2101', '27_1102']);
  await reload;
  expect(codes(offers)).toEqual(['3_2101', '27_1102']);
});

test('a cart on show gets the price of an offer that is activated late', async () => {
  await load(marina);
  const cart = Container.get(CartProvider);
  await cart.addItems([{ sku: 313011, qty: 1 }]);
  const stop = cart.read();
  const price = () => cart.state.cart?.products[0]?.totalPrice.value;
  await cart.queryCart();
  const before = price() ?? 0;
  await new ZivoUseCase().activate('27_1101');
  await waitFor(() => expect(price()).toBeCloseTo(before * 0.65, 1));
  stop();
});

test("a failed load keeps the offers; the next customer doesn't get them", async () => {
  const offers = await load(marina);
  await mutate('activate-zivo', { zivoCode: '27_1101' });
  await offers.fetch();
  expect(codes(offers)).toEqual(['27_1101']);
  backend.misbehave({ operation: 'list-zivo', kind: 'error' });
  await offers.fetch();
  expect(offers.state.fetch).toMatchObject({ loading: false, error: expect.anything() });
  expect(codes(offers)).toEqual(['27_1101']);

  await Container.get(UserProvider).logout();
  expect(codes(offers)).toEqual([]);
  await offers.fetch();
  expect(titles(offers)).toEqual(['Super ofertas', 'Sugestões pra você']);
});
