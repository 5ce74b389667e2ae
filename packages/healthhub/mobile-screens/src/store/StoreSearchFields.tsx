import { SearchBar } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { noneFound } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegionField } from './RegionField';

/** Asks for a text, or for a region of those that have stores. */
export function StoreSearchFields({ onSearch }: { onSearch: (text: string) => void }) {
  const controller = useRefInject('NewAppointmentStoreSelectionController');
  const [{ state, city, district }, choose] = useState({ state: '', city: '', district: '' });
  const { serviceId } = controller.getSavedAppointmentInfo();
  const search = (text: string) => text.trim() && onSearch(text.trim());
  return (
    <View style={styles.fields}>
      <SearchBar
        label="Rua, bairro ou cidade"
        onSubmitEditing={({ nativeEvent }) => search(nativeEvent.text)}
      />
      <BrandText isQuiet size={14}>
        Ou escolha a região
      </BrandText>
      <View style={styles.row}>
        <View style={styles.state}>
          <RegionField
            label="Estado"
            value={state}
            load={() => controller.getStoresStates(serviceId)}
            empty={noneFound.storesStatesResults}
            onChange={value => choose({ state: value, city: '', district: '' })}
          />
        </View>
        <View style={styles.city}>
          <RegionField
            key={state}
            label="Cidade"
            value={city}
            disabled={!state}
            load={() => controller.getStoresCities(serviceId, state)}
            empty={noneFound.storesCitiesResults}
            onChange={value => {
              choose({ state, city: value, district: '' });
              search(`${value} ${state}`);
            }}
          />
        </View>
      </View>
      <RegionField
        key={`${state} ${city}`}
        label="Bairro"
        value={district}
        disabled={!city}
        load={() => controller.getStoresDistricts(serviceId, state, city)}
        empty={noneFound.storesDistrictsResults}
        onChange={value => {
          choose({ state, city, district: value });
          search(`${value} ${city} ${state}`);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  state: { flex: 1 },
  city: { flex: 2 },
});
