import { Button } from '@zq-bc/design-system';
import { type Position, toMapPosition, useRefInject, Waiting } from '@zq-bc/ports';
import type { Store } from '@zq-bc-store/business-impl/contracts';
import { Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StoreSummary } from './StoreSummary';

interface StoresOnMapProps {
  stores: readonly Store[];
  position?: Position;
  onOpen: (store: Store) => void;
}

function toPlace({ id, name, location }: Store) {
  const position = toMapPosition(location);
  return position ? [{ id, name, ...position }] : [];
}

/** The stores as pins; the chosen one says more below the map. */
export function StoresOnMap({ stores, position, onOpen }: StoresOnMapProps) {
  const PlacesMap = useRefInject('PlacesMap');
  const [chosenId, choose] = useState<string>();
  const chosen = stores.find(({ id }) => id === chosenId) ?? stores[0];
  return (
    <View style={styles.whole}>
      <Suspense fallback={<Waiting style={styles.whole} />}>
        <PlacesMap
          places={stores.flatMap(toPlace)}
          chosenId={chosen?.id}
          userPosition={position}
          onPress={choose}
        />
      </Suspense>
      {chosen && (
        <View style={styles.chosen}>
          <StoreSummary store={chosen} />
          <Button fullWidth label="Ver loja" styleType="secondary" onPress={() => onOpen(chosen)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  chosen: { gap: 12, padding: 16 },
});
