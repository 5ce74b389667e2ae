import { act, fireEvent, screen } from '@testing-library/react-native';
import { Localized } from '~/app/core/texts';
import { renderComponent } from '~/testing/renderComponent';
import { CepInput, ModalOneFieldForm, Toast } from '.';

const { invalid, required, pattern, error } = Localized.strings.form.address.zipCode;
const isShown = (text: string) => screen.queryByText(text) !== null;

describe('the postal-code field', () => {
  const field = () => screen.getByTestId('cart-inputCep');
  const submit = async (text: string) => {
    await fireEvent.changeText(field(), text);
    await fireEvent(field(), 'submitEditing');
  };

  test('takes whole codes alone when it is submitted', async () => {
    const handleCepSubmit = jest.fn();
    await renderComponent(<CepInput {...{ handleCepSubmit }} disabledOnBlur />);
    await submit('0131');
    expect(handleCepSubmit).not.toHaveBeenCalled();
    expect(isShown(invalid)).toBe(true);
    await submit('01310100');
    expect(handleCepSubmit).toHaveBeenCalledWith('01310-100');
  });

  test('tells whatever stands in it when it is left', async () => {
    const handleCepSubmit = jest.fn();
    await renderComponent(<CepInput zipCode="01310100" {...{ handleCepSubmit }} />);
    expect(field().props.value).toBe('01310-100');
    await fireEvent(field(), 'focus');
    await fireEvent.changeText(field(), '013');
    await fireEvent(field(), 'blur');
    expect(handleCepSubmit).toHaveBeenCalledWith('013');
  });

  test('can be cleared while it holds a code, and says that a code was not found', async () => {
    const clearField = jest.fn();
    const { rerender } = await renderComponent(
      <CepInput zipCode="01310100" cepProblem="verify" {...{ clearField }} />,
    );
    expect(isShown(error.verify)).toBe(true);
    await fireEvent.press(screen.getByLabelText('Limpar CEP'));
    expect(clearField).toHaveBeenCalled();
    await rerender(<CepInput zipCode="" {...{ clearField }} />);
    expect(screen.queryByLabelText('Limpar CEP')).toBeNull();
    expect(field().props.value).toBe('');
  });
});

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

test('a toast that comes into view stays for its whole time', async () => {
  jest.useFakeTimers();
  const onClose = jest.fn();
  const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  const toast = (isVisible: boolean) => <Toast title="Cupom ativado!" {...{ isVisible, onClose }} />;
  const { rerender } = await renderComponent(toast(false));
  await wait(3900);
  await rerender(toast(true));
  await wait(3900);
  expect(onClose).not.toHaveBeenCalled();
  await wait(100);
  expect(onClose).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
