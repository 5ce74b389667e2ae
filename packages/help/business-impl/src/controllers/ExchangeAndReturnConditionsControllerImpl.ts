import type { Analytics, Navigator } from '@zq-bc/ports';
import type {
  ExchangeAndReturnConditions,
  ExchangeAndReturnConditionsController,
  ExchangeAndReturnConditionsRepository,
} from '../../contracts';

const conditions: ExchangeAndReturnConditions = {
  chit: 'Deixe o cupom fiscal ou nota fiscal junto produto.',
  description:
    'Se você precisar trocar um produto, pode fazer isso dentro do período de 30 dias ou devolver em até 7 dias após o recebimento.',
  difference:
    'Caso o produto escolhido tenha um preço diferente, será cobrado ou devolvido o valor da diferença.',
  package: 'A embalagem do produto precisa ser a original e não pode estar aberta.',
  warning: 'medicamentos que precisam de refrigeração e controlados, não podem ser trocados ou devolvidos.',
};

export class ExchangeAndReturnConditionsControllerImpl implements ExchangeAndReturnConditionsController {
  constructor(
    private readonly repository: ExchangeAndReturnConditionsRepository,
    private readonly navigator: Navigator,
    private readonly analytics: Analytics,
  ) {}

  /** Fails when the repository does; what it answers doesn't change the conditions. */
  async getContent(): Promise<ExchangeAndReturnConditions> {
    await this.repository.getContent();
    return { ...conditions };
  }

  navigateToHelpExchangeAndReturn(): void {
    this.navigator.navigate('help/exchange-return-conditions');
  }

  navigateToHelpRefund(): void {
    this.navigator.navigate('help/help-home');
  }

  async sendEvent(name: string, params?: Record<string, unknown>): Promise<void> {
    await this.analytics.logEvent(name, params);
  }
}
