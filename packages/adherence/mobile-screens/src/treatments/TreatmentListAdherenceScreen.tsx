import { Frame, useRefInject, Waiting } from '@zq-bc/ports';
import { FlatList, StyleSheet } from 'react-native';
import { Header } from '../widgets/Header';
import { useEvents } from '../widgets/useEvents';
import { useToldState } from '../widgets/useFlashMessage';
import { TreatmentItem } from './TreatmentItem';
import { TreatmentsHeader } from './TreatmentsHeader';

/** All treatments of the customer, page by page. */
export function TreatmentListAdherenceScreen() {
  const controller = useRefInject('TreatmentListAdherenceController');
  const navigation = useRefInject('ScreenNavHook');
  const closePage = navigation.useClosePage();
  const [{ loading, treatments: page }, flashMessage] = useToldState(controller);
  const send = useEvents('TreatmentList');
  navigation.useFocusEffect(() => void controller.loadTratmentList(), []);

  const { limit, offset, pages } = page.metadata;
  const loadMore = () => {
    const next = offset + limit;
    if (loading === 'loaded' && next < limit * pages) void controller.loadTratmentListMore(next);
  };
  const goBack = () => {
    send('BackNavigate');
    closePage();
  };
  return (
    <Frame isWhole notice={flashMessage} header={<Header title="+ Sorvexa" onBackPress={goBack} />}>
      {loading === 'initial' || loading === 'loading' ? (
        <Waiting style={styles.waiting} />
      ) : (
        <FlatList
          data={page.treatments}
          keyExtractor={({ id }) => id}
          contentContainerStyle={styles.list}
          showsVerticalScrollIndicator={false}
          ListHeaderComponent={<TreatmentsHeader canShowIcon total={page.total_member_medication} />}
          ListFooterComponent={loading === 'loading-more' ? <Waiting /> : undefined}
          refreshing={loading === 'loading-refresh'}
          onRefresh={() => void controller.loadRefreshList()}
          onEndReached={loadMore}
          renderItem={({ item }) => (
            <TreatmentItem
              treatment={item}
              handlePress={(treatment, medication) => {
                send('TreatmentDetail');
                controller.goToTreatmentDetail(treatment, medication);
              }}
              handlePressRegister={id => {
                send('AddMedication');
                controller.goToAddMedication(id);
              }}
              goToReminderRegister={(id, medication) => controller.goToReminderRegister(id, medication)}
            />
          )}
        />
      )}
    </Frame>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
  list: { gap: 16, padding: 16, paddingTop: 24 },
});
