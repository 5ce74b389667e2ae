import { fireEvent, screen } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { Form } from '../form';
import { PasswordField, TextField } from '.';

const input = () => screen.getByLabelText('Campo');

test.each([
  ['ZipCode', ['12345678', '12345-6789'], '12345-678'],
  ['CPF', ['52998224725'], '529.982.247-25'],
  ['CellPhone', ['1140040000'], '(11) 4004-0000'],
  ['CellPhone', ['11987654321'], '(11) 98765-4321'],
  ['EmailOrCPF', ['123', '123m', '123maria@x.com'], '123maria@x.com'],
  ['EmailOrCPF', ['1234', '123.4m'], '1234m'],
  ['EmailOrCPF', ['123', '123.', '123.m', '123.maria@x.com'], '123.maria@x.com'],
  ['EmailOrCPF', ['52998224726', '529.982.247-2', '529.982.247-25'], '529.982.247-25'],
  ['EmailOrCPF', ['52998324725', '529.98.247-25', '529.982.247-25'], '529.982.247-25'],
  ['EmailOrCPF', ['52998224725'], '529.982.247-25'],
] as const)('%s takes %j as %s', async (type, typed, shown) => {
  const onValueChange = jest.fn();
  await renderComponent(
    <Form.Field>
      <TextField accessibilityLabel="Campo" type={TextField.Type[type]} onValueChange={onValueChange} />
    </Form.Field>,
  );
  for (const text of typed) await fireEvent.changeText(input(), text);
  expect(input()).toHaveProp('value', shown);
  expect(onValueChange).toHaveBeenLastCalledWith(shown);
});

test("the field's own word on editing overrules the input's", async () => {
  await renderComponent(
    <Form.Field editable={false}>
      <TextField accessibilityLabel="Campo" editable />
    </Form.Field>,
  );
  expect(input()).toBeDisabled();
});

test('the eye shows and hides a password', async () => {
  await renderComponent(<PasswordField accessibilityLabel="Campo" />);
  expect(input()).toHaveProp('secureTextEntry', true);
  await fireEvent.press(screen.getByLabelText('Mostrar senha'));
  expect(input()).toHaveProp('secureTextEntry', false);
  await fireEvent.press(screen.getByLabelText('Esconder senha'));
  expect(input()).toHaveProp('secureTextEntry', true);
});
