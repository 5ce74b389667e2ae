import { messageFor, type Navigator, Results } from '@zq-bc/ports';
import type { AccountCreationController, AccountCreationRepository, NewAccount } from '../../contracts';

export class AccountCreationControllerImpl extends Results<NewAccount> implements AccountCreationController {
  constructor(
    private readonly accounts: AccountCreationRepository,
    private readonly navigator: Navigator,
  ) {
    super();
  }

  async createUser(user: NewAccount, isAwaited = () => true): Promise<void> {
    const asker = this.ask();
    try {
      await this.accounts.createUser(user);
      asker.onSuccess(user);
      if (isAwaited()) this.navigateToAccountConfirmation(user);
    } catch (error) {
      asker.onError(messageFor(error, 'Erro ao cadastrar o novo usuário'));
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
