import { useSubmission } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { Button } from '~/app/components/button';
import { Form, type FormSubmitResult } from '~/app/components/form';
import { Root } from '~/app/components/layout';
import { FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { CreditCardDefaultField } from './CreditCardDefaultField';
import { CreditCardFields } from './CreditCardFields';
import type { TypedCard } from './getCardToken';
import { registerCard } from './registerCard';
import { type CardBrand, useCardBrand } from './useCardBrand';

interface CardForm {
  card: TypedCard;
  isDefault: string[];
}

interface CreditCardCreateProps {
  /** Hears what was achieved, once the card is saved. */
  onCompleted?: (achieved: 'saved' | 'notDefault') => void;
  /** Draws the form, which hands the number to `handleCardValueChange` while it is typed, and all of it to `handleSubmit`. */
  children: (
    handleSubmit: (result: FormSubmitResult<CardForm>) => void,
    handleCardValueChange: CardBrand['handleCardValueChange'],
    state: { submitting: boolean } & Omit<CardBrand, 'handleCardValueChange'>,
  ) => ReactNode;
}

/** Saves the card of the form within it. */
export function CreditCardCreateContainer({ onCompleted, children }: CreditCardCreateProps) {
  const [submitting, run] = useSubmission();
  const { handleCardValueChange, ...brand } = useCardBrand();
  async function save({ data, error }: FormSubmitResult<CardForm>) {
    if (Object.keys(error).length > 0) return;
    const achieved = await registerCard(data.card, data.isDefault.length > 0);
    if (achieved) onCompleted?.(achieved);
  }
  const handleSubmit = (result: FormSubmitResult<CardForm>) => void run(() => save(result));
  return children(handleSubmit, handleCardValueChange, { submitting, ...brand });
}

/** Saves a card for later purchases. */
export function CreditCardCreatePage({ route: { key } }: PageProps) {
  const { save, success, notDefault } = Localized.strings.creditCardCreate;
  const close = (achieved: 'saved' | 'notDefault') => {
    if (achieved === 'notDefault') showError(notDefault);
    else FlashMessageService.show({ type: FlashMessageType.Success, message: success });
    Navigation.close(key);
  };
  return (
    <Root>
      <CreditCardCreateContainer onCompleted={close}>
        {(handleSubmit, handleCardValueChange, { submitting, ...brand }) => (
          <Form onSubmit={handleSubmit}>
            <Form.Scroll keyboardAware contentContainerStyle={{ padding: 16, gap: 16 }}>
              <CreditCardFields brand={{ handleCardValueChange, ...brand }} />
              <CreditCardDefaultField />
              <Form.Submit>
                <Button.Primary expanded text={save} loading={submitting} />
              </Form.Submit>
            </Form.Scroll>
          </Form>
        )}
      </CreditCardCreateContainer>
    </Root>
  );
}
