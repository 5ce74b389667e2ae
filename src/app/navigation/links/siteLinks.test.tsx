import { act, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Navigation, openAppLink, TAB_BAR } from '~/app/core/navigation';
import { openBrowserTab } from '~/platform/browserTab';
import { backend, renderApp } from '~/testing';

const pages = [
  ['www.calmitov.example/?w=dipirona', 'SearchResultsPage', { term: 'dipirona' }],
  ['www.calmitov.example/101001/dipirona-monoidratada', 'ProductDetailPage', { sku: '101001' }],
  ['www.calmitov.example/c/medicamentos', 'SearchResultsPage', { categoryId: 7967 }],
  ['www.calmitov.example/colecao/701', 'CollectionPage', { id: 701 }],
  ['www.calmitov.example/', 'NewHomePage', undefined],
  ['calmitov.onelink.example/dipirona', 'ProductDetailPage', { sku: '101001' }],
  ['app.calmitov.example/searchresults?campaignId=506', 'SearchResultsPage', { campaignId: '506' }],
  ['calmitov.onelink.example/collection?id=701', 'CollectionPage', { id: 701 }],
] as const;

jest.mock('~/platform/browserTab', () => ({ openBrowserTab: jest.fn(async () => {}) }));

it("opens the app's pages for addresses of the brand's site and of the attribution service", async () => {
  await renderApp();
  for (const [address, name, params] of pages) {
    await act(async () => openAppLink(`https://${address}`));
    await waitFor(() => expect(Navigation.ref?.getCurrentRoute()?.name).toBe(name));
    if (params) expect(Navigation.ref?.getCurrentRoute()?.params).toMatchObject(params);
    expect(Navigation.ref?.getRootState()?.routes[0]?.name).toBe(TAB_BAR);
  }

  // The site alone has this one.
  const { routes } = Navigation.ref?.getRootState() ?? {};
  const policy = 'https://www.calmitov.example/politica-de-privacidade';
  await act(async () => openAppLink(policy));
  await waitFor(() => expect(openBrowserTab).toHaveBeenCalledWith(policy));
  expect(Navigation.ref?.getRootState()?.routes).toEqual(routes);

  backend.misbehave({ operation: '/attribution/links', kind: 'lost' });
  await act(async () => openAppLink('https://calmitov.onelink.example/product?sku=103010'));
  await waitFor(() => expect(Navigation.ref?.getCurrentRoute()?.params).toMatchObject({ sku: '103010' }));
});

it("opens the browser over the home page for a start by what only the brand's site has", async () => {
  const policy = 'https://www.calmitov.example/politica-de-privacidade';
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce(policy);
  jest.mocked(openBrowserTab).mockClear();
  await renderApp();
  await waitFor(() => expect(openBrowserTab).toHaveBeenCalledWith(policy));
  expect(Navigation.ref?.getCurrentRoute()?.name).toBe('NewHomePage');
});
