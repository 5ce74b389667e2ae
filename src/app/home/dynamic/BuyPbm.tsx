import { lazy, Suspense } from 'react';
import { View } from 'react-native';

export const BUY_PBM_HEIGHT = 340;

const HomeProgrammes = lazy(() =>
  import('~/app/laboratory/shared').then(module => ({ default: module.HomeProgrammes })),
);

/** The laboratories' programmes. Their code comes when the section is near. */
export const BuyPbm = () => (
  <Suspense fallback={<View style={{ height: BUY_PBM_HEIGHT }} />}>
    <HomeProgrammes />
  </Suspense>
);
