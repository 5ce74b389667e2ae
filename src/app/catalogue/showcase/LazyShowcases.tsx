import { later } from '~/app/components/later';
import { Container } from '~/app/core/container';

const load = () => import('.');

/** The showcases for the first screen, whose start doesn't wait for their code. */
export const Showcases = later(() => load().then(module => module.Showcases));

/** Fetches the code of the showcases and asks for their products before they are drawn. */
export function prepareShowcases(): void {
  Showcases.prepare().catch(() => {});
  load().then(
    ({ ProductsProvider }) => Container.get(ProductsProvider),
    () => {},
  );
}
