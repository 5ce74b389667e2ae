import type { Navigator } from '@zq-bc/ports';
import type { AccountCreationController, AccountCreationRepository, NewAccount } from '../../contracts';
import { messageOf, ReducerHolder } from '../ReducerHolder';

export class AccountCreationControllerImpl
  extends ReducerHolder<NewAccount>
  implements AccountCreationController
{
  constructor(
    private readonly accounts: AccountCreationRepository,
    private readonly navigator: Navigator,
  ) {
    super();
  }

  async createUser(user: NewAccount, closing?: AbortSignal): Promise<void> {
    try {
      await this.accounts.createUser(user);
      this.reducer?.onSuccess(user);
      if (!closing?.aborted) this.navigateToAccountConfirmation(user);
    } catch (error) {
      this.reducer?.onError(messageOf(error) || 'Erro ao cadastrar o novo usuário');
    }
  }

  navigateToLGPD(): void {
    this.navigator.navigate('account/lgpd/pdf-screen');
  }

  navigateToAccountConfirmation({ email, cpf, phoneMobile }: NewAccount): void {
    this.navigator.navigate('account/available/channels-select-screen', {
      email,
      cpf,
      telephone: phoneMobile,
    });
  }
}
