import * as monitoring from '~/platform/monitoring';
import { PrimeProvider } from '../address';
import { Container } from '../container';
import { mutate, type RequestFailure, rethrow } from '../graphql';
import { CrashlyticsService, captureException, LogService } from '../logging';
import { PushNotificationUseCase } from '../push';
import { RemoteConfigService } from '../remote-config';
import { AsyncStorageProvider } from './AsyncStorageProvider';
import { CustomerRecords } from './CustomerRecords';
import { NOTIFICATION_TOKEN_SENT } from './SessionStore';
import { runSessionResets } from './sessionResets';
import {
  LOCAL_STORAGE_EXPIRATION_TIMESTAMP,
  LOCAL_STORAGE_USER_DATA,
  LOCAL_STORAGE_USER_DEFAULT_ADDRESS,
  readGatewayToken,
  readTokenData,
  removeAccountLogin,
  removeStoredSession,
  writeAccountLogin,
  writeTokenData,
} from './storedSession';
import type { Address, TokenData, User } from './types';

const FORCED_LOGOUT_DONE = 'sessionStore-alreadyForcedLogoutVersion4_20_x';

type Listener = () => unknown;

/** The session: who is logged in, from when to when, and who wants to know. */
export class UserProvider extends CustomerRecords {
  /** Ends when the session of the last run is back, or known to be gone. */
  readonly restored: Promise<void>;

  private readonly config = Container.get(RemoteConfigService);
  private readonly upgrade = Container.get(AsyncStorageProvider);
  private readonly devices = Container.get(PushNotificationUseCase);
  private readonly log = Container.get(LogService);
  private readonly loginListeners: Listener[] = [];
  private readonly logoutListeners: Listener[] = [];

  constructor() {
    super();
    this.devices.serve(this);
    this.restored = this.restore().catch(error => {
      captureException(error);
      this.setState({ isLoggedOnSessionInit: false });
    });
  }

  onLogin(listener: Listener): void {
    this.loginListeners.push(listener);
  }

  onLogout(listener: Listener): void {
    this.logoutListeners.push(listener);
  }

  /** Whether the account package keeps a login of its own. */
  enableAccountMicro4x(): boolean {
    return (
      this.config.getBoolean('enable_micro_account') && this.config.getBoolean('enable_micro_4x_login_b2c')
    );
  }

  async login(user: User, received: TokenData): Promise<void> {
    const expirationTimestamp = Date.now() + (received.expirationTime ?? 0);
    this.identify(user);
    Container.get(CrashlyticsService).setUserProperty(this.getUserIdHatched(user));
    this.analytics.setUserId(user.id);
    this.push.followCustomer(user.vucCode);
    await this.upgrade.getDefaultAddres(received.token).catch(captureException);
    this.setDefaultAddress(await this.store.get<Address>(LOCAL_STORAGE_USER_DEFAULT_ADDRESS));

    // Read now: the cart that was begun before the login stays the customer's, also when its token came meanwhile.
    const { cartToken, pbmToken } = this.state.tokenData ?? (await readTokenData()) ?? {};
    const tokenData = { ...received, cartToken, pbmToken };
    this.setState({ user, tokenData, expirationTimestamp });
    this.inBackground(
      this.store.set(LOCAL_STORAGE_USER_DATA, user),
      writeTokenData(tokenData),
      this.store.set(LOCAL_STORAGE_EXPIRATION_TIMESTAMP, expirationTimestamp),
      this.store.set(FORCED_LOGOUT_DONE, true),
    );
    if (this.enableAccountMicro4x()) {
      this.inBackground(writeAccountLogin(received, user, expirationTimestamp));
    }
    this.assignUserInDataDog();
    await this.associateDevice();
    this.tell(this.loginListeners);
    if (!this.selectedAddress.getSelectedAddress()) await this.setHasAddressDefault();
  }

  /**
   * Without arguments, an ordinary log-out. `logout(false)` clears whatever there is and tells nobody;
   * `logout(false, true)` also tells the listeners.
   */
  async logout(skipIfInitial = true, notify = false): Promise<void> {
    if (skipIfInitial && this.hasInitialState()) return;
    Container.get(PrimeProvider).clear();
    this.push.disablePush();
    this.push.clearAppLastLoginDate();
    this.analytics.setUserId(null);
    monitoring.setUser({});
    this.cleanState();
    await Promise.all([removeStoredSession(), this.store.set(FORCED_LOGOUT_DONE, true), runSessionResets()]);
    if (skipIfInitial || notify) this.tell(this.logoutListeners);
    await this.selectedAddress.clearGlobalAddress();
  }

