import { Button, ListItem, useLargeText } from '@zq-bc/design-system';
import { BrandText, Loaded, type RouteParams, Rows, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { HealthHubStore, StoreSearch, TimeSchedule } from '@zq-bc-healthhub/business-impl/contracts';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Choice } from '../widgets/Choice';
import { Step } from '../widgets/Step';
import { StepHeader } from '../widgets/StepHeader';
import { StoreHours } from './StoreHours';
import { StoreSearchFields } from './StoreSearchFields';

const methods = [
  { method: 'registeredAddress', label: 'Endereço cadastrado', iconName: 'zqicon-map-variant' },
  { method: 'geoLocation', label: 'Minha localização', iconName: 'zqicon-location' },
  { method: 'search', label: 'Buscar loja', iconName: 'zqicon-search' },
  { method: 'recent', label: 'Lojas recentes', iconName: 'zqicon-star-outline' },
] as const;

const withFirst = (stores: readonly HealthHubStore[], firstId?: string) => [
  ...stores.filter(({ id }) => id === firstId),
  ...stores.filter(({ id }) => id !== firstId),
];

interface ChosenHours {
  storeId?: string;
  picked: readonly TimeSchedule[];
}

/** Step four: in which store, and at what hour for each person. */
export function StoreSelectionScreen({ route }: ScreenProps<RouteParams<'healthhub/appointment-details'>>) {
  const controller = useRefInject('NewAppointmentStoreSelectionController');
  const map = useRefInject('AddressMapController');
  const { scheduleDate, appointmentQuantity } = controller.getSavedAppointment();
  const isLarge = useLargeText();
  const [search, setSearch] = useState<StoreSearch>({ method: 'registeredAddress' });
  const [{ storeId, picked }, setChoice] = useState<ChosenHours>({ picked: [] });
  /** Stands first in the list. */
  const [onMapId, setOnMapId] = useState<string>();

  const choose = (id?: string) => {
    if (id !== storeId) setChoice({ storeId: id, picked: [] });
  };
  const look = (wanted: StoreSearch) => {
    choose(undefined);
    setSearch(wanted);
  };
  // The map leads back with the store that was chosen there.
  const [opened, setOpened] = useState(route.params);
  if (opened !== route.params) {
    setOpened(route.params);
    const { selectedOnMapStoreId } = route.params;
    if (selectedOnMapStoreId) {
      choose(selectedOnMapStoreId);
      setOnMapId(selectedOnMapStoreId);
    }
  }

  const [stores, setStores] = useState<readonly HealthHubStore[]>([]);
  const load = async () => {
    const found = await controller.getStores(search);
    setStores(found);
    return found;
  };
  const store = stores.find(({ id }) => id === storeId);
  const isReady = store && picked.length === appointmentQuantity;
  return (
    <Step
      controller={controller}
      next={{ disabled: !isReady, onPress: () => store && controller.onProceed(store, picked) }}
    >
      <StepHeader step={4} title="Loja e horário" subtitle={scheduleDate?.dateFormat} />
      <BrandText isHeading size={18}>
        Como você quer encontrar a loja?
      </BrandText>
      <View role="radiogroup" style={styles.methods}>
        {methods.map(({ method, ...texts }) => (
          <Choice
            key={method}
            {...texts}
            isChosen={method === search.method}
            style={[styles.method, isLarge && styles.whole]}
            onPress={() => look({ method })}
          />
        ))}
      </View>
      {search.method === 'search' && (
        <StoreSearchFields onSearch={text => look({ method: 'search', text })} />
      )}
      {(search.method !== 'search' || search.text) && (
        <Loaded
          key={JSON.stringify(search)}
          load={load}
          empty="Nenhuma loja foi localizada, tente novamente com outro filtro"
        >
          {found => (
            <View>
              <View style={styles.map}>
                <Button
                  styleType="ghost"
                  iconName="zqicon-map-variant"
                  label="Ver no mapa"
                  onPress={() => found[0] && map.goToMap(store ?? found[0], found)}
                />
              </View>
              {withFirst(found, onMapId).map(({ id, name, address }) => (
                <Fragment key={id}>
                  <Rows>
                    <ListItem
                      label={name}
                      description={address}
                      radioProps={{ selected: id === storeId, onPress: () => choose(id) }}
                      onPress={() => choose(id)}
                    />
                  </Rows>
                  {id === storeId && (
                    <StoreHours
                      storeId={id}
                      picked={picked}
                      // The hours of the store before may come after another one was chosen.
                      onPick={change =>
                        setChoice(last =>
                          last.storeId === id ? { storeId: id, picked: change(last.picked) } : last,
                        )
                      }
                    />
                  )}
                </Fragment>
              ))}
            </View>
          )}
        </Loaded>
      )}
    </Step>
  );
}

const styles = StyleSheet.create({
  methods: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  method: { flexGrow: 1, flexBasis: 140, minHeight: 64, justifyContent: 'flex-start' },
  /** The button's own room stands out, so that its icon is in line with the rows. */
  map: { alignItems: 'flex-start', marginLeft: -16 },
  whole: { flexBasis: '100%' },
});
