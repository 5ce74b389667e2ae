import { StillNeededError, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { AlertContent } from '~/app/components/alert-content';
import { Button } from '~/app/components/button';
import { Form, type FormSubmitResult } from '~/app/components/form';
import { Root } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { Navigation, toClub, toSubscriptions } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { checkCardIsFree } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { CreditCardDefaultField } from './CreditCardDefaultField';
import { CreditCardListItem } from './CreditCardListItem';
import { CreditCardWithSubscription } from './CreditCardWithSubscription';
import { cardLabel, type SavedCreditCard } from './SavedCreditCard';

export interface CreditCardUpdateParams {
  creditCard: SavedCreditCard;
  /** Key of the list that led here. */
  targetScreen?: string;
}

function CardOptions({ creditCard, routeKey }: { creditCard: SavedCreditCard; routeKey: string }) {
  const { save, success, remove, removeQuestion, removed } = Localized.strings.creditCardUpdate;
  const [isAsking, setAsking] = useState(false);
  const [loading, run] = useSubmission();
  const { idString: creditCardIdString, isInActiveSubscription } = creditCard;
  const [neededBy, setNeededBy] = useState<StillNeededError['neededBy'] | undefined>(
    isInActiveSubscription ? 'subscription' : undefined,
  );

  const handleChange = (change: () => Promise<unknown>, message: string) =>
    run(async () => {
      let isChanged: unknown;
      try {
        isChanged = await change();
      } catch (failure) {
        if (failure instanceof StillNeededError) {
          setNeededBy(failure.neededBy);
          return;
        }
        showError((failure as Error).message);
      }
      setAsking(false);
      if (!isChanged) return;
      FlashMessageService.show({ type: FlashMessageType.Success, message });
      Navigation.close(routeKey);
    });
  function submit({ data }: FormSubmitResult) {
    if (creditCard.isDefault || !data.isDefault.length) Navigation.close(routeKey);
    else {
      const change = () =>
        mutate('change-default-credit-card', { creditCardIdString }, { whenLost: 'repeat' });
      void handleChange(change, success);
    }
  }
  function removeCard() {
    const isOther = ({ idString }: SavedCreditCard) => idString !== creditCardIdString;
    const change = async () => {
      await checkCardIsFree(creditCardIdString);
      return mutate(
        'remove-credit-card',
        { creditCardIdString },
        {
          whenLost: async ask =>
            (await ask('list-credit-cards')).creditCards.every(isOther)
              ? { removeCreditCard: true }
              : undefined,
        },
      );
    };
    void handleChange(change, removed);
  }
  return (
    <Form onSubmit={submit}>
      <Form.Scroll contentContainerStyle={{ padding: 16, gap: 16 }}>
        <CreditCardListItem noGutter creditCard={creditCard} isCreditCardEnabled />
        <CreditCardDefaultField card={creditCard} />
        <Form.Submit>
          <Button.Primary expanded text={save} loading={loading} />
        </Form.Submit>
        <Button.Secondary expanded text={remove} disabled={loading} onTap={() => setAsking(true)} />
      </Form.Scroll>
      <ModalComponent isVisible={isAsking} onClose={() => setAsking(false)}>
        {neededBy ? (
          <CreditCardWithSubscription
            neededBy={neededBy}
            onClose={() => setAsking(false)}
            onOpen={() => {
              setAsking(false);
              Navigation.close(routeKey);
              (neededBy === 'club' ? toClub() : toSubscriptions())?.();
            }}
          />
        ) : (
          <AlertContent
            title={removeQuestion}
            description={cardLabel(creditCard)}
            loading={loading}
            neutral={{ onTap: () => setAsking(false) }}
            alert={{ onTap: removeCard }}
          />
        )}
      </ModalComponent>
    </Form>
  );
}

/** What can be done with a saved card. */
export const CreditCardUpdatePage = ({ route: { params, key } }: PageProps<'CreditCardUpdatePage'>) => (
  <Root>{params && <CardOptions creditCard={params.creditCard} routeKey={key} />}</Root>
);
