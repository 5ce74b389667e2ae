import {
  User,
  UserNotLoggedInException,
  type UserRecord,
  type UserRepository,
} from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';

/** The parts of a screen ask for the customer one after the other, in milliseconds. */
const MOMENT = 2000;

interface Asked {
  answer: Promise<User>;
  /** What the answer belongs to. */
  belongsTo: unknown[];
  until: number;
}

/** Keeps the package's customer and the host's the same. */
export class UserRepositoryDecoratorImpl implements UserRepository {
  private readonly session = Container.get(UserProvider);
  private asked?: Asked;

  constructor(private readonly repository: UserRepository) {}

  /** Who asks while this is being asked, or right after it, gets the same answer, unless something has changed. */
  async getCurrentUser(): Promise<User> {
    if (!this.isPackageInCharge()) return this.getHostCustomer();
    const { asked } = this;
    if (asked && this.holds(asked)) return asked.answer;
    const answer = this.sharing(() => this.repository.getCurrentUser());
    const next: Asked = { answer, belongsTo: this.getLogin(), until: Number.POSITIVE_INFINITY };
    this.asked = next;
    const settle = (lifetime: number) => {
      next.until = Date.now() + lifetime;
      next.belongsTo = this.getLogin();
    };
    answer.then(
      () => settle(MOMENT),
      () => settle(0),
    );
    return answer;
  }

  updateUser(user: object): Promise<Partial<UserRecord> | undefined> {
    return this.sharing(() => this.repository.updateUser(user));
  }

  /** The host's record holds no token: it is stored in the clear. */
  setUserInfo({ token, ...user }: UserRecord & { token?: unknown }): void {
    this.session.setUserInfo(user);
  }

  async getUser(): Promise<UserRecord> {
    return this.isPackageInCharge() ? this.repository.getUser() : this.getHostUser();
  }

  async isUserLoggedIn(): Promise<boolean> {
    await this.session.restored;
    return this.isPackageInCharge() ? this.repository.isUserLoggedIn() : this.session.isLogged();
  }

  isUserOnAzureWhitelist(username: string): Promise<boolean> {
    return this.repository.isUserOnAzureWhitelist(username);
  }

  private getLogin() {
    return [this.session.state.user, this.session.getToken()];
  }

  private holds({ belongsTo, until }: Asked): boolean {
    const login = this.getLogin();
    return (
      Date.now() < until &&
      !this.session.isExpiredSession() &&
      belongsTo.every((part, index) => part === login[index])
    );
  }

  /** While the host logs people in, the package keeps no login, and the host's customer is everybody's. */
  private isPackageInCharge(): boolean {
    return isOn('enable_micro_account');
  }

  /** Hands what comes back to the host, unless another customer or nobody is logged in by then. */
  private async sharing<Answer extends Partial<UserRecord> | undefined>(
    ask: () => Promise<Answer>,
  ): Promise<Answer> {
    const asking = this.session.getCustomerId();
    const answer = await ask();
    const held = this.session.state.user;
    if (answer && held && this.session.getCustomerId() === asking) this.setUserInfo({ ...held, ...answer });
    return answer;
  }

  private getHostUser() {
    const { user } = this.session.state;
    if (!user) throw new UserNotLoggedInException();
    return user;
  }

  private getHostCustomer(): User {
    const user = this.getHostUser();
    return new User(
      user.id,
      user.cpf,
      user.name || '',
      this.session.getToken(),
      user.vucCode,
      user.legacyId || null,
      user.email || '',
      String(user.phoneMobile ?? ''),
      user.phoneResidential,
      user.gender,
      user.birthdate,
    );
  }
}
