import { type ComponentType, lazy, Suspense } from 'react';

const LoadedHomeZivo = lazy<ComponentType>(() =>
  import('./HomeZivo').then(
    module => ({ default: module.HomeZivo }),
    () => ({ default: () => null }),
  ),
);

/** The home page's offers. Its start doesn't wait for their code. */
export const HomeZivo = () => (
  <Suspense fallback={null}>
    <LoadedHomeZivo />
  </Suspense>
);
