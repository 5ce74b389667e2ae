import { packageService } from '@zq-bc/ports';
import { Container } from '../container';
import { CustomerContainer } from '../customerState';
import { type Hooks, type QueryData, query } from '../graphql';
import { RemoteConfigService } from '../remote-config';
import { LocalDataSource } from '../storage';
import type { SelectedAddress } from './selectedAddress';

/** Remote config's switch of the feature. */
export const GLOBAL_ADDRESS_ENABLE = 'global_address_enable';
/** Where the plain store remembers that the address bar's hint was closed. */
export const GLOBAL_ADDRESS_TOOLTIP_DISPLAYED = 'global-address-tooltip-displayed';

interface GlobalAddressState {
  /** A page is about to look up a postal code whose address becomes the selection. */
  submitZipCode: boolean;
  isGlobalAddressEnabled: boolean;
  selectedAddress: SelectedAddress | null;
  isZipcodeAllowed: boolean;
}

interface AddressLookup extends Hooks<QueryData<'address-by-zipcode'>> {
  zipCode: string;
}

/** The delivery address that the customer chose for the whole app. The delivery package keeps it across starts. */
export class GlobalAddressProvider extends CustomerContainer<GlobalAddressState> {
  state: GlobalAddressState = {
    submitZipCode: false,
    isGlobalAddressEnabled: false,
    selectedAddress: null,
    isZipcodeAllowed: false,
  };
  private readonly store = Container.get(LocalDataSource);
  /** The postal code of the last question whether the feature is allowed; an earlier one's answer doesn't count. */
  private askedFor?: string;

  /** Reads the kept selection, once the feature packages have loaded. */
  async init(): Promise<void> {
    const selectedAddress = await packageService('DeliveryAddressController')?.getDeliveryAddress();
    this.setState({
      isGlobalAddressEnabled: Container.get(RemoteConfigService).getBoolean(GLOBAL_ADDRESS_ENABLE),
      selectedAddress: (selectedAddress as SelectedAddress | null) ?? null,
    });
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
    this.setState({ selectedAddress: { ...address }, submitZipCode: false });
    await packageService('DeliveryAddressController')?.setDeliveryAddress(address);
  }

  async clearGlobalAddress(): Promise<void> {
    this.setState({ selectedAddress: null, submitZipCode: false });
    await packageService('DeliveryAddressController')?.setDeliveryAddress(null);
  }

  async changeDefaultAddress(isDefault: boolean): Promise<void> {
    const { selectedAddress } = this.state;
    if (!selectedAddress) return;
    this.setState({ selectedAddress: { ...selectedAddress, isDefault }, submitZipCode: false });
  }

  async checkHasZipcodeAllowed(zipcode: string): Promise<void> {
    this.askedFor = zipcode;
    const answer = await query('has-global-address-allowed', { zipcode }, { fetchPolicy: 'no-cache' });
    if (answer && this.askedFor === zipcode)
      this.setState({ isZipcodeAllowed: answer.hasGlobalAddressAllowed });
  }

  /** For customers who aren't logged in: without any range, the feature is allowed everywhere. */
  async getAllZipcodeRanges(): Promise<void> {
    this.askedFor = undefined;
    const answer = await query('get-all-zipcode-ranges-global-address');
    if (!answer || this.askedFor) return;
    this.setState({ isZipcodeAllowed: answer.getZipCodeRangesGlobalAddress?.length === 0 });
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
}
