import { lazy, Suspense } from 'react';
import { View } from 'react-native';

const BuyPbmComponent = lazy(() =>
  import('~/app/laboratory/shared').then(module => ({ default: module.BuyPbmComponent })),
);

/** The card of the laboratories' programmes. Its code comes when the card is near. */
export const BuyPbm = () => (
  <Suspense fallback={<View style={{ height: 222 }} />}>
    <BuyPbmComponent />
  </Suspense>
);
