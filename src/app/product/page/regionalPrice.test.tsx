import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ProductProvider } from '~/app/catalogue/shared';
import { GlobalAddressProvider } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, query } from '~/app/core/graphql';
import { Localized } from '~/app/core/texts';
import { backend, renderApp, startApp } from '~/testing';

const benedita = { username: 'benedita@exemplo.com', password: 'benedita1' };
const operation = 'branch-id-branch-stock-id-latitude-longitude';

const moveTo = (zipCode: string) => act(() => Container.get(GlobalAddressProvider).setZipCode(zipCode));
const priceOf = async (sku: number) => {
  const cart = await act(() => Container.get(CartProvider).queryCart());
  return cart?.products.find(product => product.sku === sku)?.price?.label ?? '';
};

test("a product's page shows the price that the cart charges, however late the region is found", async () => {
  backend.misbehave({ operation, kind: 'late', delay: 500 });
  await renderApp({ customer: benedita, page: 'ProductDetailPage', params: { sku: 111203 } });
  const buy = await screen.findByText('Comprar');
  await fireEvent.press(buy);
  await waitFor(() => expect(Container.get(CartProvider).state.productQuantity).toBe(1));

  const charged = new Set<string>();
  for (const zipCode of ['', '40010-000', '70040-010']) {
    if (zipCode) await moveTo(zipCode);
    await act(() => new Promise(resolve => setTimeout(resolve, 700)));
    const price = await priceOf(111203);
    charged.add(price);
    // Ads and combos ask by the code alone.
    const [advertised] = await Container.get(ProductProvider).getProducts([111203]);
    expect(advertised?.price?.label).toBe(price);
    expect(screen.getAllByText(price)).not.toHaveLength(0);
  }
  expect(charged.size).toBe(3);
});

test("an activated offer lowers the page's price to what the cart charges", async () => {
  const lia = { username: 'lia@exemplo.com', password: 'lia12345' };
  await startApp({ customer: lia });
  const { search } = dataOf(await query('search', { searchInput: { zivoCode: '27_1103' } }));
  const sku = search?.products[0]?.sku ?? 0;
  const params = { sku, zivoCode: '27_1103' };
  await renderApp({ customer: lia, page: 'ProductDetailPage', params });
  await fireEvent.press(await screen.findByLabelText(/^Ativar oferta/));
  await fireEvent.press(await screen.findByLabelText(Localized.strings.productDetail.buyKit));
  await waitFor(() => expect(Container.get(CartProvider).state.productQuantity).toBe(3));
  expect(screen.getAllByText(await priceOf(sku))).not.toHaveLength(0);
});
