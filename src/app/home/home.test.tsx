import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { CategoriesProvider } from '~/app/catalogue/shared';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import { OrderProvider } from '~/app/orders';
import { backend, renderApp, startApp } from '~/testing';

// The sections are drawn without scrolling to them.
jest.mock('~/app/components/lazy-section/LazySection', () => ({
  LazySection: ({ children }: { children: ReactNode }) => children,
}));

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation());

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const allCategories = Localized.strings.categories.seeMore;
const showcase = 'Ofertas da semana';
const services = () => Localized.strings.schedule.components.homeScheduleBanner.title;

async function comeBack(): Promise<void> {
  await act(async () => Navigation.navigate(TAB_BAR, { screen: 'CategoryPage' }));
  await act(async () => Navigation.navigate(TAB_BAR, { screen: 'NewHomePage' }));
}

test('a section whose question failed takes only itself away, and is there at the next visit', async () => {
  backend.misbehave({ operation: 'list-category', kind: 'lost' });
  backend.misbehave({ operation: 'schedule-get-home-banner', kind: 'error' });
  await renderApp();
  await screen.findByText(showcase);
  expect(screen.queryByText(allCategories)).toBeNull();
  expect(screen.queryByText(services())).toBeNull();
  await comeBack();
  expect(await screen.findByText(allCategories)).toBeTruthy();
  expect(await screen.findByText(services())).toBeTruthy();
});

test('the consents are read at each visit, also of a page without their section', async () => {
  const sections = [{ type: 'CATEGORIES', order: 1 }];
  backend.setRemoteConfig({ new_home_screen: JSON.stringify(sections) });
  await renderApp({ customer: marina });
  const countAsked = () => backend.operations.filter(({ name }) => name === 'Lgpd').length;
  await waitFor(() => expect(countAsked()).toBe(1));
  await comeBack();
  await waitFor(() => expect(countAsked()).toBe(2));
});

test('a section that could not be drawn is drawn anew at the next visit', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await renderApp();
  await screen.findByText(allCategories);
  const categories = Container.get(CategoriesProvider);
  const { listCategories } = categories.state;
  await act(async () => categories.setState({ listCategories: [null as never] }));
  expect(screen.queryByText(allCategories)).toBeNull();
  expect(screen.getByText(showcase)).toBeTruthy();
  categories.setState({ listCategories });
  await comeBack();
  expect(await screen.findByText(allCategories)).toBeTruthy();
});

test('after an outage one tap brings the whole page back', async () => {
  await startApp({ customer: marina });
  const answer = globalThis.fetch;
  globalThis.fetch = async () => Promise.reject(new TypeError('Network request failed'));
  await renderApp({ keepStorage: true });
  const retry = await screen.findByLabelText(Localized.strings.placeholder.error.button);
  globalThis.fetch = answer;
  await fireEvent.press(retry);
  const { buttonLabelEdit } = Localized.strings.globalAddress;
  for (const title of [
    buttonLabelEdit,
    Localized.strings.home.trackingOrder,
    allCategories,
    showcase,
    services(),
  ])
    expect(await screen.findByText(title)).toBeTruthy();
});

test('the address bar treats who has no address as a guest, and a lost answer changes nothing', async () => {
  await startApp({ customer: { username: 'lia@exemplo.com', password: 'lia12345' } });
  const bar = Container.get(GlobalAddressProvider);
  await waitFor(() => expect(bar.isZipcodeAllowed()).toBe(true));
  backend.misbehave({ operation: 'address', kind: 'lost' });
  await Container.get(UserProvider).setHasAddressDefault();
  expect(bar.isZipcodeAllowed()).toBe(true);
});

test('a postal code whose address is not known stands alone in the address bar', async () => {
  await startApp();
  await new LocalDataSource().set('sessionStore-zipcode', '01310100');
  await renderApp({ keepStorage: true });
  expect(await screen.findByText('01310-100')).toBeTruthy();
  expect(screen.queryByText(Localized.strings.globalAddress.labelAddress)).toBeNull();
});

test('without the packages there is no address bar, as checkout and product page have it', async () => {
  backend.setRemoteConfig({ enable_boilerplate_micro4x: false });
  await renderApp({ customer: marina });
  await waitFor(() => expect(Container.get(GlobalAddressProvider).isZipcodeAllowed()).toBe(true));
  await screen.findByText(showcase);
  expect(screen.queryByText(Localized.strings.globalAddress.buttonLabelEdit)).toBeNull();
  expect(screen.queryByText(Localized.strings.globalAddress.buttonLabelInsert)).toBeNull();
});

test('an order that is found late pushes nothing away, and has its button at the next visit', async () => {
  const { trackingOrder } = Localized.strings.home;
  backend.misbehave({ operation: 'list-order-status', kind: 'late', delay: 4000, times: 2 });
  await renderApp({ customer: marina });
  await screen.findByText(showcase);
  await waitFor(() => expect(Container.get(OrderProvider).state.hasOrderInProgress).toBe(true));
  expect(screen.queryByText(trackingOrder)).toBeNull();
  await comeBack();
  expect(await screen.findByText(trackingOrder)).toBeTruthy();
});

test('a showcase opens as a list of its products alone', async () => {
  await renderApp();
  await fireEvent.press(await screen.findByLabelText(`${Localized.strings.showCase.seeMore}: ${showcase}`));
  expect(await screen.findByText('12 resultados', {}, { timeout: 15_000 })).toBeOnTheScreen();
});

test('a shop without categories has no row of them, and its page says so', async () => {
  await startApp();
  const answer = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const response = await answer(...request);
    const text = await response.clone().text();
    return text.includes('"listCategory":[') ? Response.json({ data: { listCategory: [] } }) : response;
  };
  await renderApp({ keepStorage: true });
  await screen.findByText(showcase);
  expect(screen.queryByText(allCategories)).toBeNull();
  await act(async () => Navigation.navigate(TAB_BAR, { screen: 'CategoryPage' }));
  expect(await screen.findByText(Localized.strings.placeholder.emptyCategories.title)).toBeTruthy();
});
