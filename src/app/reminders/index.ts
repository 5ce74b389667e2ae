export { ReminderNotices } from './ReminderNotices';
