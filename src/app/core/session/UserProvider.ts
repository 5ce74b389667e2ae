import { forgetChanges, LatestOnly } from '@zq-bc/ports';
import * as monitoring from '~/platform/monitoring';
import { Container } from '../container';
import { resetCustomerState } from '../customerState';
import { mutateOrThrow, type RequestFailure } from '../graphql';
import { CrashlyticsService, captureException, LogService } from '../logging';
import { FlashMessageService } from '../messages';
import { PushNotificationUseCase } from '../push';
import { isOn } from '../remote-config';
import { AsyncStorageProvider } from './AsyncStorageProvider';
import { CustomerRecords } from './CustomerRecords';
import { NOTIFICATION_TOKEN_SENT, type SessionState } from './SessionStore';
import {
  LOCAL_STORAGE_EXPIRATION_TIMESTAMP,
  LOCAL_STORAGE_USER_DEFAULT_ADDRESS,
  readGatewayToken,
  readLastSession,
  readTokenData,
  removeAccountLogin,
  removeCustomerData,
  type StoredSession,
  writeAccountLogin,
  writeTokenData,
  writeUser,
} from './storedSession';
import type { Address, TokenData, User } from './types';

const FORCED_LOGOUT_DONE = 'sessionStore-alreadyForcedLogoutVersion4_20_x';

declare module '../owed' {
  interface OwedWorks {
    'register-device': null;
  }
}

type Listener = () => unknown;

/** The session: who is logged in, from when to when, and who wants to know. */
export class UserProvider extends CustomerRecords {
  /** Ends when it is known who is logged in. */
  readonly restored: Promise<void>;

  private readonly upgrade = Container.get(AsyncStorageProvider);
  private readonly devices = Container.get(PushNotificationUseCase);
  private readonly log = Container.get(LogService);
  private readonly loginListeners: Listener[] = [];
  private readonly logoutListeners: Listener[] = [];
  private readonly lastLogin = new LatestOnly();

