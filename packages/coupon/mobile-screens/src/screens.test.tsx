import { fireEvent, screen } from '@testing-library/react-native';
import type { PackageMain } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-coupon/business-impl';
import screens from '.';

it('loads the coupons for the order once more after a failure, while codes can be typed', async () => {
  const host: PackageMain = container => {
    container.single('LoginFirst', () => Screen => Screen).single('Logger', () => ({ error() {} }) as never);
  };
  const { ask, open } = startPackages('Calmitov', host, business, screens);
  ask.mockRejectedValueOnce(new Error('lost'));
  await open('coupon/coupon-checkout');
  expect(await screen.findByTestId('input_add_coupon')).toBeTruthy();
  expect(await screen.findByText('Erro ao buscar cupons')).toBeTruthy();
  expect(screen.getAllByText(/buscar/)).toHaveLength(1);

  const coupon = { cds: 'APP15', type: 1, isActivated: true, savingPercentage: { label: '15%' } };
  ask.mockResolvedValue({ listCoupons: { coupons: [coupon], isEnableCouponProvider: true } });
  await fireEvent.press(screen.getByLabelText('Tentar novamente'));
  expect(await screen.findByText(/^15% de desconto/)).toBeTruthy();
  expect(screen.queryByLabelText('Tentar novamente')).toBeNull();
});
