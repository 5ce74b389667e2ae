import { Button, ListItem } from '@zq-bc/design-system';
import { Loaded, Rows, useLoaded, useRefInject } from '@zq-bc/ports';
import { type HealthHubStore, noneFound } from '@zq-bc-healthhub/business-impl/contracts';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { StoreHours, type StoreHoursState } from './StoreHours';

export interface ChosenHours extends StoreHoursState {
  store?: HealthHubStore;
}

interface FoundStoresProps {
  find: () => Promise<readonly HealthHubStore[]>;
  /** Was chosen on the map, and stands first. */
  onMapId?: string;
  choice: ChosenHours;
  onChoose: (store: HealthHubStore) => void;
  onChange: (store: HealthHubStore, change: Partial<StoreHoursState>) => void;
}

/** The stores of a search, with the hours of the chosen one. */
export function FoundStores({ find, onMapId, choice, onChoose, onChange }: FoundStoresProps) {
  const map = useRefInject('AddressMapController');
  const permission = useRefInject('LocationPermission');
  const load = useLoaded(find);
  const isFirst = ({ id }: HealthHubStore) => id === onMapId;
  return (
    <>
      <Loaded load={load} empty={noneFound.storeSearchresults}>
        {found => (
          <View>
            <View style={styles.map}>
              <Button
                styleType="ghost"
                iconName="zqicon-map-variant"
                label="Ver no mapa"
                onPress={() => found[0] && map.goToMap(choice.store ?? found[0], found)}
              />
            </View>
            {[...found.filter(isFirst), ...found.filter(store => !isFirst(store))].map(store => {
              const selected = store.id === choice.store?.id;
              const choose = () => onChoose(store);
              return (
                <Fragment key={store.id}>
                  <Rows>
                    <ListItem
                      label={store.value}
                      description={[store.address, store.city].filter(Boolean).join('\n')}
                      radioProps={{ selected, onPress: choose }}
                      onPress={choose}
                    />
                  </Rows>
                  {selected && (
                    <StoreHours
                      storeId={store.id}
                      hours={choice.hours}
                      picked={choice.picked}
                      onChange={change => onChange(store, change)}
                    />
                  )}
                </Fragment>
              );
            })}
          </View>
        )}
      </Loaded>
      {load.error === noneFound.position && (
        <Button fullWidth label="Ativar localização" onPress={() => permission.enableLocation()} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  /** The button's own room stands out, so that its icon is in line with the rows. */
  map: { alignItems: 'flex-start', marginLeft: -16 },
});
