import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Form, type FormSubmitResult, Validators } from '~/app/components/form';
import { TextField } from '~/app/components/text-field';
import { FlashMessageDuration, showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import type { AnswerChat } from './ChatBotPage';
import type { ChatFormField, ChatFormRecord } from './chatTypes';

interface ChatBotFormProps {
  form: ChatFormRecord;
  onPress: AnswerChat;
}

const fieldTypes = {
  'e-mail': TextField.Type.Email,
  cpf: TextField.Type.CPF,
  'telefone com ddd': TextField.Type.CellPhone,
};

const typeOf = (title: string) => fieldTypes[title.toLowerCase() as keyof typeof fieldTypes];

function validatorsOf({ title, required, errorMessage = '', validation, regexpPattern = '' }: ChatFormField) {
  const pattern = required ? regexpPattern : `^$|${regexpPattern}`;
  return [
    ...(required ? [Validators.Required(errorMessage)] : []),
    ...(validation ? [Validators.regexValidate(title, errorMessage, pattern)] : []),
  ];
}

/** Questions that the service wants answered together. */
export function ChatBotForm({ form, onPress }: ChatBotFormProps) {
  function submit({ data, error }: FormSubmitResult<Record<string, unknown>>) {
    if (Object.keys(error).length === 0) {
      onPress('enviado', undefined, { data, key: form.id });
      return;
    }
    showError(Localized.strings.chat.checkData, {
      offsetHeight: 1,
      messageDuration: FlashMessageDuration.Long,
    });
  }
  return (
    <View style={{ alignSelf: 'stretch' }}>
      <Form onSubmit={submit}>
        {form.data.map(field => (
          <View key={field.title} style={{ marginBottom: 16 }}>
            <Form.Field
              name={field.title}
              label={field.required ? `${field.title}*` : field.title}
              validators={validatorsOf(field)}
            >
              <TextField type={typeOf(field.title)} />
            </Form.Field>
          </View>
        ))}
        <Form.Submit>
          <Button.Primary expanded noMinWidth text={Localized.strings.chat.send} />
        </Form.Submit>
      </Form>
    </View>
  );
}
