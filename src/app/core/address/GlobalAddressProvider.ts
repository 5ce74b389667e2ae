import type { Registrations } from '@zq-bc/ports';
import { BoilerplateFlagProvider } from '../BoilerplateFlagProvider';
import { Container } from '../container';
import { CustomerContainer } from '../customerState';
import { isSameZipCode } from '../format';
import { type Hooks, type QueryData, query } from '../graphql';
import { captureException } from '../logging';
import { isOn } from '../remote-config';
import { LocalDataSource } from '../storage';
import { type SelectedAddress, SelectedAddressType } from './selectedAddress';

/** Remote config's switch of the feature. */
export const GLOBAL_ADDRESS_ENABLE = 'global_address_enable';
/** Where the plain store remembers that the address bar's hint was closed. */
export const GLOBAL_ADDRESS_TOOLTIP_DISPLAYED = 'global-address-tooltip-displayed';
/** What the selected address goes by. */
export const SELECTED_GLOBAL_ADDRESS = 'selected-global-address';

interface GlobalAddressState {
  isGlobalAddressEnabled: boolean;
  selectedAddress: SelectedAddress | null;
  /** The postal code that stands in for a selected address; empty when the customer wants none. */
  typedZipCode?: string;
  isZipcodeAllowed: boolean;
}

interface AddressLookup extends Hooks<QueryData<'address-by-zipcode'>> {
  zipCode: string;
}

type Keeper = Registrations['DeliveryAddressController'];

const ZIP_CODE = 'sessionStore-zipcode';

/**
 * Where the customer wants to be served, in their own words: a selected address or a typed postal code, whichever came
 * last. What follows from it for the app says `PlaceProvider`. The delivery package keeps the address across starts.
 */
export class GlobalAddressProvider extends CustomerContainer<GlobalAddressState> {
  state: GlobalAddressState = {
    // Without the packages, which keep the address, nothing is selected.
    isGlobalAddressEnabled: Container.get(BoilerplateFlagProvider).isEnabled && isOn(GLOBAL_ADDRESS_ENABLE),
    selectedAddress: null,
    typedZipCode: undefined,
    isZipcodeAllowed: false,
  };
  private readonly store = Container.get(LocalDataSource);
  /** Ends when the last run's postal code is back. */
  readonly restored = this.restore().catch(captureException);
  /** The delivery package, once it has loaded. */
  private keeper?: Keeper;
  /** The customer has had a say since the start, which holds against what was kept. */
  private isSaid = false;
  /** Something else speaks to the customer on the home page: the address bar's hint waits for their next visit. */
  isTooltipHeld = false;
  /** The postal code of the last question whether the feature is allowed; an earlier one's answer doesn't count. */
  private askedFor?: string;

  /** Takes the address that the delivery package has kept, unless something else was said since the start. */
  async init(keeper?: Keeper): Promise<void> {
    this.keeper = keeper;
    // Without its address the app starts as it does for a new customer.
    const kept = (await keeper?.getDeliveryAddress().catch(captureException)) as
      | SelectedAddress
      | null
      | undefined;
    await this.restored;
    this.setState({ isGlobalAddressEnabled: isOn(GLOBAL_ADDRESS_ENABLE) });
    const { selectedAddress, typedZipCode } = this.state;
    if (this.isSaid) await this.keep(selectedAddress)?.catch(captureException);
    else if (kept && (!typedZipCode || isSameZipCode(typedZipCode, kept.zipCode))) {
      this.setState({ selectedAddress: kept, typedZipCode: undefined });
    }
  }

  override reset(): Promise<void> {
    return this.clearGlobalAddress();
  }

  isGlobalAddressEnabled(): boolean {
    return this.state.isGlobalAddressEnabled;
  }

  isZipcodeAllowed(): boolean {
    return this.state.isZipcodeAllowed;
  }

  getSelectedAddress(): SelectedAddress | null {
    return this.state.selectedAddress;
  }

