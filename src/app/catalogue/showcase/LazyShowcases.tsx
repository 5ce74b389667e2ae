import { type ComponentType, lazy, Suspense } from 'react';

const LoadedShowcases = lazy<ComponentType>(() =>
  import('./Showcases').then(
    ({ Showcases }) => ({ default: Showcases }),
    () => ({ default: () => null }),
  ),
);

/** The showcases for the first screen, whose start doesn't wait for their code. */
export const Showcases = () => (
  <Suspense fallback={null}>
    <LoadedShowcases />
  </Suspense>
);
