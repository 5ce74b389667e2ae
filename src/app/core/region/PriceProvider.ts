import { Container } from '../container';
import { forgetAnswers, onReturnOrOnline, type QueryVariables, query } from '../graphql';
import { type DeviceLocation, LocationProvider } from '../location';
import { captureException } from '../logging';
import { StateContainer } from '../StateContainer';
import { UserProvider } from '../session';
import { LocalDataSource } from '../storage';
import { PlaceProvider } from './PlaceProvider';

/** The branch whose prices hold for the customer, and the stock that serves them. */
export type BranchStockPair = NonNullable<
  QueryVariables<'list-showcase'>['branchIdBranchStockIdWhenUserOpenApp']
>;

const LAST_REGION = 'priceStore-lastRegion';

interface LastRegion {
  /** The shopping session that the back end remembers it for. */
  sessionId: string;
  pair: BranchStockPair;
}

/** In milliseconds. */
const PATIENCE = 2000;

type Place = QueryVariables<'branch-id-branch-stock-id-latitude-longitude'>['latitudeLongitude'];

/** The back end remembers the region of each session, so it has to hear every question. */
const options = { fetchPolicy: 'no-cache' } as const;

interface PriceState {
  branchIdBranchStockIdWhenUserOpenApp: BranchStockPair | null;
  /** The customer's region is being looked up: prices may still be another one's. */
  isRegionPending: boolean;
  /** The number of the benefit card whose prices the customer gets. */
  benefitCard?: number;
}

/**
 * The region whose prices and stock hold. It is that of the place which the customer has chosen; without one, the
 * device's position decides, and where it may not be known, the customer's address. Whatever asks for prices or stock
 * sends the pair, and asks again when it changes.
 */
export class PriceProvider extends StateContainer<PriceState> {
  state: PriceState = { branchIdBranchStockIdWhenUserOpenApp: null, isRegionPending: false };
  private readonly place = Container.get(PlaceProvider);
  private readonly store = Container.get(LocalDataSource);
  private readonly regionListeners: (() => unknown)[] = [];
  private isSettled = false;
  /** The last search for the region; what an earlier one finds doesn't count. */
  private search?: object;
  private isSearching = false;
  /** The back end could not be asked for the region. */
  private hasFailed = false;
  /** What the back end was asked last, which it remembers for the session. */
  private asked?: { key: string; pair: Promise<BranchStockPair | null | undefined> };

  constructor() {
    super();
    this.place.subscribe(() => {
      if (this.search) void this.getUserLocation();
    });
    onReturnOrOnline(this.findAgain);
  }

  /** Looks for the region once more when it could not be asked for. */
  findAgain = (): void => {
    if (this.hasFailed) void this.getUserLocation();
  };

  /** Hears when the region is found, or known not to be, and when it changes. Whoever comes later hears at once. */
  onBranchIdStockIdChange(listener: () => unknown): void {
    this.regionListeners.push(listener);
    if (this.isSettled) listener();
  }

  /** Hears of each other region or benefit card, until the function that it gives is called. */
  followPrices(listener: () => unknown): () => void {
    let last = this.getPriceKey();
    return this.subscribe(() => {
      const key = this.getPriceKey();
      if (key === last) return;
      last = key;
      listener();
    });
  }

  /** Ends when no search for the region is under way, and after a while at the latest: some devices are slow to say. */
  whenSettled(): Promise<void> {
    return this.when(() => !this.isSearching, PATIENCE);
  }

  /** Ends when the back end isn't being asked for the region. That question has a time limit of its own. */
  whenAnswered(): Promise<void> {
    return this.when(() => !this.state.isRegionPending);
  }

  private when(isReached: () => boolean, patience?: number): Promise<void> {
    return new Promise(resolve => {
      const end = () => {
        stop();
        resolve();
      };
      const check = () => {
        if (isReached()) end();
      };
      const stop = this.subscribe(check);
      if (patience) setTimeout(end, patience);
      check();
    });
  }

  /** Whether the region has been found, or known not to be. */
  isKnown(): boolean {
    return this.isSettled && !this.isSearching;
  }

  /**
   * While the region is being looked for, the one of the last start: most customers are where they were. What is asked for
   * it counts only when it turns out to be the right one.
   */
  async guessRegion(): Promise<BranchStockPair | undefined> {
    const session = Container.get(UserProvider);
    await session.restored;
    const last = await this.store.get<LastRegion>(LAST_REGION);
    const isGuess = !this.isKnown() && last?.sessionId === (await session.getSessionId());
    return isGuess ? last?.pair : undefined;
  }

