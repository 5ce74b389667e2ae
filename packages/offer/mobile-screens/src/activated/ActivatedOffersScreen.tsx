import { Announced } from '@zq-bc/design-system';
import { BrandText, type ScreenProps, useLoaded, usePageGround, useRefInject, Waiting } from '@zq-bc/ports';
import { activatedOf, type Offer } from '@zq-bc-offer/business-impl/contracts';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Header } from '../components/Header';
import { testIds } from '../components/identifiers';
import { useShowProducts } from '../components/useShowProducts';
import { ConnectionErrorTryAgainComponent } from '../home/HomeContentFactory';
import { HomeOfferProvider } from '../home/HomeOfferProvider';
import { ActivatedOfferMultipleCardItem } from './ActivatedOfferMultipleCardItem';
import { SingleOfferItem } from './SingleOfferItem';

function EmptyOffersDisclaimerComponent() {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackground100');
  usePageGround(backgroundColor);
  return (
    <View style={[styles.empty, { backgroundColor }]}>
      <Announced>
        <BrandText isStrong size={20} style={styles.centred}>
          {'Sem ofertas ativas por\nenquanto!'}
        </BrandText>
      </Announced>
    </View>
  );
}

function ActivatedOffersComponent({ items }: { items: Offer[] }) {
  const theme = useRefInject('Theme');
  const analytics = useRefInject('OfferAnalyticsController');
  const openProducts = useShowProducts();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a visit counts once
  useEffect(() => analytics.onViewActivatedOffers(items), []);

  const seeProducts = async (offer: Offer) => {
    if (await openProducts(offer)) analytics.showProducts('ofertas_ativas');
  };
  const white = theme.get('colors.globalBackgroundWhite');
  const look = { backgroundColor: white, borderTopColor: theme.get('colors.globalBackground300') };
  return (
    <FlatList
      data={items}
      keyExtractor={({ code }) => String(code)}
      style={{ backgroundColor: white }}
      ListHeaderComponent={
        <View style={styles.heading}>
          <BrandText isHeading size={20} testID={testIds.activatedOffers.section.title}>
            Ofertas ativas
          </BrandText>
          <BrandText size={14} testID={testIds.activatedOffers.section.subtitle}>
            Confira as ofertas que você ativou e aproveite os descontos disponíveis
          </BrandText>
        </View>
      }
      renderItem={({ item }) => {
        const Item = item.images.length > 1 ? ActivatedOfferMultipleCardItem : SingleOfferItem;
        return (
          <View style={[styles.item, look]}>
            <Item data={item} onSeeProductPress={() => seeProducts(item)} />
          </View>
        );
      }}
    />
  );
}

const ActivatedOffersContentFactory = ({ offers }: { offers: Offer[] }) =>
  offers.length > 0 ? <ActivatedOffersComponent items={offers} /> : <EmptyOffersDisclaimerComponent />;

/** For whoever comes by a link, which brings no offers along. */
function LinkedOffers() {
  const home = useRefInject('OfferHomeController');
  const sections = useRefInject('OfferSectionRepository');
  const { data, error, retry } = useLoaded(async () => {
    const user = await home.getCurrentUser();
    const found = await sections.findSections(user?.token ?? '', user?.vucCode);
    return activatedOf(found.flatMap(({ offers }) => offers));
  });
  if (data) return <ActivatedOffersContentFactory offers={data} />;
  if (error !== undefined) return <ConnectionErrorTryAgainComponent onRetry={retry} />;
  return <Waiting style={styles.screen} />;
}

/** The offers that hold for the customer's next purchase. */
export const ActivatedOffersScreen = ({ route }: ScreenProps<'offer/activated-list'>) => (
  <HomeOfferProvider blackFridayFlag={false} header={<Header title="Ofertas ativas" showBackButton />}>
    {route.params?.offers ? <ActivatedOffersContentFactory offers={route.params.offers} /> : <LinkedOffers />}
  </HomeOfferProvider>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  centred: { textAlign: 'center' },
  heading: { gap: 4, padding: 16 },
  item: { padding: 16, borderTopWidth: 1 },
});
