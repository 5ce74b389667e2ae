import { act, waitFor } from '@testing-library/react-native';
import { Navigation, openAppLink, TAB_BAR } from '~/app/core/navigation';
import { renderApp } from '~/testing';

const pages = [
  ['?w=dipirona', 'SearchResultsPage', { term: 'dipirona' }],
  ['101001/dipirona-monoidratada', 'ProductDetailPage', { sku: '101001' }],
  ['c/medicamentos', 'SearchResultsPage', { categoryId: 7967 }],
  ['colecao/701', 'CollectionPage', { id: 701 }],
  ['quem-somos', 'NewHomePage', undefined],
] as const;

it("opens the app's pages for addresses of the brand's site, on the tab bar", async () => {
  await renderApp();
  for (const [address, name, params] of pages) {
    await act(async () => openAppLink(`https://www.calmitov.example/${address}`));
    await waitFor(() => expect(Navigation.ref?.getCurrentRoute()?.name).toBe(name));
    if (params) expect(Navigation.ref?.getCurrentRoute()?.params).toMatchObject(params);
    expect(Navigation.ref?.getRootState()?.routes[0]?.name).toBe(TAB_BAR);
  }
});
