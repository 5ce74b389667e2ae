import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { ReminderProvider } from '../state/ReminderProvider';
import { HomeReminders } from './HomeReminders';

function loadAgain(): void {
  const reminders = Container.get(ReminderProvider);
  if (reminders.state.fetch.error) void reminders.handleLogin();
}

/** The home page's part for the customer's reminders. A list that can't be loaded takes it away until the next visit. */
export function HomeReminderSection() {
  const isLogged = Boolean(useCustomer());
  const { reminderList, fetch } = useContainer(ReminderProvider, state => state);
  useFocusEffect(useCallback(loadAgain, []));
  const isEmpty = reminderList.length === 0;
  if (!isLogged || (isEmpty && fetch.error)) return null;
  return <HomeReminders reminderList={reminderList} loading={isEmpty && fetch.loading} />;
}
