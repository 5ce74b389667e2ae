import { act, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { renderApp } from '~/testing';
import { ScheduleProvider } from './ScheduleProvider';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const lia = { username: 'lia@exemplo.com', password: 'lia12345' };
const session = () => Container.get(UserProvider);
const stack = () => Navigation.ref?.getRootState()?.routes.map(({ name }) => name);

test.each([
  ['waits for its customer', marina, 'ScheduleStepOnePage'],
  ['is closed for another one', lia, 'ScheduleDashboardPage'],
])('a booking that was begun before the session ended %s', async (_, customer, page) => {
  jest.spyOn(console, 'warn').mockImplementation();
  await renderApp({ customer: marina });
  Container.get(ScheduleProvider);
  await act(async () => Navigation.push('ScheduleStepOnePage', { cardType: 'vacine' }));
  await act(async () => session().expire());
  const answer = await mutate('login', { ...customer, rcToken: '' });
  await act(async () => answer && session().login(answer.login.user, answer.login));
  await waitFor(() => expect(stack()?.slice(0, 2)).toEqual(['BottomBar', page]));
});
