import { Button } from '~/app/components/button';
import { Form, type FormSubmitResult } from '~/app/components/form';
import { VBox, VSeparator } from '~/app/components/layout';
import { TextField } from '~/app/components/text-field';
import { H4, Title } from '~/app/components/typography';
import { getCurrentBaseUrl } from '~/app/core/graphql/baseUrl';
import { reconfigureClients } from '~/app/core/graphql/configureClients';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';

function save({ data: { backendUrl } }: FormSubmitResult<{ backendUrl: string }>): void {
  reconfigureClients(backendUrl);
  Navigation.dismissModal();
  FlashMessageService.show({
    type: FlashMessageType.Info,
    message: Localized.strings.devTools.saved(backendUrl),
  });
}

/** Lets testers send the app's requests to another back end, until its next start. */
export function BackendPage() {
  const { fieldHeight } = useTheme();
  const { devTools } = Localized.strings;
  return (
    <Form onSubmit={save}>
      <Form.Scroll contentContainerStyle={{ flexGrow: 1 }}>
        <VBox expanded vAlign="space-between">
          <VBox noGutter>
            <VSeparator />
            <Title>{devTools.header}</Title>
            <VSeparator />
            <H4>{devTools.backendUrl}</H4>
            <VSeparator />
            <Form.Field name="backendUrl" initialValue={getCurrentBaseUrl()}>
              <TextField
                multiline
                alignTop
                height={2 * fieldHeight}
                accessibilityLabel={devTools.backendUrl}
              />
            </Form.Field>
          </VBox>
          <Form.Submit>
            <Button.Primary expanded text={devTools.save} />
          </Form.Submit>
          <VSeparator />
        </VBox>
      </Form.Scroll>
    </Form>
  );
}
