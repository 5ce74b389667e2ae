import { View } from 'react-native';
import { later } from '~/app/components/later';

export const BUY_PBM_HEIGHT = 340;

/** The laboratories' programmes. Their code comes when the section is near. */
export const BuyPbm = later(
  () => import('~/app/laboratory/shared').then(module => module.HomeProgrammes),
  <View style={{ height: BUY_PBM_HEIGHT }} />,
);
