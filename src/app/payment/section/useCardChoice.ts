import { packageService } from '@zq-bc/ports';
import { useRef, useState } from 'react';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { RemoteConfigService } from '~/app/core/remote-config';
import type { SavedCreditCard } from '../cards/SavedCreditCard';
import { canPayByCard } from '../getPaymentInput';

const { CHANGE_CLICK, NEW_CLICK } = ANALYTICS_STRINGS.CHECKOUT.PAYMENT.CREDIT_CARD;
const report = (event: string) => Container.get(AnalyticsService).sendEvent(event);

/** The account package has a list of cards of its own. */
function hasPackageCards(): boolean {
  const remoteConfig = Container.get(RemoteConfigService);
  return (
    remoteConfig.getBoolean('enable_micro_account') &&
    remoteConfig.getBoolean('enable_micro_4x_account_credit_card')
  );
}

/** The card that pays: the customer's first choice, another saved one, or a new one. */
export function useCardChoice() {
  /** Not set: not asked for yet; `null`: there is none. */
  const [creditCard, setCreditCard] = useState<SavedCreditCard | null>();
  const [isNewCreditCard, setNew] = useState(false);
  const [loading, setLoading] = useState(false);
  /** A card that was picked meanwhile counts more than the one that is being looked up. */
  const picked = useRef<SavedCreditCard>(undefined);

  async function lookUp(): Promise<void> {
    if (creditCard || loading) return;
    if (Container.get(RemoteConfigService).getBoolean('hide_save_card_checkbox')) return;
    setLoading(true);
    const answer = await query('default-credit-card', undefined, { fetchPolicy: 'no-cache' });
    setLoading(false);
    if (answer && !picked.current) setCreditCard(canPayByCard() ? answer.defaultCreditCard : null);
  }
  function handleNewCreditCard(): void {
    report(NEW_CLICK);
    setNew(true);
  }
  function onCreditCardTap(card: SavedCreditCard): void {
    picked.current = card;
    setCreditCard(card);
    setNew(false);
  }
  function handleChangeCreditCard(): void {
    report(CHANGE_CLICK);
    const cards = hasPackageCards() ? packageService('PaymentCardSelectionNavigation') : undefined;
    if (!cards) {
      Navigation.push('CreditCardListPage', { onTap: onCreditCardTap });
      return;
    }
    cards.navigate(card => {
      onCreditCardTap({ ...card, gatewayId: card.gatewayId ?? null });
      packageService('Navigator')?.goBack();
    });
  }
  return { creditCard, isNewCreditCard, loading, lookUp, handleNewCreditCard, handleChangeCreditCard };
}

export type CardChoice = ReturnType<typeof useCardChoice>;
