import { randomUUID } from 'expo-crypto';
import { SHA256 } from '~/platform/ciphers';
import { AnalyticsService } from '../analytics';
import { Container } from '../container';
import { captureException } from '../logging';
import { StateContainer } from '../StateContainer';
import { singleFlight } from '../singleFlight';
import { LocalDataSource } from '../storage';
import {
  LOCAL_STORAGE_EXPIRATION_TIMESTAMP,
  LOCAL_STORAGE_USER_DEFAULT_ADDRESS,
  readTokenData,
  writeGatewayToken,
  writeTokenData,
  writeUser,
} from './storedSession';
import type { Address, TokenData, User } from './types';

export const NOTIFICATION_TOKEN_SENT = 'sessionStore-notificationTokenSent';
const SESSION_ID = 'sessionStore-sessionId';

export interface SessionState {
  /** Who is logged in. `null` is nobody; not set: not known yet, since the last run's session is still on its way. */
  user?: User | null;
  tokenData?: TokenData;
  /** Milliseconds since the epoch; later the session counts as expired. */
  expirationTimestamp?: number;
  defaultAddress?: Address;
  /** Whether this device gets the customer's push messages. */
  notificationTokenSent: boolean;
  /** Names the shopping session; it outlives log-ins and log-outs. */
  sessionId?: string;
  /** The API gateway's own token. */
  sensediaToken?: string;
  /** Whether the app started with a customer. */
  isLoggedOnSessionInit?: boolean;
  /** The last customer has not logged out: the back end refused to renew the session. */
  hasExpired?: boolean;
  /** Whose session that was. */
  expiredId?: string;
}

const initialState: SessionState = {
  user: undefined,
  tokenData: undefined,
  expirationTimestamp: undefined,
  defaultAddress: undefined,
  notificationTokenSent: false,
  sessionId: undefined,
  sensediaToken: undefined,
  isLoggedOnSessionInit: undefined,
  hasExpired: undefined,
  expiredId: undefined,
};

/** What the app knows about the customer and the session, held and stored together. */
export abstract class SessionStore extends StateContainer<SessionState> {
  state: SessionState = initialState;
  protected readonly store = Container.get(LocalDataSource);
  protected readonly analytics = Container.get(AnalyticsService);
  /** Questions for the default address, and the last one whose answer is known. */
  private asked = 0;
  private answered = 0;

  isLogged(): boolean {
    return Boolean(this.state.user && this.state.tokenData);
  }

  /** Tells one customer from another. Back ends write the same id as a number or as its text. */
  getCustomerId(): string | undefined {
    return this.state.user ? String(this.state.user.id) : undefined;
  }

  getToken(): string | undefined {
    return this.state.tokenData?.token;
  }

  getTokenData(): TokenData | undefined {
    return this.state.tokenData;
  }

  /** For those who can't wait until the session is restored. */
  async getTokenStorage(): Promise<string | undefined> {
    return (await readTokenData())?.token;
  }

  getZoltToken(): string | null | undefined {
    return this.state.tokenData?.zoltToken;
  }

  isExpiredSession(): boolean {
    return Date.now() > (this.state.expirationTimestamp ?? Number.POSITIVE_INFINITY);
  }

  /** Every call counts the validity anew; the rest of a tenth is for the way there. */
  async setTokenData(tokenData: TokenData): Promise<void> {
    const expirationTimestamp = Date.now() + Math.round(0.9 * (tokenData.expirationTime ?? 0));
    this.setState({ tokenData, expirationTimestamp });
    // A cart that is begun before the last run's session is back must not cost that its tokens.
    if (this.state.user === undefined && !tokenData.retoken) return;
    await Promise.all([
      writeTokenData(tokenData),
      this.store.set(LOCAL_STORAGE_EXPIRATION_TIMESTAMP, expirationTimestamp),
    ]);
  }

  getUserCPF(): string | undefined {
    return this.state.user?.cpf;
  }

  getVucCode(): string | null | undefined {
    return this.state.user?.vucCode;
  }

  getUserFirstName(): string | undefined {
    return this.state.user?.name.split(' ')[0];
  }

  /** Stands for the customer where the id itself must not go. */
  getUserIdHatched(user: Pick<User, 'id'>): string {
    return SHA256(String(user.id)).toString();
  }

  /** Two properties share the text, since one is too short for it. */
  setAnalyticsUserProperty(text: string): void {
    const half = Math.floor(text.length / 2);
    this.analytics.setUserProperty('id_usuario1', text.slice(0, half));
    this.analytics.setUserProperty('id_usuario2', text.slice(half));
  }

  /** The same customer keeps the same id, in whichever way this answer writes it: what hangs on it need not begin anew. */
  setUserInfo(received: User): void {
    const { user: held } = this.state;
    const user = held && String(held.id) === String(received.id) ? { ...received, id: held.id } : received;
    this.setState({ user });
    writeUser(user).catch(captureException);
  }

  setDefaultAddress(defaultAddress?: Address | null): void {
    this.answered = ++this.asked;
    this.setState({ defaultAddress: defaultAddress ?? undefined });
    this.store.set(LOCAL_STORAGE_USER_DEFAULT_ADDRESS, defaultAddress ?? null).catch(captureException);
  }

  /** For a question that is asked now. Its answer counts unless a later word on the default address has come first. */
  protected awaitDefaultAddress(): (defaultAddress?: Address | null) => void {
    const asked = ++this.asked;
    return defaultAddress => {
      if (asked < this.answered) return;
      this.setDefaultAddress(defaultAddress);
      this.answered = asked;
    };
  }

  setPushTokenStatus(notificationTokenSent: boolean): void {
    this.setState({ notificationTokenSent });
    this.store.set(NOTIFICATION_TOKEN_SENT, notificationTokenSent).catch(captureException);
  }

  getSensediaToken(): string | undefined {
    return this.state.sensediaToken;
  }

  async setSensediaToken(sensediaToken: string): Promise<void> {
    this.setState({ sensediaToken });
    await writeGatewayToken(sensediaToken);
  }

  /** The held id, else the stored one, else a new one. */
  async getSessionId(): Promise<string | undefined> {
    return this.state.sessionId ?? this.readSessionId();
  }

  async saveSessionId(sessionId: string): Promise<void> {
    await this.store.set(SESSION_ID, sessionId);
  }

  async resetSessionId(): Promise<string> {
    const sessionId = randomUUID();
    this.setState({ sessionId });
    await this.saveSessionId(sessionId);
    return sessionId;
  }

  /** Nobody is logged in then, or who comes next. */
  cleanState(next?: Partial<SessionState>): void {
    this.setState({ ...initialState, user: null, ...next });
  }

  protected hasInitialState(): boolean {
    const fields = Object.keys(initialState) as (keyof SessionState)[];
    return fields.every(field => (this.state[field] ?? undefined) === initialState[field]);
  }

  private readonly readSessionId = singleFlight(async () => {
    try {
      const sessionId = await this.store.get<string>(SESSION_ID);
      if (!sessionId) return await this.resetSessionId();
      this.setState({ sessionId });
      return sessionId;
    } catch (error) {
      captureException(error);
      return undefined;
    }
  });
}
