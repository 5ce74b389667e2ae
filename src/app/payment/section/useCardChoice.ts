import { useTask } from '@zq-bc/ports';
import { useRef, useState } from 'react';
import type { FieldStore } from '~/app/components/form';
import { query } from '~/app/core/graphql';
import { toCardChoice } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { creditCardEvents } from '../cards/creditCardEvents';
import type { SavedCreditCard } from '../cards/SavedCreditCard';

export interface KeptCard {
  /** The saved card that the customer has picked for this purchase. */
  creditCard?: SavedCreditCard;
  /** Keeps it, also when this section has begun anew behind the list of cards. */
  onCreditCardTap: (card: SavedCreditCard) => void;
}

/** The card that pays: the one that was picked, else the customer's first choice, or a new one. */
export function useCardChoice({ creditCard: picked, onCreditCardTap }: KeptCard) {
  /** Not set: not known yet; `null`: there is none. */
  const [byDefault, setByDefault] = useState<SavedCreditCard | null>();
  const [isNewCreditCard, setNew] = useState(false);
  const [loading, start] = useTask();
  /** The field for a new card's number. */
  const number = useRef<FieldStore>(null);
  const creditCard = picked ?? byDefault;
  const isTyped = () => Boolean(number.current?.state.value);

  async function lookUp(): Promise<void> {
    if (creditCard || isTyped() || isOn('hide_save_card_checkbox')) return;
    await start(async () => {
      const answer = await query('default-credit-card', undefined, { fetchPolicy: 'no-cache' });
      // Without an answer a new card pays, or one that the customer picks from the list.
      if (!answer.error && !isTyped()) setByDefault(answer.data.defaultCreditCard);
    });
  }
  function handleNewCreditCard(): void {
    creditCardEvents.newAsked();
    setNew(true);
  }
  function handleChangeCreditCard(): void {
    creditCardEvents.otherAsked();
    toCardChoice((card: SavedCreditCard) => {
      onCreditCardTap(card);
      setNew(false);
    })?.();
  }
  return {
    creditCard,
    isNewCreditCard,
    number,
    loading,
    lookUp,
    handleNewCreditCard,
    handleChangeCreditCard,
  };
}

export type CardChoice = ReturnType<typeof useCardChoice>;
