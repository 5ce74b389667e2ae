import { useLargeText } from '@zq-bc/design-system';
import { type ScreenProps, ScreenTitle, useMinute, useRefInject } from '@zq-bc/ports';
import { bookingNotices, type CardOption, hoursAt, keepFree } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Choice } from '../components/Choice';
import { Step } from '../components/Step';
import { StepHeader } from '../components/StepHeader';
import { type ChosenHours, FoundStores } from './FoundStores';
import { StoreSearchFields } from './StoreSearchFields';

interface Search {
  method: CardOption['method'];
  text?: string;
}

/** Step four: in which store, and at what hour for each person. */
export function StoreSelectionScreen({ route }: ScreenProps<'healthhub/appointment-details'>) {
  const controller = useRefInject('NewAppointmentStoreSelectionController');
  const map = useRefInject('AddressMapController');
  const { scheduleDate, serviceId, dateFormated, multiSchedules } = controller.getSavedAppointmentInfo();
  const isLarge = useLargeText();
  const [{ method, text = '' }, setSearch] = useState<Search>({ method: 'registeredAddress' });
  /** Of the picked hours some may be over meanwhile, or taken. */
  const [choice, setChoice] = useState<ChosenHours>({ hours: [], picked: [] });
  const { store } = choice;
  const day = { date: scheduleDate, timeSchedule: choice.hours };
  const hours = hoursAt(useMinute(), [day], scheduleDate);
  const picked = keepFree(choice.picked, hours);

  const choose = (chosen: ChosenHours['store']) => {
    if (chosen?.id !== store?.id) setChoice({ store: chosen, hours: [], picked: [] });
  };
  const look = (wanted: Search) => {
    choose(undefined);
    setSearch(wanted);
  };
  // The map leads back with the store that was chosen there.
  const [opened, setOpened] = useState(route.params);
  if (opened !== route.params) {
    setOpened(route.params);
    const { selectedOnMapStoreId } = route.params;
    if (selectedOnMapStoreId) choose(map.getStoresArray().find(({ id }) => id === selectedOnMapStoreId));
  }

  const find = {
    registeredAddress: () => controller.getStoresByRegisteredAddress(scheduleDate, serviceId),
    geoLocation: () => controller.getStoresByGeoLocation(scheduleDate, serviceId),
    search: () => controller.getStoresBySearch(scheduleDate, serviceId, text),
    recent: () => controller.getStoresByMostRecent(scheduleDate, serviceId),
  };
  const goOn = () => {
    if (!store) return;
    controller.setStoreSelection(store);
    controller.onProceed(store, picked);
  };
  return (
    <Step
      controller={controller}
      notice={picked.length < choice.picked.length ? { message: bookingNotices.hourGone } : undefined}
      next={{ disabled: !store || picked.length !== multiSchedules, onPress: goOn }}
    >
      <StepHeader step={4} title="Loja e horário" subtitle={dateFormated} />
      <ScreenTitle size={18}>Como você quer encontrar a loja?</ScreenTitle>
      <View role="radiogroup" style={styles.methods}>
        {controller.getCardOptions().map(option => (
          <Choice
            key={option.method}
            label={option.label}
            iconName={option.iconName}
            isChosen={option.method === method}
            style={[styles.method, isLarge && styles.whole]}
            onPress={() => look({ method: option.method })}
          />
        ))}
      </View>
      {method === 'search' && <StoreSearchFields onSearch={typed => look({ method, text: typed })} />}
      {(method !== 'search' || text !== '') && (
        <FoundStores
          key={`${method} ${text}`}
          find={find[method]}
          onMapId={opened.selectedOnMapStoreId}
          choice={{ store, hours, picked }}
          onChoose={choose}
          // The hours of the store before may come after another one was chosen.
          onChange={({ id }, change) =>
            setChoice(last => (last.store?.id === id ? { ...last, ...change } : last))
          }
        />
      )}
    </Step>
  );
}

const styles = StyleSheet.create({
  methods: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  method: { flexGrow: 1, flexBasis: 140, minHeight: 64, justifyContent: 'flex-start' },
  whole: { flexBasis: '100%' },
});
