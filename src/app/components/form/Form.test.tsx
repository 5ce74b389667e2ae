import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, Profiler, type ReactNode, use, useEffect, useState } from 'react';
import { TextInput } from 'react-native';
import { renderComponent } from '~/testing/renderComponent';
import { Button } from '../button';
import { TextField } from '../text-field';
import { Form, FormFieldContext, type FormHandle, type FormSubmitResult, KeptFields, Validators } from '.';
import { FieldStore } from './FieldStore';
import { FormStore } from './FormStore';

const required = Validators.Required('Campo obrigatório');
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

function formWith(fields: ReactNode) {
  const form = createRef<FormHandle>();
  const results: FormSubmitResult[] = [];
  const element = (
    <Form ref={form} onSubmit={result => results.push(result)}>
      {fields}
      <Form.Submit>
        <Button text="Salvar" />
      </Form.Submit>
    </Form>
  );
  return { element, results, form: () => form.current as FormHandle };
}

test('a keystroke draws its own field and no other', async () => {
  const drawn: string[] = [];
  const { element } = formWith(
    ['nome', 'rua', 'bairro'].map(name => (
      <Profiler key={name} id={name} onRender={id => drawn.push(id)}>
        <Form.Field name={name} validators={[required]}>
          <TextField accessibilityLabel={name} />
        </Form.Field>
      </Profiler>
    )),
  );
  await renderComponent(element);
  drawn.length = 0;
  for (const text of ['R', 'Ru', 'Rua']) await type('rua', text);
  expect(drawn).toEqual(['rua', 'rua', 'rua']);
});

test('errors wait until the field is left, then follow each change', async () => {
  const { element } = formWith(
    <Form.Field name="cep" validators={[Validators.ZipCode('CEP incompleto')]}>
      <TextField accessibilityLabel="CEP" type={TextField.Type.ZipCode} />
    </Form.Field>,
  );
  await renderComponent(element);
  await type('CEP', '123');
  expect(screen.queryByText('CEP incompleto')).toBeNull();
  await fireEvent(screen.getByLabelText('CEP'), 'focus');
  await fireEvent(screen.getByLabelText('CEP'), 'blur');
  expect(screen.getByText('CEP incompleto')).toBeOnTheScreen();
  await type('CEP', '12345678');
  expect(screen.queryByText('CEP incompleto')).toBeNull();
});

function TwoPasswords() {
  const [password, setPassword] = useState('');
  return (
    <>
      <Form.Field name="password" onValueChange={setPassword}>
        <TextField accessibilityLabel="Senha" />
      </Form.Field>
      <Form.Field name="confirmation" validators={[Validators.EqualsValue(password, 'Não são iguais')]}>
        <TextField accessibilityLabel="Repita" />
      </Form.Field>
    </>
  );
}

test('an error goes when another field puts it right, and none comes that way', async () => {
  await renderComponent(formWith(<TwoPasswords />).element);
  await type('Senha', 'segredo');
  await type('Repita', 'segredos');
  expect(screen.queryByText('Não são iguais')).toBeNull();
  await fireEvent(screen.getByLabelText('Repita'), 'focus');
  await fireEvent(screen.getByLabelText('Repita'), 'blur');
  expect(screen.getByText('Não são iguais')).toBeOnTheScreen();
  await type('Senha', 'segredos');
  expect(screen.queryByText('Não são iguais')).toBeNull();
  await type('Senha', 'segredo');
  expect(screen.queryByText('Não são iguais')).toBeNull();
});

test('a submission validates untouched fields and nests dotted names', async () => {
  const { element, results } = formWith(
    <>
      <Form.Field name="schedule.date" initialValue="01/02/2027" validators={[required, null]}>
        <TextField />
      </Form.Field>
      <Form.Field name="schedule.hour" validators={[required]}>
        <TextField />
      </Form.Field>
    </>,
  );
  await renderComponent(element);
  await fireEvent.press(screen.getByText('Salvar'));
  expect(results).toEqual([
    {
      data: { schedule: { date: '01/02/2027', hour: undefined } },
      other: { schedule: { date: undefined, hour: undefined } },
      error: { schedule: { hour: required.error } },
    },
  ]);
  expect(screen.getByText('Campo obrigatório')).toBeOnTheScreen();
});

test('a submission leads to the first wrong field, which is read with its error', async () => {
  const { element } = formWith(
    ['nome', 'rua', 'bairro'].map(name => (
      <Form.Field key={name} name={name} initialValue={name === 'nome' ? 'Ana' : ''} validators={[required]}>
        <TextField accessibilityLabel={name} />
      </Form.Field>
    )),
  );
  await renderComponent(element);
  const focus = jest.mocked(TextInput.prototype.focus).mockClear();
  await fireEvent.press(screen.getByText('Salvar'));
  const focused = focus.mock.contexts as { props: { accessibilityLabel?: string } }[];
  expect(focused.map(({ props }) => props.accessibilityLabel)).toEqual(['rua']);
  expect(screen.getByLabelText('rua')).toHaveProp('accessibilityHint', 'Campo obrigatório');
});

