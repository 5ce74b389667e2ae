import { findFocusedRoute } from '@react-navigation/native';
import { type DeeplinkOptions, DIContainerImpl, packageLayer, ScreenInfo } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { AppPageNavigationType, type PageEntry, type PageOptions } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { ScreenGroups } from '~/app/packages-host/navigation/ScreenGroups';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { AppNavigation } from '../registry';
import { LINK_GATE, linkToState, stateToAction, stateToPath } from './linkState';
import { screenPaths } from './screenPaths';

const { Stack, Overlay, TabBar } = AppPageNavigationType;

const entry = (name: string, options: Partial<PageOptions> = {}): PageEntry => ({
  component: () => null,
  options: { name, navigation: Stack, ...options },
});

jest.mock('../registry', () => ({ AppNavigation: { register: [] as PageEntry[] } }));
(AppNavigation.register as PageEntry[]).push(
  entry('SubCategoriesPage'),
  entry('CartPage', { deeplinkingPath: 'cart', deeplinkingParse: { sku: String } }),
  entry('Meus Cupons', { deeplinkingPath: 'mycoupons' }),
  entry('Seleção de Produtos'),
  entry('StoreListPage', { navigation: Overlay, deeplinkingPath: 'stores' }),
  entry('CategoryPage'),
  entry('WarningWeightBottomSheet', { navigation: Overlay }),
  entry('CreditCardListPage', { deeplinkingAuth: true }),
  entry('CreditCardUpdatePage'),
  entry('CheckoutSuccessPage'),
  entry('offer', { navigation: TabBar, deeplinkingPath: 'ZivoPageTab', deeplinkingParams: ['section'] }),
  entry('OrderDetailPage', {
    deeplinkingAuth: true,
    deeplinkingParams: ['id'],
    deeplinkingRequiredParams: ['id'],
    deeplinkingParse: { id: Number },
  }),
  entry('WebViewPage', { deeplinkingParams: [] }),
  entry('BackendPage'),
  entry('AppUnavailablePage', { navigation: Overlay }),
);

const user = { isLogged: () => false };
const config = { screens: screenPaths() };

beforeEach(() => {
  user.isLogged = () => false;
  Container.set(UserProvider, user as unknown as UserProvider);
});

const open = (path: string) => linkToState(path, config);
const opened = (path: string) => {
  const state = open(path);
  const route = state && findFocusedRoute(state);
  return route && [route.name, route.params];
};

test.each([
  ['subcategories?category=7967&topBar=x', 'SubCategoriesPage', {}],
  ['cart?sku=12&sku=13&coupon=VERAO', 'CartPage', { sku: '12' }],
  ['mycoupons', 'Meus Cupons', {}],
  ['sele%C3%A7%C3%A3o%20de%20produtos', 'Seleção de Produtos', {}],
  ['stores', 'StoreListPage', {}],
  ['category', 'CategoryPage', {}],
  ['webview?url=https://other.example', 'WebViewPage', {}],
])('%s opens its page on the tab bar', (path, name, params) => {
  expect(open(path)?.routes.map(route => route.name)).toEqual(['BottomBar', name]);
  expect(opened(path)).toEqual([name, params]);
});

test.each([
  ['home', 'NewHomePage'],
  ['deeplinkcategory', 'CategoryPage'],
  ['zivo', 'offer'],
  ['ZivoPageTab', 'offer'],
  ['orderlist', 'OrderListPage'],
  ['moremenu', 'MoreMenuPage'],
])('%s selects a tab', (path, tab) => {
  const state = open(path);
  expect(state?.routes).toEqual([{ name: 'BottomBar', state: { routes: [{ name: tab }] } }]);
  expect(state && stateToAction(state)).toMatchObject({
    type: 'NAVIGATE',
    payload: { name: 'BottomBar', params: { screen: tab } },
  });
});

test.each(['zivo', 'ZivoPageTab'])('%s takes the section to begin with along', path => {
  const state = open(`${path}?section=1&cpf=2`);
  expect(state && stateToAction(state)).toMatchObject({
    payload: { params: { screen: 'offer', params: { section: '1' } } },
  });
});

