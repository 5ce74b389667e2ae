import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import {
  BannerCarousel,
  BottomMenu,
  BrandCardCarousel,
  BrandCategoryCarousel,
  CatalogList,
  HeaderFilter,
  OrderByModal,
  PartnerCarousel,
  PartnerReaisCarousel,
  ProductCard,
  ProductItem,
  ProductRecommendations,
} from '@zq-bc/loyalty-app/src/kit';
import { AppProvider } from '@zq-bc/loyalty-app/src/providers/AppProvider';
import {
  CatalogContext,
  type CatalogProduct,
  useCatalog,
} from '@zq-bc/loyalty-app/src/providers/CatalogProvider';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { inKit } from './inKit';

const noop = () => undefined;
const Stack = createStackNavigator();

/** What reads the programme's data and leads on stands on a screen of its own. */
const OnScreen = ({ height, children }: { height: number; children: ReactNode }) => (
  <View style={{ height, marginHorizontal: -16 }}>
    <NavigationIndependentTree>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
          <Stack.Screen name="Example">{() => <AppProvider>{children}</AppProvider>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </View>
);

const picture = (fill: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 200"><rect width="320" height="200" fill="${fill}"/><circle cx="160" cy="100" r="60" fill="#fff"/></svg>`,
  )}`;

const names = [
  'Caneca térmica 400 ml',
  'Fone de ouvido sem fio com estojo de carga e cancelamento de ruído',
  'Voucher de R$ 50 para o jantar',
];
const samples: CatalogProduct[] = Array.from({ length: 30 }, (_, index) => ({
  repositoryId: `reward${index}`,
  displayName: names[index % names.length] ?? '',
  brand: 'Calmitov',
  category: 'Casa',
  availabilityStatus: index !== 3,
  primaryMediumImageURL: index === 2 ? null : picture('#D0AAFD'),
  minActivePrice: 12_000 + index,
  maxActivePrice: 15_000,
  ...(index === 1 && {
    zolt_initialDatePromotional: '2020-01-01',
    zolt_promotionalStampText: 'Só hoje',
  }),
  childSkus: [
    {
      repositoryId: `sku${index}`,
      displayName: '',
      listPrice: 15_000,
      salePrice: index % 2 ? 12_000 + index : null,
    },
  ],
}));

function Rewards({ children }: { children: ReactNode }) {
  const catalog = useCatalog();
  const shown = { ...catalog, catalogData: samples, lastRecNum: 12, totalNumRecs: 30 };
  return <CatalogContext value={shown}>{children}</CatalogContext>;
}

function Sort() {
  const [visible, setVisible] = useState(false);
  const [choice, setChoice] = useState('');
  return (
    <>
      <HeaderFilter
        filter="Filtrado (2)"
        orderBy={choice || undefined}
        filterOnPress={noop}
        orderByOnPress={() => setVisible(true)}
      />
      <OrderByModal
        visible={visible}
        onClose={chosen => {
          setChoice(chosen?.value ? chosen.name : '');
          setVisible(false);
        }}
      />
    </>
  );
}

const partners = [
  { name: 'calmitov', title: 'Calmitov', isOnlineAvailable: true },
  { name: 'pomar-doce', title: 'Pomar doce', isLumiroAvailable: true },
  { name: 'tellmark', title: 'Tellmark' },
  { name: 'vunn-bexo', title: 'Bexo' },
];

export const rewards = inKit({
  CatalogList: () => (
    <OnScreen height={900}>
      <Rewards>
        <CatalogList ListHeaderComponent={<Sort />} />
      </Rewards>
    </OnScreen>
  ),
  BannerCarousel: () => (
    <OnScreen height={330}>
      <BannerCarousel
        contentPage="catalog"
        banners={[
          { id: '1', title: 'Ofertas da semana', image: picture('#20B4FE'), searchlink: 'Catalog' },
          { id: '2', title: 'Sem figura', image: '' },
          { id: '3', title: 'Indique amigos', image: picture('#E20092') },
        ]}
      />
    </OnScreen>
  ),
  ProductRecommendations: () => (
    <OnScreen height={360}>
      <ProductRecommendations
        productData={{
          configuration: { displayCollectionName: 'Você também pode gostar', textButton: 'Ver mais prêmios' },
          products: samples.slice(0, 4).map(({ primaryMediumImageURL, ...reward }) => ({
            ...reward,
            id: reward.repositoryId,
            thumbImageURLs: primaryMediumImageURL ?? '',
          })),
        }}
      />
    </OnScreen>
  ),
  'ProductCard, ProductItem': () => (
    <View>
      <ProductCard name="Mochila" price={8000} oldPrice={9500} imageUrl={picture('#F2E27E')} />
      <ProductItem
        imgUrl={picture('#F2E27E')}
        seller="Calmitov"
        displayName="Fone de ouvido sem fio com estojo de carga e cancelamento de ruído"
        variantText="Cor: preto"
        quantity={2}
        amount={24_000}
        cash={12.5}
      />
    </View>
  ),
  Carousels: () => (
    <View style={{ gap: 24 }}>
      <BrandCardCarousel
        brandData={[
          { currency: 5, logoUrl: picture('#97DCFF') },
          { currency: 2, logoUrl: '' },
        ]}
        stylized
      />
      <BrandCategoryCarousel
        brandCategoryData={['Moda', 'Casa e decoração', 'Viagem', 'Livros'].map(name => ({
          name,
          icon: picture('#FAA5DC'),
        }))}
      />
      <PartnerCarousel partners={partners} />
      <PartnerReaisCarousel
        data={partners.map(partner => ({
          ...partner,
          zoltValueTitle: '5 zolt',
          zoltValueSubtitle: 'a cada R$ 20',
          maxZoltPerPurchase: partner.isOnlineAvailable ? 'Até 500 zolt por compra' : undefined,
        }))}
      />
    </View>
  ),
  BottomMenu: () => (
    <View role="tablist" style={{ flexDirection: 'row' }}>
      {(
        [
          ['Início', 'home'],
          ['Explorar', 'compass'],
          ['Trocas', 'exchange-alt'],
          ['Ler cupom', 'qrcode'],
          ['Ajuda', 'question-circle'],
        ] as const
      ).map(([text, icon], index) => (
        <View key={text} style={{ flex: 1 }}>
          <BottomMenu text={text} iconSource={icon} active={index === 0} onPress={noop} />
        </View>
      ))}
    </View>
  ),
});
