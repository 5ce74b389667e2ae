import { useState } from 'react';
import { Text } from 'react-native';
import { Button } from '~/app/components/button';
import { FloatingLabel, InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { IconTextField, PasswordField, TextField } from '~/app/components/text-field';

const required = Validators.Required('Campo obrigatório');

function AccountForm() {
  const [result, setResult] = useState('');
  return (
    <Form onSubmit={({ data, error }) => setResult(JSON.stringify({ data, error }))}>
      <Form.Field name="name" validators={[required, Validators.HasTwoWords('Informe o nome e o sobrenome')]}>
        <InputLabelOverField label="Nome completo">
          <TextField type={TextField.Type.PersonName} autoCapitalize="words" />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field name="cpf" validators={[required, Validators.Cpf('CPF inválido')]}>
        <InputLabelOverField label="CPF">
          <IconTextField
            type={TextField.Type.CPF}
            successIcon="icon.custom.success"
            alertIcon="icon.custom.alert"
          />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field
        name="zipCode"
        validationPlaceholder="Só os números"
        validators={[Validators.ZipCode('CEP inválido')]}
      >
        <InputLabelOverField label="CEP">
          <TextField type={TextField.Type.ZipCode} successValidation />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field name="login">
        <InputLabelOverField label="E-mail ou CPF">
          <TextField type={TextField.Type.EmailOrCPF} autoCapitalize="none" />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field name="password" validators={[Validators.MinLength(6, 'Use pelo menos 6 caracteres')]}>
        <InputLabelOverField label="Senha">
          <PasswordField maxLength={14} />
        </InputLabelOverField>
      </Form.Field>
      <Form.Submit>
        <Button.Primary expanded text="Salvar" />
      </Form.Submit>
      <Text>{result}</Text>
    </Form>
  );
}

const fixed = { value: '01001-000', type: TextField.Type.ZipCode };

export const forms = {
  'A form: errors show when a field is left, and at submission': AccountForm,
  'TextField in its states': () => (
    <>
      <InputLabelOverField label="Somente leitura">
        <TextField {...fixed} editable={false} />
      </InputLabelOverField>
      <InputLabelOverField label="Carregando">
        <TextField {...fixed} loading />
      </InputLabelOverField>
      <InputLabelOverField
        label="Fino, com um rótulo que é mais comprido do que a linha em que ele cabe"
        slim
      >
        <TextField slim placeholder="Digite aqui" />
      </InputLabelOverField>
      <InputLabelOverField label="Comentário" fieldDescription="Até 200 caracteres">
        <TextField multiline alignTop height={96} placeholder="Conte como foi" />
      </InputLabelOverField>
      <Form.Field
        externalErrors={[{ name: 'notFound', message: 'CEP não encontrado' }]}
        initialValue="99999-999"
      >
        <InputLabelOverField label="Com um erro da tela">
          <TextField type={TextField.Type.ZipCode} />
        </InputLabelOverField>
      </Form.Field>
    </>
  ),
  FloatingLabel: () => (
    <Form.Field>
      <FloatingLabel label="Nome do medicamento">
        <TextField />
      </FloatingLabel>
    </Form.Field>
  ),
};
