import type { PaymentHistoryController, PaymentWithCard } from '../../contracts';
import { AbstractController } from './AbstractController';

export class PaymentHistoryControllerImpl extends AbstractController implements PaymentHistoryController {
  async getPaymentList(): Promise<PaymentWithCard[]> {
    const payments = this.container.inject('PaymentHistoryRepository');
    const { legacyId } = await this.container.inject('UserRepository').getCurrentUser();
    const [cards, transactions] = await Promise.all([
      payments.getCreditCardList(),
      payments.getPaymentList(legacyId),
    ]);
    const digits = new Map(cards.map(({ gatewayId, lastNumbers }) => [gatewayId, lastNumbers]));
    return transactions.map(payment => ({
      ...payment,
      lastCardNumber: payment.cardId ? digits.get(payment.cardId) : undefined,
    }));
  }

  goToInvoiceScreen = (invoiceLink: string): void => this.open('prime/invoice', { invoiceLink });
}
