import { type ComponentType, lazy, Suspense } from 'react';
import { Container } from '~/app/core/container';

const load = () => import('.');

const LoadedShowcases = lazy<ComponentType>(() =>
  load().then(
    ({ Showcases }) => ({ default: Showcases }),
    () => ({ default: () => null }),
  ),
);

/** Fetches the code of the showcases and asks for their products before they are drawn. */
export function prepareShowcases(): void {
  load().then(
    ({ ProductsProvider }) => Container.get(ProductsProvider),
    () => {},
  );
}

/** The showcases for the first screen, whose start doesn't wait for their code. */
export const Showcases = () => (
  <Suspense fallback={null}>
    <LoadedShowcases />
  </Suspense>
);
