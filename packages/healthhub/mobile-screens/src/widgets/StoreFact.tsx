import { Link } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import type { HealthHubStore } from '@zq-bc-healthhub/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { Fact } from './Fact';

interface StoreFactProps {
  store: HealthHubStore;
  /** Runs before the map opens. */
  onLeave?: () => void;
}

/** Where a booking takes place, with the way to it. */
export function StoreFact({ store, onLeave }: StoreFactProps) {
  const map = useRefInject('AddressMapController');
  const openMap = () => {
    onLeave?.();
    map.goToMap(store);
  };
  return (
    <Fact iconName="zqicon-location" title="Loja" lines={[store.name, store.address]}>
      <View style={styles.link}>
        <Link size="small" text="Ver no mapa" onPress={openMap} />
      </View>
    </Fact>
  );
}

/** Its own room stands out, so that its text is in line with the others. */
const styles = StyleSheet.create({ link: { marginLeft: -8 } });
