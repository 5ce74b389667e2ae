import { screen, userEvent } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { InputAddCoupon } from '.';

test('the button adds, also an empty code; while it loads only the field is left', async () => {
  const onTap = jest.fn();
  const onChangeText = jest.fn();
  const props = { value: '', onTap, onChangeText, testID: 'input_add_coupon' };
  const { rerender } = await renderComponent(<InputAddCoupon {...props} />);
  await userEvent.press(screen.getByTestId('input_add_coupon_button_add'));
  expect(onTap).toHaveBeenCalledTimes(1);

  await rerender(<InputAddCoupon {...props} loading />);
  expect(screen.queryByTestId('input_add_coupon_button_add')).toBeNull();
  await userEvent.type(screen.getByPlaceholderText(/./), 'A');
  expect(onChangeText).toHaveBeenCalledWith('A');
});
