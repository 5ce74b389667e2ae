import type { AddressInput } from '@zq-bc-account/business-impl/contracts';
import { GlobalAddressProvider, SelectedAddressType } from '../address';
import { Container } from '../container';
import { cleanFormatPhone, isSameZipCode } from '../format';
import {
  type Answered,
  dataOf,
  type Hooks,
  type MutationData,
  mutate,
  mutateOrThrow,
  type QueryData,
  query,
  RequestCancelled,
  type RequestFailure,
} from '../graphql';
import { FlashMessageService, FlashMessageType, showError } from '../messages';
import { OwedWork } from '../owed';
import { PushNotificationService } from '../push';
import { Localized } from '../texts';
import { readCorrected } from './readCorrected';
import { SessionStore } from './SessionStore';
import { checkAddressIsFree } from './stillNeeded';
import type { Address } from './types';
import { setLastTime } from './userRefreshTimer';

declare module '../owed' {
  interface OwedWorks {
    'default-address': null;
    'phone-mobile': string;
  }
}

type OnStart = Hooks<unknown>['onStart'];
type OnError = Hooks<unknown>['onError'];

/** The customer's address book and account, as the back end keeps them. */
export abstract class CustomerRecords extends SessionStore {
  protected readonly selectedAddress = Container.get(GlobalAddressProvider);
  protected readonly push = Container.get(PushNotificationService);
  protected readonly owed = Container.get(OwedWork);
  private selecting?: { customer?: string; ends: Promise<boolean> };

  constructor() {
    super();
    this.owed.doBy('phone-mobile', phoneMobile =>
      mutateOrThrow('update-user', { user: { phoneMobile } }, { isQuiet: true }),
    );
    this.owed.doBy('default-address', async () => dataOf(await this.askForDefaultAddress(true)));
  }

  getAddresses(
    onSuccess?: Hooks<QueryData<'address'>>['onSuccess'],
    onError?: OnError,
  ): Promise<Answered<QueryData<'address'>>> {
    const variables = { token: this.getToken(), primaryAddressFirst: true };
    return query('address', variables, { fetchPolicy: 'network-only', onSuccess, onError });
  }

  async getUserAddress(): Promise<void> {
    await this.askForDefaultAddress();
  }

  private async askForDefaultAddress(isQuiet?: boolean): Promise<Answered<QueryData<'default-address'>>> {
    const take = this.awaitDefaultAddress();
    const answer = await query('default-address', undefined, { fetchPolicy: 'network-only', isQuiet });
    if (!answer.error) take(answer.data.defaultAddress);
    return answer;
  }

  /** Takes what is to be changed; the rest of the address stays as the back end has it. */
  async updateAddress(
    onStart: OnStart,
    onSuccess: Hooks<MutationData<'update-address'>>['onSuccess'],
    onError: ((error: Error) => unknown) | undefined,
    address: AddressInput,
    addressIdString: string,
  ): Promise<void> {
    onStart?.();
    const hooks = { onSuccess, onError };
    try {
      const corrected = await readCorrected(addressIdString, address);
      const variables = { addressId: null, addressIdString, address: corrected };
      await mutate('update-address', variables, { ...hooks, whenLost: 'repeat' });
    } catch (failure) {
      onError?.(failure as Error);
    }
  }

  /** The default address takes the place of a selected one that is removed. Fails with a `StillNeededError` for one that can't go. */
  async deleteAddress(
    onStart: OnStart,
    onSuccess: Hooks<MutationData<'remove-address'>>['onSuccess'],
    onError: ((error: Error) => unknown) | undefined,
    addressIdString: string,
  ): Promise<void> {
    onStart?.();
    try {
      await checkAddressIsFree(addressIdString);
    } catch (failure) {
      onError?.(failure as Error);
      return;
    }
    const variables = { addressId: null, addressIdString, enableCheckoutAddressEdit: true };
    const answer = await mutate('remove-address', variables, {
      ...{ onSuccess, onError },
      async whenLost(ask) {
        const { addresses } = await ask('address');
        return addresses.some(({ id }) => id === addressIdString) ? undefined : { removeAddress: true };
      },
    });
    const isSelected = String(this.selectedAddress.getSelectedAddress()?.id) === addressIdString;
    if (!answer || !isSelected) return;
    await this.selectedAddress.clearGlobalAddress();
    await this.setHasAddressDefault();
  }

  /**
   * Selects the customer's default address, where nothing is selected and the address may be. Gives whether the back end
   * has answered; a failure changes nothing.
   */
  setHasAddressDefault(): Promise<boolean> {
    const selection = { customer: this.getCustomerId(), ends: this.selectDefaultAddress() };
    const forget = () => {
      if (this.selecting === selection) this.selecting = undefined;
    };
    this.selecting = selection;
    selection.ends.then(forget, forget);
    return selection.ends;
  }

