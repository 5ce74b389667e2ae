import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { cleanCreditCard } from '~/app/core/format';
import { UserProvider } from '~/app/core/session';
import { encryptFor } from '~/platform/rsa';
import type { TypedCard } from './getCardToken';

const TIME_LIMIT = 20_000;

/** The gateway that takes cards for partners' products. */
export class PagarmeProvider {
  private readonly environment = Container.get(EnvironmentService);

  /** The card as this gateway alone can read it, good for one order. */
  async getCardHash(card: Partial<TypedCard>): Promise<string | null> {
    const session = Container.get(UserProvider);
    const customer = session.getCustomerId();
    const { cardNumber, ownerName = '', expirationMonth, expirationYear, code = '' } = card;
    const apiKey = this.environment.getString('PAGARME_API_KEY');
    if (!apiKey || !cardNumber || !expirationMonth || !expirationYear) return null;
    const fields = {
      card_number: cleanCreditCard(cardNumber),
      card_holder_name: ownerName,
      card_expiration_date: expirationMonth.padStart(2, '0') + expirationYear.slice(-2),
      card_cvv: code,
    };
    const text = Object.entries(fields).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
    try {
      const address = `${this.environment.getString('PAGARME_URL')}/transactions/card_hash_key`;
      const response = await fetch(`${address}?encryption_key=${encodeURIComponent(apiKey)}`, {
        signal: AbortSignal.timeout(TIME_LIMIT),
      });
      if (!response.ok) return null;
      const { id, public_key } = await response.json();
      const hash = `${id}_${await encryptFor(public_key, text.join('&'))}`;
      // Whoever is here by now must not pay with the other one's card.
      return customer === session.getCustomerId() ? hash : null;
    } catch {
      return null;
    }
  }
}