  async setSelectedAddress(address: SelectedAddress): Promise<void> {
    this.setState({ selectedAddress: { ...address }, typedZipCode: undefined });
    await this.remember(address.zipCode, address);
  }

  async clearGlobalAddress(): Promise<void> {
    this.setState({ selectedAddress: null, typedZipCode: undefined });
    await this.remember('', null);
  }

  /**
   * Takes a postal code that the customer gave, or an empty text. An address with another code is selected no longer;
   * that of the new one will be, where the feature is allowed.
   */
  async setZipCode(typedZipCode: string): Promise<void> {
    const { selectedAddress, isZipcodeAllowed } = this.state;
    if (selectedAddress && isSameZipCode(selectedAddress.zipCode, typedZipCode)) return;
    this.setState({ typedZipCode, selectedAddress: null });
    if (typedZipCode && isZipcodeAllowed) void this.selectAddressOf(typedZipCode);
    await this.remember(typedZipCode, null);
  }

  async changeDefaultAddress(isDefault: boolean): Promise<void> {
    const { selectedAddress } = this.state;
    if (!selectedAddress) return;
    this.setState({ selectedAddress: { ...selectedAddress, isDefault } });
  }

  /** Gives whether there was an answer, as does the next one. */
  async checkHasZipcodeAllowed(zipcode: string): Promise<boolean> {
    this.askedFor = zipcode;
    const answer = await query('has-global-address-allowed', { zipcode }, { fetchPolicy: 'no-cache' });
    if (answer.error) return false;
    if (this.askedFor === zipcode) this.setState({ isZipcodeAllowed: answer.data.hasGlobalAddressAllowed });
    return true;
  }

  /** For guests and customers without an address: without any range, the feature is allowed everywhere. */
  async getAllZipcodeRanges(): Promise<boolean> {
    this.askedFor = undefined;
    const answer = await query('get-all-zipcode-ranges-global-address');
    if (answer.error) return false;
    const { getZipCodeRangesGlobalAddress: ranges } = answer.data;
    if (!this.askedFor) this.setState({ isZipcodeAllowed: ranges?.length === 0 });
    return true;
  }

  async listAddressByZipCode({ zipCode, ...hooks }: AddressLookup): Promise<void> {
    await query('address-by-zipcode', { zipCode }, { fetchPolicy: 'no-cache', ...hooks });
  }

  getHasGlobalAddressTooltipDisplayed(): Promise<boolean | null> {
    return this.store.get<boolean>(GLOBAL_ADDRESS_TOOLTIP_DISPLAYED);
  }

  async setHasGlobalAddressTooltipDisplayed(isDisplayed: boolean): Promise<void> {
    await this.store.set(GLOBAL_ADDRESS_TOOLTIP_DISPLAYED, isDisplayed);
  }

  /** For the next start. The place counts already, also where the phone has no room for it. */
  private async remember(zipCode: string, address: SelectedAddress | null): Promise<void> {
    const kept = zipCode ? this.store.set(ZIP_CODE, zipCode) : this.store.remove(ZIP_CODE);
    await Promise.all([kept, this.keep(address)]).catch(captureException);
  }

  private keep(address: SelectedAddress | null): Promise<void> | undefined {
    this.isSaid = true;
    return this.keeper?.setDeliveryAddress(address);
  }

  private async selectAddressOf(zipCode: string): Promise<void> {
    const answer = await query('address-by-zipcode', { zipCode }, { fetchPolicy: 'no-cache' });
    // The code alone counts then.
    const found = answer.error ? undefined : answer.data.addressByZipCode;
    if (!found || this.state.typedZipCode !== zipCode) return;
    const { street: name, state } = found;
    const type = SelectedAddressType.ZIPCODE_SEARCH;
    await this.setSelectedAddress({ ...found, uf: found.uf || state, name, type }).catch(captureException);
  }

  private async restore(): Promise<void> {
    const stored = await this.store.get<string>(ZIP_CODE);
    const { selectedAddress, typedZipCode } = this.state;
    if (stored && !selectedAddress && typedZipCode === undefined) this.setState({ typedZipCode: stored });
  }
}
