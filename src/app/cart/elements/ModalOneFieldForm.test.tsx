import { fireEvent, screen } from '@testing-library/react-native';
import { Localized } from '~/app/core/texts';
import { renderComponent } from '~/testing/renderComponent';
import { ModalOneFieldForm } from '.';

const { required, pattern } = Localized.strings.form.address.zipCode;
const isShown = (text: string) => screen.queryByText(text) !== null;

test('the form of one field hands its value over before it closes, and only a good one', async () => {
  const calls: string[] = [];
  await renderComponent(
    <ModalOneFieldForm
      visible
      zipCodeInput
      title="Para onde?"
      label="CEP"
      buttonText="Calcular"
      onSubmit={value => calls.push(value)}
      onClose={() => calls.push('closed')}
    />,
  );
  const submit = () => fireEvent.press(screen.getByText('Calcular'));
  await submit();
  expect(isShown(required) || isShown(pattern)).toBe(true);
  expect(calls).toEqual([]);
  await fireEvent.changeText(screen.getByTestId('checkout-couponField'), '01310100');
  await submit();
  expect(calls).toEqual(['01310-100', 'closed']);
});
