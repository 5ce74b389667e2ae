import { navigate } from '../../core/navigation';
import { BagButtonMenu } from '../../shell/BagButtonMenu';

/** Leads to the bag, and tells it from where. */
export const BagButton = ({ origin }: { origin?: string }) => (
  <BagButtonMenu onPressIt={() => navigate('Bag', { origin })} />
);
