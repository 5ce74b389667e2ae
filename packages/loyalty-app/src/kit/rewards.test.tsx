import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';
import { navigationRef } from '../core/navigation';
import { useCatalog } from '../providers/CatalogProvider';
import { useParams } from '../providers/ParamsProvider';
import { host, renderInProgramme, requests } from '../testing/programme';
import { Avatar } from './Avatar';
import { BannerCarousel } from './BannerCarousel';
import { CatalogList } from './CatalogList';
import { OrderByModal } from './OrderByModal';
import { ProductRecommendations } from './ProductRecommendations';

const Stack = createStackNavigator();
const Nothing = () => null;

/** Screens come once it is known who shows them. */
function Gate({ children }: { children: ReactNode }) {
  const { partner, analyticsZQFunction, storeParams } = useParams();
  useEffect(() => storeParams({ analyticsZQFunction: host.analyticsZQFunction }));
  return partner && analyticsZQFunction && children;
}

/** Draws a part of a screen, with the shop listening. */
const renderOnScreen = (part: ReactNode) =>
  renderInProgramme(
    <Gate>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="Example">{() => part}</Stack.Screen>
          <Stack.Screen name="Catalog" component={Nothing} />
          <Stack.Screen name="MyAccount" component={Nothing} />
          <Stack.Screen name="ProductDetail" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </Gate>,
  );

const told = (name: string) =>
  host.analyticsZQFunction.mock.calls.filter(([event]) => event === name).map(([, record]) => record);

function Catalogue() {
  const { getCatalog, catalogData, isLoadingCatalog } = useCatalog();
  useEffect(() => void getCatalog('search', 0, 12), [getCatalog]);
  return catalogData.length > 0 && <CatalogList loading={isLoadingCatalog} origin="explore" />;
}

test('the catalogue goes on page by page, and a reward opens with its first variant', async () => {
  await renderOnScreen(<Catalogue />);
  await screen.findByText(/^12 de \d+ produtos$/);
  await fireEvent.press(screen.getByTestId('btn Carregar mais'));
  await screen.findByText(/^24 de /);
  expect(requests.at(-1)?.asked).toContain('search?offset=12&limit=12');
  const [, second] = told('view_item_list');
  expect(Object.keys(second.items)).toEqual(Object.keys(second.items).map((_, index) => String(index)));
  expect(second.items['12'].index).toBe(12);

  const [card] = screen.getAllByLabelText(/Prêmio disponível/);
  if (card) await fireEvent.press(card);
  const [{ items }] = told('select_content');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ProductDetail',
    params: { id: items[0].item_id, skuRepositoryId: expect.any(String) },
  });
});

test('recommendations offer no sale that is none, and lead to a reward and to the catalogue', async () => {
  const reward = { displayName: 'Caneca', brand: 'VLO', thumbImageURLs: '' };
  const products = [
    { ...reward, id: 'same', minActivePrice: 2000, maxActivePrice: '2000' },
    { ...reward, id: 'none', minActivePrice: null, maxActivePrice: null },
    { ...reward, id: 'sale', minActivePrice: 1500, maxActivePrice: 2000 },
  ];
  const configuration = { displayCollectionName: 'Para você', textButton: 'Ver mais' };
  await renderOnScreen(
    <ProductRecommendations contentPage="pdp" productData={{ configuration, products }} />,
  );
  expect(
    screen.getAllByLabelText(/Prêmio/).map(card => card.props.accessibilityLabel.trim().split(/\s{2,}/)),
  ).toEqual([
    ['Prêmio disponível', 'Caneca', '2000 zolt', 'Página 1 de 2'],
    ['Prêmio disponível', 'Caneca', 'De 2000 zolt por 1500 zolt', 'Página 1 de 2'],
  ]);
  await fireEvent.press(screen.getByLabelText('Ver mais. Página 2 de 2'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Catalog',
    params: { contentEventCategory: 'página-detalhe-produto' },
  });
});

test('banners without a picture are reported but not shown', async () => {
  const banners = [
    { id: '1', title: 'Ofertas', image: 'https://a.example/1.png', searchlink: 'Catalog' },
    { id: '2', title: 'Sem figura', image: '' },
    { id: '3', title: 'Sem reward', image: 'https://a.example/3.png', searchlink: 'ProductDetail' },
  ];
  const { unmount } = await renderOnScreen(<BannerCarousel contentPage="catalog" banners={banners} />);
  expect(Object.keys(told('view_item_list')[0].promotions)).toEqual(['0', '1', '2']);
  await fireEvent(screen.getByTestId('pages'), 'layout', { nativeEvent: { layout: { width: 360 } } });
  const banner = screen.getByLabelText('Ofertas');
  expect(banner.props.accessibilityHint).toMatch(/Página 1 de 2$/);
  expect(screen.queryByLabelText('Sem reward')).toBeNull();
  expect(screen.queryByLabelText('próximo')).toBeNull();
  await waitFor(() => screen.getByLabelText('próximo'));
  await fireEvent.press(banner);
  expect(told('select_content')).toEqual([
    {
      screenName: '/zolt/trocar-zolt',
      promotions: { item_id: '1', item_name: 'Ofertas', creative_name: 'Catalog', creative_slots: '1' },
    },
  ]);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Catalog');
  await unmount();
});

test('one tap on the greeting is told once and opens the account', async () => {
  await renderOnScreen(<Avatar isTour />);
  await fireEvent.press(screen.getByText('Minha Conta Zolt'));
  expect(told('interaction')).toEqual([
    { eventCategory: 'pontos_zolt', eventAction: 'clicou', eventLabel: 'minha_conta' },
  ]);
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Example', 'MyAccount']);
});

test('the sort sheet tells a choice from a mere closing', async () => {
  const onClose = jest.fn();
  await renderOnScreen(<OrderByModal visible onClose={onClose} />);
  await fireEvent.press(screen.getByTestId('btn Fechar'));
  expect(onClose.mock.calls).toEqual([[]]);
  await fireEvent.press(screen.getByTestId('modalOrdenar Preço: Menor ao maior'));
  expect(onClose.mock.lastCall).toEqual([{ name: 'Preço: Menor ao maior', value: 'sku.activePrice|0' }]);
  expect(onClose).toHaveBeenCalledTimes(2);
});
