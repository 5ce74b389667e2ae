import { Container } from '~/app/core/container';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { ReminderProvider } from '../state/ReminderProvider';
import { HomeReminders } from './HomeReminders';

/** The home page's part for the customer's reminders. A list that can't be loaded takes it away until the customer comes back. */
export function HomeReminderSection() {
  const isLogged = Boolean(useCustomer());
  const { reminderList, fetch } = useContainer(ReminderProvider, state => state);
  useRetryOnReturn(Boolean(fetch.error) && (() => Container.get(ReminderProvider).handleLogin()));
  const isEmpty = reminderList.length === 0;
  if (!isLogged || (isEmpty && fetch.error)) return null;
  return <HomeReminders reminderList={reminderList} loading={isEmpty && fetch.loading} />;
}
