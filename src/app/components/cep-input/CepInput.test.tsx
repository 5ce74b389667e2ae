import { fireEvent, screen } from '@testing-library/react-native';
import { Localized } from '~/app/core/texts';
import { renderComponent } from '~/testing/renderComponent';
import { CepInput } from '.';

const { invalid, error } = Localized.strings.form.address.zipCode;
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