  /** Tells prices of one region and benefit card from others. */
  getPriceKey(): string {
    const { branchIdBranchStockIdWhenUserOpenApp, benefitCard } = this.state;
    return JSON.stringify([branchIdBranchStockIdWhenUserOpenApp, benefitCard]);
  }

  /** Everybody who shows prices asks for those of the card, or without one for the ordinary ones. */
  setBenefitCard(benefitCard?: number): void {
    if (benefitCard === this.state.benefitCard) return;
    forgetAnswers();
    this.setState({ benefitCard });
    this.remember().catch(captureException);
    if (this.isSettled) for (const listener of this.regionListeners) listener();
  }

  /** Finds the region, and from then on every other one that the customer moves to. */
  async getUserLocation(): Promise<void> {
    const search = {};
    this.search = search;
    this.isSearching = true;
    this.hasFailed = false;
    this.setState({ isRegionPending: false });
    const { zipCode, isChosen } = this.place.state;
    if (zipCode && isChosen) return this.lookUp({ zipCode });
    const token = await Container.get(UserProvider).getTokenStorage();
    const { location } = await this.locate();
    if (search !== this.search) return;
    if (location) await this.getBranchIdByLatitudeLongitude(location.latitude, location.longitude);
    else if (token) await this.getBranchIdAndBranchStockIdByUserAddress();
    else if (zipCode) await this.lookUp({ zipCode });
    else this.settle();
  }

  getBranchIdByLatitudeLongitude(latitude: string, longitude: string): Promise<void> {
    return this.lookUp({ latitude, longitude });
  }

  /** The request chain says who asks: a token read before may have been renewed meanwhile. */
  getBranchIdAndBranchStockIdByUserAddress(): Promise<void> {
    return this.take(async () => {
      this.asked = undefined;
      const answer = await query('branch-id-branch-stock-id-user-address', {}, options);
      return answer.error ? undefined : answer.data.branchIdBranchStockIdByUserAddress;
    });
  }

  private lookUp(latitudeLongitude: Place): Promise<void> {
    return this.take(() => {
      const { sessionId } = Container.get(UserProvider).state;
      const key = JSON.stringify([sessionId, latitudeLongitude]);
      if (this.asked?.key !== key) this.asked = { key, pair: this.ask(latitudeLongitude) };
      return this.asked.pair;
    });
  }

  private async ask(latitudeLongitude: Place): Promise<BranchStockPair | null | undefined> {
    const name = 'branch-id-branch-stock-id-latitude-longitude';
    const answer = await query(name, { latitudeLongitude }, options);
    if (!answer.error) return answer.data.branchIdBranchStockIdByLatitudeLongitude;
    this.asked = undefined;
    return undefined;
  }

  private async take(find: () => Promise<BranchStockPair | null | undefined>): Promise<void> {
    const { search } = this;
    this.setState({ isRegionPending: true });
    const pair = await find();
    if (search !== this.search) return;
    this.hasFailed = pair === undefined;
    this.settle(pair);
  }

  private async locate(): Promise<Partial<DeviceLocation>> {
    try {
      return await Container.get(LocationProvider).getLocation(false, 6);
    } catch (error) {
      captureException(error);
      return {};
    }
  }

  /** A region that can't be found leaves none: the last one's prices don't hold here. */
  private settle(pair: BranchStockPair | null = null): void {
    const { branchIdBranchStockIdWhenUserOpenApp: last } = this.state;
    const isSame = pair?.branchId === last?.branchId && pair?.branchStockId === last?.branchStockId;
    const wasSettled = this.isSettled;
    this.isSettled = true;
    this.isSearching = false;
    this.setState({ branchIdBranchStockIdWhenUserOpenApp: isSame ? last : pair, isRegionPending: false });
    this.remember().catch(captureException);
    if (isSame && wasSettled) return;
    for (const listener of this.regionListeners) listener();
  }

  /** Nothing with a benefit card, whose prices the next start gets only once the card is known again. */
  private async remember(): Promise<void> {
    const sessionId = await Container.get(UserProvider).getSessionId();
    const { branchIdBranchStockIdWhenUserOpenApp: pair, benefitCard } = this.state;
    const last: LastRegion | null = sessionId && pair && !benefitCard ? { sessionId, pair } : null;
    await this.store.set(LAST_REGION, last);
  }
}
