import { clock } from '@zq-bc/ports';
import { type Ref, useState } from 'react';
import { View } from 'react-native';
import { CheckboxField } from '~/app/components/checkbox-field';
import { InputLabelOverField } from '~/app/components/field-label';
import { type FieldStore, Form, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { PickerField } from '~/app/components/picker-field';
import { TextField } from '~/app/components/text-field';
import { CreditCardFlag, cleanCreditCard } from '~/app/core/format';
import { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { CardCodeField } from './CardCodeField';
import { useSettled } from './useSettled';

const SHORTEST_NUMBER = 13;
const YEARS = 15;
const TYPING_PAUSE = 1000;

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

interface CreditCardFieldsProps {
  /** Offers to save the card together with the purchase. */
  canSave?: boolean;
  /** Only a saved card will do. */
  mustSave?: boolean;
  /** The brand is asked for from so many digits on. */
  brandFrom?: number;
  refusal?: string;
  onRetype?: () => void;
  /** The number's field. */
  numberRef?: Ref<FieldStore>;
}

/** The checkbox itself says why. */
const isTicked = {
  validationFn: (value: unknown) => Array.isArray(value) && value.length > 0,
  error: { name: 'saveCreditCard', message: '' },
};

/** Asks for a card that isn't saved. Its number is kept by its own field only. */
export function CreditCardFields(props: CreditCardFieldsProps) {
  const { canSave, mustSave, brandFrom = SHORTEST_NUMBER, numberRef, ...code } = props;
  const texts = Localized.strings.form.creditCard;
  const [typed, setDigits] = useState('');
  const digits = useSettled(typed, TYPING_PAUSE);
  const isLongEnough = digits.length >= brandFrom;
  const brand = useQuery('credit-card-type', isLongEnough ? { creditCardNumber: digits } : null, {
    fetchPolicy: 'no-cache',
  });
  const type = brand.data?.creditCardType;
  return (
    <View>
      <Form.Field
        name="card.cardNumber"
        fieldRef={numberRef}
        validators={[Validators.Required(texts.number.required), isCardNumber(texts.number.pattern)]}
        onValueChange={(text?: string) => setDigits(cleanCreditCard(text ?? ''))}
      >
        <InputLabelOverField label={texts.number.label}>
          <TextField type={TextField.Type.Card} placeholder=" " loading={brand.loading} />
        </InputLabelOverField>
      </Form.Field>
      <VSeparator small />
      <Form.Field name="card.ownerName" validators={[Validators.Required(texts.ownerName.required)]}>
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
          >
            <InputLabelOverField label="Mês">
              <PickerField items={months} placeholder=" " accessibilityLabel="Mês da validade" />
            </InputLabelOverField>
          </Form.Field>
        </View>
        <View style={{ flex: 1 }}>
          <Form.Field
            name="card.expirationYear"
            validators={[Validators.Required(texts.expiration.required)]}
          >
            <InputLabelOverField label="Ano">
              <PickerField items={years()} placeholder=" " accessibilityLabel="Ano da validade" />
            </InputLabelOverField>
          </Form.Field>
        </View>
      </View>
      <VSeparator small />
      <Form.Field name="card.type" initialValue={type ?? undefined} />
      <CardCodeField isInternational={type ? type === CreditCardFlag.Amex : undefined} {...code} />
      {canSave && (
        <Form.Field name="card.saveCreditCard" initialValue={unticked} validators={[mustSave && isTicked]}>
          <CheckboxField id="saveCreditCard" description={mustSave ? texts.save.required : undefined}>
            {texts.save.value}
          </CheckboxField>
        </Form.Field>
      )}
    </View>
  );
}
