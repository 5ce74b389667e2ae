export { DoseNotices } from './notices/DoseNotices';
