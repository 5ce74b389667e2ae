import { appendNew } from '@zq-bc/ports';
import { CAPITAL } from '@zq-bc-store/business-impl/contracts';
import { Container } from '~/app/core/container';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import type { QueryVariables } from '~/app/core/graphql';
import { LocationProvider, offerLocationSettings } from '~/app/core/location';
import { LiveQuery } from '~/app/core/query';
import { StateContainer } from '~/app/core/StateContainer';
import { StoreFiltersToGraphQLMapper } from '../filter/StoreFiltersToGraphQLMapper';
import type { FilterIds } from '../filter/storeFilters';
import type { Position, Store } from '../Store';

interface StoreListState {
  /** The submitted search text */
  query: string;
  userLocation?: Position;
  /** A place that the customer chose on the map; it goes before their own. */
  customLocation?: Position;
  /** Not known until the phone has answered for the first time */
  hasLocationPermission?: boolean;
  isLocating: boolean;
  filters: FilterIds;
  stores: readonly Store[];
  hasNextPage: boolean;
  /** A new list is on its way, not only its next page. */
  isSearching: boolean;
  loading: boolean;
  hasFailed: boolean;
}

const FRACTION_DIGITS = 6;
const toText = (degrees: number) => degrees.toFixed(FRACTION_DIGITS);
const toPosition = (latitude: number, longitude: number): Position => ({
  latitude: toText(latitude),
  longitude: toText(longitude),
});
const capital = toPosition(CAPITAL.latitude, CAPITAL.longitude);

/** The place searched around */
export const placeOf = ({ customLocation, userLocation, query }: StoreListState): Position | undefined =>
  customLocation ?? userLocation ?? (query ? capital : undefined);

/** The stores around a place, page by page. */
export class StoreListStore extends StateContainer<StoreListState> {
  state: StoreListState = {
    query: '',
    isLocating: false,
    filters: [],
    stores: [],
    hasNextPage: false,
    isSearching: false,
    loading: false,
    hasFailed: false,
  };
  private readonly anyStores = new LiveQuery('list-store', { fetchPolicy: 'no-cache' });
  private readonly flyerStores = new LiveQuery('list-store-with-flyers', { fetchPolicy: 'no-cache' });
  /** All pages of a list are asked with the same, its time too, so that they fit together. */
  private asked?: Omit<QueryVariables<'list-store'>, 'pagination'>;
  private page = 0;

  constructor(
    /** Only stores that have an offers flyer */
    readonly onlyFlyers = false,
  ) {
    super();
  }

  /** Finds out where the customer is, and lists the stores there unless they have chosen another place. */
  async locate(mayAsk: boolean): Promise<void> {
    if (this.state.isLocating) return;
    this.setState({ isLocating: true });
    const { location, hasChosenToActivateLocation } = await Container.get(LocationProvider)
      .getLocation(mayAsk, FRACTION_DIGITS)
      .catch(() => ({ location: undefined, hasChosenToActivateLocation: false }));
    this.setState({
      isLocating: false,
      hasLocationPermission: hasChosenToActivateLocation,
      userLocation: location ?? this.state.userLocation,
    });
    if (location && !this.state.customLocation) this.search();
  }

  /** Back in the app, perhaps from the settings where the location was switched on */
  handleReturn(): void {
    if (!this.state.userLocation) void this.locate(false);
  }

  readonly askForLocation = async (): Promise<void> => {
    await this.locate(true);
    if (!this.state.userLocation) offerLocationSettings();
  };

  readonly handleSubmit = (query: string): void => {
    this.setState({ query });
    this.search();
  };

  readonly updateFilters = (filters: FilterIds): void => {
    this.setState({ filters });
    this.search();
  };

  /** Lists the stores around a place on the map. A text would look for others elsewhere. */
  readonly refreshStores = (latitude: number, longitude: number): void => {
    this.setState({ customLocation: toPosition(latitude, longitude), query: '' });
    this.search();
  };

  readonly getNextPage = (): void => {
    if (this.state.hasNextPage && !this.state.loading) void this.load(this.page + 1);
  };

  readonly retry = (): void => void this.load(0);

  /** Begins a new list. */
  private search(): void {
    const location = placeOf(this.state);
    this.asked = location && {
      query: this.state.query,
      location: { latitude: location.latitude, longitude: location.longitude },
      filters: Container.get(StoreFiltersToGraphQLMapper).map(this.state.filters),
    };
    if (this.asked) void this.load(0);
    else this.setState({ stores: [], hasNextPage: false });
  }

  private async load(page: number): Promise<void> {
    if (!this.asked) return;
    this.setState({ loading: true, isSearching: page === 0, hasFailed: false });
    const variables = { ...this.asked, pagination: Container.get(PaginationToGraphQLMapper).map(page) };
    const answer = await this.ask(variables);
    if (!answer) return;

    const before = page > 0 ? this.state.stores : [];
    if ('error' in answer) {
      this.setState({ loading: false, isSearching: false, hasFailed: true, stores: before });
      return;
    }
    const pages = answer.list?.pagination;
    this.page = page;
    this.setState({
      loading: false,
      isSearching: false,
      stores: appendNew(before, answer.list?.stores ?? [], ({ id }) => id),
      hasNextPage: pages ? pages.page < pages.totalPages - 1 : false,
    });
  }

  private async ask(variables: QueryVariables<'list-store'>) {
    if (this.onlyFlyers) {
      const answer = await this.flyerStores.ask(variables);
      return answer?.error ? answer : answer && { list: answer.data.listStoreFlyers };
    }
    const answer = await this.anyStores.ask(variables);
    return answer?.error ? answer : answer && { list: answer.data.listStore };
  }
}
