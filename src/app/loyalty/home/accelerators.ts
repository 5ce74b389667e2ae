/*
 * Takes the accelerator's type from the query's answer and moves the first entry whose id is null
 * to the front. The others keep their order, and with no such entry the same array comes back.
 */
import type { QueryData } from '~/app/core/graphql';

export type Accelerator = QueryData<'get-zolt-new-accelerators'>['getNewAccelerators'][number];

/** The first without an id comes first. */
export function sortAccelerators(accelerators: readonly Accelerator[]): readonly Accelerator[] {
  const first = accelerators.find(({ id }) => id === null);
  return first ? [first, ...accelerators.filter(accelerator => accelerator !== first)] : accelerators;
}
