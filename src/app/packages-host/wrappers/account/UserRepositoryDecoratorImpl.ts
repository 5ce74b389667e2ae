import {
  User,
  UserNotLoggedInException,
  type UserRecord,
  type UserRepository,
} from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';

/** Keeps the package's customer and the host's the same. */
export class UserRepositoryDecoratorImpl implements UserRepository {
  private readonly session = Container.get(UserProvider);

  constructor(private readonly repository: UserRepository) {}

  async getCurrentUser(): Promise<User> {
    return this.isPackageInCharge()
      ? this.sharing(() => this.repository.getCurrentUser())
      : this.getHostCustomer();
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
