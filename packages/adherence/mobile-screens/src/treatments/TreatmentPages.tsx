import { Button } from '@zq-bc/design-system';
import { Loaded, Message, useRefInject, Waiting } from '@zq-bc/ports';
import type { Treatment, TreatmentListState } from '@zq-bc-adherence/business-impl/contracts';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { toLoad } from '../components/toLoad';

interface TreatmentPagesProps {
  /** The one of "TreatmentListAdherenceController", whose messages the screen shows. */
  state: TreatmentListState;
  header: ReactElement;
  children: (treatment: Treatment) => ReactElement;
}

/** All treatments of the customer, page by page; asked for anew each time that the screen comes to the front. */
export function TreatmentPages({ state, header, children }: TreatmentPagesProps) {
  const controller = useRefInject('TreatmentListAdherenceController');
  const navigation = useRefInject('ScreenNavHook');
  const navigator = useRefInject('Navigator');
  const { loading, errorMessage, treatments: page } = state;
  const load = () => void controller.loadTratmentList();
  navigation.useFocusEffect(load, []);

  const { limit, offset, pages } = page.metadata;
  const next = offset + limit;
  const hasMore = next < limit * pages;
  const handleLoadMore = () => {
    if (loading === 'loaded' && hasMore) void controller.loadTratmentListMore(next);
  };
  const handleRefresh = () => void controller.loadRefreshList();
  if (loading === 'initial' || loading === 'loading') return <Waiting style={styles.waiting} />;
  const empty = (
    <Message symbol="zqicon-pill" text="Você ainda não tem medicamentos no programa.">
      <Button
        fullWidth
        label="Adicionar tratamento"
        onPress={() => navigator.navigate('adherence/oneclick-zolt')}
      />
    </Message>
  );
  const inPlace = (
    <Loaded load={toLoad(page.treatments, { loading: false, errorMessage }, load)} empty={empty}>
      {() => null}
    </Loaded>
  );
  // Keeps its room while more is to come: a list whose end moves asks again at once for a page that failed.
  const isLoadingMore = loading === 'loading-more';
  const footer = (
    <View aria-hidden={!isLoadingMore} style={{ opacity: Number(isLoadingMore) }}>
      <Waiting />
    </View>
  );
  return (
    <FlatList
      data={page.treatments}
      keyExtractor={({ id }) => id}
      contentContainerStyle={styles.list}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={header}
      ListEmptyComponent={inPlace}
      ListFooterComponent={hasMore ? footer : undefined}
      refreshing={loading === 'loading-refresh'}
      onRefresh={handleRefresh}
      onEndReached={handleLoadMore}
      renderItem={({ item }) => children(item)}
    />
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
  list: { gap: 16, padding: 16, paddingTop: 24 },
});
