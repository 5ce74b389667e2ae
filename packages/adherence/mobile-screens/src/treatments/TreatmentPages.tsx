import { Button } from '@zq-bc/design-system';
import { useRefInject, Waiting } from '@zq-bc/ports';
import type { Treatment, TreatmentListState } from '@zq-bc-adherence/business-impl/contracts';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

interface TreatmentPagesProps {
  /** The one of "TreatmentListAdherenceController", whose messages the screen shows. */
  state: TreatmentListState;
  header: ReactElement;
  /** Stands in place of the treatments when there are none. */
  empty?: ReactElement;
  children: (treatment: Treatment) => ReactElement;
}

/** All treatments of the customer, page by page; asked for anew each time that the screen comes to the front. */
export function TreatmentPages({ state, header, empty, children }: TreatmentPagesProps) {
  const controller = useRefInject('TreatmentListAdherenceController');
  const navigation = useRefInject('ScreenNavHook');
  const { loading, errorMessage, treatments: page } = state;
  const load = () => void controller.loadTratmentList();
  navigation.useFocusEffect(load, []);

  const { limit, offset, pages } = page.metadata;
  const loadMore = () => {
    const next = offset + limit;
    if (loading === 'loaded' && next < limit * pages) void controller.loadTratmentListMore(next);
  };
  if (loading === 'initial' || loading === 'loading') return <Waiting style={styles.waiting} />;
  const retry = <Button fullWidth styleType="secondary" label="Tentar novamente" onPress={load} />;
  return (
    <FlatList
      data={page.treatments}
      keyExtractor={({ id }) => id}
      contentContainerStyle={styles.list}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={header}
      ListEmptyComponent={errorMessage ? retry : empty}
      ListFooterComponent={loading === 'loading-more' ? <Waiting /> : undefined}
      refreshing={loading === 'loading-refresh'}
      onRefresh={() => void controller.loadRefreshList()}
      onEndReached={loadMore}
      renderItem={({ item }) => children(item)}
    />
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
  list: { gap: 16, padding: 16, paddingTop: 24 },
});
