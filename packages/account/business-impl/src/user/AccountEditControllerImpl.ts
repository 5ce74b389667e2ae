import { captureException, changeFailed, Results } from '@zq-bc/ports';
import type {
  AccountEditController,
  DayJsAdapterController,
  ProfileForm,
  UserRecord,
  UserRepository,
} from '../../contracts';

/** Shows and changes the customer's own data. */
export class AccountEditControllerImpl
  extends Results<Partial<UserRecord> | undefined>
  implements AccountEditController
{
  constructor(
    private readonly users: UserRepository,
    private readonly dates: DayJsAdapterController,
  ) {
    super();
  }

  async getCurrentUser(): Promise<void> {
    const asker = this.ask();
    try {
      asker.onSuccess(await this.users.getUser());
    } catch (error) {
      captureException(error);
      asker.onError('Não foi possível carregar os dados do usuário');
    }
  }

  async updateUser({ birthdate = '', ...form }: ProfileForm): Promise<unknown> {
    const asker = this.ask();
    const date = this.dates.in(birthdate, 'YYYY-MM-DD+h:mm');
    try {
      // A date that can't be read changes nothing.
      const change = date.isValid() ? { ...form, birthdate: date.format() } : form;
      asker.onSuccess(await this.users.updateUser(change), 'Perfil alterado com sucesso!');
      return undefined;
    } catch (error) {
      asker.onError(changeFailed(error, 'Não foi possível atualizar os dados do usuário'));
      return error;
    }
  }
}
