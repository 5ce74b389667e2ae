export { buyAgain } from './buy-again/buyAgain';
export { ChatBotProvider } from './chat/ChatBotProvider';
export { ContactButtons } from './contact/ContactButtons';
export { ExpiredPayment } from './payment/ExpiredPayment';
export { PaymentLink } from './payment/PaymentLink';
export { PaymentShares } from './payment/PaymentShares';
export { PaymentBox } from './payment/paymentStyles';
export { YourBillet } from './payment/YourBillet';
export { YourPix } from './payment/YourPix';

export { DetailsControlledInfo } from './pieces/DetailsControlledInfo';
export { mapOrderSummary } from './state/mapOrderSummary';
export { sellerOrders } from './state/Order';
export { sharesOf } from './state/sharesOf';
export { standingOf } from './state/standingOf';
export { useLatestOrder } from './state/useLatestOrder';
export { useStanding } from './state/useStanding';
