import { Announced } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Form, KeptFields } from '~/app/components/form';
import { DividerGray } from '~/app/components/layout';
import { CartProvider } from '~/app/core/cart';
import { addTestId } from '~/app/core/format';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { CardCodeField } from '../cards/CardCodeField';
import { type CardReports, CreditCardFields } from '../cards/CreditCardFields';
import { CreditCardListItem } from '../cards/CreditCardListItem';
import type { SavedCreditCard } from '../cards/SavedCreditCard';
import { useCardBrand } from '../cards/useCardBrand';
import { needsCardHash } from '../getPaymentInput';
import type { OnPaymentField } from './OnPaymentField';
import type { CardChoice } from './useCardChoice';
import { WarningBox } from './WarningBox';

/** Why the last order could not be paid with the card, and what of it is to be typed again, if that helps. */
export interface CardRefusal {
  part?: 'code' | 'card';
  message: string;
}

interface CreditCardSelectionProps {
  choice: CardChoice;
  refusal?: CardRefusal;
  /** The customer does something about the refusal. */
  onRevalidationCardTap?: () => void;
  onFormField?: OnPaymentField;
  /** What else a payment by card asks. */
  children?: ReactNode;
}

const BRAND_FROM = 14;

interface SavedCardProps {
  card: SavedCreditCard;
  refusal?: string;
  onRetype?: () => void;
  onValueChange: (code?: string) => void;
}

function SavedCard({ card, ...code }: SavedCardProps) {
  return (
    <View>
      <Form.Field name="card.id" initialValue={card.idString} />
      <Form.Field name="card.gatewayId" initialValue={card.gatewayId} />
      <Form.Field name="card.isDefault" initialValue={card.isDefault} />
      <CreditCardListItem noGutter creditCard={card} />
      <CardCodeField brand={card.type} {...code} />
    </View>
  );
}

/** Asks for the card that pays, saved or new, and for its security code. */
export function CreditCardSelection(props: CreditCardSelectionProps) {
  const { choice, refusal, onRevalidationCardTap, onFormField, children } = props;
  const { isNewCreditCard, number, handleNewCreditCard, handleChangeCreditCard } = choice;
  const isForThisOrder = useContainer(CartProvider, () => needsCardHash());
  const creditCard = isForThisOrder ? null : choice.creditCard;
  const brand = useCardBrand(BRAND_FROM);
  const mustSave = useContainer(SubscriptionCartProvider, ({ items }) => items.length > 0);
  const { createCreditCard, revalidateCreditCard, chooseCreditCard } = Localized.strings.checkout.payment;
  const ids = Localized.strings.automationTestId.creditCard.creditCardForm;
  // A subscription goes on with a saved card.
  const canSave = !isForThisOrder && (mustSave || !isOn('hide_save_card_checkbox'));
  const isFormShown = isNewCreditCard || !creditCard;
  const isNumberDue = useRef(false);
  const isCardRefused = refusal?.part === 'card';
  const code = {
    refusal: refusal?.part === 'code' ? refusal.message : undefined,
    onRetype: refusal?.part === 'code' ? onRevalidationCardTap : undefined,
  };
  function handleChangeTap() {
    if (refusal) onRevalidationCardTap?.();
    handleChangeCreditCard();
  }
  function handleNewCardTap() {
    if (refusal) onRevalidationCardTap?.();
    onFormField?.({ 'CreditCardSelection.newCewditCardTapped': true });
    handleNewCreditCard();
    onFormField?.();
    // A refused card that was typed stays, to be corrected.
    if (isFormShown) number.current?.input?.focus();
    else isNumberDue.current = true;
  }
  useEffect(() => {
    if (isFormShown && isNumberDue.current) number.current?.input?.focus();
    isNumberDue.current = false;
  }, [isFormShown, number]);
  const handleFieldChange = (change: CardReports) =>
    onFormField?.(
      Object.fromEntries(
        Object.entries(change).map(([field, value]) => [`CreditCardSelection.${field}`, value]),
      ),
    );
  return (
    <View>
      {refusal && refusal.part !== 'code' && (
        <Announced>
          <View>
            <WarningBox message={refusal.message} />
          </View>
        </Announced>
      )}
      <KeptFields isShown={isFormShown}>
        <CreditCardFields
          canSave={canSave}
          mustSave={mustSave}
          brand={brand}
          numberRef={number}
          onFieldChange={handleFieldChange}
          {...(isFormShown && code)}
        />
      </KeptFields>
      {!isFormShown && (
        <SavedCard
          key={creditCard.idString}
          card={creditCard}
          onValueChange={cvv => handleFieldChange({ cvv })}
          {...code}
        />
      )}
      {children}
      <DividerGray />
      <View style={{ gap: 12, paddingVertical: 16 }}>
        {(isCardRefused || !isFormShown) && (
          <Button.Primary
            small
            expanded
            text={isCardRefused ? revalidateCreditCard : createCreditCard}
            onTap={handleNewCardTap}
            {...addTestId(ids.buttonUseNewCreditCart)}
          />
        )}
        {!isForThisOrder && (
          <Button.Secondary
            small
            expanded
            text={chooseCreditCard}
            onTap={handleChangeTap}
            {...addTestId(ids.buttonUseOtherCreditCart)}
          />
        )}
      </View>
    </View>
  );
}
