import { act, screen, waitFor } from '@testing-library/react-native';
import { Navigation, openAppLink, TAB_BAR } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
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

async function openTreatments(username: string, password: string): Promise<void> {
  jest.spyOn(console, 'log').mockImplementation();
  await renderApp({ customer: { username, password } });
  await waitFor(() => expect(Navigation.knows('prime/my-prime')).toBe(true));
  await act(async () => openAppLink(`${linkPrefixes[0]}adherence/treatment-list-adherence`));
}
const openPages = () => Navigation.ref?.getRootState()?.routes.map(({ name }) => name);

it.each([
  ['a member', '14142135651', 'benedita1', 'adherence/treatment-list-adherence'],
  ['who has not joined', '52998224725', 'marina123', 'adherence/onboarding-information'],
])('leads %s to where they belong in a programme', async (_, username, password, name) => {
  await openTreatments(username, password);
  await waitFor(() => expect(openPages()).toEqual([TAB_BAR, name]));
});

it('says so where there is no such programme', async () => {
  await openTreatments('17320508052', 'davi1234');
  expect(await screen.findByText(Localized.strings.errors.notForYou)).toBeOnTheScreen();
  expect(openPages()).toEqual([TAB_BAR]);
});
