import {
  type AuthenticationRepository,
  User,
  UserNotLoggedInException,
  type UserRecord,
  type UserRepository,
} from '../../contracts';
import type { Operations } from '../../endpoints.generated';

/** The logged-in customer. The login's own record holds it. */
export class UserRepositoryImpl implements UserRepository {
  constructor(
    private readonly operations: Operations,
    private readonly authentication: AuthenticationRepository,
  ) {}

  async getUser(): Promise<UserRecord> {
    const login = await this.authentication.getAuthData();
    if (!login?.user) throw new UserNotLoggedInException();
    return login.user;
  }

  async isUserLoggedIn(): Promise<boolean> {
    return Boolean((await this.authentication.getAuthData())?.user);
  }

  async getCurrentUser(): Promise<User> {
    const { id } = await this.getUser();
    const { user } = await this.operations.run('UserRepository.getCurrentUser');
    if (!user) throw new UserNotLoggedInException();
    const login = await this.authentication.changeUser(id, user);
    return new User(
      user.id,
      user.cpf,
      user.name,
      login?.token,
      user.vucCode,
      user.legacyId,
      user.email,
      user.phoneMobile ?? '',
      user.phoneResidential,
      user.gender,
      user.birthdate,
    );
  }

  async updateUser(user: object): Promise<Partial<UserRecord> | undefined> {
    const login = await this.authentication.getAuthData();
    const { updateUser } = await this.operations.change('UserRepository.updateUser', { user }, 'repeat');
    if (login?.user && updateUser) await this.authentication.changeUser(login.user.id, updateUser);
    return updateUser;
  }

  async isUserOnAzureWhitelist(username: string): Promise<boolean> {
    const key = 'PreLoginRepository.isUserOnAzureWhitelist';
    return (await this.operations.run(key, { username })).checkIfUserIsInB2C;
  }
}
