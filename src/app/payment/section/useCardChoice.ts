import { useTask } from '@zq-bc/ports';
import { useRef, useState } from 'react';
import type { FieldStore } from '~/app/components/form';
import { query } from '~/app/core/graphql';
import { toCardChoice } from '~/app/core/navigation';
import { useFocusEffect } from '~/app/core/page';
import { isOn } from '~/app/core/remote-config';
import { creditCardEvents } from '../cards/creditCardEvents';
import type { SavedCreditCard } from '../cards/SavedCreditCard';

export interface KeptCard {
  /** The saved card that the customer has picked for this purchase. */
  creditCard?: SavedCreditCard;
  /** Keeps it, also when this section has begun anew behind the list of cards; nothing when it has gone. */
  onCreditCardTap: (card?: SavedCreditCard) => void;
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
  // It may have been deleted meanwhile; then the customer's first choice takes its place.
  useFocusEffect(() => {
    if (!creditCard) return;
    let isInFront = true;
    const options = { fetchPolicy: 'no-cache', isQuiet: true } as const;
    void query('list-credit-cards', undefined, options).then(answer => {
      if (!isInFront || answer.error) return;
      const { creditCards } = answer.data;
      if (creditCards.some(({ idString }) => idString === creditCard.idString)) return;
      onCreditCardTap(undefined);
      setByDefault(creditCards.find(({ isDefault }) => isDefault) ?? null);
    });
    return () => {
      isInFront = false;
    };
  });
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
