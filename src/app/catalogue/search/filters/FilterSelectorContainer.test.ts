import { dataOf, query } from '~/app/core/graphql';
import { backend, startApp } from '~/testing';
import { FilterSelectorContainer } from './FilterSelectorContainer';
import type { Filter } from './filterModel';

const chosen = (selection: FilterSelectorContainer) =>
  selection.state.selectedFilters.map(({ label, values }) => [label, ...values.map(value => value.label)]);

let selection: FilterSelectorContainer;
let filters: readonly Filter[];
const idsOf = (group: string, position = 0) => {
  const filter = filters.find(({ label }) => label === group);
  return [filter?.id ?? '', filter?.values[position]?.id ?? ''] as const;
};

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await startApp();
  const answer = dataOf(await query('refresh-filters', { searchInput: { term: 'shampoo' } }));
  filters = answer.search?.filters ?? [];
  selection = new FilterSelectorContainer({ term: 'shampoo', filters });
});

test('choosing and clearing ask what the selection finds', async () => {
  await selection.toggleValue(...idsOf('Marca'));
  await selection.toggleValue(...idsOf('Marca', 1));
  await selection.toggleValue(...idsOf('Preço'));
  expect(chosen(selection).map(([group, ...values]) => [group, values.length])).toEqual([
    ['Marca', 2],
    ['Preço', 1],
  ]);
  const narrowed = selection.state.totalItems ?? 0;
  await selection.handleResetFilter();
  expect(chosen(selection)).toEqual([]);
  expect(selection.state.totalItems).toBeGreaterThan(narrowed);
  expect(filters.flatMap(({ values }) => values).some(({ applied }) => applied)).toBe(false);
});

test('a selection is counted among the products that the list keeps to', async () => {
  const scope = { programId: '1' };
  const answer = await query('refresh-filters', { searchInput: scope }, { fetchPolicy: 'no-cache' });
  filters = dataOf(answer).search?.filters ?? [];
  selection = new FilterSelectorContainer({ scope, filters });
  await selection.toggleValue(...idsOf('Marca'));
  expect(selection.state.totalItems).toBe(2);
});

/** Brands that make no shampoo. */
const brandsWith = (...applied: boolean[]): Filter[] => [
  {
    id: '1',
    label: 'Marca',
    values: ['8003', '8004'].map((id, index) => ({
      id,
      label: id,
      count: 1,
      applied: applied[index] ?? false,
    })),
  },
];
const countQuestions = () => backend.operations.filter(({ name }) => name === 'RefreshFilters').length;

test('a selection that finds nothing gives way to the one before', async () => {
  selection = new FilterSelectorContainer({ term: 'shampoo', filters: [...filters, ...brandsWith()] });
  await selection.toggleValue(...idsOf('Preço'));
  const before = selection.state;
  selection.setState({ filters: brandsWith() });
  await selection.toggleValue('1', '8003');
  expect(selection.state).toMatchObject({ totalItems: 0, modalVisible: true });
  await selection.handleDismissModal();
  expect(selection.state).toMatchObject({ totalItems: before.totalItems, modalVisible: false });
  expect(selection.state.selectedFilters).toEqual(before.selectedFilters);
});

test('two selections that find nothing don’t take turns for ever', async () => {
  selection = new FilterSelectorContainer({ term: 'shampoo', filters: brandsWith(true) });
  await selection.toggleValue('1', '8004');
  await selection.handleDismissModal();
  expect(selection.state.modalVisible).toBe(true);
  const asked = countQuestions();
  await selection.handleDismissModal();
  expect(selection.state.modalVisible).toBe(false);
  expect(countQuestions()).toBe(asked);
});

test('after a failure the next attempt clears the error', async () => {
  backend.misbehave({ operation: 'refresh-filters', kind: 'error' });
  await selection.toggleValue(...idsOf('Marca'));
  expect(selection.state.error).toBeDefined();
  await selection.handleRefreshFilter();
  expect(selection.state.error).toBeUndefined();
  expect(chosen(selection)).toHaveLength(1);
});
