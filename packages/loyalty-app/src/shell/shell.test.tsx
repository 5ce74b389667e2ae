import { getStateFromPath } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigate, navigationRef } from '../core/navigation';
import { linkingConfig } from '../routes/linkingConfig';
import { type CartItem, loadItemsBagSuccess } from '../store/bag';
import { dispatch } from '../store/store';
import { arriveAt, backend, host, openOwnApp, pressBack, startOwnApp } from '../testing/programme';

const tab = (name: string | RegExp) => screen.findByRole('button', { name });

test('the tabs lead through the app, and the one for receipts to a site', async () => {
  backend.state.settings.loyaltyFeatures = { 'tax-receipt': true };
  await openOwnApp('MyAccount');
  await act(pressBack);
  expect(await tab('Início')).toHaveProp(
    'accessibilityHint',
    '[barra de abas] Selecionado, Início, [tabulação], 1 de 5.',
  );
  await fireEvent.press(await tab(/Ler cupom/));
  await arriveAt('WebView');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    titlePage: 'Ler cupom',
    uri: expect.stringMatching(/\/tax-receipts\/\d+$/),
  });
  await act(pressBack);
  await arriveAt('Home');

  await fireEvent.press(await tab('Trocas'));
  await arriveAt('MyExchanges');
  // Back leads home before it leaves the app.
  await act(pressBack);
  await arriveAt('Home');
  expect(host.onGoBack).not.toHaveBeenCalled();
  await act(pressBack);
  expect(host.onGoBack).toHaveBeenCalledTimes(1);
});

test.each([
  ['Explore', 'Explorar'],
  ['MyExchanges', 'Trocas'],
])('whoever is led to "%s" finds it in its tab, with the home behind it', async (name, label) => {
  await openOwnApp('MyAccount');
  await act(async () => navigate(name));
  await arriveAt(name);
  expect(await tab(label)).toBeSelected();
  await act(pressBack);
  await arriveAt('Home');
});

test.each([
  ['MGM', undefined],
  ['Home', { screen: 'MyExchanges' }],
])('a visitor on "%s" %j is asked to sign in, and finds the home behind that', async (name, params) => {
  await startOwnApp();
  await act(async () => navigate(name, params));
  await arriveAt('Welcome');
  await act(pressBack);
  await arriveAt('Home');
});

test('the bag stands above the tabs, once there is something in it', async () => {
  await openOwnApp('MyAccount');
  await act(pressBack);
  await tab('Início');
  expect(screen.queryByText(/^Sacola/)).toBeNull();
  const items = [{ commerceItemId: '1' } as CartItem];
  await act(async () => dispatch(loadItemsBagSuccess({ items, zoltSaleAmount: 1000, numberOfItems: 1 })));
  expect(screen.getByText('Total 1.000 zolt')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Sacola 1'));
  await arriveAt('Bag');
});

test.each([
  ['product/123', 'ProductDetail', { id: '123' }],
  ['categories/mercado', 'Search', { rootCategory: 'mercado' }],
  ['vouchers', 'MyExchanges', undefined],
])('the link %s opens %s', (path, name, params) => {
  const [route] = getStateFromPath(path, linkingConfig)?.routes ?? [];
  expect(route?.state?.routes[0] ?? route).toMatchObject(params ? { name, params } : { name });
});
