import {
  User,
  UserNotLoggedInException,
  type UserRecord,
  type UserRepository,
} from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { RemoteConfigService } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';

/** Keeps the package's customer and the host's the same. */
export class UserRepositoryDecoratorImpl implements UserRepository {
  private readonly session = Container.get(UserProvider);
  private readonly remoteConfig = Container.get(RemoteConfigService);

  constructor(private readonly repository: UserRepository) {}

  /** The package's customer when it is the one that logs people in, else the host's. */
  getCurrentUser(): Promise<User> {
    const isPackageInCharge = this.remoteConfig.getBoolean('enable_micro_account');
    return isPackageInCharge ? this.sharing(() => this.repository.getCurrentUser()) : this.getHostUser();
  }

  updateUser(user: object): Promise<UserRecord> {
    return this.sharing(() => this.repository.updateUser(user));
  }

  /** The host's record holds no token: it is stored in the clear. */
  setUserInfo({ token, ...user }: UserRecord & { token?: unknown }): void {
    this.session.setUserInfo(user);
  }

  getUser(): Promise<UserRecord> {
    return this.repository.getUser();
  }

  isUserLoggedIn(): Promise<boolean> {
    return this.repository.isUserLoggedIn();
  }

  isUserOnAzureWhitelist(username: string): Promise<boolean> {
    return this.repository.isUserOnAzureWhitelist(username);
  }

  /** Hands what comes back to the host, unless another customer or nobody is logged in by then. */
  private async sharing<Answer extends Partial<UserRecord>>(ask: () => Promise<Answer>): Promise<Answer> {
    const asking = this.session.state.user?.id;
    const answer = await ask();
    const held = this.session.state.user;
    if (held && held.id === asking) this.setUserInfo({ ...held, ...answer });
    return answer;
  }

  private async getHostUser(): Promise<User> {
    const { user } = this.session.state;
    if (!user) throw new UserNotLoggedInException();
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
