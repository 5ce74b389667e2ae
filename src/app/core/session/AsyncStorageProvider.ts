import { Container } from '../container';
import { resetCustomerState } from '../customerState';
import { AppInfoService } from '../environment';
import { dataOf, mutateOrThrow, query } from '../graphql';
import { inTime } from '../inTime';
import { PushNotificationService } from '../push';
import { StateContainer } from '../StateContainer';
import { LocalDataSource, type StoredKey } from '../storage';
import {
  LOCAL_STORAGE_EXPIRATION_TIMESTAMP,
  LOCAL_STORAGE_TOKEN_DATA,
  LOCAL_STORAGE_USER_DEFAULT_ADDRESS,
  readTokenData,
  readUser,
  writeAccountLogin,
  writeTokenData,
  writeUser,
} from './storedSession';
import type { Address } from './types';

const LAST_VERSION = 'last-app-version';
/** Nobody waits longer than this for the default address to be let in. */
const ADDRESS_PATIENCE = 3000;

/** What an upgrade of the app leaves in the store. */
const keptKeys: StoredKey[] = [LAST_VERSION, LOCAL_STORAGE_TOKEN_DATA];

/** Compares versions part by part as numbers: 4.10 is newer than 4.9.3, and 4.20 is 4.20.0. */
function isNewer(version: string, than: string): boolean {
  const [parts, others] = [version, than].map(text => text.split('.').map(Number)) as [number[], number[]];
  const longest = parts.length > others.length ? parts : others;
  const index = longest.findIndex((_, i) => (parts[i] ?? 0) !== (others[i] ?? 0));
  return (parts[index] ?? 0) > (others[index] ?? 0);
}

/** Starts an upgraded app with an empty store and the same customer. */
export class AsyncStorageProvider extends StateContainer<object> {
  state = {};
  private readonly store = Container.get(LocalDataSource);

  async checkUpdatesToClearStorage(): Promise<void> {
    const version = AppInfoService.getVersion();
    const stored = await this.store.get<string>(LAST_VERSION);
    if (!stored) {
      await this.store.set(LAST_VERSION, version);
      return;
    }
    const isUpgrade = isNewer(version, stored);
    if (isUpgrade) {
      const keys = await this.store.getAllKeys();
      await Promise.all([
        this.store.removeKeys(keys.filter(key => !keptKeys.includes(key))),
        this.store.set(LAST_VERSION, version),
      ]);
    }
    // Tokens without a customer: the relogin after an upgrade got lost on its way, so it is due again.
    if (isUpgrade || !(await readUser())) {
      await this.relogin((await readTokenData())?.retoken);
    }
  }

  async relogin(retoken?: string): Promise<void> {
    if (!retoken) return;
    const answer = await mutateOrThrow('relogin', { retoken }).catch(async error => {
      if (error.isRefusal && (await this.isStillDue(retoken))) {
        await this.store.remove(LOCAL_STORAGE_TOKEN_DATA);
        await resetCustomerState(true);
      }
      throw error;
    });
    if (!(await this.isStillDue(retoken))) return;

    const { user, ...tokenData } = answer.relogin;
    const expirationTimestamp = Date.now() + tokenData.expirationTime;
    await Promise.all([
      writeUser(user),
      writeTokenData(tokenData),
      this.store.set(LOCAL_STORAGE_EXPIRATION_TIMESTAMP, expirationTimestamp),
      writeAccountLogin(tokenData, user, expirationTimestamp),
    ]);
    const defaultAddress = await this.fetchDefaultAddress(tokenData.token);
    if (!(await this.isStillDue(tokenData.retoken))) return;
    await this.store.set(LOCAL_STORAGE_USER_DEFAULT_ADDRESS, defaultAddress ?? null);
    Container.get(PushNotificationService).followCustomer(user.vucCode);
  }

  /** Stores the customer's default address. */
  async getDefaultAddres(token?: string): Promise<void> {
    const defaultAddress = await this.fetchDefaultAddress(token);
    await this.store.set(LOCAL_STORAGE_USER_DEFAULT_ADDRESS, defaultAddress ?? null);
  }

  /** `null` for none; nothing when the answer takes too long. */
  async fetchDefaultAddress(token?: string): Promise<Address | null | undefined> {
    const options = { fetchPolicy: 'network-only', isQuiet: true } as const;
    const answer = await inTime(query('default-address', { token }, options), ADDRESS_PATIENCE);
    return answer && (dataOf(answer).defaultAddress ?? null);
  }

  /** Somebody may have logged in while the relogin was on its way. */
  private async isStillDue(retoken: string): Promise<boolean> {
    return (await readTokenData())?.retoken === retoken;
  }
}
