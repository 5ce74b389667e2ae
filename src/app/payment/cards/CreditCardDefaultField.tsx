import { CheckboxField } from '~/app/components/checkbox-field';
import { Form } from '~/app/components/form';
import { Localized } from '~/app/core/texts';
import type { SavedCreditCard } from './SavedCreditCard';

const ID = 'isDefault';

/** Makes a card the first choice of later purchases. */
export function CreditCardDefaultField({ card }: { card?: SavedCreditCard }) {
  const initialValue = card && !card.isDefault ? none : ticked;
  return (
    <Form.Field name={ID} initialValue={initialValue}>
      {/* Another card takes its place; none can just give it up. */}
      <CheckboxField id={ID} disabled={card?.isDefault}>
        {Localized.strings.form.creditCard.isDefault.value}
      </CheckboxField>
    </Form.Field>
  );
}

const none: string[] = [];
const ticked = [ID];