  /** Exchanges the refresh token for a new session. A refusal ends the session, a lost request doesn't. */
  async relogin(): Promise<void> {
    const held = this.state.tokenData ?? (await readTokenData());
    if (!held?.retoken) return;
    const onStart = () => this.inBackground(this.store.set(FORCED_LOGOUT_DONE, true));
    const answer = await mutate('relogin', { retoken: held.retoken }, { onStart, onError: rethrow }).catch(
      async (error: RequestFailure) => {
        if (!error.isLost) await this.logout(false);
        throw error;
      },
    );
    if (!answer) return;

    const { user, ...renewed } = answer.relogin;
    const { cartToken, pbmToken } = this.state.tokenData ?? held;
    this.push.setUserLastLoginDate();
    this.assignUserInDataDog();
    await this.setTokenData({ ...renewed, cartToken, pbmToken });
    if (this.enableAccountMicro4x()) {
      await writeAccountLogin(renewed, user, Date.now() + renewed.expirationTime);
    }
  }

  /** Remote config can order one relogin at the next start. */
  async forceReloginIfNecessary(): Promise<void> {
    try {
      const isDone = await this.store.get<boolean>(FORCED_LOGOUT_DONE);
      if (!isDone && this.config.getBoolean('force_logout_v4_20_x')) await this.relogin();
    } catch (error) {
      captureException(error);
      console.warn('The forced relogin failed', JSON.stringify(error));
    }
  }

  assignUserInDataDog(): void {
    const { user } = this.state;
    if (user) this.log.setUser({ id: String(user.id), name: user.name, email: user.email || '' });
  }

  setUserLastLoginDate(): void {
    this.push.setUserLastLoginDate();
  }

  async associateDevice(): Promise<void> {
    await this.devices.associateDevice();
  }

  private async restore(): Promise<void> {
    await this.upgrade.checkUpdatesToClearStorage().catch(captureException);
    await this.forceReloginIfNecessary();
    const sessionId = this.getSessionId();
    const [user, tokenData, expirationTimestamp, defaultAddress, notificationTokenSent, sensediaToken] =
      await Promise.all([
        this.store.get<User>(LOCAL_STORAGE_USER_DATA),
        readTokenData(),
        this.store.get<number>(LOCAL_STORAGE_EXPIRATION_TIMESTAMP),
        this.store.get<Address>(LOCAL_STORAGE_USER_DEFAULT_ADDRESS),
        this.store.get<boolean>(NOTIFICATION_TOKEN_SENT),
        readGatewayToken(),
      ]);
    await sessionId;
    this.setState({
      // Without tokens that can be read, nobody is logged in.
      user: (tokenData && user) ?? undefined,
      tokenData,
      expirationTimestamp: expirationTimestamp ?? undefined,
      defaultAddress: defaultAddress?.zipCode ? defaultAddress : undefined,
      notificationTokenSent: Boolean(notificationTokenSent),
      sensediaToken,
    });
    this.start();
  }

  private start(): void {
    const { user, tokenData, expirationTimestamp = 0 } = this.state;
    if (!user || !tokenData) {
      this.setState({ isLoggedOnSessionInit: false });
      return;
    }
    this.assignUserInDataDog();
    this.inBackground(this.updateVucCode());
    this.identify(user);
    this.tell(this.loginListeners);
    this.setState({ isLoggedOnSessionInit: true });
    this.inBackground(
      this.enableAccountMicro4x()
        ? writeAccountLogin(tokenData, user, expirationTimestamp)
        : // It may have been in charge before; its old tokens would go into every package's requests.
          removeAccountLogin(),
    );
  }

  private identify(user: User): void {
    this.setAnalyticsUserProperty(this.getUserIdHatched(user));
  }

  /** A listener that fails keeps no other from hearing. */
  private tell(listeners: Listener[]): void {
    for (const listener of listeners) void Promise.resolve().then(listener).catch(captureException);
  }

  private inBackground(...work: Promise<unknown>[]): void {
    for (const step of work) step.catch(captureException);
  }
}
