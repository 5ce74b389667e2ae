import { useRef, useState } from 'react';
import { Button } from '~/app/components/button';
import { Form, type FormSubmitResult } from '~/app/components/form';
import { Root } from '~/app/components/layout';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { CreditCardDefaultField } from './CreditCardDefaultField';
import { CreditCardFields } from './CreditCardFields';
import type { TypedCard } from './getCardToken';
import { registerCard } from './registerCard';

function NewCard({ routeKey }: { routeKey: string }) {
  const [submitting, setSubmitting] = useState(false);
  const isBusy = useRef(false);
  const { save, success } = Localized.strings.creditCardCreate;

  async function submit({ data, error }: FormSubmitResult<{ card: TypedCard; isDefault: string[] }>) {
    if (isBusy.current || Object.keys(error).length > 0) return;
    isBusy.current = true;
    setSubmitting(true);
    const isSaved = await registerCard(data.card, data.isDefault.length > 0);
    isBusy.current = false;
    setSubmitting(false);
    if (!isSaved) return;
    FlashMessageService.show({ type: FlashMessageType.Success, message: success });
    Navigation.close(routeKey);
  }
  return (
    <Form onSubmit={(result: FormSubmitResult) => void submit(result as never)}>
      <Form.Scroll keyboardAware contentContainerStyle={{ padding: 16, gap: 16 }}>
        <CreditCardFields />
        <CreditCardDefaultField />
        <Form.Submit>
          <Button.CallToAction expanded text={save} loading={submitting} />
        </Form.Submit>
      </Form.Scroll>
    </Form>
  );
}

/** Saves a card for later purchases. */
export class CreditCardCreatePage extends AppPageComponent<PageProps> {
  override render() {
    return (
      <Root>
        <NewCard routeKey={this.props.route.key} />
      </Root>
    );
  }
}
