import type { Filter, FilterInput } from '~/app/data/graphql/operations.generated';

export type { Filter, FilterInput };

/** The groups with a chosen value, each with its chosen values alone. */
export const filterSelectedFilters = (filters: readonly Filter[]): Filter[] =>
  filters
    .map(filter => ({ ...filter, values: filter.values.filter(({ applied }) => applied) }))
    .filter(({ values }) => values.length > 0);

/** A selection as the back end takes it. */
export const convertFilterToFilterInput = (selection: readonly Filter[]): FilterInput[] =>
  selection.map(({ id, label, values }) => ({
    id,
    label,
    values: values.map(value => ({ id: value.id, label: value.label, applied: value.applied })),
  }));
