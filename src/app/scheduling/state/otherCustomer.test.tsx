import { act, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { renderApp } from '~/testing';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const lia = { username: 'lia@exemplo.com', password: 'lia12345' };
const session = () => Container.get(UserProvider);
const stack = () => Navigation.ref?.getRootState()?.routes.map(({ name }) => name);
const forOne = ['ScheduleRegisterStep1', 'ScheduleRegisterStep4Modal'];

test.each([
  ['waits for its customer', ['ScheduleStepOnePage'], marina, ['ScheduleStepOnePage']],
  ['is closed for another one', ['ScheduleStepOnePage'], lia, []],
  ['is closed with what was typed', forOne, lia, []],
])('a booking that was begun before the session ended %s', async (_, begun, customer, left) => {
  jest.spyOn(console, 'warn').mockImplementation();
  await renderApp({ customer: marina });
  const params = { cardType: 'vacine', scheduleHour: '09:00' };
  for (const name of begun) await act(async () => Navigation.push({ name, params }));
  await act(async () => session().expire());
  const answer = await mutate('login', { ...customer, rcToken: '' });
  await act(async () => answer && session().login(answer.login.user, answer.login, () => true));
  await waitFor(() => expect(stack()).toEqual(['BottomBar', ...left]));
});
