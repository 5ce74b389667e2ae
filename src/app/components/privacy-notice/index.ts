export { PrivacyNotice, PrivacyNoticeOptions } from './PrivacyNotice';
