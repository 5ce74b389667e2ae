export { HomeReminderSection } from './list/HomeReminderSection';
