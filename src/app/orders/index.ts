export { FeedbackReminderProvider } from './feedback/FeedbackReminderProvider';
export { FeedbackService } from './feedback/FeedbackService';
export type { Order, SellerOrder } from './state/Order';
export { OrderProvider } from './state/OrderProvider';
