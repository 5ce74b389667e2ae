import { useTask } from '@zq-bc/ports';
import { useRef, useState } from 'react';
import { query } from '~/app/core/graphql';
import { toCardChoice } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { creditCardEvents } from '../cards/creditCardEvents';
import type { SavedCreditCard } from '../cards/SavedCreditCard';

/** The card that pays: the customer's first choice, another saved one, or a new one. */
export function useCardChoice() {
  /** Not set: not asked for yet; `null`: there is none. */
  const [creditCard, setCreditCard] = useState<SavedCreditCard | null>();
  const [isNewCreditCard, setNew] = useState(false);
  const [loading, start] = useTask();
  /** A card that was picked meanwhile counts more than the one that is being looked up. */
  const picked = useRef<SavedCreditCard>(undefined);

  async function lookUp(): Promise<void> {
    if (creditCard || isOn('hide_save_card_checkbox')) return;
    await start(async () => {
      const answer = await query('default-credit-card', undefined, { fetchPolicy: 'no-cache' });
      // Without an answer a new card pays, or one that the customer picks from the list.
      if (!answer.error && !picked.current) setCreditCard(answer.data.defaultCreditCard);
    });
  }
  function handleNewCreditCard(): void {
    creditCardEvents.newAsked();
    setNew(true);
  }
  function onCreditCardTap(card: SavedCreditCard): void {
    picked.current = card;
    setCreditCard(card);
    setNew(false);
  }
  function handleChangeCreditCard(): void {
    creditCardEvents.otherAsked();
    toCardChoice(onCreditCardTap)?.();
  }
  return { creditCard, isNewCreditCard, loading, lookUp, handleNewCreditCard, handleChangeCreditCard };
}

export type CardChoice = ReturnType<typeof useCardChoice>;
