export { followReminders } from './followReminders';