  /** Finds out whether the customer may choose where they are served, logged in or not. Gives whether there was an answer. */
  askForPlace(): Promise<boolean> {
    return this.state.user ? this.setHasAddressDefault() : this.selectedAddress.getAllZipcodeRanges();
  }

  /** Selects the default address, unless that is under way for this customer. */
  async ensureAddress(): Promise<void> {
    const { selecting } = this;
    if (selecting && selecting.customer === this.getCustomerId()) await selecting.ends;
    else await this.setHasAddressDefault();
  }

  private async selectDefaultAddress(): Promise<boolean> {
    const customer = this.getCustomerId();
    const take = this.awaitDefaultAddress();
    const answer = await this.getAddresses();
    if (answer.error) return false;
    const { addresses } = answer.data;
    if (!addresses) {
      this.selectedAddress.setState({ isZipcodeAllowed: false });
      return true;
    }
    const address = addresses.find(({ isDefault }) => isDefault);
    // That of the last start may have been deleted on another phone.
    if (customer && customer === this.getCustomerId()) take(address ?? addresses[0]);
    const isAnswered = await (address?.zipCode
      ? this.selectedAddress.checkHasZipcodeAllowed(address.zipCode)
      : this.selectedAddress.getAllZipcodeRanges());
    const { isZipcodeAllowed, selectedAddress, typedZipCode } = this.selectedAddress.state;
    const isElsewhere = typedZipCode !== undefined && !isSameZipCode(typedZipCode, address?.zipCode);
    const isOpen = isZipcodeAllowed && !selectedAddress && !isElsewhere;
    // Whether a place may be chosen is nobody's secret, so that answer comes also after a log-out.
    if (isOpen && customer === this.getCustomerId()) await this.setGlobalAddressDefault(address);
    return isAnswered;
  }

  async setGlobalAddressDefault(address?: Address | null): Promise<void> {
    if (!address) return;
    await this.selectedAddress.setSelectedAddress({ ...address, type: SelectedAddressType.USER_ADDRESS });
  }

  /** Fetches the customer anew. An answer that comes after a log-out is dropped on its way. */
  async updateVucCode(): Promise<void> {
    const answer = await query('user', undefined, { fetchPolicy: 'no-cache', errorPolicy: 'all' });
    if (answer.error) return;
    const { user } = answer.data;
    if (user?.vucCode) {
      this.push.setUserId(user.vucCode);
      this.setUserInfo(user);
      this.push.setUserLastLoginDate();
    }
    await setLastTime();
  }

  /** `onRemoved` ends the session, before the customer is told. */
  async removeAccount(onRemoved: () => unknown): Promise<void> {
    let isOver = false;
    const onError = ({ cause }: RequestFailure) => {
      isOver = cause instanceof RequestCancelled;
    };
    const cpf = this.state.user?.cpf;
    const isRemoved = async () => {
      if (!cpf) return false;
      const options = { fetchPolicy: 'no-cache', isQuiet: true } as const;
      return !dataOf(await query('check-email-cpf', { data: cpf }, options)).checkEmailCpf.userExist;
    };
    const answer = await mutate(
      'remove-account',
      {},
      {
        onError,
        whenLost: async () => ((await isRemoved()) ? { removeAccount: true } : undefined),
        isNo: ({ removeAccount }) => !removeAccount,
        hasEndedSession: () => isRemoved().catch(() => false),
      },
    );
    if (answer?.removeAccount) {
      await onRemoved();
      const message = Localized.strings.lgpd.removal.done;
      FlashMessageService.show({ type: FlashMessageType.Success, message }, true);
    }
    // Who is no longer logged in has been told that, or asked to log in.
    else if (!isOver) showError(Localized.strings.lgpd.removal.failed);
  }

  /** The number that the customer has given holds at once. The back end hears of it as soon as it can be told. */
  async updatePhoneMobile(phone: string, onUpdated: () => void): Promise<void> {
    const { user } = this.state;
    if (!user) return;
    const phoneMobile = cleanFormatPhone(phone);
    this.setUserInfo({ ...user, phoneMobile });
    const isUpdated = await this.owed.owe('phone-mobile', phoneMobile).catch((failure: RequestFailure) => {
      showError(failure.message);
      const { user: held } = this.state;
      // The back end doesn't take it, so couriers go on calling the last one.
      if (held?.phoneMobile === phoneMobile) this.setUserInfo({ ...held, phoneMobile: user.phoneMobile });
      return false;
    });
    if (!isUpdated || !this.state.user) return;
    FlashMessageService.show({
      type: FlashMessageType.Success,
      message: Localized.strings.form.phoneMobile.updated,
    });
    onUpdated();
  }
}
