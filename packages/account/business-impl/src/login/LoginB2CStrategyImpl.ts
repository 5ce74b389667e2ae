import { type Navigator, Results } from '@zq-bc/ports';
import type { LoginB2CStrategy } from '../../contracts';

interface PageMessage {
  error?: string;
  event?: string;
}

function parse(text: string): PageMessage {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

export class LoginB2CStrategyImpl extends Results implements LoginB2CStrategy {
  constructor(private readonly navigator: Navigator) {
    super();
  }

  handleOnMessage({ data }: { data: string }): void {
    const { error, event } = parse(data);
    if (error) this.handleError(error);
    else if (event === 'CREATE_ACCOUNT') this.navigator.navigate('account/user/sign-up-screen');
    else if (event === 'FORGOT_PASSWORD') {
      this.navigator.navigate('account/available/channels-select-screen', { isForgotPasswordFlow: true });
    }
  }

  private handleError(error: string): void {
    const asker = this.ask();
    if (error === 'ACCOUNT_UNCONFIRMED') this.navigator.navigate('account/available/channels-select-screen');
    if (error === 'INVALID_USERNAME_PASSWORD') asker.onError('CPF ou senha inválida');
  }
}