test("the keyboard's next key leads down the page, whichever field came first", () => {
  const form = new FormStore();
  const fieldAt = (top: number) => {
    const field = new FieldStore({});
    const compareDocumentPosition = (other: { top: number }) => (other.top > top ? 4 : 2);
    field.frame = { top, compareDocumentPosition } as never;
    field.input = { focus: jest.fn() } as never;
    form.register(field);
    return field;
  };
  const [phone, coupon, card, code] = [90, 10, 50, 60].map(fieldAt);
  const next = (field?: FieldStore) => field?.state.onSubmitEditing?.();
  next(phone);
  next(coupon);
  next(card);
  const focused = [phone, coupon, card, code].map(
    field => jest.mocked(field?.input?.focus)?.mock.calls.length,
  );
  expect(focused).toEqual([0, 0, 1, 1]);
});

function ReportsTicked({ id }: { id: string }) {
  const field = use(FormFieldContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as a checkbox does
  useEffect(() => field?.onValueChange([id], true), []);
  return null;
}

test('checkboxes that report themselves together all enter the record', async () => {
  const { element, form } = formWith(
    <Form.Field name="terms" initialValue={['a', 'b']}>
      <ReportsTicked id="a" />
      <ReportsTicked id="b" />
    </Form.Field>,
  );
  await renderComponent(element);
  const { data, other } = await form().getFormDataWithoutValidation();
  expect(data).toEqual({ terms: ['a', 'b'] });
  expect(other).toEqual({ terms: { a: true, b: true } });
});

test('data asked for within a change holds the new value', async () => {
  const seen: unknown[] = [];
  const { element, form } = formWith(
    <Form.Field
      name="cpf"
      onValueChange={async () => seen.push((await form().getFormDataWithoutValidation()).data.cpf)}
    >
      <TextField accessibilityLabel="CPF" />
    </Form.Field>,
  );
  await renderComponent(element);
  await type('CPF', '529');
  expect(seen).toEqual(['529']);
});

test("the screen's new errors leave those of the rules standing", async () => {
  const field = createRef<FieldStore>();
  const withErrors = (...messages: string[]) => (
    <Form.Field
      fieldRef={field}
      initialValue=""
      validators={[required]}
      externalErrors={messages.map(message => ({ name: 'outside', message }))}
    >
      <TextField />
    </Form.Field>
  );
  const errors = () => field.current?.state.errors.map(({ message }) => message);
  const { rerender } = await renderComponent(withErrors());
  await act(async () => field.current?.validate(''));
  await rerender(withErrors('CEP não encontrado'));
  expect(errors()).toEqual(['Campo obrigatório', 'CEP não encontrado']);
  await rerender(withErrors());
  expect(errors()).toEqual(['Campo obrigatório']);
  await act(async () => field.current?.clearErrors());
  expect(errors()).toEqual([]);
});

test('saved values go back into their fields', async () => {
  const { element, form } = formWith(
    <>
      <Form.Field name="card.name">
        <TextField accessibilityLabel="Nome" />
      </Form.Field>
      <Form.Field name="coupon" initialValue="QUOR10">
        <TextField accessibilityLabel="Cupom" />
      </Form.Field>
    </>,
  );
  await renderComponent(element);
  await act(async () => form().setState({ card: { name: 'Ana Lima' } }));
  expect(screen.getByLabelText('Nome')).toHaveProp('value', 'Ana Lima');
  expect(screen.getByLabelText('Cupom')).toHaveProp('value', 'QUOR10');
});

test('hidden fields keep their text, are no part of the form, and leave no keyboard open', async () => {
  const form = createRef<FormHandle>();
  const fields = (isShown: boolean) => (
    <Form ref={form}>
      <KeptFields isShown={isShown}>
        <Form.Field name="number" validators={[required]}>
          <TextField accessibilityLabel="Número" />
        </Form.Field>
      </KeptFields>
    </Form>
  );
  const { rerender } = await renderComponent(fields(true));
  await type('Número', '41');
  const blur = jest.mocked(TextInput.prototype.blur).mockClear();
  await rerender(fields(false));
  expect(form.current?.peek()).toEqual({ data: {}, isComplete: true });
  expect(blur).toHaveBeenCalledTimes(1);
  await rerender(fields(true));
  expect(screen.getByLabelText('Número')).toHaveProp('value', '41');
  expect(form.current?.peek().data).toEqual({ number: '41' });
});
