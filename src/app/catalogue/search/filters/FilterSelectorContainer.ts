import { Container } from '~/app/core/container';
import type { RequestFailure } from '~/app/core/graphql';
import { LiveQuery } from '~/app/core/query';
import { StateContainer } from '~/app/core/StateContainer';
import { SearchProvider } from '~/app/core/search';
import type { SearchInput } from '../results/loadResults';
import { toId } from '../results/toSearchInput';
import { filterEvents } from './filterEvents';
import {
  convertFilterToFilterInput,
  type Filter,
  type FilterInput,
  filterSelectedFilters,
} from './filterModel';

interface FilterSelection {
  loading: boolean;
  error?: RequestFailure;
  /** All groups that can narrow the search, with what is chosen. */
  filters?: readonly Filter[];
  /** How many products the selection finds; unknown until something was chosen. */
  totalItems?: number;
  selectedFilters: readonly Filter[];
  /** Whether the customer is to be told that the selection finds nothing. */
  modalVisible: boolean;
}

interface FilteredSearch {
  term?: string | null;
  categoryId?: number | string | null;
  scope?: SearchInput;
  filters?: readonly Filter[];
  onError?: (error: RequestFailure) => void;
}

/** Holds what a customer chooses on a filter page, and asks the back end after each choice what it finds. */
export class FilterSelectorContainer extends StateContainer<FilterSelection> {
  private previousSelectedFilters: readonly Filter[] = [];
  private isRestored = false;
  private readonly question = new LiveQuery('refresh-filters', { fetchPolicy: 'no-cache' });
  state: FilterSelection;

  constructor(private readonly search: FilteredSearch) {
    super();
    const { filters } = search;
    const selectedFilters = filterSelectedFilters(filters ?? []);
    this.state = { loading: false, filters, selectedFilters, modalVisible: false };
  }

  /** Chooses a value, or takes it back. */
  async toggleValue(filterId: string, valueId: string): Promise<void> {
    const filters = this.state.filters?.map(filter =>
      filter.id !== filterId
        ? filter
        : {
            ...filter,
            values: filter.values.map(value =>
              value.id === valueId ? { ...value, applied: !value.applied } : value,
            ),
          },
    );
    this.setState({ filters });
    await this.handleRefreshFilter();
  }

  async handleRefreshFilter(): Promise<void> {
    this.isRestored = false;
    await this.refreshFilter(convertFilterToFilterInput(filterSelectedFilters(this.state.filters ?? [])));
  }

  async handleResetFilter(): Promise<void> {
    filterEvents.cleared();
    this.isRestored = false;
    await this.refreshFilter([]);
  }

  /** Goes back to the selection before the one that found nothing; once, as that one may find nothing either. */
  async handleDismissModal(): Promise<void> {
    if (!this.state.modalVisible) return;
    this.setState({ modalVisible: false });
    if (this.isRestored) return;
    this.isRestored = true;
    await this.handleRestorePreviousFilters(this.previousSelectedFilters);
  }

  private async handleRestorePreviousFilters(selection: readonly Filter[]): Promise<void> {
    await this.refreshFilter(convertFilterToFilterInput(selection));
  }

  private async refreshFilter(filters: FilterInput[]): Promise<void> {
    const { term, categoryId, scope, onError } = this.search;
    const searchInput = { ...scope, term, categoryId: toId(categoryId), filters };
    this.setState({ loading: true, error: undefined });
    const answer = await this.question.ask({ searchInput });
    if (!answer) return;
    const { error } = answer;
    if (!answer.error)
      this.take(answer.data.search?.filters ?? [], answer.data.search?.pagination?.total ?? 0);
    this.setState({ loading: false, error });
    if (error) onError?.(error);
  }

  private take(filters: readonly Filter[], totalItems: number): void {
    Container.get(SearchProvider).setProductsLength(totalItems);
    this.previousSelectedFilters = this.state.selectedFilters;
    const selectedFilters = filterSelectedFilters(filters);
    this.setState({
      filters,
      totalItems,
      selectedFilters,
      modalVisible: totalItems === 0,
    });
  }
}
