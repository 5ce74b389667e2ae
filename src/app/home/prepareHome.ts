import { prepareShowcases } from '~/app/catalogue';
import { askEarly } from '~/app/core/graphql';

/** Asks for what the first screen shows while its code still loads. */
export function prepareHome(): void {
  askEarly('list-category');
  prepareShowcases();
}
