export { buyAgain } from './buy-again/buyAgain';
export { ChatBotProvider } from './chat/ChatBotProvider';
export { ContactButtons } from './contact/ContactButtons';
export { PaymentLink } from './payment/PaymentLink';
export { YourBillet } from './payment/YourBillet';
export { YourPix } from './payment/YourPix';

export { DetailsControlledInfo } from './pieces/DetailsControlledInfo';
export { mapOrderSummary } from './state/mapOrderSummary';
export { sellerOrders } from './state/Order';
