import { useState } from 'react';
import { Text } from 'react-native';
import { Button } from '~/app/components/button';
import { CheckboxField } from '~/app/components/checkbox-field';
import { DateTimePickerField } from '~/app/components/date-time-picker-field';
import { FloatingLabel, InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { InfoMessageCard } from '~/app/components/info-message-card';
import { PickerField } from '~/app/components/picker-field';
import { RadioButtonGroup } from '~/app/components/radio-button-group';
import { RadioField, RadioFieldImage } from '~/app/components/radio-field';
import { Stepper } from '~/app/components/stepper';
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

const birthdate = new Date(1990, 0, 31, 14, 30);
const ticked = ['terms', 'round'];
const states = [
  { value: 'PR', label: 'Paraná' },
  { value: 'SP', label: 'São Paulo' },
];

function Frequency() {
  const [months, setMonths] = useState(1);
  return (
    <RadioButtonGroup.Provider
      testID="frequency"
      items={{
        title: 'Frequência da entrega',
        data: [
          { value: 1, text: 'Todo mês' },
          { value: 2, text: 'A cada 2 meses' },
        ],
      }}
      value={months}
      onSelect={setMonths}
      renderDivisor={() => <RadioButtonGroup.Divisor />}
    />
  );
}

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
  Pickers: () => (
    <>
      <Form.Field initialValue="SP">
        <InputLabelOverField label="Estado">
          <PickerField items={states} />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field validators={[required]}>
        <InputLabelOverField label="Sem escolha">
          <PickerField items={states} placeholder="Selecione" />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field editable={false} initialValue="PR">
        <InputLabelOverField label="Somente leitura">
          <PickerField items={states} />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field>
        <InputLabelOverField label="Carregando">
          <PickerField items={[]} loading />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field
        initialValue={birthdate}
        validators={[Validators.Birthdate('Informe a data de nascimento')]}
      >
        <InputLabelOverField label="Data de nascimento">
          <DateTimePickerField maxDateTime={new Date()} />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field initialValue={birthdate}>
        <InputLabelOverField label="Hora">
          <DateTimePickerField mode="time" />
        </InputLabelOverField>
      </Form.Field>
    </>
  ),
  'Checkboxes and radios': () => (
    <>
      <Form.Field initialValue={ticked} validators={[required]}>
        <CheckboxField id="terms">
          Li e aceito os termos de uso e a política de privacidade do programa
        </CheckboxField>
        <CheckboxField id="sms" description="Só para avisar da sua entrega">
          Receber SMS
        </CheckboxField>
        <CheckboxField id="round" radius="radiusXXLarge">
          Redonda
        </CheckboxField>
      </Form.Field>
      <CheckboxField initialChecked disabled>
        Indisponível
      </CheckboxField>
      <Form.Field initialValue={1}>
        <RadioField id={1}>Receber em casa</RadioField>
        <RadioField id={2}>Retirar na loja</RadioField>
        <RadioField id={3} disabled>
          Indisponível
        </RadioField>
      </Form.Field>
      <RadioFieldImage selected disabled />
    </>
  ),
  RadioButtonGroup: Frequency,
  'Stepper: at rest, at the product page, loading': () => (
    <>
      <Stepper initialValue={2} max={5} />
      <Stepper initialValue={1} max={5} minPdp maxPdp />
      <Stepper initialValue={2} loading />
    </>
  ),
  InfoMessageCard: () => (
    <InfoMessageCard text="Este produto é vendido por um parceiro e não pode ser retirado na loja." />
  ),
};
