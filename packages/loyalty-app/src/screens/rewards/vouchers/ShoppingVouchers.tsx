/*
 * Lists the partners that offer vouchers and opens the one tapped. The hook owns the products, the
 * paging and the flags; this screen asks for the first page on mount and for further ones as the
 * list nears its end. Failure, loading and emptiness each take the place of the list, while the
 * header stays. Only the pull-to-refresh spinner is kept here.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, View } from 'react-native';
import { ErrorApi } from '../../../kit/ErrorApi';
import { ErrorPrize } from '../../../kit/ErrorPrize';
import { Header } from '../../../kit/Header';
import { LoadingSticks } from '../../../kit/LoadingSticks';
import { Text } from '../../../kit/Text';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { useParams } from '../../../providers/ParamsProvider';
import type { ScreenProps } from '../../../routes/family';
import { ListItem } from './ListItem';
import { type GiftCard, useGiftCards } from './useGiftCards';

/** The partners whose vouchers can be had for points */
export function ShoppingVouchers({ navigation }: ScreenProps) {
  const { partner } = useParams();
  const { products, isFirstLoad, isLoadingMore, hasFailed, getProducts } = useGiftCards();
  const { trackScreenView, trackLogEvent, analyticsZQEvent, sanitize } = useAnalytics();
  const [isRefreshing, setIsRefreshing] = useState(false);
  // Can be called freely: getProducts returns at once when the page is already on its way or the
  // total has been reached. With 25 partners it asks at offsets 0, 10 and 20, then stops.
  const load = () => getProducts(partner);

  const begin = useEffectEvent(() => {
    void analyticsZQEvent('screenView', '/zolt/vale-compras');
    void trackScreenView('page-view', 'vale-compras');
    void load();
  });
  useEffect(() => begin(), []);

  // A failed request is caught inside getProducts, so the spinner is ended in that case too.
  const refresh = async () => {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  };

  const open = (card: GiftCard) => {
    void trackLogEvent('vale-compras', 'clique:card', card.brand);
    void analyticsZQEvent('interaction', {
      screenName: '/zolt/vale-compras',
      eventCategory: 'selecionar_parceiro',
      eventAction: 'clicou',
      eventLabel: sanitize(card.brand),
    });
    // The whole card travels as the route's parameters, which lets the next screen show name and
    // logo before its own request is answered.
    navigation.navigate('PartnerVouchers', card);
  };

  const renderContent = () => {
    // After a failed first page isFirstLoad is already false. The second condition covers the
    // retry, which would otherwise show the message for an empty list while the request runs.
    if (isFirstLoad || (isLoadingMore && products.length === 0)) return <LoadingSticks />;
    // A later page that fails also replaces the list. The products stay in the hook, so a
    // successful retry brings them back with the new page added.
    if (hasFailed)
      return (
        <ErrorApi
          hasButton
          title="Erro inesperado 😵"
          subtitle="Estamos com instabilidade em nossos sistemas da Zolt, tente carregar novamente."
          buttonTitle="Tentar novamente"
          buttonAction={() => void load()}
        />
      );
    if (products.length === 0) return <ErrorPrize label="Nenhum vale-compra disponível no momento" />;
    // The next page is asked for when the end is within half a visible length of the list, and the
    // footer shows the loading sign meanwhile.
    return (
      <FlatList
        data={products}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: 16 }}
        refreshing={isRefreshing}
        onRefresh={() => void refresh()}
        onEndReachedThreshold={0.5}
        onEndReached={() => void load()}
        ListHeaderComponent={
          <Text style={{ marginBottom: 16 }}>Escolha uma loja parceira para trocar zolt por vale-compra</Text>
        }
        ListFooterComponent={isLoadingMore ? <LoadingSticks /> : <View style={{ height: 80 }} />}
        renderItem={({ item }) => <ListItem data={item} onPress={() => open(item)} />}
      />
    );
  };

  return (
    <View style={{ flex: 1 }}>
      <Header
        titleCenter="Vale-compras"
        iconLeft={{ iconSource: 'chevron-left', onPress: navigation.goBack }}
      />
      {renderContent()}
    </View>
  );
}