test.each([
  'cartpage',
  'cart/page',
  'unknown',
  'orderdetail',
  'orderdetail?id=doze',
  'appunavailable?title=x',
])('%s opens nothing', path => {
  expect(open(path)).toBeUndefined();
});

test('a page for customers waits for the login', () => {
  const page = { name: 'OrderDetailPage', params: { id: 12 } };
  expect(opened('orderdetail?id=12&token=x')).toEqual([LINK_GATE, page]);
  user.isLogged = () => true;
  expect(opened('orderdetail?id=12&token=x')).toEqual([page.name, page.params]);
});

test('a step of a flow leads to where the flow begins', () => {
  expect(opened('warningweightbottomsheet')).toEqual(['CartPage', {}]);
  expect(opened('creditcardupdate?creditCard=x')).toEqual([
    LINK_GATE,
    { name: 'CreditCardListPage', params: {} },
  ]);
  expect(open('checkoutsuccess')?.routes).toEqual([
    { name: 'BottomBar', state: { routes: [{ name: 'OrderListPage' }] } },
  ]);
});

test('the page for developers opens only in their builds', () => {
  expect(open('backend')).toBeUndefined();
  jest.replaceProperty(buildEnvironment, 'ENABLE_DEVELOPER_TOOLS', '1');
  expect(opened('backend')).toEqual(['BackendPage', {}]);
});

test('a link opens its page once more when the page is open already', () => {
  const state = open('cart');
  expect(state && stateToAction(state)).toMatchObject({ type: 'PUSH', payload: { name: 'CartPage' } });
});

test('the address keeps of the parameters what a link may bring', () => {
  const address = (name: string, params: object) =>
    stateToPath({ index: 1, routes: [{ name: 'BottomBar' }, { name, params }] }, config);
  expect(address('OrderDetailPage', { id: 12, cpf: '1', onSuccess: () => {} })).toBe('/orderdetail?id=12');
  expect(address('CartPage', { code: '123456' })).toBe('/cart');
});

test('a sheet keeps the address of the page beneath it, unless it has a path of its own', () => {
  const address = (sheet: string) =>
    stateToPath({ index: 2, routes: [{ name: 'BottomBar' }, { name: 'CartPage' }, { name: sheet }] }, config);
  expect(address('WarningWeightBottomSheet')).toBe('/cart');
  expect(address('StoreListPage')).toBe('/stores');
});

test('screens of packages answer to their route or their own path, before a host page of the same route', () => {
  const screen = (route: string, path?: string) =>
    new ScreenInfo(route, () => null, undefined, 'default', false, path ? { deeplinkPath: path } : undefined);
  const groups = new ScreenGroups()
    .addScreen(screen('prime/my-prime'))
    .addScreen(screen('CartPage', 'basket'));
  const merged = { screens: screenPaths(groups) };
  const names = (path: string) => linkToState(path, merged)?.routes.map(route => route.name);
  expect(names('prime/my-prime')).toEqual(['BottomBar', 'prime/my-prime']);
  expect(names('basket')).toEqual(['BottomBar', 'CartPage']);
  expect(names('cart')).toBeUndefined();
});

test("a package's steps lead to where their flow starts, unless the link brings what they need", () => {
  const flowStart = 'subscription/home';
  const screen = (route: string, links: DeeplinkOptions) =>
    new ScreenInfo(route, () => null, undefined, 'default', false, links);
  const groups = new ScreenGroups()
    .addScreen(screen(flowStart, {}))
    .addScreen(screen('subscription/details', { flowStart, deeplinkParams: ['id'] }))
    .addScreen(screen('subscription/customize', { flowStart }));
  packageLayer.end(new DIContainerImpl().single('ScreenGroups', () => groups));
  const merged = { screens: screenPaths(groups) };
  const top = (path: string) => linkToState(path, merged)?.routes.at(-1);
  expect(top('subscription/details?id=12')).toMatchObject({
    name: 'subscription/details',
    params: { id: '12' },
  });
  for (const path of ['subscription/details', 'subscription/customize?data=x'])
    expect(top(path)).toMatchObject({ name: flowStart, params: {} });
});
