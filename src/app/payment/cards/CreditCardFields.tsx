import { clock } from '@zq-bc/ports';
import type { Ref } from 'react';
import { View } from 'react-native';
import { CheckboxField } from '~/app/components/checkbox-field';
import { InputLabelOverField } from '~/app/components/field-label';
import { type FieldStore, Form, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { PickerField } from '~/app/components/picker-field';
import { TextField } from '~/app/components/text-field';
import { cleanCreditCard } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { CardCodeField } from './CardCodeField';
import { type CardBrand, SHORTEST_NUMBER } from './useCardBrand';

const YEARS = 15;

const toItem = (value: string) => ({ value, label: value });
const months = Array.from({ length: 12 }, (_, index) => toItem(String(index + 1).padStart(2, '0')));
const years = () => {
  const first = clock.now().getFullYear();
  return Array.from({ length: YEARS }, (_, index) => toItem(String(first + index)));
};

const isCardNumber = (message: string) => ({
  validationFn: (value: unknown) => cleanCreditCard(String(value ?? '')).length >= SHORTEST_NUMBER,
  error: { name: 'cardNumber', message },
});

const unticked: string[] = [];

/** What is told of a card that is being typed, field by field. */
export interface CardReports {
  ownerName?: string;
  expirationMonth?: string;
  expirationYear?: string;
  cvv?: string;
  /** The ticked boxes, of which there is one. */
  saveCreditCard?: string[];
}

interface CreditCardFieldsProps {
  brand: CardBrand;
  /** Offers to save the card together with the purchase. */
  canSave?: boolean;
  /** Only a saved card will do. */
  mustSave?: boolean;
  refusal?: string;
  onRetype?: () => void;
  /** The number's field. */
  numberRef?: Ref<FieldStore>;
  /** Hears of every field but the number. */
  onFieldChange?: (change: CardReports) => void;
}

const isTicked = (message: string) => ({
  validationFn: (value: unknown) => Array.isArray(value) && value.length > 0,
  error: { name: 'saveCreditCard', message },
});

/** Asks for a card that isn't saved. Its number is kept by its own field only. */
export function CreditCardFields(props: CreditCardFieldsProps) {
  const { brand, canSave, mustSave, numberRef, onFieldChange, ...code } = props;
  const texts = Localized.strings.form.creditCard;
  const { checkingCard, creditCardType: type, handleCardValueChange } = brand;
  return (
    <View>
      <Form.Field
        name="card.cardNumber"
        fieldRef={numberRef}
        validators={[Validators.Required(texts.number.required), isCardNumber(texts.number.pattern)]}
        onValueChange={handleCardValueChange}
      >
        <InputLabelOverField label={texts.number.label}>
          <TextField type={TextField.Type.Card} placeholder=" " loading={checkingCard} />
        </InputLabelOverField>
      </Form.Field>
      <VSeparator small />
      <Form.Field
        name="card.ownerName"
        validators={[Validators.Required(texts.ownerName.required)]}
        onValueChange={(ownerName: string) => onFieldChange?.({ ownerName })}
      >
        <InputLabelOverField label={texts.ownerName.label}>
          <TextField autoCapitalize="characters" autoComplete="cc-name" placeholder=" " />
        </InputLabelOverField>
      </Form.Field>
      <VSeparator small />
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <View style={{ flex: 1 }}>
          <Form.Field
            name="card.expirationMonth"
            validators={[Validators.Required(texts.expiration.required)]}
            onValueChange={(expirationMonth: string) => onFieldChange?.({ expirationMonth })}
          >
            <InputLabelOverField label={texts.expiration.month}>
              <PickerField items={months} placeholder=" " accessibilityLabel={texts.expiration.monthOf} />
            </InputLabelOverField>
          </Form.Field>
        </View>
        <View style={{ flex: 1 }}>
          <Form.Field
            name="card.expirationYear"
            validators={[Validators.Required(texts.expiration.required)]}
            onValueChange={(expirationYear: string) => onFieldChange?.({ expirationYear })}
          >
            <InputLabelOverField label={texts.expiration.year}>
              <PickerField items={years()} placeholder=" " accessibilityLabel={texts.expiration.yearOf} />
            </InputLabelOverField>
          </Form.Field>
        </View>
      </View>
      <VSeparator small />
      <Form.Field name="card.type" initialValue={type} />
      <CardCodeField brand={type} onValueChange={cvv => onFieldChange?.({ cvv })} {...code} />
      {canSave && (
        <Form.Field
          name="card.saveCreditCard"
          initialValue={unticked}
          validators={[mustSave && isTicked(texts.save.required)]}
          onValueChange={(saveCreditCard: string[]) => onFieldChange?.({ saveCreditCard })}
        >
          <CheckboxField id="saveCreditCard" description={mustSave ? texts.save.reason : undefined}>
            {texts.save.value}
          </CheckboxField>
        </Form.Field>
      )}
    </View>
  );
}
