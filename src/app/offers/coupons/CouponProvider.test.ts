import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Container } from '~/app/core/container';
import { FlashMessageService } from '~/app/core/messages';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { CouponProvider } from './CouponProvider';
import { CouponUseCase } from './CouponUseCase';

async function open() {
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  const coupons = Container.get(CouponProvider);
  await coupons.fetchCoupons();
  return coupons;
}
const inForce = ({ state }: CouponProvider) =>
  state.coupons.filter(({ isActivated }) => isActivated).map(({ cds }) => cds);

test('two coupons activated together each end with their own outcome', async () => {
  const coupons = await open();
  backend.misbehave({ operation: 'new-activate-coupon', kind: 'error' });
  const outcomes = Promise.allSettled([
    coupons.activateCoupon({ cds: 'APP15' }),
    coupons.activateCoupon({ cds: 'CASA30' }),
  ]);
  expect(coupons.state.coupons.filter(({ isLoading }) => isLoading)).toHaveLength(2);
  expect((await outcomes).map(({ status }) => status)).toEqual(['rejected', 'fulfilled']);
  expect(inForce(coupons)).toEqual(['CASA30']);
  expect(coupons.state.coupons.some(({ isLoading }) => isLoading)).toBe(false);
});

test('a coupon is in force though the answer to its activation got lost', async () => {
  const coupons = await open();
  backend.misbehave({ operation: 'new-activate-coupon', kind: 'cut' });
  await coupons.activateCoupon({ cds: 'APP15' });
  expect(inForce(coupons)).toEqual(['APP15']);
});

test('nobody is told about a coupon whose customer has left', async () => {
  const coupons = await open();
  const tell = jest.spyOn(FlashMessageService, 'show').mockImplementation();
  const activate = coupons.activateCoupon.bind(coupons);
  const logout = () => Container.get(UserProvider).logout();
  // However quick the back end is, its answer comes after the log-out.
  jest.spyOn(coupons, 'activateCoupon').mockImplementation(coupon => activate(coupon).finally(logout));
  const outcomes = coupons.state.coupons
    .slice(0, 2)
    .map(coupon => new CouponUseCase().handleCoupon(coupon, 'page'));
  expect(await Promise.all(outcomes)).toEqual([false, false]);
  expect(tell).not.toHaveBeenCalled();
});

test('a typed code joins the list or is refused', async () => {
  const coupons = await open();
  await expect(coupons.associateCoupon('BEMVINDO10')).rejects.toThrow('Cupom inválido.');
  expect(await coupons.associateCoupon('VITAMINA20')).toBe(true);
  await coupons.fetchCoupons();
  expect(inForce(coupons)).toEqual(['VITAMINA20']);
  await Container.get(UserProvider).logout();
  expect(coupons.state.coupons).toEqual([]);
});

test('a list that could not be had is asked for again when the customer comes back', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const coupons = await open();
  const { coupons: known } = coupons.state;
  coupons.setState({ coupons: [] });
  backend.misbehave({ operation: 'ListCoupons', kind: 'cut' });
  await coupons.fetchCoupons();
  expect(coupons.state.coupons).toEqual([]);
  for (const [, tell] of listen.mock.calls) tell('active');
  await waitFor(() => expect(coupons.state.coupons).toEqual(known));
});
