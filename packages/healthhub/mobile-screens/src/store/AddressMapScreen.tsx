import { Button } from '@zq-bc/design-system';
import { BrandText, Frame, Message, type ScreenProps, useRefInject, Waiting } from '@zq-bc/ports';
import type { HealthHubStore } from '@zq-bc-healthhub/business-impl/contracts';
import { Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const toPlace = ({ id, value: name, latitude, longitude }: HealthHubStore) =>
  latitude === undefined || longitude === undefined ? [] : [{ id, name, latitude, longitude }];

/** Where a booking's store is, or all that one can be chosen of. */
export function AddressMapScreen({ route }: ScreenProps<'healthhub/address-map'>) {
  const controller = useRefInject('AddressMapController');
  const PlacesMap = useRefInject('PlacesMap');
  const { storeSelected, stores } = route.params;
  const [chosen, choose] = useState(storeSelected);
  const shown = stores ?? [storeSelected];
  const places = shown.flatMap(toPlace);
  return (
    <Frame isWhole>
      {places.length > 0 ? (
        <Suspense fallback={<Waiting style={styles.whole} />}>
          <PlacesMap
            places={places}
            chosenId={chosen.id}
            onPress={id => choose(shown.find(store => store.id === id) ?? chosen)}
          />
        </Suspense>
      ) : (
        <Message symbol="zqicon-map-variant" text="Não sabemos onde esta loja fica no mapa." />
      )}
      <View style={styles.store}>
        <BrandText isHeading>{chosen.value}</BrandText>
        <BrandText isQuiet>{[chosen.address, chosen.city].filter(Boolean).join('\n')}</BrandText>
        {stores && (
          <Button fullWidth label="Escolher esta loja" onPress={() => controller.goToPrevius(chosen.id)} />
        )}
      </View>
    </Frame>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  store: { gap: 8, padding: 16 },
});
