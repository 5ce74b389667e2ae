import { Container } from '../container';
import { type QueryVariables, query } from '../graphql';
import { type DeviceLocation, LocationProvider } from '../location';
import { captureException } from '../logging';
import { StateContainer } from '../StateContainer';
import { UserProvider } from '../session';

/** The branch whose prices hold for the customer, and the stock that serves them. */
export type BranchStockPair = NonNullable<
  QueryVariables<'list-showcase'>['branchIdBranchStockIdWhenUserOpenApp']
>;

interface PriceState {
  branchIdBranchStockIdWhenUserOpenApp: BranchStockPair | null;
}

/** Finds the customer's region once a run. Whatever asks for prices or stock sends the pair that is known by then. */
export class PriceProvider extends StateContainer<PriceState> {
  state: PriceState = { branchIdBranchStockIdWhenUserOpenApp: null };
  private readonly regionListeners: (() => unknown)[] = [];
  private isSettled = false;

  /** Hears when the region is found, or known not to be. Whoever comes later hears at once. */
  onBranchIdStockIdChange(listener: () => unknown): void {
    this.regionListeners.push(listener);
    if (this.isSettled) listener();
  }

  /** The device's position decides; where it may not be known, the customer's address. */
  async getUserLocation(): Promise<void> {
    const token = await Container.get(UserProvider).getTokenStorage();
    const { location } = await this.locate();
    if (location) await this.getBranchIdByLatitudeLongitude(location.latitude, location.longitude);
    else if (token) await this.getBranchIdAndBranchStockIdByUserAddress();
    else this.settle();
  }

  async getBranchIdByLatitudeLongitude(latitude: string, longitude: string): Promise<void> {
    const latitudeLongitude = { latitude, longitude };
    const answer = await query('branch-id-branch-stock-id-latitude-longitude', { latitudeLongitude });
    this.settle(answer?.branchIdBranchStockIdByLatitudeLongitude);
  }

  /** The request chain says who asks: a token read before may have been renewed meanwhile. */
  async getBranchIdAndBranchStockIdByUserAddress(): Promise<void> {
    const answer = await query('branch-id-branch-stock-id-user-address');
    this.settle(answer?.branchIdBranchStockIdByUserAddress);
  }

  private async locate(): Promise<Partial<DeviceLocation>> {
    try {
      return await Container.get(LocationProvider).getLocation(false, 6);
    } catch (error) {
      captureException(error);
      return {};
    }
  }

  private settle(pair?: BranchStockPair | null): void {
    if (pair) this.setState({ branchIdBranchStockIdWhenUserOpenApp: pair });
    this.isSettled = true;
    for (const listener of this.regionListeners) listener();
  }
}