  constructor() {
    super();
    this.devices.serve(this);
    this.owed.doBy('register-device', () => this.devices.register());
    this.restored = new Promise(resolve => {
      const stop = this.subscribe(() => {
        if (this.state.user === undefined) return;
        stop();
        resolve();
      });
    });
    this.restore().catch(error => {
      captureException(error);
      this.setState(({ user = null }) => ({ user, isLoggedOnSessionInit: false }));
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
    return isOn('enable_micro_account') && isOn('enable_micro_4x_login_b2c');
  }

  /**
   * Also over a living session: another customer's goes first, with all that belongs to it. The last login counts, unless
   * the customer logs out or `isOpen` says by then that nobody waits for it any more. Gives whether they are in.
   */
  async login(user: User, received: TokenData, isOpen: () => boolean): Promise<boolean> {
    const isLast = this.lastLogin.begin();
    const expirationTimestamp = Date.now() + (received.expirationTime ?? 0);
    const [address, lastRun] = await Promise.all([
      this.upgrade.fetchDefaultAddress(received.token).catch(captureException),
      readLastSession(),
    ]);
    if (!isLast() || !isOpen()) {
      await this.tellAccountPackage();
      return false;
    }

    const { isAnother, cartToken, pbmToken } = this.compareWith(user, lastRun);
    const tokenData = { ...received, cartToken, pbmToken };
    const session = { user, tokenData, expirationTimestamp, defaultAddress: address ?? undefined };
    const { expiredId } = this.state;
    if (expiredId !== undefined && expiredId !== String(user.id)) forgetChanges();
    if (isAnother) await this.leave(session);
    else this.setState(session);
    if (this.getCustomerId() !== String(user.id)) return false;

    FlashMessageService.settle('log-in');
    this.identify(user);
    Container.get(CrashlyticsService).setUserProperty(this.getUserIdHatched(user));
    this.analytics.setUserId(user.id);
    this.push.followCustomer(user.vucCode);
    this.assignUserInDataDog();
    this.inBackground(
      writeUser(user),
      // Read now: the cart may have got its token meanwhile.
      writeTokenData(this.state.tokenData ?? tokenData),
      this.store.set(LOCAL_STORAGE_EXPIRATION_TIMESTAMP, expirationTimestamp),
      this.store.set(LOCAL_STORAGE_USER_DEFAULT_ADDRESS, address ?? null),
      this.store.set(FORCED_LOGOUT_DONE, true),
    );
    if (this.enableAccountMicro4x()) {
      this.inBackground(writeAccountLogin(received, user, expirationTimestamp));
    }
    // Without it the customer would get another place's prices until the next login.
    if (address === undefined) this.inBackground(this.owed.owe('default-address', null));
    // The login closes now, so nobody waits for these.
    this.inBackground(this.associateDevice());
    this.tell(this.loginListeners);
    if (!this.selectedAddress.getSelectedAddress()) this.inBackground(this.ensureAddress());
    return true;
  }

  /**
   * Without arguments, an ordinary log-out. `logout(false)` clears whatever there is and tells nobody;
   * `logout(false, true)` also tells the listeners.
   */
  async logout(skipIfInitial = true, notify = false): Promise<void> {
    this.lastLogin.forget();
    await this.end(skipIfInitial, notify);
  }

  private async end(skipIfInitial = true, notify = false, hasExpired = false): Promise<void> {
    if (skipIfInitial && this.hasInitialState()) return;
    const expiredId = this.getCustomerId() ?? this.state.expiredId;
    // Known from the first moment, or the pages would take it for an ordinary log-out.
    await this.leave(hasExpired ? { hasExpired, expiredId } : undefined);
    if (skipIfInitial || notify) this.tell(this.logoutListeners);
  }

  /** Logs the customer out because the back end doesn't renew the session. Their pages wait for them. */
  async expire(): Promise<void> {
    await this.end(true, false, true);
  }

  /** Exchanges the refresh token for a new session. A refusal ends the session, a lost request doesn't. */
  async relogin(): Promise<void> {
    const readHeld = async () => ({ ...(await readTokenData()), ...this.state.tokenData });
    const { retoken } = await readHeld();
    if (!retoken) return;
    const onStart = () => this.inBackground(this.store.set(FORCED_LOGOUT_DONE, true));
    const answer = await mutateOrThrow('relogin', { retoken }, { onStart }).catch(
      async (error: RequestFailure) => {
        if (error.isRefusal && (await readHeld()).retoken === retoken) {
          await this.end(false, false, true);
        }
        throw error;
      },
    );
    const { cartToken, pbmToken, ...held } = await readHeld();
    // Somebody has logged in meanwhile.
    if (held.retoken !== retoken) return;

    const { user, ...renewed } = answer.relogin;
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
      if (!isDone && isOn('force_logout_v4_20_x')) await this.relogin();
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
    await this.owed.owe('register-device', null).catch(captureException);
  }

  /** Ends the customer's session. What belongs to the customer goes at once, from the app and from the phone. */
  private async leave(next?: Partial<SessionState>): Promise<void> {
    this.push.disablePush();
    this.push.clearAppLastLoginDate();
    this.analytics.setUserId(null);
    monitoring.setUser({});
    this.cleanState(next);
    await Promise.all([
      resetCustomerState(next?.hasExpired),
      removeCustomerData(next?.user ?? undefined),
      this.store.set(FORCED_LOGOUT_DONE, true),
    ]);
    if (next?.user) this.tell(this.logoutListeners);
  }

  /** Whether somebody else is logged in, and the cart that the customer goes on with: their own or a guest's. */
  private compareWith(user: User, lastRun: StoredSession) {
    const { state } = this;
    const isKnown = state.user !== undefined;
    const held = isKnown ? state : lastRun;
    const isTaken = isKnown ? Boolean(state.user) : Boolean(lastRun.tokenData?.retoken);
    const isAnother = isTaken && String(held.user?.id) !== String(user.id);
    const { cartToken, pbmToken } = { ...(!isAnother && held.tokenData), ...(!isKnown && state.tokenData) };
    return { isAnother, cartToken, pbmToken };
  }

  private async restore(): Promise<void> {
    await this.upgrade.checkUpdatesToClearStorage().catch(captureException);
    await this.forceReloginIfNecessary();
    await this.getSessionId();
    const [lastRun, expirationTimestamp, defaultAddress, notificationTokenSent, sensediaToken] =
      await Promise.all([
        readLastSession(),
        this.store.get<number>(LOCAL_STORAGE_EXPIRATION_TIMESTAMP),
        this.store.get<Address>(LOCAL_STORAGE_USER_DEFAULT_ADDRESS),
        this.store.get<boolean>(NOTIFICATION_TOKEN_SENT),
        readGatewayToken(),
      ]);
    const phone = { notificationTokenSent: Boolean(notificationTokenSent), sensediaToken };
    // A login may have come first, or a refused relogin.
    if (this.state.user !== undefined) {
      this.setState({ ...phone, isLoggedOnSessionInit: false });
      return;
    }

    const { user, tokenData } = lastRun;
    /** A cart that was begun meanwhile. */
    const begun = this.state.tokenData;
    // Tokens without a customer only wait for the next relogin.
    const kept = user || !tokenData?.retoken ? tokenData : { retoken: tokenData.retoken };
    const held = kept || begun ? { ...kept, ...begun } : undefined;
    this.setState({
      ...phone,
      // Without tokens that can be read, nobody is logged in.
      user: (tokenData && user) || null,
      tokenData: held,
      expirationTimestamp: expirationTimestamp ?? undefined,
      defaultAddress: defaultAddress?.zipCode ? defaultAddress : undefined,
    });
    if (begun && held) this.inBackground(writeTokenData(held));
    this.start();
  }

  private start(): void {
    const { user, tokenData, notificationTokenSent } = this.state;
    this.setState({ isLoggedOnSessionInit: Boolean(user && tokenData) });
    if (!user || !tokenData) return;
    this.inBackground(this.owed.restore());
    // An upgrade of the app keeps the customer and forgets that.
    if (!notificationTokenSent) this.inBackground(this.associateDevice());
    this.assignUserInDataDog();
    this.inBackground(this.updateVucCode());
    this.identify(user);
    this.tell(this.loginListeners);
    this.inBackground(this.tellAccountPackage());
  }

  /** Gives the account package the login that holds. Any other's tokens would go into every package's requests. */
  private async tellAccountPackage(): Promise<void> {
    const { user, tokenData, expirationTimestamp = 0 } = this.state;
    if (user && tokenData && this.enableAccountMicro4x())
      await writeAccountLogin(tokenData, user, expirationTimestamp);
    else await removeAccountLogin();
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
