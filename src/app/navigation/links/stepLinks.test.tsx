import { act, waitFor } from '@testing-library/react-native';
import { Navigation, openAppLink } from '~/app/core/navigation';
import { renderApp } from '~/testing';
import { linkPrefixes } from './linkSources';

const marina = { username: '52998224725', password: 'marina123' };

const starts = [
  ['cancelledorder', 'OrderListPage'],
  ['checkout', 'CartPage'],
  ['paymentsmethods', 'MySubcriptionPage'],
  ['prime/payment-confirmation', 'prime/my-prime'],
  ['prime/manage-prime', 'prime/my-prime'],
  ['account/user/password-recovery-success', 'account/auth/login-screen'],
  ['store/detail-screen', 'store/store-screen'],
  ['subscription/cancel', 'subscription/home'],
  ['subscription/cancel?id=1', 'subscription/cancel'],
] as const;

it('opens no step and no result out of turn', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await renderApp({ customer: marina });
  await waitFor(() => expect(Navigation.knows('prime/my-prime')).toBe(true));
  for (const [path, name] of starts) {
    await act(async () => openAppLink(`${linkPrefixes[0]}${path}`));
    await waitFor(() => expect(Navigation.ref?.getCurrentRoute()?.name).toBe(name));
  }
});
