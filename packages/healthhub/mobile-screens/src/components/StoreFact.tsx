import { Link } from '@zq-bc/design-system';
import type { HealthHubStore } from '@zq-bc-healthhub/business-impl/contracts';
import { Fact } from './Fact';

interface StoreFactProps {
  store: HealthHubStore;
  onMapPress: () => void;
}

/** Where a booking takes place, with the way to it. */
export const StoreFact = ({ store: { value, address, city }, onMapPress }: StoreFactProps) => (
  <Fact iconName="zqicon-location" title="Loja" lines={[value, address, city]}>
    <Link size="small" text="Ver no mapa" onPress={onMapPress} />
  </Fact>
);
