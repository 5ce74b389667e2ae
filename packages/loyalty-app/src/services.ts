export { apiClient } from './core/clients';
export { answerOf, statusOf } from './core/failures';
export { formatToThousand } from './core/formats';
export { BASE_URL, getSubscriptionKey, partnerInitials } from './core/settings';
export { setMember } from './store/setMember';
