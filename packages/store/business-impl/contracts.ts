/*
 * Holds the types that the store screens and their implementations share. Store types are derived
 * from the generated endpoint types, so a change in the query shows up here as a type error or a
 * new field. Controllers publish a state and also call observers with named events; subscribe
 * takes either kind of listener. The module declaration at the end ties routes and injection names
 * to these types.
 */
import type { Followed, Listener } from '@zq-bc/ports';
import type { Endpoints, PaginationInput } from './endpoints.generated';

export * from './rules';

export type StoreListResult = Endpoints['StoreRepository.getStores']['data']['listStore'];
export type Store = StoreListResult['stores'][number];
export type Pagination = StoreListResult['pagination'];
/**
 * May be null, as in the query; opening checks must cope with a store without hours.
 */
export type Schedule = Store['schedule'];

export const StoreFilterId = {
  NOW_OPEN: 'openNow',
  OPEN_24H: 'open24h',
  OPEN_TODAY_24H: 'open24h',
  FARM_POP: 'farmPopular',
  PARKING: 'parking',
  WHATSAPP: 'whatsapp',
} as const;

/**
 * The union of the values, such as 'openNow', not of the keys, such as NOW_OPEN. Type and constant
 * can share a name because TypeScript keeps them apart.
 */
export type StoreFilterId = (typeof StoreFilterId)[keyof typeof StoreFilterId];

export interface StoreFilter {
  search?: string;
  filters?: readonly StoreFilterId[];
}

export interface StoreListObserver {
  /**
   * Comes before the request is sent, and only for a longer search text; a plain listing goes
   * without it.
   */
  OnSearch(): void;
  /**
   * Gets the stores of the page just fetched, while the state holds those of all pages so far.
   */
  onSuccess(stores: Store[], pagination: Pagination): void;
  onError(message: string): void;
}

/**
 * No stores and no failure means the first page is still awaited. A failure with stores means that
 * a further page did not come.
 */
export interface StoreListState {
  hasFailed: boolean;
  /** Of all pages so far; missing until the first one has come. */
  stores?: readonly Store[];
  /** After the page that came last. */
  pagination?: Pagination;
}

export interface StoreController extends Followed<StoreListState> {
  /** Gives nothing after a failure; the observer is told why. */
  getStores(
    latitude: number,
    longitude: number,
    storeFilter: StoreFilter,
    pagination: PaginationInput,
  ): Promise<StoreListResult | undefined>;
  /**
   * Accepts an observer with named methods or a plain listener for the state, and returns the
   * function that ends this subscription.
   */
  subscribe(observer: StoreListObserver | Listener<StoreListState>): () => void;
  unsubscribe(): void;
  navigateToFilter(params?: object): void;
  navigateToStoreDetail(store: Store): void;
}

export interface StoreContentObserver {
  onShowMapChange(value: boolean): void;
}

export interface StoreContentState {
  showMap: boolean;
}

export interface StoreContentController extends Followed<StoreContentState> {
  changeShowMap(value: boolean): void;
  subscribe(observer: StoreContentObserver | Listener<StoreContentState>): () => void;
  unsubscribe(): void;
}

export interface FilterObserver {
  onAdd(filters: StoreFilterId[]): void;
  onRemove(filters: StoreFilterId[]): void;
  onReset(): void;
}

export interface FilterState {
  /** Missing until the customer changes them. */
  filters?: StoreFilterId[];
}

export interface FilterController extends Followed<FilterState> {
  /**
   * The caller passes the current choice; the result is built from that list and not from the
   * controller's own state.
   */
  add(filters: readonly StoreFilterId[], id: StoreFilterId): void;
  remove(filters: readonly StoreFilterId[], id: StoreFilterId): void;
  reset(): void;
  navigateToStoreScreen(params: object): void;
  subscribe(observer: FilterObserver | Listener<FilterState>): () => void;
  unSubscribe(): void;
}

export interface StoreOpenRepository {
  /**
   * A fullTime of true is enough by itself. Otherwise the hours decide, and a missing schedule
   * means closed.
   */
  isStoreOpen(fullTime: boolean | null, schedule: Schedule): boolean;
}

export interface DetailController {
  getOpenStatus(fullTime: boolean | null, schedule: Schedule): boolean;
}

/**
 * Unlike the controller it always promises a result, so a failure has to arrive as a rejection,
 * which the controller catches.
 */
export interface StoreRepository {
  getStores(
    latitude: number,
    longitude: number,
    storeFilter: StoreFilter,
    pagination: PaginationInput,
  ): Promise<StoreListResult>;
}

/**
 * Merges into the interfaces of the ports package. This works only while the file is a module,
 * which its imports and exports make it.
 */
declare module '@zq-bc/ports' {
  interface Routes {
    'store/store-screen': { filters?: StoreFilterId[] };
    'store/filter-screen': { filters?: StoreFilterId[] };
    'store/detail-screen': { store: Store };
  }

  // The keys are the names passed to inject, so a renamed key must change at the registration and
  // at each use.
  interface Registrations {
    DetailController: DetailController;
    StoreController: StoreController;
    StoreContentController: StoreContentController;
    StoreScreenNavigator: { navigate(): void };
    FilterController: FilterController;
    StoreOpenRepository: StoreOpenRepository;
    StoreRepository: StoreRepository;
  }
}
