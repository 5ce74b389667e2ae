import { useSubmission } from '@zq-bc/ports';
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
  const [submitting, run] = useSubmission();
  const { save, success } = Localized.strings.creditCardCreate;

  async function submit({ data, error }: FormSubmitResult<{ card: TypedCard; isDefault: string[] }>) {
    if (Object.keys(error).length > 0) return;
    if (!(await registerCard(data.card, data.isDefault.length > 0))) return;
    FlashMessageService.show({ type: FlashMessageType.Success, message: success });
    Navigation.close(routeKey);
  }
  return (
    <Form onSubmit={(result: FormSubmitResult) => void run(() => submit(result as never))}>
      <Form.Scroll keyboardAware contentContainerStyle={{ padding: 16, gap: 16 }}>
        <CreditCardFields />
        <CreditCardDefaultField />
        <Form.Submit>
          <Button.Primary expanded text={save} loading={submitting} />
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
